/*
 * Renders the items of a feed as a list, with the widget registered for the type of each item. A
 * press on a card's reactions brings the tip's id up into the state held here, which opens one
 * ReactionsWrapper beside the list instead of one in each row.
 */
import { type ComponentProps, memo, useState } from 'react';
import { type Animated, StyleSheet } from 'react-native';
import type { FeedItem } from '#/models/feed/feedItems';
import type { Id } from '#/models/types';
import { BlockBoundary } from '#/views/components/failures/BlockBoundary';
import { scrollFeed } from '#/views/components/lists/scrollFeed';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { ContentType, ReactionsWrapper } from '#/views/tips/reactions/ReactionsWrapper';
import { ACTIONS_WIDGET_DATA } from './widgets/actionsWidgetData';
import type { WidgetProps } from './widgets/widgetProps';

/**
 * The rows are built here, hence no `renderItem`. Other list props are spread after the defaults
 * and override them.
 */
type Props = Omit<ComponentProps<typeof UniversalFlatlist<FeedItem>>, 'renderItem'> & {
  isLarge: boolean;
  /** Follows the list's vertical offset. */
  scrollAnimation?: Animated.Value;
};

/** Its rows are not recycled: a card holds a room, unfolded threads and maybe a failure, none of them another's. */
export function TimelineFeedList({ isLarge, scrollAnimation, ...list }: Props) {
  // Undefined while no reactions are open. The setter goes to the cards as it is: its identity
  // never changes, so it does not defeat their `memo`.
  const [reactionsTipId, setReactionsTipId] = useState<Id>();
  return (
    <>
      <UniversalFlatlist
        {...scrollFeed(scrollAnimation)}
        keyExtractor={keyOf}
        renderItem={({ item }) => <Card item={item} isLarge={isLarge} onMoodsIconsPress={setReactionsTipId} />}
        onEndReachedThreshold={0.8}
        initialNumToRender={6}
        maxToRenderPerBatch={6}
        windowSize={12}
        bounces={false}
        overScrollMode="never"
        {...list}
      />
      {reactionsTipId && (
        <ReactionsWrapper
          contentId={reactionsTipId}
          contentType={ContentType.TIPS}
          onClose={() => setReactionsTipId(undefined)}
        />
      )}
    </>
  );
}

/**
 * Two items with the same data id in one feed would clash as keys.
 */
const keyOf = ({ data }: FeedItem) => data._id;

const Card = memo(function Card({
  item,
  ...props
}: Pick<WidgetProps, 'isLarge' | 'onMoodsIconsPress'> & { item: FeedItem }) {
  // An item whose type has no widget takes no space in the list instead of breaking it.
  const Widget = ACTIONS_WIDGET_DATA.get(item.type);
  if (!Widget) return null;
  return (
    <BlockBoundary>
      <Widget
        {...props}
        action={item.data}
        timelineActionCommonId={item.timelineActionCommonId}
        isVirtual={item.virtual}
        style={props.isLarge ? styles.largeCard : styles.card}
      />
    </BlockBoundary>
  );
});

const styles = StyleSheet.create({ card: { marginBottom: 15 }, largeCard: { marginBottom: 20 } });
