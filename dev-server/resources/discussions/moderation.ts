/*
 * Lets a user withdraw their own discussion or comment and report a post of anyone's. Each entry
 * of POSTS pairs a path with a way to read a CommentRef from the call, so both actions work for a
 * whole discussion and for one comment. A removal changes the store first, is then noted in
 * removals for later syncs, and at last goes out to the connected rooms.
 */
import { type CommentRef, getQueueKey } from '#/models/discussions/discussion';
import type { Id } from '#/models/types';
import type { Call } from '../../kit/api';
import { HttpError, orNotFound } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { discussions, removals, reports } from '../../seed/discussions';
import type { DiscussionRooms } from './socket';

export function mountModeration({ api, db }: Platform, rooms: DiscussionRooms) {
  function find({ commentId, discussionId }: CommentRef) {
    const discussion = orNotFound(discussions(db).get(discussionId));
    return {
      discussion,
      post: commentId ? orNotFound(discussion.comments?.find(({ _id }) => _id === commentId)) : discussion,
    };
  }

  function remove(ref: CommentRef, userId: Id) {
    const { discussion, post } = find(ref);
    if (post._userId !== userId) throw new HttpError(403, { message: 'Not your post' });
    // Without a commentId, find returns the discussion itself as the post, so identity tells the
    // two cases apart.
    if (post === discussion) discussions(db).delete(discussion._id);
    else
      discussions(db).set(discussion._id, {
        ...discussion,
        comments: discussion.comments?.filter((item) => item !== post),
      });
    removals(db).set(post._id, { ...ref, removedAt: Date.now() });
    rooms.tellRemoval(discussion, ref);
  }

  function report(ref: CommentRef, _userId: Id, reason?: string) {
    // A post that is already gone can still be reported; for one that was not removed, find
    // answers 404 when it is unknown.
    if (!removals(db).has(getQueueKey(ref)) && !removals(db).has(ref.discussionId)) find(ref);
    // listDiscussions looks up the same comma-joined pair to hide posts, so both sides must keep
    // one format.
    reports(db).set([_userId, getQueueKey(ref)].join(), { ...ref, _userId, reason });
    return ref;
  }

  for (const [route, toRef] of POSTS) {
    api.delete(`${route}/remove`, (call) => remove(toRef(call), call.user._id));
    api.put<{ reason?: string }>(`${route}/report`, (call) => report(toRef(call), call.user._id, call.body.reason));
  }
}

const POSTS: [string, (call: Call<unknown>) => CommentRef][] = [
  ['/v1/users/comments/discussions/:id', ({ param }) => ({ discussionId: param('id') })],
  [
    '/v1/users/comments/:commentId/discussions/:id',
    ({ param }) => ({ commentId: param('commentId'), discussionId: param('id') }),
  ],
];
