/*
 * Builds scoreboards for the user's groups and for a single lesson. Both gather pairs of user id
 * and points and pass them to rank, which sorts them and adds the public details. Group boards use
 * the points on the profile, lesson boards the points won in finished attempts.
 */
import { pointsWon } from '#/models/progress/points';
import type { GroupScore, ScoreboardRow } from '#/models/ranking/score';
import type { Id } from '#/models/types';
import type { UserGroup } from '#/models/user/userGroup';
import type { Database } from '../../kit/database';
import { orNotFound } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { activeLessons, attemptsOf } from '../../seed/activeLessons';
import { groupsOf } from '../../seed/groups';
import { users } from '../../seed/users';
import { openLesson } from '../catalogue/lessonAccess';

export function mountScores({ api, db }: Platform) {
  // Groups with ranking mode 'none' are left out of the list, and asking for one by id gives a
  // 404.
  const rankedGroupsOf = (userId: Id) => groupsOf(db, userId).filter(({ rankingMode }) => rankingMode !== 'none');

  api.get('/v1/user/user-groups/scores', ({ user }) => rankedGroupsOf(user._id).map((group) => rankGroup(db, group)));

  api.get('/v1/user/user-groups/:id/score', ({ user, param }) =>
    rankGroup(db, orNotFound(rankedGroupsOf(user._id).find(({ _id }) => _id === param('id')))),
  );

  // The total of each learner's finished attempts.
  api.get('/v1/{scope}/lessons/:id/scores', ({ user, param }) => {
    const lesson = openLesson(db, user._id, param('id'));
    const totals = new Map<Id, number>();
    for (const attempt of activeLessons(db).values()) {
      // An attempt below 100 adds nothing, so a learner without a finished one is missing from the
      // board.
      if (attempt._lessonId !== lesson._id || attempt.achieved !== 100) continue;
      // Attempts add up: two finished ones worth 30 and 20 give 50.
      totals.set(attempt._userId, (totals.get(attempt._userId) ?? 0) + pointsWon(lesson, attempt));
    }
    return rank(db, [...totals]);
  });
}

function rankGroup(db: Database, group: UserGroup): GroupScore {
  // Members unknown to the store count as 0 points but keep their row.
  const scores = (group.cached?.userIds ?? []).map((userId): Score => [userId, users(db).get(userId)?.points ?? 0]);
  return { groupId: group._id, groupName: group.title, scoreMap: rank(db, scores) };
}

type Score = [userId: Id, points: number];

/**
 * Sorts the given array in place, so callers pass one they no longer need. Ranks follow the
 * position: 50, 50 and 30 give 1, 2 and 3, with equals in the order they came.
 */
function rank(db: Database, scores: Score[]): ScoreboardRow[] {
  return scores
    .sort(([, a], [, b]) => b - a)
    .map(([_userId, score], index) => {
      const user = users(db).get(_userId);
      // Counts distinct lessons, so three attempts at one lesson count once.
      const nbLessonsActive = new Set(attemptsOf(db, _userId).map(({ _lessonId }) => _lessonId)).size;
      return {
        _userId,
        userName: user?.alias || user?.userName,
        userImg: user?.img,
        score,
        points: user?.points,
        rank: index + 1,
        nbLessonsActive,
      };
    });
}
