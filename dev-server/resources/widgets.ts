/*
 * Computes the figures of the home widgets afresh on each call: contributors, totals and a points
 * ranking. Only online lessons and published tips count as work.
 */
import type { Contributor, GlobalStats, RankingEntry } from '#/models/home/widgetData';
import type { Database } from '../kit/database';
import type { Platform } from '../kit/platform';
import { lessons } from '../seed/lessons';
import { isPublished, tips } from '../seed/tips';
import { users } from '../seed/users';

const RANKING_SIZE = 5;

export function mountWidgets({ api, db }: Platform) {
  api.get('/v1/{scope}/widgets/author-small', () => listContributors(db));

  api.get(
    '/v1/{scope}/widgets/global-stats-small',
    (): GlobalStats => ({
      nbrOfConnectedUsers: users(db).size,
      nbrOfTips: onlineTips(db).length,
      nbrOfLessons: onlineLessons(db).length,
    }),
  );

  api.get('/v1/{scope}/widgets/ranking-small', (): RankingEntry[] =>
    [...users(db).values()]
      .map(({ alias, userName, points = 0 }) => ({ name: alias || userName, score: points }))
      .sort((a, b) => b.score - a.score)
      .slice(0, RANKING_SIZE),
  );
}

function listContributors(db: Database): Contributor[] {
  return [...users(db).entries()].flatMap(([_id, { alias, userName, img }]) => {
    // The single author stands in only when authors is undefined; an empty list stays empty and
    // credits nobody.
    const ownLessons = onlineLessons(db).filter(({ author, authors = [author] }) =>
      authors.some((one) => one?._id === _id),
    );
    const ownTips = onlineTips(db).filter(({ _creatorId }) => _creatorId === _id);
    const dates = [...ownLessons.map(({ lastUpdate }) => lastUpdate), ...ownTips.map(({ createdAt }) => createdAt)];
    // Users without any online work are left out.
    if (dates.length === 0) return [];
    const works = {
      nbLessons: ownLessons.length,
      nbTips: ownTips.length,
      lastCreatorDate: dates.sort().findLast(Boolean),
    };
    return { _id, _userId: _id, alias: alias || userName, userName, img, ...works };
  });
}

const onlineLessons = (db: Database) => [...lessons(db).values()].filter(({ status }) => status === 'online');

const onlineTips = (db: Database) => [...tips(db).values()].filter(isPublished);
