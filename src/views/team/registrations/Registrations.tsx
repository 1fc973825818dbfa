import ListFilter from 'lucide-react-native/icons/list-filter';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { countFilters } from '#/models/manager/registrationFilters';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { CountBadge } from '#/views/components/page/CountBadge';
import { elevationStyles } from '#/views/components/theme/elevation';
import { useDesign } from '#/views/components/theme/useDesign';
import { RegistrationsFilters } from './RegistrationsFilters';
import type { FilterProps } from './registrationsProps';

const FilterIcon = lineIcon(ListFilter);

/** On a phone or a tablet: the list under a button, which opens the filters in a sheet. */
export function Registrations({
  children,
  ...sheet
}: FilterProps & { nbOfRegistrations: number; children: ReactNode }) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  const [showsFilters, setShowsFilters] = useState(false);
  const count = countFilters(sheet.filters);
  return (
    <>
      <View style={styles.filters}>
        <RoundedButton
          look="primary"
          size="medium"
          text={t('global-user:filters')}
          Icon={FilterIcon}
          onPress={() => setShowsFilters(true)}
          btnStyle={elevationStyles.lvl4}
        />
        {count > 0 && <CountBadge number={count} color={mainColorText} textColor={mainColor} style={styles.count} />}
      </View>
      {children}
      {showsFilters && <RegistrationsFilters {...sheet} onClose={() => setShowsFilters(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  filters: { alignSelf: 'center', width: '100%', maxWidth: 240, marginTop: 16, marginBottom: 4 },
  count: { position: 'absolute', top: -8, right: -4, ...elevationStyles.lvl5 },
});
