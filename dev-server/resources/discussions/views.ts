/*
 * Decides which discussions a user may see and shapes them for sending. listDiscussions drops what
 * the user reported or may not open, then presentDiscussion adds the authors. The results are
 * copies, so the filtering leaves the stored discussions as they are.
 */
import type { Discussion, DiscussionContent, Post } from '#/models/discussions/discussion';
import type { Id } from '#/models/types';
import type { Database } from '../../kit/database';
import { discussions, reports } from '../../seed/discussions';
import { feedActions, isActionFor } from '../../seed/feed';
import { lessons } from '../../seed/lessons';
import { tips } from '../../seed/tips';
import { findPublicUser } from '../../seed/users';
import { mayOpen } from '../catalogue/lessonAccess';
import { canSeeTip } from '../tips/views';

/** What is said about a tip, a lesson or a card of a feed is for those who may see it. */
export function canSeeContent(db: Database, userId: Id, content: DiscussionContent) {
  const { _tipsId, _lessonId, timelineActionCommonId } = content;
  // The first id present decides: feed card, then tip, then lesson. Content without any of them is
  // visible to all.
  if (timelineActionCommonId) {
    const actions = feedActions(db).filter(({ commonId }) => commonId === timelineActionCommonId);
    // A card with no stored action is open, whereas an unknown tip or lesson is refused.
    return actions.length === 0 || actions.some(isActionFor(db, userId));
  }
  // The id is compared with each tip's _id, hence the scan instead of a lookup by key.
  if (_tipsId) return [...tips(db).values()].some((tip) => tip._id === _tipsId && canSeeTip(db, userId, tip));
  const lesson = lessons(db).get(_lessonId ?? '');
  return !_lessonId || (!!lesson && !!mayOpen(db, userId)(lesson));
}

/** Without what the user has reported. */
export function listDiscussions(db: Database, userId: Id, matches: (discussion: Discussion) => unknown) {
  // Used for the discussion and for its comments, so one reported comment disappears while the
  // rest stays.
  const isShown = ({ _id }: Post) => !reports(db).has([userId, _id].join());
  return [...discussions(db).values()]
    .filter((discussion) => matches(discussion) && isShown(discussion) && canSeeContent(db, userId, discussion))
    .map((discussion) => presentDiscussion(db, { ...discussion, comments: discussion.comments?.filter(isShown) }));
}

export const presentDiscussion = (db: Database, discussion: Discussion): Discussion => ({
  ...withAuthor(db, discussion),
  userName: findPublicUser(db, discussion._userId)?.userName,
  comments: discussion.comments?.map((item) => withAuthor(db, item)),
});

export const withAuthor = <Item extends Post>(db: Database, post: Item) => ({
  ...post,
  user: findPublicUser(db, post._userId),
});
