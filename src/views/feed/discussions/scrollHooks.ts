import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { Post } from '#/models/discussions/discussion';
import { isCommentTemporary } from '#/models/discussions/posts';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import { useTimeout } from '#/views/components/hooks/useTimeout';
import type { ListHandle } from '#/views/components/lists/ScrollNavigationButtons';

export type DiscussionListRef = RefObject<ListHandle | null>;

type Scroll = { discussionListRef: DiscussionListRef; delay?: number };
type Place = { index: number; viewPosition?: number; viewOffset?: number };

const DELAY_MS = 300;

/** Brings the discussion that the learner has just written to the top. */
export function useScrollToNewDiscussion({ discussions, ...scroll }: Scroll & { discussions: readonly Post[] }) {
  const index = discussions.findIndex(isCommentTemporary);
  useScrollAtChange(discussions.length, index < 0 ? undefined : { index, viewPosition: 0, viewOffset: 20 }, {
    ...scroll,
    nbRows: discussions.length,
  });
}

/** Shows the end of the discussion that the learner has just answered. */
export function useScrollToNewComment(props: Scroll & { discussionIndex?: number; comments: readonly Post[] }) {
  const { discussionIndex: index = 0, comments, ...scroll } = props;
  useScrollAtChange(
    comments.length,
    comments.some(isCommentTemporary) ? { index, viewPosition: 1 } : undefined,
    scroll,
  );
}

type AutoScroll = Scroll & { discussions: readonly Post[]; autoScrollToBottom?: boolean; viewPosition?: number };

/** Once, as soon as the list has a discussion: those that come later don't move it. */
export function useAutoScrollToBottom({ discussions, autoScrollToBottom, viewPosition = 0, ...scroll }: AutoScroll) {
  const nbRows = discussions.length;
  const isDue = Boolean(autoScrollToBottom) && nbRows > 0;
  useScrollAtChange(isDue, isDue ? { index: nbRows - 1, viewPosition } : undefined, { ...scroll, nbRows });
}

/** The result cancels it. */
export const scrollToBottom = ({ discussionListRef, delay = DELAY_MS }: Scroll) =>
  runAfterInteractionsWithDelay(() => discussionListRef.current?.scrollToEnd({ animated: true }), delay);

/** A list's `onScrollToIndexFailed`: a row that isn't laid out yet is approached by a guess, then asked for again. */
export function useScrollRetry(discussionListRef: DiscussionListRef, nbRows: number) {
  const { startTimeout } = useTimeout(DELAY_MS);
  const retry = useStableCallback((index: number) => {
    // A list throws at a row that is gone.
    if (index < nbRows) discussionListRef.current?.scrollToIndex({ index, animated: true });
  });

  return ({ index, averageItemLength }: { index: number; averageItemLength: number }) => {
    discussionListRef.current?.scrollToOffset({ offset: averageItemLength * index, animated: true });
    startTimeout(() => retry(index));
  };
}

/** The place is the one at the time of the change: the server may confirm a post before the delay is over. */
function useScrollAtChange(change: unknown, place: Place | undefined, scroll: Scroll & { nbRows?: number }) {
  const { discussionListRef, delay = DELAY_MS, nbRows = Number.POSITIVE_INFINITY } = scroll;
  const scrollTo = useEffectEvent((target: Place) => {
    if (target.index < nbRows) discussionListRef.current?.scrollToIndex({ ...target, animated: true });
  });
  const schedule = useEffectEvent(() => place && runAfterInteractionsWithDelay(() => scrollTo(place), delay));
  useEffect(() => schedule(), [change, delay]);
}
