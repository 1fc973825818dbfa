/*
 * Shows a window over the page in which one filter's value is picked or reset. `filterName`
 * selects the texts from `MAIN_FILTERS_DATA` and the active value from `filters`, while the
 * options come from the caller. Picking an option does not call `onClose`, so it is up to the
 * caller whether the window stays.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PortalProps } from '#/models/portals/portalProps';
import { RoundedButton } from '../buttons/RoundedButton';
import { Backdrop } from '../modals/Backdrop';
import { ModalWindow } from '../modals/ModalWindow';
import { RISING_CARD, useModalTransition } from '../modals/useModalTransition';
import { Text } from '../text/Text';
import { bodyText, white } from '../theme/palette';
import { useDesign } from '../theme/useDesign';
import { FilterItemList } from './FilterItemList';
import { MAIN_FILTERS_DATA } from './mainFiltersData';

/** The options of one filter of a lesson list. It stores nothing, and calls back without a closing animation. */
export function FiltersChooserModal(props: PortalProps['filters-modal']) {
  const { filterName, onClose, onReset } = props;
  const t = useTranslation();
  const design = useDesign();
  // The same value fades the backdrop and the card, so that they appear together.
  const { opacity } = useModalTransition(RISING_CARD);
  const { labelKey, defaultLabelKey } = MAIN_FILTERS_DATA[filterName];

  // The backdrop is the card's sibling, not its parent, so a press inside the card does not bubble
  // up to it and close the window. `onClose` is wrapped so that it gets no argument from the
  // backdrop's press.
  return (
    <ModalWindow label={t(labelKey)} animationType="fade" onBack={onClose}>
      <View style={styles.layer}>
        <Backdrop opacity={opacity} onPress={() => onClose()} />
        <Animated.View style={[styles.card, { opacity }]}>
          <Text role="heading" style={styles.title}>
            {t(labelKey)}
          </Text>
          <FilterItemList
            filters={props.activeFilters}
            activeValue={props.filters?.[filterName]}
            onFilterChange={props.onFilterChange}
            design={design}
            selectAllLabel={t(defaultLabelKey)}
          />
          {onReset && (
            <RoundedButton
              text={t('global-user:resetFilters')}
              textColor="#E7503B"
              onPress={() => onReset(filterName)}
            />
          )}
        </Animated.View>
      </View>
    </ModalWindow>
  );
}

/**
 * With 400 of free height the card takes 380; with 800 it stops at 500. Its height does not depend
 * on the options, so a long list scrolls inside the card.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: {
    width: '100%',
    maxWidth: 600,
    height: '95%',
    maxHeight: 500,
    padding: 12,
    borderRadius: 12,
    backgroundColor: white,
  },
  title: { margin: 12, fontSize: 20, lineHeight: 22, letterSpacing: -0.3, fontWeight: 'bold', color: bodyText },
});
