import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { type FilterChoice, RegistrationsFilterKey, toggleFilter } from '#/models/manager/registrationFilters';
import { desktopCardStyle } from '#/views/components/page/desktopCard';
import { Text } from '#/views/components/text/Text';
import { darkGrey500, neutral00 } from '#/views/components/theme/palette';
import { FilterChoiceList } from './FilterChoiceList';
import type { FilterProps } from './registrationsProps';

const TEXTS = 'global-user:lessonsSessions.managers.session.filters';

/** On a desktop: the two filters stand beside the list. */
export function RegistrationsLarge({
  filters,
  onFiltersChange,
  children,
  ...choices
}: FilterProps & { children: ReactNode }) {
  const t = useTranslation();
  const box = (key: RegistrationsFilterKey, title: string, items: readonly FilterChoice[]) => (
    <View role="group" aria-label={title} style={styles.box}>
      <Text style={styles.title}>{title}</Text>
      <FilterChoiceList
        items={items}
        selectedItemId={filters[key]}
        onPress={(value) => onFiltersChange(toggleFilter(filters, key, value))}
      />
    </View>
  );
  return (
    <View style={[desktopCardStyle, styles.card]}>
      <View style={styles.column}>
        {box(RegistrationsFilterKey.USER_ID, t(`${TEXTS}.learners`), choices.managedUsers)}
        {box(RegistrationsFilterKey.PERIOD_VALUE, t(`${TEXTS}.period`), choices.periodOptions)}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, flexDirection: 'row', padding: 8 },
  column: { gap: 24, padding: 16, paddingRight: 8 },
  box: { flexShrink: 1, width: 230, maxHeight: 300, gap: 8, padding: 12, borderRadius: 8, backgroundColor: neutral00 },
  title: { paddingHorizontal: 12, fontSize: 15, fontWeight: 'bold', color: darkGrey500 },
});
