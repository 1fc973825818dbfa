/*
 * Draws one category as a rounded row with its name and content count, for root and sub-categories
 * alike. It keeps no selection of its own: isSelected comes from the parent, and a press reports
 * the id to store, or null to clear it. A selected row takes the design's colours and a cross.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import type { Category } from '#/models/categories/category';
import { selectNbrOfContentInCategory } from '#/models/categories/usedCategories';
import type { Design } from '#/models/design/design';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { labelText } from '#/views/components/theme/palette';

type Props = {
  category: Category;
  design: Design;
  isSelected: boolean;
  /**
   * Only adds the arrow to an unselected row; the parent renders the sub-categories themselves.
   * Sub-category rows omit it and so show no arrow.
   */
  hasSubCategories?: boolean;
  /** A press on the chosen category clears the choice. */
  onPress: (categoryId: Id | null) => void;
  style?: StyleProp<ViewStyle>;
};

const UnfoldIcon = lineIcon(ChevronDown);

export function CategoryChooserItem({ category, design, isSelected, hasSubCategories, onPress, style }: Props) {
  // Each row subscribes to its own count. A category named Music with 12 items reads "Music (12)",
  // and a missing name leaves just the count. The text is held to one line, so a long name can cut
  // the count off.
  const count = useAppSelector((state) => selectNbrOfContentInCategory(state, category));
  // Shared by the name and both icons, so they stay in step on the coloured or plain background.
  const color = isSelected ? design.mainColorText : labelText;
  return (
    <Touchable
      {...toggleState(isSelected)}
      onPress={() => onPress(isSelected ? null : category._id)}
      style={[styles.row, isSelected && { backgroundColor: design.mainColor }, style]}
    >
      <Text numberOfLines={1} style={[styles.name, { color }]}>{`${category.name ?? ''} (${count})`}</Text>
      {isSelected && <CloseIcon fill={color} style={styles.cross} />}
      {!isSelected && hasSubCategories && <UnfoldIcon fill={color} style={styles.arrow} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: 3,
    paddingHorizontal: 12,
    borderRadius: 15,
    outlineOffset: -2,
  },
  name: { flex: 1, fontSize: 15 },
  cross: { width: 9, height: 9 },
  arrow: { width: 15, height: 15 },
});
