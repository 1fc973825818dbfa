import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';

export type GridLook = {
  /** Within a page that scrolls itself. */
  useBasicView?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

type Props<Item> = GridLook & {
  items: readonly Item[];
  columns: number;
  keyOf: (item: Item) => string;
  renderCard: (item: Item) => ReactElement;
};

const GAP = 10;

/** Cards of one width, in rows of equal height. */
export function CardGrid<Item>({
  items,
  columns,
  keyOf,
  renderCard,
  useBasicView,
  contentContainerStyle,
}: Props<Item>) {
  if (items.length === 0) return null;
  return (
    <UniversalFlatlist
      // A list cannot change its number of columns.
      key={columns}
      data={items}
      keyExtractor={keyOf}
      numColumns={columns}
      useBasicView={useBasicView}
      initialNumToRender={6}
      maxToRenderPerBatch={6}
      contentContainerStyle={[useBasicView && styles.wrapping, contentContainerStyle]}
      renderItem={({ item }) => <View style={[styles.cell, { width: `${100 / columns}%` }]}>{renderCard(item)}</View>}
    />
  );
}

const styles = StyleSheet.create({
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  cell: { padding: GAP / 2 },
});
