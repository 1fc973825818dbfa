/*
 * Checks the gain that takes a learner to 150 points, with the current level starting at 100.
 */
import { getAvatarGain } from './avatarGain';

const level = (points: number) => ({ _id: `level-${points}`, rank: 1, points });

// Winning 20 means 130 before: 30 of the 200 points up to 300 is 15 percent, and 50 of 200 is 25,
// so the gain is 10. Winning 80 means 70 before, which is below the level, so it starts from 0.
test.each([
  ['within a level goes on from where the learner stood', 20, level(300), { before: 15, gain: 10 }],
  ['into a level starts at its beginning', 80, level(300), { before: 0, gain: 25 }],
  ['at the last level moves nothing', 20, undefined, { before: 0, gain: 0 }],
])('a gain %s', (_, won, next, expected) => {
  expect(getAvatarGain(150, won, level(100), next)).toEqual(expected);
});
