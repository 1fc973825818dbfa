/*
 * Makes discussions, answers and votes on the device, each with a fresh id. Discussions and
 * answers start as `temp`, votes as `toCreate`, already waiting to be sent. A discussion's
 * `clientCreationDate` and `_userId` later let `isSameDiscussion` match it with the server's copy.
 */
import { createObjectId } from '#/models/ids';
import type { Id } from '#/models/types';
import {
  DISCUSSION_CONTENT_KEYS,
  type Discussion,
  type DiscussionComment,
  type DiscussionContent,
  IDiscussionCommentType,
} from './discussion';

/** Of several content keys, the first of `DISCUSSION_CONTENT_KEYS` is kept. */
export function createDiscussion({
  _userId,
  title,
  ...content
}: DiscussionContent & { _userId: Id; title: string }): Discussion {
  // Empty ids are skipped. With `_tipsId` and `_lessonId` both set, the tip wins and `_notionId`
  // is dropped too.
  const key = DISCUSSION_CONTENT_KEYS.find((name) => content[name]);
  return {
    _id: createObjectId(),
    title,
    comments: [],
    clientCreationDate: Date.now(),
    temp: true,
    _userId,
    ...(key && { [key]: content[key] }),
    ...(key === '_lessonId' && content._notionId && { _notionId: content._notionId }),
  };
}

export const createComment = (userId: Id): DiscussionComment => ({
  temp: true,
  _userId: userId,
  clientCreationDate: Date.now(),
  _id: createObjectId(),
  type: IDiscussionCommentType.COMMENT,
});

export const createLike = (userId: Id) => createVote(userId, IDiscussionCommentType.UPVOTE);

/**
 * A further item with its own id; the earlier upvote stays.
 */
export const cancelLike = (userId: Id) => createVote(userId, IDiscussionCommentType.UPVOTE_CANCEL);

export const downvote = (userId: Id) => createVote(userId, IDiscussionCommentType.DOWNVOTE);

const createVote = (userId: Id, type: DiscussionComment['type']): DiscussionComment => ({
  toCreate: true,
  _userId: userId,
  _id: createObjectId(),
  type,
});
