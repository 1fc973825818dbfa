/*
 * Serves the timeline of the calling user, as one list, grouped by feed or for a single feed. Each
 * route starts from listActions, which picks the caller's actions within the asked id range, and
 * ends in toPage, which cuts the list and presents what is left. Stored actions hold ids only;
 * presentAction swaps them for the tip, lesson and user.
 */
import { getFeedId, groupByFeed, type TimelineAction } from '#/models/feed/timelineAction';
import type { UserProfile } from '#/models/user/userProfile';
import type { Call } from '../kit/api';
import type { Database } from '../kit/database';
import type { Platform } from '../kit/platform';
import { feedActions, isActionFor, type StoredAction, timelineRules } from '../seed/feed';
import { lessons } from '../seed/lessons';
import { tips } from '../seed/tips';
import { findPublicUser } from '../seed/users';
import { withoutChapters } from './catalogue/lessonAccess';
import { presentTip } from './tips/views';

const DEFAULT_LIMIT = 25;

export function mountFeed({ api, db }: Platform) {
  /** Newest first. A withdrawal matters only to a caller who already holds something. */
  function listActions({ user, query }: Call<unknown> & { user: UserProfile }) {
    const [firstId, lastId] = [query('firstId'), query('lastId')];
    // Both bounds are exclusive. With firstId the caller gets what is newer, withdrawals included;
    // without it, withdrawals are left out. The filters keep the order of feedActions.
    return feedActions(db)
      .filter(isActionFor(db, user._id))
      .filter(({ _id, deletedActionId }) => (firstId ? _id > firstId : !deletedActionId) && (!lastId || _id < lastId));
  }

  // A limit that is missing, zero or not a number falls back to 25.
  const toPage = (actions: readonly StoredAction[], { query }: Call<unknown>) =>
    actions.slice(0, Number(query('limit')) || DEFAULT_LIMIT).map((action) => presentAction(db, action));

  api.get('/v1/{scope}/timeline-rules', () => timelineRules(db));

  api.get('/v1/{scope}/timeline-actions', (call) => toPage(listActions(call), call));

  // The limit counts per feed: with limit=10 and three feeds, up to 30 actions come back.
  api.get('/v1/{scope}/timeline-actions/group-by-feeds', (call) =>
    Object.fromEntries(
      Object.entries(groupByFeed(listActions(call))).map(([feedId, actions]) => [feedId, toPage(actions, call)]),
    ),
  );

  // This pattern would match the group-by-feeds path too, which is registered before it. Filtering
  // comes before the cut, so other feeds use up none of the limit.
  api.get('/v1/{scope}/timeline-actions/:feedId', (call) =>
    toPage(
      listActions(call).filter((action) => getFeedId(action) === call.param('feedId')),
      call,
    ),
  );
}

function presentAction(db: Database, stored: StoredAction): TimelineAction {
  // recipientId is taken out under a throwaway name so that the spread below does not send it.
  const { tipCid, lessonId, sourceUserId, deletedActionId, badge, ranking, recipientId: _, ...action } = stored;
  const tip = tips(db).get(tipCid ?? '');
  const lesson = lessons(db).get(lessonId ?? '');
  return {
    ...action,
    data: {
      tips: tip && presentTip(db, tip),
      lesson: lesson && withoutChapters(lesson),
      sourceUser: findPublicUser(db, sourceUserId),
      deletedActionId,
      badge,
      ranking,
    },
  };
}
