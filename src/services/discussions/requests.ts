/*
 * Builds the HTTP requests for discussions, their comments, their watchers, moderation and text
 * translation. Where an answer is read, the request carries a shape check in `accepts`. Those
 * checks grow out of one shared set of post fields, so a listed discussion, a created one and a
 * single comment are held to the same rules. `isDiscussion` and `isCommentRef` are exported
 * because the discussion socket applies them to what the server pushes.
 */
import type { CommentRef, Discussion, DiscussionComment, DiscussionWatcher } from '#/models/discussions/discussion';
import { dispensable, isDate } from '#/models/helpers/fieldShapes';
import { isText, listOf, optional, orLeftOut, recordWith } from '#/models/helpers/shapes';
import type { Id } from '#/models/types';
import { IDENTITY_FIELDS } from '#/models/user/userShapes';
import { actingRequest } from '#/services/request/actingRequest';
import { apiRequest } from '#/services/request/apiRequest';
import { path } from '#/services/request/path';

export type TextToTranslate = { text?: string; target_lang?: string; source_lang?: string };
export type TranslatedText = { translations?: readonly { text?: string }[] };

/**
 * `_id` is the one field not wrapped in `dispensable` or `orLeftOut`: a post is of no use without
 * it.
 */
const POST_FIELDS = {
  _id: isText,
  ...dispensable(isText, ['title', 'body', 'userName', 'lang']),
  ...dispensable(isDate, ['creationDate', 'lastUpdate']),
  user: orLeftOut(recordWith(IDENTITY_FIELDS)),
};

const isComment = recordWith(POST_FIELDS);

/**
 * Comments are checked with the bare post fields, so they carry no checked `comments` of their
 * own.
 */
export const isDiscussion = recordWith({ ...POST_FIELDS, comments: optional(listOf(isComment)) });

/**
 * Without a `commentId` the reference means the discussion itself. `moderationPath` draws the same
 * line.
 */
export const isCommentRef = recordWith({ discussionId: isText, commentId: optional(isText) });

const isWatcher = recordWith({ _discussionId: isText });

export const getUserDiscussions = (since?: number) =>
  apiRequest<Discussion[]>({
    scope: 'users',
    path: path`/comments/discussions`,
    query: { since },
    accepts: listOf(isDiscussion),
  });

export const getUserLessonDiscussions = (lessonId: Id, since?: number) =>
  apiRequest<Discussion[]>({
    scope: 'user',
    path: path`/lessons/${lessonId}/comments`,
    query: { since },
    accepts: listOf(isDiscussion),
  });

/**
 * Sends the discussion over the network, unlike its namesake in `localActions`, which only writes
 * to the store.
 */
export const createDiscussion = (discussion: Discussion) =>
  apiRequest<Discussion>({
    method: 'POST',
    scope: 'users',
    path: path`/comments/discussions`,
    body: discussion,
    accepts: isDiscussion,
  });

/**
 * The answer is checked as a single comment, not as the discussion around it.
 */
export const addCommentToDiscussion = (discussionId: Id, item: DiscussionComment) =>
  apiRequest<DiscussionComment>({
    method: 'POST',
    scope: 'users',
    path: path`/comments/discussions/${discussionId}/comment`,
    body: item,
    accepts: isComment,
  });

export const fetchDiscussionWatchersRequest = () =>
  apiRequest<DiscussionWatcher[]>({
    scope: 'users',
    path: path`/comments/discussions/watchers`,
    accepts: listOf(isWatcher),
  });

export const watchDiscussionRequest = (discussionId: Id) =>
  apiRequest({
    method: 'PUT',
    scope: 'users',
    path: path`/comments/discussions/${discussionId}/watch`,
    accepts: isWatcher,
  });

export const unwatchDiscussionRequest = (discussionId: Id) =>
  apiRequest({
    method: 'PUT',
    scope: 'users',
    path: path`/comments/discussions/${discussionId}/unwatch`,
    accepts: isWatcher,
  });

/**
 * No `scope`, because the path already starts with `/users`. With comment `c1` in discussion `d1`
 * it is `/users/comments/c1/discussions/d1/remove`; without a comment it is
 * `/users/comments/discussions/d1/remove`.
 */
export const removeCommentUrl = (post: CommentRef) =>
  apiRequest({ method: 'DELETE', path: moderationPath(post, 'remove') });

/**
 * `reason` is split off so that it travels in the body, and the rest alone makes the path.
 */
export const reportCommentUrl = ({ reason, ...post }: CommentRef & { reason?: string }) =>
  apiRequest({ method: 'PUT', path: moderationPath(post, 'report'), body: { reason } });

export const translateText = (body: TextToTranslate) =>
  actingRequest<TranslatedText>({
    method: 'POST',
    path: path`/member/utils/translate`,
    body,
    accepts: recordWith({ translations: orLeftOut(listOf(recordWith({ text: isText }))) }),
  });

/** Under "users" even in a preview. */
const moderationPath = ({ commentId, discussionId }: CommentRef, verb: 'remove' | 'report') =>
  commentId
    ? path`/users/comments/${commentId}/discussions/${discussionId}/${verb}`
    : path`/users/comments/discussions/${discussionId}/${verb}`;
