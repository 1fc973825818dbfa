/*
 * Checks the toast queue from the outside, by raising toasts through the service and moving fake
 * timers through the phases. The cases cover the order and time of each toast, and which presses
 * count.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { defaultErrorToast, toast } from '#/services/toasts/toast';
import { ToastContainer } from './ToastContainer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** In small steps, so that each phase can start the timer of the next. */
function wait(ms: number) {
  for (let waited = 0; waited < ms; waited += 50) act(() => jest.advanceTimersByTime(50));
}

test('each toast stays for its own time, counted from its turn, also when two are alike', () => {
  render(<ToastContainer />);
  act(() => {
    toast({ text: 'Saved', duration: 0 });
    toast({ text: 'Saved', duration: 1000 });
    defaultErrorToast();
  });
  // The second toast needs about 1.4 seconds with its slides, and it is still expected after 4
  // seconds. So the first, raised with a duration of 0, must not vanish at once.
  wait(4000);
  expect(screen.getByRole('button')).toHaveTextContent('Saved');
  wait(1200);
  expect(screen.getByRole('button')).toHaveTextContent('An error occurred, please try again later');
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: '#e63d11' });
  wait(3500);
  expect(screen.queryByRole('button')).toBeNull();
});

test('presses close a toast that is in place, and never the next one with it', () => {
  render(<ToastContainer />);
  act(() => {
    toast({ text: 'First' });
    toast({ text: 'Second' });
  });
  // This press comes during the entry and must have no effect, or "First" would be gone a second
  // later.
  fireEvent.press(screen.getByRole('button'));
  wait(1000);
  fireEvent.press(screen.getByText('First'));
  fireEvent.press(screen.getByText('First'));
  wait(1000);
  expect(screen.getByRole('button')).toHaveTextContent('Second');
});
