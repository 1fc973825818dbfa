/*
 * Drives the animated `Text` through absent, entering and leaving with fake timers. It pins down
 * that turning `mounted` off doesn't remove the content before its exit has run.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from './animatable';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const note = (mounted: boolean) => (
  <Text mounted={mounted} animation="fadeIn" unmountAnimation="fadeOut">
    Note
  </Text>
);
/**
 * One second outlasts the default 375 ms of either way.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));

test('content exists from its entry to the end of its exit', () => {
  render(note(false));
  expect(screen.toJSON()).toBeNull();
  screen.rerender(note(true));
  settle();

  screen.rerender(note(false));
  expect(screen.getByText('Note')).toBeOnTheScreen();
  settle();
  expect(screen.toJSON()).toBeNull();
});
