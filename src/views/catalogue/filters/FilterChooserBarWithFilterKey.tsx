/*
 * Floats a centred button over a list and mounts the filter sheet while it is open. The count and
 * the reset come from useFilters for the sheet's filterKey, so the bar follows choices made in the
 * sheet without passing them back. Only the open state is local. Once a filter is set, a clear
 * button and a badge are laid over the main button.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { slidesAway } from '#/views/components/animation/scrollAnimations';
import { IconButton } from '#/views/components/buttons/IconButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { CountBadge } from '#/views/components/page/CountBadge';
import { elevationStyles } from '#/views/components/theme/elevation';
import { FilterIcon } from './FilterIcon';
import { FilterModal } from './FilterModal';
import type { FilterSheetProps } from './filterProps';
import { useFilters } from './useFilters';

/**
 * The bar's fixed height, exported for layouts that must leave room for it.
 */
export const FILTER_BAR_HEIGHT = 56;

/**
 * Apart from style, these props pass unchanged to FilterModal, so a new sheet prop needs no wiring
 * here.
 */
type Props = FilterSheetProps & { style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>> };

/** The "Filters" button that floats over a list on phones and tablets, and the sheet that it opens. */
export function FilterChooserBarWithFilterKey({ style, ...sheet }: Props) {
  const t = useTranslation();
  const { mainColor, mainColorText } = sheet.design;
  const { count, reset } = useFilters(sheet.filterKey);
  // Closing sets this to false, which unmounts the sheet, so nothing kept in the sheet's own state
  // outlives it.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <Animated.View {...slidesAway} style={[styles.bar, style]}>
      <View style={styles.pill}>
        <RoundedButton
          size="medium"
          text={t('global-user:filters')}
          Icon={FilterIcon}
          bgColor={mainColor}
          textColor={mainColorText}
          onPress={() => setIsOpen(true)}
          btnStyle={[styles.button, count > 0 && styles.besideReset]}
        />
        {count > 0 && (
          <>
            <IconButton
              Icon={CloseIcon}
              accessibilityLabel={t('global-user:clearAll')}
              fill={mainColor}
              hitSlop={9}
              onPress={reset}
              iconStyle={styles.cross}
              style={[styles.reset, { backgroundColor: mainColorText }]}
            />
            <CountBadge number={count} color={mainColorText} textColor={mainColor} style={styles.badge} />
          </>
        )}
      </View>
      {isOpen && <FilterModal {...sheet} onClose={() => setIsOpen(false)} />}
    </Animated.View>
  );
}

/**
 * The bar spans the full width, and box-none lets touches beside the button reach the list below.
 * The cross takes up 16 to 38 from the right edge (16 + 22), so besideReset pads the text by 52
 * and leaves 14 clear. With its hitSlop of 9, the 22 wide cross answers over 40.
 */
const styles = StyleSheet.create({
  bar: {
    width: '100%',
    height: FILTER_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  pill: { maxWidth: 240, justifyContent: 'center' },
  button: { minWidth: 140, paddingHorizontal: 20, ...elevationStyles.lvl3 },
  besideReset: { paddingRight: 52 },
  reset: {
    position: 'absolute',
    right: 16,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
  },
  cross: { width: 10, height: 10 },
  badge: {
    position: 'absolute',
    top: -5,
    right: -5,
    width: 20,
    height: 20,
    pointerEvents: 'none',
    ...elevationStyles.lvl3,
  },
});
