/*
 * Tries ratios on the boundaries 25, 50 and 75, and just above two.
 */
import { getDrillVerdict } from './drillVerdict';

test('a ratio on a boundary earns the lower message', () => {
  expect([25, 25.1, 50, 75, 75.1].map(getDrillVerdict)).toEqual(['minus25', 'minus50', 'minus50', 'minus75', 'plus75']);
});
