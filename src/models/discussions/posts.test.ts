/*
 * Checks how a post's age is worded, including one dated in the future.
 */
import '#/services/language/initI18n';
import type { Post } from './discussion';
import { getCreationDateForTip } from './posts';

// An age of -120000 dates the post two minutes after `now`.
test.each([
  ['now', 0, 'a few seconds ago'],
  ['on a device whose clock is ahead', -120_000, 'a few seconds ago'],
  ['before lunch', 3 * 3_600_000, '3 hours ago'],
])('the age of a post that was written %s', (_, age, text) => {
  const now = Date.now();
  expect(getCreationDateForTip({ clientCreationDate: now - age } as Post, now)).toBe(text);
});
