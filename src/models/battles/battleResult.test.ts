/*
 * Pins down the wording of a battle's outcome and the age up to which a battle is recent.
 */
import { translate } from '#/i18n/translate';
import { getBattleResultText } from './battleResult';
import { isBattleRecent } from './battleRules';

test.each([
  [true, 20, 20, 'Draw'],
  [true, 19, 20, 'Defeat'],
  [true, 21, 20, 'Victory'],
  [false, 21, 20, ''],
  [true, 21, Number.NaN, ''],
])('concluded: %s, %d against %d reads "%s"', (isConcluded, own, other, text) => {
  expect(getBattleResultText(translate, isConcluded, own, other)).toBe(text);
});

// The first battle is 3 days and 23 hours old, which `diff` cuts down to 3 whole days. One hour
// more makes 4.
test.each([
  ['2026-06-06T13:00:00Z', true],
  ['2026-06-06T12:00:00Z', false],
  [undefined, false],
])('at noon on 10 June, a battle of %s is recent: %s', (lastUpdate, isRecent) => {
  const battle = { clientId: 'b', _lessonId: 'l', users: [], lastUpdate };
  expect(isBattleRecent(battle, Date.parse('2026-06-10T12:00:00Z'))).toBe(isRecent);
});
