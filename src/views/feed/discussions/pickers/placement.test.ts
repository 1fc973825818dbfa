import { POSITION, placeBox, withinSafeArea } from './placement';

const INSETS = { top: 24, right: 0, bottom: 48, left: 0 };

test.each([
  ['above its composer, at the foot of the screen', 1000, { top: 672, height: 299 }],
  ['below it, where there is no room above', 100, { top: 116, height: 299 }],
])('a picker floats %s, beside the system’s bars as without them', (_place, py, expected) => {
  const composer = { px: 0, py, width: 800, height: 80 };
  const block = withinSafeArea(composer, INSETS);
  expect(placeBox({ block, position: POSITION.TOP, lineHeight: 40, areaHeight: 1208 })).toMatchObject(expected);
});
