/*
 * Draws a pressable filter icon, with a count badge once at least one filter is set. It holds no
 * state: the count and the press handler come from the parent, so opening the filters is the
 * parent's work. At a count of 0 the badge is not rendered.
 */
import type { Insets, StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CountBadge } from '#/views/components/page/CountBadge';
import { FilterIcon } from './FilterIcon';

type Props = {
  design: Design;
  /** How many filters are set. */
  count: number;
  onPress: () => void;
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  /**
   * Both this and badgeStyle are required, because nothing here gives the icon or the badge a size
   * or a place.
   */
  iconStyle: StyleProp<ViewStyle>;
  badgeStyle: StyleProp<ViewStyle>;
};

/** Beside a search field: opens the filters, and counts those that are set. */
export function FilterButton({ design, count, onPress, hitSlop, style, iconStyle, badgeStyle }: Props) {
  const t = useTranslation();
  return (
    <Touchable aria-label={t('global-user:filters')} hitSlop={hitSlop} onPress={onPress} style={style}>
      <FilterIcon fill={design.mainColor} style={iconStyle} />
      {count > 0 && (
        <CountBadge number={count} color={design.mainColorText} textColor={design.mainColor} style={badgeStyle} />
      )}
    </Touchable>
  );
}
