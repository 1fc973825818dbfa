/*
 * Shows the first few categories of a lesson as chips, in capitals, and counts the rest in a last
 * chip.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '#/i18n/i18n';
import type { Category } from '#/models/categories/category';
import { RectangularChip } from '#/views/components/text/RectangularChip';

type Props = {
  categories: readonly Category[] | undefined;
  nbrOfCategoriesToShow?: number;
  style?: StyleProp<ViewStyle>;
};

export function CategoryChipList({ categories, nbrOfCategoriesToShow = 1, style }: Props) {
  // A missing list and an empty one both render nothing, not even the styled row.
  if (!categories?.length) return null;
  // Four categories with one to show leave 3, drawn as "+3"; zero or a negative number draws no
  // counter.
  const remaining = categories.length - nbrOfCategoriesToShow;
  return (
    <View style={[styles.row, style]}>
      {categories.slice(0, nbrOfCategoriesToShow).map(({ _id, name }) => (
        <RectangularChip key={_id} text={name?.toLocaleUpperCase(i18n.language)} style={styles.name} />
      ))}
      {remaining > 0 && <RectangularChip text={`+${remaining}`} />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 }, name: { flexShrink: 1 } });
