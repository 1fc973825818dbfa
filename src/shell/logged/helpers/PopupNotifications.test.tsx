/*
 * Checks that queued pop-ups appear one after another and leave by timer or by their cross. The
 * show helper fills the queue before it renders, and wait moves the fake clock inside act, so that
 * React applies what the timers change.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { goToMemorize, goToObjective } from '#/navigation/actions/practice';
import { addNotification } from '#/services/toasts/popupNotifications';
import { initStore } from '#/store/initStore';
import type { Thunk } from '#/store/types';
import { renderWithStore } from '#test/renderWithStore';
import { PopupNotifications } from './PopupNotifications';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function show(...actions: Thunk[]) {
  const store = initStore();
  for (const action of actions) store.dispatch(action);
  renderWithStore(<PopupNotifications />);
}

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('with nothing to practise, each shortcut says why, for five seconds of its own', () => {
  show(goToMemorize(), goToObjective());
  wait(4999);
  expect(screen.getByText('You cannot start a memorization session')).toBeTruthy();
  // Completes the first 5000 ms. The second message's timer starts only now, so it is still there
  // at 9999 ms; had both started together, it would be gone.
  wait(1);
  wait(4999);
  expect(screen.getByText('There are no remaining capsules available')).toBeTruthy();
  wait(1);
  expect(screen.toJSON()).toBeNull();
});

test('one without a duration stays until its cross is pressed', () => {
  show(addNotification({ title: 'Stays' }));
  // Without a duration no timer is set, so a minute changes nothing.
  wait(60_000);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.toJSON()).toBeNull();
});
