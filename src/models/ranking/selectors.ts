/*
 * Reads rankings from the store and reshapes them for display: sorted and cut, searched by name,
 * or looked up by user. The row functions take a list instead of the state, so one can work on the
 * result of another. A learner whom a sort has cut off therefore counts as unranked in its result.
 */
import { EMPTY_LIST, indexBy, toList } from '#/models/helpers/collections';
import { sortByNumber, sortByText } from '#/models/helpers/comparators';
import { memo } from '#/models/helpers/memo';
import { matchSearchValue } from '#/models/helpers/search';
import type { ById, Id, Maybe } from '#/models/types';
import type { RootState } from '#/store/types';
import type { GroupScore, Rankings, ScoreboardRow } from './score';

const MAX_ROWS = 30;

/** In the server's order; `undefined` until the lesson's ranking has been fetched. */
export const scoreByCapsule = (state: RootState, lessonId: Maybe<Id>) =>
  lessonId ? state.score.scoreByCapsule[lessonId] : undefined;

export const getLessonRankingStatus = (state: RootState, lessonId: Id) => state.score.loadingStatusByCapsule[lessonId];

export const sortedScoresGroups = (state: RootState) => sortGroups(state.score.scores);

// Each sort keeps the first thirty rows, and leaves ties in the order in which they came.
export const sortByScore = memo(
  (rows: Rankings): Rankings => sortByNumber(rows, (row) => row.score).slice(0, MAX_ROWS),
);

export const sortByNbCapsules = memo(
  (rows: Rankings): Rankings => sortByNumber(rows, (row) => row.nbLessonsActive).slice(0, MAX_ROWS),
);

export const sortByUsername = memo(
  (rows: Rankings): Rankings => sortByText(rows, (row) => row.userName).slice(0, MAX_ROWS),
);

/**
 * Without a list or a user the position is -1, and an array has nothing at -1, so the result is
 * `undefined`.
 */
export const getUserRank = (rows: Maybe<Rankings>, userId: Maybe<Id>): ScoreboardRow | undefined =>
  rows?.[getUserRankPosition(rows, userId)];

/** From 0; -1 for a user who is not ranked. */
export const getUserRankPosition = memo((rows: Maybe<Rankings>, userId: Maybe<Id>) =>
  rows && userId ? rows.findIndex((row) => row?._userId === userId) : -1,
);

/**
 * A missing or empty ranking gives the shared `EMPTY_LIST`, and without a search text `rows`
 * itself comes back, not a copy.
 */
export const filterRankingsBySearchValue = memo((rows: Maybe<Rankings>, searchText?: string): Rankings => {
  if (!rows?.length) return EMPTY_LIST;
  return searchText ? rows.filter((obj) => matchSearchValue({ obj, keyName: 'userName', searchText })) : rows;
});

/**
 * Sorted as a list, then indexed again, so that callers can still look a group up by id.
 */
const sortGroups = memo(
  (groups: ById<GroupScore>): ById<GroupScore> =>
    indexBy(
      sortByText(toList(groups), (group) => group.groupName),
      'groupId',
    ),
);
