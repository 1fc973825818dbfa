/*
 * Checks, for scales of 5, 2, 1 and 6 steps, where the needle points and at which hundredth of the
 * timeline each step's face starts.
 */
import { getFaceSegment, getGaugePosition } from './scalePositions';

test.each([
  [5, [0.04, 0.25, 0.5, 0.75, 0.96], [1, 21, 41, 61, 81]],
  [2, [0.04, 0.96], [61, 81]],
  [1, [0.04], [81]],
  [6, [0.04, 0.2, 0.4, 0.6, 0.8, 0.96], [1, 1, 21, 41, 61, 81]],
])('the needle and the faces of %i steps', (count, needle, faceStarts) => {
  const steps = [...needle.keys()];
  expect(steps.map((step) => getGaugePosition(step, count))).toEqual(needle);
  expect(steps.map((step) => Math.round(100 * getFaceSegment(step, count).start))).toEqual(faceStarts);
});
