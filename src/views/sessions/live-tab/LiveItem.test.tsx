/*
 * Checks, for a learner on the tab of finished sessions, that the card can be pressed while the
 * session is still played after its planned end, and cannot once it has finished.
 */
import { screen } from '@testing-library/react-native';
import type { LiveStatus } from '#/models/sessions/live/liveStatus';
import { showing } from '#/models/sessions/live/transitions';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { LiveItem } from './LiveItem';

test.each<[LiveStatus, isOpen: boolean]>([
  ['question', true],
  ['finished', false],
])('past its end, a session on "%s" lets its learners in: %s', (status, isOpen) => {
  initStore();
  // Both cases share these dates, so the status alone makes the difference.
  const ended = { startDate: '2026-01-05T09:00:00Z', endDate: '2026-01-05T10:00:00Z' };
  const statusData = { ...showing(status), updateTime: new Date().toISOString() };
  const session = { _id: 'session', hasLive: true, ...ended, statusData };
  // The session names no presenter, so "me" is an ordinary learner and the exception for
  // presenters does not apply.
  const props = { session, lesson: { _id: 'lesson' }, userId: 'me', isLarge: false, isFinishedTab: true };
  renderWithStore(<LiveItem {...props} onPress={() => {}} />);
  const card = expect(screen.getByRole('button'));
  if (isOpen) card.toBeEnabled();
  else card.toBeDisabled();
});
