import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import { useLayout } from '#/views/components/hooks/useLayout';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { ITEM_WIDTH, TipsVerticalCardItem } from './TipsVerticalCardItem';

type Props = { tips: readonly Tip[]; design: Design; contentContainerStyle?: StyleProp<ViewStyle> };

const LEAST_MARGIN = 8;
const MOST_MARGIN = 16;

/** As many cards to a row as fit, with the rows in the middle. */
export function TipsVerticalCardWrappedHorizontalList({ tips, design, contentContainerStyle }: Props) {
  const { width, onLayout } = useLayout();
  const columns = Math.max(1, Math.floor(width / (ITEM_WIDTH + LEAST_MARGIN)));
  const margin = Math.min(Math.floor((width - columns * ITEM_WIDTH) / columns), MOST_MARGIN);
  const paddingHorizontal = Math.max((width - columns * (ITEM_WIDTH + margin)) / 2, 0);
  return (
    <View onLayout={onLayout} style={styles.fill}>
      {width > 0 && (
        <UniversalFlatlist
          // A list cannot change its number of columns.
          key={columns}
          data={tips}
          numColumns={columns}
          initialNumToRender={5}
          maxToRenderPerBatch={5}
          windowSize={5}
          keyboardShouldPersistTaps="handled"
          keyExtractor={(tip, index) => tip._id ?? String(index)}
          contentContainerStyle={[styles.content, contentContainerStyle, { paddingHorizontal }]}
          renderItem={({ item }) => <TipsVerticalCardItem tip={item} design={design} style={{ margin: margin / 2 }} />}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { padding: 4 } });
