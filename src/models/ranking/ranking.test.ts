/*
 * Pins down the ranking rules: ties, the cut at thirty rows, the choice of picture, the search by
 * name and the place of the learner's own row. Most rows are built from bare scores, so an id such
 * as `u2` tells the index at which the row came in.
 */
import { fitRows, placeLearner } from './finishRanking';
import { getScoreboardUserImageUrl } from './rowLooks';
import type { Rankings } from './score';
import { filterRankingsBySearchValue, getUserRank, getUserRankPosition, sortByScore } from './selectors';

const rowsOf = (...scores: number[]): Rankings => scores.map((score, index) => ({ _userId: `u${index}`, score }));
const ids = (rows: Rankings) => rows.map(({ _userId }) => _userId);

test('ties keep the order of the server, also where the ranking is cut', () => {
  // Thirty-one rows go in: `u0` to `u29` with 5 points and `u30` with 9. The 9 moves to the front,
  // so the cut drops `u29`, the last of the tie.
  const sorted = sortByScore(rowsOf(...Array(30).fill(5), 9));
  expect(sorted).toHaveLength(30);
  expect([...ids(sorted.slice(0, 3)), sorted.at(-1)?._userId]).toEqual(['u30', 'u0', 'u1', 'u28']);
  expect([getUserRankPosition(sorted, 'u29'), getUserRank(sorted, 'u29')]).toEqual([-1, undefined]);
});

test.each([
  [['original', 'small'], 'small.png'],
  [['original', 'mobile'], 'original.png'],
  [[], null],
])('of the pictures %j a row shows %s', (types, url) => {
  const userImg = types.map((type) => ({ type, url: `${type}.png` }));
  expect(getScoreboardUserImageUrl({ _userId: 'u', userImg })).toBe(url);
});

test('the search finds any part of a name, in any case', () => {
  // The query below has two spaces where the name has one, so the match must also overlook extra
  // whitespace.
  const rows = ['Hugo Lefort', 'Priya Nair'].map((userName) => ({ _userId: userName, userName }));
  expect(ids(filterRankingsBySearchValue(rows, 'O  LEF'))).toEqual(['Hugo Lefort']);
});

// `u2` starts with 10 points: 25 uncounted ones lift it to 35, past `u1`, while counted ones leave
// it at 10.
test.each([
  ['adds points that the server has not counted', 'u2', true, ['u0:50', 'u2:35', 'u1:30']],
  ['adds nothing to a score that has them', 'u2', false, ['u0:50', 'u1:30', 'u2:10']],
  ['lists a newcomer with them', 'new', false, ['u0:50', 'u1:30', 'new:25', 'u2:10']],
])('placing the learner %s', (_, _id, isUncounted, expected) => {
  const placed = placeLearner(rowsOf(50, 30, 10), { user: { _id }, won: 25, isUncounted });
  expect(placed.map(({ _userId, score }) => `${_userId}:${score}`)).toEqual(expected);
});

test.each([
  [2, 3, ['u0', 'u1', 'u2'], undefined],
  [3, 3, ['u0', 'u1'], 'u3'],
  [-1, 2, ['u0', 'u1'], undefined],
  [3, 0, [], undefined],
  [-1, -1, [], undefined],
])('a learner at %d with room for %d rows sees %j and, apart, %s', (position, room, best, apart) => {
  const fitted = fitRows(rowsOf(5, 4, 3, 2, 1), position, room);
  expect([ids(fitted.best), fitted.apart?._userId]).toEqual([best, apart]);
});
