import { EMPTY_LIST, EMPTY_MAP, groupMapByValue, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { getInterfaceLocale } from '#/models/language/selectors';
import type { ById, Id, LoadingStatus } from '#/models/types';
import type { RootState } from '#/store/types';
import {
  type CommentRef,
  DISCUSSION_WATCH_MODE,
  type Discussion,
  type DiscussionContentKey,
  type Post,
  type Removal,
} from './discussion';
import {
  findDiscussion,
  getDiscussionComments,
  getNbDiscussions,
  isCommentTemporary,
  sortChronologically,
} from './posts';
import { type DiscussionRoom, getRoomNames } from './rooms';
import { EMPTY_DRAFT } from './text/draft';

const getDiscussions = (state: RootState) => state.comment.discussions;

export const selectDiscussion = (state: RootState, discussionId: Id | undefined) =>
  discussionId ? findDiscussion(getDiscussions(state), discussionId) : undefined;

/** The discussions of one lesson, session, tip or feed action, oldest first. */
export const selectCommentFromContentId = (
  state: RootState,
  contentId: Id | undefined,
  key: DiscussionContentKey | '',
): readonly Discussion[] => (key && contentId && getDiscussionsByContent(state, key)[contentId]) || EMPTY_LIST;

export const selectCommentFromLessonId = (state: RootState, lessonId: Id | undefined) =>
  selectCommentFromContentId(state, lessonId, '_lessonId');

export const selectCommentFromTipsId = (state: RootState, tipsId: Id | undefined) =>
  selectCommentFromContentId(state, tipsId, '_tipsId');

export const selectCommentFromTimelineActionCommonId = (state: RootState, commonId: string | undefined) =>
  selectCommentFromContentId(state, commonId, 'timelineActionCommonId');

export const selectCommentsFromDiscussion = (state: RootState, discussionId: Id | undefined) =>
  getDiscussionComments(selectDiscussion(state, discussionId));

export const isMyComment = (state: RootState, post: Post) => post._userId === state.userProfile._id;

export const discussionsToCreate = createSelector([getDiscussions], (all) => toList(all).filter(isCommentTemporary));

export const createdDiscussions = createSelector([getDiscussions], (all) =>
  toList(all).filter(({ toCreate }) => !toCreate),
);

/** The items of a discussion that still waits itself come only once the server has it. */
export const commentsToCreate = createSelector([createdDiscussions], (discussions) =>
  discussions.flatMap(({ _id, comments }) =>
    (comments ?? []).filter(isCommentTemporary).map((item) => ({ ...item, _discussionId: _id })),
  ),
);

/** The post, if the server has not confirmed it yet. */
export function findWaitingPost(state: RootState, { commentId, discussionId }: CommentRef): Post | undefined {
  const discussion = selectDiscussion(state, discussionId);
  const post = commentId ? discussion?.comments?.find(({ _id }) => _id === commentId) : discussion;
  return isCommentTemporary(post) ? post : undefined;
}

/** What is being written in the field of that place. */
export const getCommentDraft = (state: RootState, place: string) => state.comment.drafts[place] ?? EMPTY_DRAFT;

export const hasCommentDraft = (state: RootState, place: string) => place in state.comment.drafts;

export const getCommentsToRemove = (state: RootState): ById<Removal> => state.comment.commentsToRemove ?? EMPTY_MAP;

export const getCommentsToReport = (state: RootState): ById<CommentRef> => state.comment.commentsToReport ?? EMPTY_MAP;

/** Its removal or its report waits to be sent. */
export const doesCommentNeedSync = (state: RootState, postId: Id) =>
  postId in getCommentsToRemove(state) || postId in getCommentsToReport(state);

/** Only a room's own answer can say that it holds nothing. */
export const getRoomStatus = (state: RootState, room: DiscussionRoom): LoadingStatus =>
  state.comment.roomStatuses[getRoomNames(room)[0] ?? ''] ?? 'loading';

/** How many the room holds, answers included. Nothing while that is not known. */
export const countDiscussionsInRoom = (state: RootState, room: DiscussionRoom, stored: readonly Discussion[]) =>
  getNbDiscussions(stored) || (getRoomStatus(state, room) === 'loading-success' ? 0 : undefined);

export const getLastDiscussionSync = (state: RootState) => state.comment.since;

/** A learner who has never chosen a language has none in their profile. */
export const getTranslationLocale = (state: RootState) => state.userProfile.locale ?? getInterfaceLocale(state);

/** Of a post or a tip: it is not in the learner's language. */
export const isTranslateEnabled = (state: RootState, record?: { readonly lang?: string }) =>
  !!record?.lang && record.lang !== getTranslationLocale(state);

export const isTranslationInprogress = (state: RootState, postId: Id) => postId in state.comment.translationsInProgress;

export const getTranslatedValue = (state: RootState, postId: Id) => state.comment.translations[postId];

export const isDiscussionLoading = (state: RootState, post: Post) =>
  isTranslationInprogress(state, post._id) || isCommentTemporary(post);

export const selectDiscussionWatchers = (state: RootState) => state.comment.discussionWatchers;

export const isWatchingDiscussion = (state: RootState, discussionId: Id) =>
  selectDiscussionWatchers(state)[discussionId]?.mode === DISCUSSION_WATCH_MODE.NOTIFY;

/** One walk serves all the cards of a feed. */
const getDiscussionsByContent = createSelector(
  [getDiscussions, (_: RootState, key: DiscussionContentKey) => key],
  (discussions, key) => groupMapByValue(sortChronologically(toList(discussions).filter((stored) => stored[key])), key),
);
