import { getContrastRatio } from '#/models/design/colors';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { calculateGraphHeightFromWidth, getSeriesColors, placeLabels, splitLabel } from './graphLayout';

test.each([
  ['Understanding your customers', ['Understanding', 'your customers']],
  ['Negotiates persuading convincing', ['Negotiates', 'persuading']],
  [' Look,listen ', ['Look listen']],
  ['Telecommunications', ['Telecommunications']],
  [undefined, []],
])('the label of "%s"', (name, lines) => expect(splitLabel(name)).toEqual(lines));

test('themes run clockwise from the top', () => {
  expect(placeLabels(4, 356, 244).map(({ orientation }) => orientation)).toEqual(['top', 'right', 'bottom', 'left']);
});

test.each([316, 386, 550])('up to twelve labels stay apart, and inside a chart %i wide', (width) => {
  const height = calculateGraphHeightFromWidth(width);
  for (let count = 1; count <= 12; count++) {
    const labels = placeLabels(count, width, height);
    const outside = labels.filter(({ x, y }) => Math.abs(x) + 47.5 > width / 2 || Math.abs(y) + 17 > height / 2);
    const covered = labels.filter((a) =>
      labels.some((b) => a !== b && Math.abs(a.x - b.x) < 95 && Math.abs(a.y - b.y) < 33),
    );
    expect({ count, outside, covered }).toEqual({ count, outside: [], covered: [] });
  }
});

test.each([1, 2, 3])('each of %i series can be seen on the white page', (count) => {
  const colors = getSeriesColors({ ...DEFAULT_DESIGN, mainColor: '#003780', mainColorText: '#ffffff' }, count);
  expect(new Set(colors.filter((color) => getContrastRatio(color, 'white') > 1.5)).size).toBe(count);
});
