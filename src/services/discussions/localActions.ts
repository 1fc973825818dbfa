import type { Discussion, DiscussionComment } from '#/models/discussions/discussion';
import * as factories from '#/models/discussions/factories';
import { getCommentDraft, selectDiscussion } from '#/models/discussions/selectors';
import type { Draft } from '#/models/discussions/text/draft';
import { getOwnUserVoteCount } from '#/models/discussions/votes';
import type { Id } from '#/models/types';
import {
  CANCEL_LIKE,
  CREATE_LIKE,
  CREATE_NEW_COMMENT,
  CREATE_NEW_DISCUSSION,
  DOWN_VOTE,
  KEEP_COMMENT_DRAFT,
} from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';

// These only write to the store. The synchronisation loop sends what they leave marked `toCreate`.

type Reaction = { userId: Id; discussion: Discussion };

/** Takes a discussion from its factory. */
export const createDiscussion = ({ temp: _, ...discussion }: Discussion) =>
  ({ type: CREATE_NEW_DISCUSSION, discussion: { ...discussion, toCreate: true } }) as const;

export function createComment(userId: Id, { _id: discussionId }: Discussion, text: string) {
  const { temp: _, ...answer } = factories.createComment(userId);
  const comment = {
    ...answer,
    body: text,
    toCreate: true,
    sending: true,
    sendingError: false,
    _discussionId: discussionId,
  };
  return { type: CREATE_NEW_COMMENT, comment, discussionId } as const;
}

/** What is half written is kept like what is sent: it outlives its screen and a reload. */
export const changeCommentDraft =
  (place: string, change: (current: Draft) => Draft): Thunk =>
  (dispatch, getState) => {
    const current = getCommentDraft(getState(), place);
    const draft = change(current);
    if (draft !== current) dispatch({ type: KEEP_COMMENT_DRAFT, place, draft });
  };

export const createLike = ({ userId, discussion, userName }: Reaction & { userName?: string }) =>
  addVote(CREATE_LIKE, discussion, { ...factories.createLike(userId), userName });

export const cancelLike = ({ userId, discussion }: Reaction) =>
  addVote(CANCEL_LIKE, discussion, factories.cancelLike(userId));

/** A learner's votes on one answer stay between -1 and 1. */
export const upvote =
  (userId: Id, discussion: Discussion): Thunk =>
  (dispatch) => {
    if (dispatch(readOwnVote(discussion)) <= 0)
      dispatch(addVote(CREATE_LIKE, discussion, factories.createLike(userId)));
  };

export const downvote =
  (userId: Id, discussion: Discussion): Thunk =>
  (dispatch) => {
    if (dispatch(readOwnVote(discussion)) >= 0) dispatch(addVote(DOWN_VOTE, discussion, factories.downvote(userId)));
  };

/** From the store: a second press may come before the screen has the discussion with the first. */
const readOwnVote =
  (discussion: Discussion): Thunk<number> =>
  (_dispatch, getState) =>
    getOwnUserVoteCount(getState(), selectDiscussion(getState(), discussion._id) ?? discussion);

const addVote = <Type extends string>(type: Type, discussion: Discussion, vote: DiscussionComment) => ({
  type,
  like: { ...vote, clientCreationDate: Date.now() },
  discussionId: discussion._id,
});
