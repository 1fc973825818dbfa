import { type ReactElement, useRef, useState } from 'react';
import { type Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Discussion } from '#/models/discussions/discussion';
import { getDiscussionKey } from '#/models/discussions/posts';
import type { ById, Id } from '#/models/types';
import { BlockBoundary } from '#/views/components/failures/BlockBoundary';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import type { ListHandle } from '#/views/components/lists/ScrollNavigationButtons';
import { scrollFeed } from '#/views/components/lists/scrollFeed';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { useAutoScrollToBottom, useScrollRetry, useScrollToNewDiscussion } from '../scrollHooks';
import { DiscussionItem, type DiscussionRowSettings } from './DiscussionItem';
import { DiscussionNoContent } from './DiscussionNoContent';
import { DataSourceContext, type DataSourceSelectors, DEFAULT_DATA_SOURCE } from './dataSource';

export type DiscussionListProps = DiscussionRowSettings & {
  /** Oldest first. */
  discussions: readonly Discussion[];
  /** Newest first, unless this is false. */
  isReversed?: boolean;
  maxRender?: number;
  /** Takes the place of a thread's growing where it is. */
  onPressItemShowMore?: (discussionId: Id) => void;
  dataSourceSelectors?: Partial<DataSourceSelectors>;
  autoScrollToBottom?: boolean;
  autoScrollToBottomParams?: { viewPosition: number };
  /** Follows the list's vertical offset. */
  scrollAnimation?: Animated.Value;
  /** For a few discussions within something that scrolls. */
  useBasicView?: boolean;
  DiscussionListHeader?: ReactElement;
  DiscussionListFooter?: ReactElement;
  DiscussionListEmpty?: ReactElement;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

export function DiscussionList({
  discussions,
  isReversed = true,
  maxRender,
  onPressItemShowMore,
  dataSourceSelectors,
  autoScrollToBottom,
  autoScrollToBottomParams,
  scrollAnimation,
  useBasicView,
  DiscussionListHeader,
  DiscussionListFooter,
  DiscussionListEmpty,
  style,
  contentContainerStyle,
  ...rowSettings
}: DiscussionListProps) {
  const discussionListRef = useRef<ListHandle>(null);
  const [renderedComments, setRenderedComments] = useState<ById<number>>({});
  const shown = (isReversed ? [...discussions].reverse() : discussions).slice(0, maxRender);

  useScrollToNewDiscussion({ discussionListRef, discussions: shown });
  useAutoScrollToBottom({ discussionListRef, discussions: shown, autoScrollToBottom, ...autoScrollToBottomParams });
  const retryScroll = useScrollRetry(discussionListRef, shown.length);

  const updateRenderedComments = useStableCallback((discussionId: Id, count: number) => {
    if (onPressItemShowMore) return onPressItemShowMore(discussionId);
    const discussion = discussions.find(({ _id }) => _id === discussionId);
    const key = discussion ? getDiscussionKey(discussion) : discussionId;
    setRenderedComments((counts) => ({ ...counts, [key]: count }));
  });

  return (
    <DataSourceContext value={{ ...DEFAULT_DATA_SOURCE, ...dataSourceSelectors }}>
      <UniversalFlatlist
        {...scrollFeed(scrollAnimation)}
        ref={discussionListRef}
        useBasicView={useBasicView}
        data={shown}
        extraData={renderedComments}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <BlockBoundary>
            <DiscussionItem
              {...rowSettings}
              discussion={item}
              discussionIndex={index}
              discussionListRef={discussionListRef}
              nbRenderedComments={renderedComments[getDiscussionKey(item)]}
              onUpdateRenderedComments={updateRenderedComments}
            />
          </BlockBoundary>
        )}
        ListHeaderComponent={DiscussionListHeader}
        ListFooterComponent={DiscussionListFooter}
        ListEmptyComponent={DiscussionListEmpty ?? DiscussionNoContent}
        onScrollToIndexFailed={retryScroll}
        initialNumToRender={10}
        maxToRenderPerBatch={10}
        windowSize={5}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        style={style}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
    </DataSourceContext>
  );
}

const keyOf = (discussion: Discussion, index: number) => getDiscussionKey(discussion) || String(index);

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 14, paddingVertical: 6 } });
