import { type CommentRef, type Discussion, getQueueKey } from '#/models/discussions/discussion';
import * as factories from '#/models/discussions/factories';
import { getDiscussionKey } from '#/models/discussions/posts';
import { selectDiscussion } from '#/models/discussions/selectors';
import { removeComment, reportComment } from '#/services/discussions/actions';
import { createComment, createDiscussion, createLike } from '#/services/discussions/localActions';
import type { Database } from '#dev-server/kit/database';
import { discussions as discussionRows, reports as reportRows, sentDiscussions } from '#dev-server/seed/discussions';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { Kind, Scene } from '../kind';
import { FORUM, THREADS, WITHDRAWN } from '../world';

export const discussions: Kind = {
  make({ dispatch, ledger, word, isDoomed }) {
    const { _id: _lessonId } = isDoomed ? WITHDRAWN.lesson : FORUM;
    const discussion = factories.createDiscussion({ _userId: DEMO_USER_ID, _lessonId, title: word });
    dispatch(createDiscussion(discussion));
    ledger.note(discussions, discussion._id, word, isDoomed);
  },
  onServer: (db) =>
    forum(db)
      .filter(isOwn)
      .map(({ _id, title }) => [_id, title]),
  inOutbox: ({ comment }) => idsOf(Object.values(comment.discussions).filter(({ toCreate }) => toCreate)),
};

/** Replies and votes. Their form is their discussion and their text. */
export const comments: Kind = {
  make(scene) {
    const { dispatch, getState, ledger, random, word, isDoomed } = scene;
    const chosenId = random.chance(0.7) ? random.pickRecent(standing(scene, discussions)) : random.pick(THREADS)._id;
    const discussion = selectDiscussion(getState(), isDoomed ? WITHDRAWN.thread._id : chosenId);
    if (!discussion) return;
    const { _id, body } = random.chance(0.7)
      ? dispatch(createComment(DEMO_USER_ID, discussion, word)).comment
      : dispatch(createLike({ userId: DEMO_USER_ID, discussion })).like;
    ledger.note(comments, _id, { discussionId: getDiscussionKey(discussion), body }, isDoomed);
  },
  onServer: (db) =>
    forum(db).flatMap(({ _id: discussionId, comments = [] }) =>
      comments.filter(isOwn).map(({ _id, body }) => [_id, { discussionId, body }] as const),
    ),
  inOutbox: ({ comment }) =>
    idsOf(Object.values(comment.discussions).flatMap(({ comments = [] }) => comments.filter((item) => item.toCreate))),
};

export const removals: Kind = {
  make(scene) {
    const { run, ledger, random, isDoomed } = scene;
    const post = isDoomed ? colleaguesReply(scene, THREADS[0]!) : ownPost(scene, random.chance(0.3));
    if (!post) return;
    const discussion = selectDiscussion(scene.getState(), post.discussionId);
    if (!discussion) return;
    run(removeComment({ ...post, discussionId: discussion._id }));

    const key = getQueueKey(post);
    ledger.note(removals, key, 'gone', isDoomed);
    if (isDoomed) return;
    ledger.note(post.commentId ? comments : discussions, key, undefined, false);
    for (const replyId of standing(scene, comments)) {
      if (discussionOf(scene, replyId) === key) ledger.note(comments, replyId, undefined, false);
    }
  },
  onServer(db, keys) {
    const posts = idsOf(forum(db).flatMap((discussion) => [discussion, ...(discussion.comments ?? [])]));
    return keys.filter((key) => !posts.includes(key)).map((key) => [key, 'gone']);
  },
  inOutbox: ({ comment }) => Object.keys(comment.commentsToRemove),
};

export const reports: Kind = {
  make(scene) {
    const { run, ledger, random, isDoomed } = scene;
    const post = colleaguesReply(scene, isDoomed ? WITHDRAWN.thread : random.pick(THREADS));
    run(reportComment(post));
    ledger.note(reports, getQueueKey(post), isDoomed ? undefined : post.discussionId, false);
  },
  onServer: (db) => [...reportRows(db).values()].map((report) => [getQueueKey(report), report.discussionId]),
  inOutbox: ({ comment }) => Object.keys(comment.commentsToReport),
};

/** The server gives each discussion an id of its own. Here they have those of the ledger. */
function forum(db: Database) {
  const madeAs = new Map([...sentDiscussions(db)].map(([localId, { _id }]) => [_id, localId]));
  return [...discussionRows(db).values()]
    .filter(({ _lessonId }) => _lessonId === FORUM._id)
    .map((discussion) => ({ ...discussion, _id: madeAs.get(discussion._id) ?? discussion._id }));
}

const isOwn = ({ _userId }: { _userId?: string }) => _userId === DEMO_USER_ID;

const idsOf = (posts: readonly { _id: string }[]) => posts.map(({ _id }) => _id);

/** The learner's posts that are neither refused nor removed. */
const standing = ({ ledger }: Scene, kind: Kind) =>
  [...ledger.of(kind)].filter(([, { form, isRefused }]) => form && !isRefused).map(([key]) => key);

const discussionOf = ({ ledger }: Scene, commentId: string) =>
  (ledger.of(comments).get(commentId)!.form as CommentRef).discussionId;

function ownPost(scene: Scene, isDiscussion: boolean): CommentRef | undefined {
  const id = scene.random.pickRecent(standing(scene, isDiscussion ? discussions : comments));
  if (!id) return undefined;
  return isDiscussion ? { discussionId: id } : { discussionId: discussionOf(scene, id), commentId: id };
}

const colleaguesReply = ({ random }: Scene, thread: Discussion): CommentRef => ({
  discussionId: thread._id,
  commentId: random.pick(thread.comments!)._id,
});
