/*
 * Checks label and bar together around the level boundaries. With 4 badges, the next one opens a
 * level at 0 percent, so the bar is a single 0.
 */
import { translate } from '#/i18n/translate';
import { getLevelLabel, getProgressWithNewBadge } from './badgeLevels';

test.each([
  [0, 'Beginner', 0.2],
  [4, 'Apprentice', 0],
  [5, 'Apprentice', 0.2],
  [6, 'Apprentice', [0.2, 0.2]],
  [15, 'Pro', [0.5, 0.1]],
  [100, 'Alien', [1, 0]],
])('one badge more than %d makes the level %s, with the bar %j', (badges, level, bar) => {
  expect([getLevelLabel(badges + 1, translate), getProgressWithNewBadge(badges)]).toEqual([level, bar]);
});
