import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { type FilterChoice, RegistrationsFilterKey, toggleFilter } from '#/models/manager/registrationFilters';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Touchable } from '#/views/components/buttons/Touchable';
import { SessionIndicatorIcon } from '#/views/components/icons/SessionIndicatorIcon';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { BottomSheet } from '#/views/components/modals/BottomSheet';
import { ModalWindow } from '#/views/components/modals/ModalWindow';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, darkGrey500, divider, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { FilterChoiceList } from './FilterChoiceList';
import type { FilterProps } from './registrationsProps';

const TEXTS = 'global-user:lessonsSessions.managers.session';
const RESET_COLOR = '#E7503B';

type Props = FilterProps & { nbOfRegistrations: number; onClose: () => void };

/** Every choice applies at once: "Apply" only closes the sheet. */
export function RegistrationsFilters({
  filters,
  onFiltersChange,
  nbOfRegistrations: count,
  onClose,
  ...choices
}: Props) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const height = useAppSelector((state) => getWindowDimensions(state).height);
  const [openKey, setOpenKey] = useState<RegistrationsFilterKey>();

  const rows = [
    { key: RegistrationsFilterKey.USER_ID, name: 'learners', items: choices.managedUsers },
    { key: RegistrationsFilterKey.PERIOD_VALUE, name: 'period', items: choices.periodOptions },
  ] as const;
  const open = rows.find(({ key }) => key === openKey);

  return (
    <BottomSheet label={t('global-user:filters')} height={height} onSwipeClose={onClose} onOverlayPress={onClose}>
      <Text role="heading" style={styles.title}>
        {t('global-user:filters')}
      </Text>
      <View style={styles.count}>
        <SessionIndicatorIcon fill={mainColor} style={styles.icon} />
        <Text style={{ color: mainColor }}>{t(`${TEXTS}.nbOfSessions`, { count })}</Text>
      </View>
      {rows.map(({ key, name, items }) => {
        const chosen = items.find(({ value }) => value === filters[key]);
        return (
          <Touchable key={key} onPress={() => setOpenKey(key)} style={styles.row}>
            <SectionTitle
              title={t(`${TEXTS}.filters.${name}Title`)}
              barColor={mainColor}
              additionalText={chosen?.label ?? t(`${TEXTS}.filters.${name}Subtitle`)}
              additionalTextColor={chosen ? mainColor : darkGrey300}
            />
          </Touchable>
        );
      })}
      <View style={styles.buttons}>
        <RoundedButton
          look="primary"
          size="large"
          text={t('global-user:applyFilters')}
          onPress={onClose}
          btnStyle={styles.button}
        />
        <RoundedButton
          size="large"
          text={t('global-user:resetFilters')}
          textColor={RESET_COLOR}
          onPress={() => onFiltersChange({})}
          btnStyle={styles.button}
        />
      </View>
      {open && (
        <RegistrationsFiltersModal
          title={t(`${TEXTS}.filters.${open.name}Title`)}
          filterItems={open.items}
          selectedItemId={filters[open.key]}
          onSelectItem={(value) => onFiltersChange(toggleFilter(filters, open.key, value))}
          onClose={() => setOpenKey(undefined)}
        />
      )}
    </BottomSheet>
  );
}

type ModalProps = {
  title: string;
  filterItems: readonly FilterChoice[];
  selectedItemId?: string;
  /** Given an empty value by the reset button. */
  onSelectItem: (value: string) => void;
  onClose: () => void;
};

function RegistrationsFiltersModal({ title, filterItems, selectedItemId, onSelectItem, onClose }: ModalProps) {
  const t = useTranslation();
  const choose = (value: string) => {
    onSelectItem(value);
    onClose();
  };
  return (
    <ModalWindow label={title} animationType="fade" onBack={onClose}>
      <View style={styles.centre}>
        <Backdrop onPress={onClose} />
        <View style={styles.panel}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <FilterChoiceList items={filterItems} selectedItemId={selectedItemId} onPress={choose} />
          <RoundedButton
            size="medium"
            text={t('global-user:resetFilters')}
            textColor={RESET_COLOR}
            onPress={() => choose('')}
          />
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 8, fontSize: 20, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  count: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, paddingBottom: 12 },
  icon: { width: 16, height: 16 },
  row: { paddingHorizontal: 20, paddingVertical: 16, borderTopWidth: 1, borderColor: divider, outlineOffset: -2 },
  buttons: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 12,
    padding: 16,
    borderTopWidth: 1,
    borderColor: divider,
  },
  button: { flex: 1 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  panel: {
    width: '100%',
    maxWidth: 480,
    height: '95%',
    maxHeight: 500,
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: white,
  },
});
