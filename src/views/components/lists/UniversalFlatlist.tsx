/*
 * Gives one set of props to three ways of drawing a list: plain views, a virtualised `FlatList` or
 * a recycling `FlashList`. Two props pick among them, with plain views taking precedence, and a
 * third selects the animated variant of a real list. Horizontal lists are also wrapped in
 * navigation buttons, which reach the list through the same inner ref that backs the caller's.
 */
import { FlashList } from '@shopify/flash-list';
import {
  type ComponentType,
  createElement,
  Fragment,
  isValidElement,
  type ReactElement,
  type Ref,
  useImperativeHandle,
  useRef,
} from 'react';
import { Animated, FlatList, type FlatListProps, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { type ListHandle, ScrollNavigationButtons } from './ScrollNavigationButtons';

/**
 * Either a component, still to be created, or an element that is ready to show.
 */
type Accessory = ComponentType | ReactElement | null;

/** What both kinds of list understand. */
type ListProps<Item> = Omit<ScrollViewProps, 'maintainVisibleContentPosition'> &
  Pick<
    FlatListProps<Item>,
    | 'extraData'
    | 'numColumns'
    | 'refreshing'
    | 'onRefresh'
    | 'onEndReachedThreshold'
    | 'initialScrollIndex'
    | 'initialNumToRender'
    | 'maxToRenderPerBatch'
    | 'windowSize'
    | 'getItemLayout'
    | 'onScrollToIndexFailed'
  > & {
    ref?: Ref<ListHandle | null>;
    data: readonly Item[] | undefined;
    renderItem: (row: { item: Item; index: number }) => ReactElement | null;
    keyExtractor?: (item: Item, index: number) => string;
    onEndReached?: () => void;
    ListHeaderComponent?: Accessory;
    ListFooterComponent?: Accessory;
    ListEmptyComponent?: Accessory;
    ItemSeparatorComponent?: ComponentType;
  };

type Props<Item> = ListProps<Item> & {
  /** For a few rows within something that scrolls: plain views, no list. */
  useBasicView?: boolean;
  /** Lets `onScroll` be an animated event. */
  useAnimations?: boolean;
  /** Asks for the list that recycles its rows, which must then keep no state of their item. */
  estimatedItemSize?: number;
};

/**
 * The one signature under which all four list components are used, so that the choice between them
 * needs no further types.
 */
type List = <Item>(props: ListProps<Item>) => ReactElement;

/**
 * Built once, outside rendering: a component created anew on each render would be a new type to
 * React and would remount the list, losing its scroll position.
 */
const VIRTUALISED = withAnimatedVariant(FlatList);
const RECYCLING = withAnimatedVariant(FlashList);

export function UniversalFlatlist<Item>({
  useBasicView,
  useAnimations,
  estimatedItemSize,
  ref,
  ...props
}: Props<Item>) {
  const listRef = useRef<ListHandle>(null);
  // Both this component and the caller need the handle, so the caller's ref mirrors the inner one.
  // With plain views no list is mounted and the caller gets null.
  useImperativeHandle<ListHandle | null, ListHandle | null>(ref, () => listRef.current);
  if (useBasicView) return <BasicList {...props} />;

  const { style, contentContainerStyle, ...rest } = props;
  // The size only chooses the list and is not passed on; 0 counts as not given.
  const List = (estimatedItemSize ? RECYCLING : VIRTUALISED)[useAnimations ? 'animated' : 'plain'];
  // For the recycling list, `style` goes to a surrounding view, which gives it a bounded area to
  // fill, and the content style is flattened from a possible array into one object.
  const list = estimatedItemSize ? (
    <View style={[styles.fill, style]}>
      <List {...rest} ref={listRef} contentContainerStyle={StyleSheet.flatten(contentContainerStyle)} />
    </View>
  ) : (
    <List {...props} ref={listRef} />
  );

  return props.horizontal ? <ScrollNavigationButtons childRef={listRef}>{list}</ScrollNavigationButtons> : list;
}

/**
 * Draws all rows at once and reads only the props used below, so scrolling, paging and the empty
 * state have no effect here. Missing data gives no rows, and without a `keyExtractor` the index is
 * the key.
 */
function BasicList<Item>(props: ListProps<Item>) {
  const { data = [], renderItem, keyExtractor } = props;
  return (
    <View style={props.style}>
      <View style={[props.horizontal && styles.row, props.contentContainerStyle]}>
        {draw(props.ListHeaderComponent)}
        {data.map((item, index) => (
          <Fragment key={keyExtractor?.(item, index) ?? index}>{renderItem({ item, index })}</Fragment>
        ))}
        {draw(props.ListFooterComponent)}
      </View>
    </View>
  );
}

/**
 * A missing accessory passes through and React draws nothing for it.
 */
const draw = (accessory?: Accessory) =>
  !accessory || isValidElement(accessory) ? accessory : createElement(accessory);

/**
 * The casts set aside the differing prop types of the two libraries, so the compiler no longer
 * checks that a component understands `ListProps`.
 */
function withAnimatedVariant(Component: object) {
  const animated = Animated.createAnimatedComponent(Component as ComponentType);
  return { plain: Component as List, animated: animated as List };
}

const styles = StyleSheet.create({ fill: { flexGrow: 1, flexShrink: 1 }, row: { flexDirection: 'row' } });
