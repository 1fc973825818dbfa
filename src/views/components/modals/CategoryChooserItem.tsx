/*
 * Draws one category of a chooser as a pill that works as a toggle, with a vertical line before it
 * if the category has a parent. The selected pill is filled with the design's main colour and
 * shows a cross; an active child only has its line and name coloured. The row keeps no state: it
 * reports the press, and its parent passes the new flags.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Category } from '#/models/categories/category';
import type { Design } from '#/models/design/design';
import { RippleTouchable } from '../buttons/RippleTouchable';
import { toggleState } from '../buttons/toggleState';
import { CategoryTagIcon } from '../icons/CategoryTagIcon';
import { CloseIcon } from '../icons/CloseIcon';
import { SvgFromXml } from '../images/SvgFromXml';
import { Text } from '../text/Text';
import { bodyText, ringTrack } from '../theme/palette';

type Props = {
  category: Category;
  design: Design;
  isFirst?: boolean;
  isSelected?: boolean;
  /** Selected, or a child of the selected category. */
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
  /** A press on the selected category clears the choice. */
  onPress: (category: Category | null) => void;
};

export function CategoryChooserItem({
  category,
  design,
  isFirst,
  isSelected = false,
  isActive,
  style,
  onPress,
}: Props) {
  const { mainColor, mainColorText } = design;
  // On the filled pill the icon needs the design's text colour; on a bare one it takes the main
  // colour. An active child's name uses the same value.
  const iconColor = isSelected ? mainColorText : mainColor;
  // A category with children gets 5 of space above it, which sets its group apart. The first row
  // has nothing to be set apart from.
  const opensGroup = !isFirst && Boolean(category._childIds?.length);

  // `Boolean` keeps a parent count of 0 from landing in the `View` as a bare number, which React
  // Native refuses outside a `Text`.
  return (
    <View style={[styles.row, opensGroup && styles.group, style]}>
      {Boolean(category._parentIds?.length) && (
        <View style={[styles.branch, isActive && { backgroundColor: mainColor }]} />
      )}
      <RippleTouchable
        useForeground
        {...toggleState(isSelected)}
        onPress={() => onPress(isSelected ? null : category)}
        style={[styles.pill, isSelected && { backgroundColor: mainColor }]}
      >
        {category.svgIcon ? (
          <SvgFromXml xml={category.svgIcon} fill={iconColor} style={styles.icon} />
        ) : (
          <CategoryTagIcon fill={iconColor} style={styles.icon} />
        )}
        <Text numberOfLines={1} style={[styles.name, (isSelected || isActive) && { color: iconColor }]}>
          {category.name}
        </Text>
        {isSelected && <CloseIcon fill={mainColorText} style={styles.cross} />}
      </RippleTouchable>
    </View>
  );
}

/**
 * The radius of 17 is half the row's height of 34, so the pill's ends are round. Pill and name may
 * both shrink, which cuts a long name and leaves the icon and the cross their size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%', height: 34 },
  group: { marginTop: 5 },
  branch: { width: 2, marginLeft: 40, marginRight: 8, backgroundColor: ringTrack, pointerEvents: 'none' },
  pill: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', paddingHorizontal: 12, borderRadius: 17 },
  icon: { width: 18, height: 18, marginRight: 8 },
  name: { flexShrink: 1, fontSize: 16, letterSpacing: -0.2, color: bodyText },
  cross: { width: 15, height: 15, marginLeft: 16 },
});
