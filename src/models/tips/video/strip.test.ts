/*
 * Checks how texts are dealt into rows, which time a scrolled strip shows, and how far it scrolls
 * to follow a marker.
 */
import { createTipOverlay } from '../tipFactories';
import { followMarker, getOverlayRows, toScrubbedTime } from './strip';

test('texts share a row unless they overlap', () => {
  const times = [
    [0, 1000],
    [1000, 2000],
    [500, 1500],
    [1500, 1800],
    [0, 3000],
  ] as const;
  // The fourth text overlaps the second, so it goes behind the third, which ends just as it
  // starts.
  const overlays = times.map(([startPos, endPos]) => createTipOverlay({ startPos, endPos }));
  const rows = getOverlayRows(overlays).map((row) => row.map((overlay) => overlays.indexOf(overlay)));
  expect(rows).toEqual([[0, 1], [2, 3], [4]]);
});

test.each([
  [29, 400],
  [30, 600],
  [31, 600],
])('scrolled by %d points, the marker is at %d ms', (offset, time) => {
  expect(toScrubbedTime(offset)).toBe(time);
});

// The margin is 220 points. From offset 0, a marker at 800 passes 780, so the strip moves by two
// margins to 440.
test.each([
  ['stays in the middle', 500, 800, 1000, undefined],
  ['runs off to the right', 0, 700, 800, 440],
  ['runs off to the left', 500, 800, 600, 60],
  ['runs off near the start', 300, 800, 350, 0],
  ['is back at the start', 500, 800, 0, 0],
])('a marker that %s', (_, offset, from, to, next) => {
  expect(followMarker({ width: 1000, offset }, from, to)).toBe(next);
});
