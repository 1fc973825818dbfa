import { compact, groupMapByValue, toList } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { type Discussion, type DiscussionComment, IDiscussionCommentType } from './discussion';
import { selectDiscussion } from './selectors';

// The same items are read in two ways. On the answers to a question tip they are votes, which add up. Everywhere
// else they are likes, of which only a user's last one counts.
const { UPVOTE, UPVOTE_CANCEL, DOWNVOTE } = IDiscussionCommentType;

/** The learner's up-votes less their down-votes. */
export const getOwnUserVoteCount = (state: RootState, discussion?: Discussion) =>
  getNetVote(getItemsOf(state.userProfile._id, discussion));

/** 1, 0 or -1. */
export const getUserVote = (userId: Id, discussion?: Discussion) =>
  Math.sign(getNetVote(getItemsOf(userId, discussion)));

/** Each user counts once. */
export const getDiscussionVotesNb = (discussion?: Discussion) =>
  toList(getItemsByUser(discussion)).reduce((total, items) => total + Math.sign(getNetVote(items)), 0);

export const getVotesCountFromDiscussion = (_state: RootState, discussion?: Discussion) =>
  getDiscussionVotesNb(discussion);

/** The chosen answer, then the most voted, then the newest. */
export const sortQuestionDiscussions = memo((discussions: readonly Discussion[] = []) =>
  discussions
    .map((discussion) => ({ ...discussion, votes: getDiscussionVotesNb(discussion) }))
    .sort(
      (a, b) =>
        Number(!!b.isSelectedDiscussion) - Number(!!a.isSelectedDiscussion) ||
        b.votes - a.votes ||
        toTime(b.clientCreationDate ?? 0) - toTime(a.clientCreationDate ?? 0),
    ),
);

export const doIlikeDiscussion = (state: RootState, discussion?: Discussion) =>
  !!getStandingLike(getItemsOf(state.userProfile._id, discussion));

export const likesNumberFromDiscussion = (_state: RootState, discussion?: Discussion) => getLikes(discussion).length;

export const selectCommentsIndexedByUserIdForDiscussionId = (state: RootState, discussionId: Id) =>
  getItemsByUser(selectDiscussion(state, discussionId));

export const selectUsersLastUpVotesForDiscussionId = (state: RootState, discussionId: Id) =>
  getLikes(selectDiscussion(state, discussionId));

/** Newest first. A like that the server has not dated yet keeps its place. */
export const selectSortedUsersLastUpVotesForDiscussionId = createSelector(
  [selectUsersLastUpVotesForDiscussionId],
  (likes) => {
    const dated = sortByNumber(
      likes.filter((like) => like.lastUpdate),
      (like) => toTime(like.lastUpdate),
    );
    return likes.map((like) => (like.lastUpdate && dated.shift()) || like);
  },
);

const getItemsByUser = memo((discussion?: Discussion) => groupMapByValue(discussion?.comments, '_userId'));

const getItemsOf = (userId: Id | null | undefined, discussion?: Discussion) =>
  (userId && getItemsByUser(discussion)[userId]) || [];

const getNetVote = (items: readonly DiscussionComment[]) =>
  items.filter(({ type }) => type === UPVOTE).length - items.filter(({ type }) => type === DOWNVOTE).length;

const getLikes = memo((discussion?: Discussion) => compact(toList(getItemsByUser(discussion)).map(getStandingLike)));

function getStandingLike(items: readonly DiscussionComment[]) {
  const last = items.findLast(({ type }) => type === UPVOTE || type === UPVOTE_CANCEL);
  return last?.type === UPVOTE ? last : undefined;
}
