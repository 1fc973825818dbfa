/*
 * Draws a category as a pressable row of icon and name that can be marked as selected.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import type { Category } from '#/models/categories/category';
import type { Design } from '#/models/design/design';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { CategoryImage } from './CategoryImage';

type Props = {
  category: Category | undefined;
  design: Design;
  isSelected?: boolean;
  iconColor?: string;
  textColor?: string;
  onPress?: (category: Category) => void;
  style?: StyleProp<ViewStyle>;
};

export function CategoryItem({ category, design, isSelected = false, iconColor, textColor, onPress, style }: Props) {
  // Past this check the category is defined, so onPress never receives undefined.
  if (!category) return null;
  // The selected state is given both to assistive technology, through toggleState, and to the eye,
  // through the underline. The row stays a Touchable without an onPress, and a press then does
  // nothing.
  return (
    <Touchable {...toggleState(isSelected)} onPress={() => onPress?.(category)} style={[styles.row, style]}>
      <CategoryImage showOnlySvg category={category} color={iconColor ?? design.mainColor} style={styles.icon} />
      <Text numberOfLines={1} style={[styles.name, isSelected && styles.selected, { color: textColor ?? darkGrey500 }]}>
        {category.name}
      </Text>
    </Touchable>
  );
}

/**
 * The fixed height relies on the name staying on one line. The negative outline offset draws the
 * focus outline inside the row's edge, so neighbours or a clipping parent do not cover it.
 */
const styles = StyleSheet.create({
  row: { height: 35, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10, outlineOffset: -2 },
  icon: { width: 20, height: 20, borderRadius: 4 },
  name: { fontSize: 15 },
  selected: { textDecorationLine: 'underline' },
});
