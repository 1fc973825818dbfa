import { act, renderHook } from '@testing-library/react-native';
import { AppState, BackHandler } from 'react-native';
import { useAndroidBackHandler } from './useAndroidBackHandler';
import { useDebouncedEffect } from './useDebouncedEffect';
import { useNow } from './useMinute';
import { useTimeout } from './useTimeout';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(['nothing', 'stop', 'unmount', 'new delay'])('two pending timers, after %s', (event) => {
  const action = jest.fn();
  const { result, rerender, unmount } = renderHook(useTimeout, { initialProps: 1000 });
  result.current.startTimeout(action);
  result.current.startTimeout(action);

  if (event === 'stop') result.current.stopTimeout();
  if (event === 'unmount') unmount();
  if (event === 'new delay') rerender(500);
  jest.advanceTimersByTime(1000);
  expect(action).toHaveBeenCalledTimes(event === 'nothing' ? 2 : 0);
});

test('the present is looked at again at each full minute, and after a sleep', () => {
  const opening = Date.parse('2026-01-05T10:00:00Z');
  jest.setSystemTime(opening - 20_000);
  const { result } = renderHook(useNow);
  act(() => jest.advanceTimersByTime(19_999));
  expect(result.current).toBe(opening - 20_000);
  act(() => jest.advanceTimersByTime(1));
  expect(result.current).toBe(opening);
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toBe(opening + 60_000);

  jest.setSystemTime(opening + 3_600_000);
  act(() => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active'));
  expect(result.current).toBe(opening + 3_600_000);
});

test('the back button calls the latest handler, without moving ahead of later listeners', () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const { rerender } = renderHook(useAndroidBackHandler, { initialProps: (): boolean => false });
  rerender(() => true);

  expect(listen).toHaveBeenCalledTimes(1);
  expect(listen.mock.calls[0]![1]()).toBe(true);
});

test('a debounced effect runs once, with the last value', () => {
  const seen: string[] = [];
  const { rerender } = renderHook((text: string) => useDebouncedEffect(() => seen.push(text), [text], 500), {
    initialProps: 'a',
  });
  jest.advanceTimersByTime(400);
  rerender('ab');
  jest.advanceTimersByTime(499);
  expect(seen).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(seen).toEqual(['ab']);
});
