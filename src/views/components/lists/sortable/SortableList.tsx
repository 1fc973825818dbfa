import { type ReactNode, use, useEffect, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { touchScroll } from '#/platform/input/touchScroll';
import { HoldCarouselContext } from '../../paging/SlideCarousel';
import { SortableRow } from './SortableRow';
import { useEdgeScroll } from './useEdgeScroll';

type Props<Item> = {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** What a screen reader calls the row. */
  labelOf: (item: Item) => string;
  /** `index` is where the row stands at the moment, also while another is dragged past it. */
  renderRow: (item: Item, state: { index: number; active: boolean }) => ReactNode;
  estimatedRowHeight: number;
  header?: ReactNode;
  rowStyle?: StyleProp<ViewStyle>;
  /** Puts down a row that was picked up by a tap. */
  disabled?: boolean;
  /** A row has been let go, perhaps where it was. The new order shows only once it comes back as `items`. */
  onDrop: (items: readonly Item[]) => void;
};

/**
 * A short list whose rows are dragged after a brief hold, or moved by the arrow keys and a screen reader. A tap picks a
 * row up too, and the next one puts it down where it was made.
 */
export function SortableList<Item>(props: Props<Item>) {
  const { items, keyOf, onDrop } = props;
  const { scroller, scrollProps } = useEdgeScroll();
  const holdCarousel = use(HoldCarouselContext);
  const [heights, setHeights] = useState<Readonly<Record<string, number>>>({});
  const [drag, setDrag] = useState<{ from: number; to: number }>();
  const [carried, setCarried] = useState<string>();
  const isDragging = drag !== undefined;
  if (props.disabled && carried !== undefined) setCarried(undefined);

  useEffect(() => {
    if (!isDragging) return;
    holdCarousel(true);
    return () => holdCarousel(false);
  }, [isDragging, holdCarousel]);

  const heightOf = (rows: readonly Item[]) =>
    rows.reduce((sum, item) => sum + (heights[keyOf(item)] ?? props.estimatedRowHeight), 0);
  const shown = drag ? move(items, drag.from, drag.to) : items;

  const nearestPlace = (from: number, top: number) => {
    const others = items.filter((_, place) => place !== from);
    const distances = items.map((_, place) => Math.abs(heightOf(others.slice(0, place)) - top));
    return distances.indexOf(Math.min(...distances));
  };
  const drop = (from: number, to: number) => {
    setDrag(undefined);
    onDrop(move(items, from, to));
  };
  const tap = (index: number) => {
    const from = items.findIndex((item) => keyOf(item) === carried);
    const tapped = items[index];
    setCarried(from < 0 && tapped ? keyOf(tapped) : undefined);
    if (from >= 0 && from !== index) drop(from, index);
  };

  return (
    <ScrollView
      {...scrollProps}
      bounces={false}
      scrollEnabled={!(isDragging && touchScroll.canBeDisabled)}
      contentContainerStyle={styles.content}
    >
      {props.header}
      {/* Rows are placed by their transforms alone: one that moved in the tree would lose the finger on it. */}
      <View style={{ height: heightOf(items) }}>
        {items.map((item, from) => {
          const key = keyOf(item);
          const index = shown.indexOf(item);
          const active = drag?.from === from;
          return (
            <SortableRow
              key={key}
              label={props.labelOf(item)}
              index={index}
              count={items.length}
              top={heightOf(shown.slice(0, index))}
              maxTop={heightOf(items) - heightOf([item])}
              active={active}
              disabled={props.disabled || (isDragging && !active)}
              scroller={scroller}
              style={props.rowStyle}
              onHeight={(height) =>
                setHeights((known) => (known[key] === height ? known : { ...known, [key]: height }))
              }
              onDrag={(top) => {
                const to = nearestPlace(from, top);
                if (to !== from) setCarried(undefined);
                setDrag((last) => (last?.to === to ? last : { from, to }));
              }}
              onDrop={(top) => drop(from, nearestPlace(from, top))}
              onTap={() => tap(from)}
              onMoveTo={(to) => {
                setCarried(undefined);
                drop(from, to);
              }}
            >
              {props.renderRow(item, { index, active: active || key === carried })}
            </SortableRow>
          );
        })}
      </View>
    </ScrollView>
  );
}

function move<Item>(items: readonly Item[], from: number, to: number) {
  const moved = [...items];
  moved.splice(to, 0, ...moved.splice(from, 1));
  return moved;
}

const styles = StyleSheet.create({ content: { paddingBottom: 100 } });
