import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { initStore } from '#/store/initStore';
import { getStore } from '#/store/store';
import { useSearch } from './useSearch';

test('a session is sought without a word at first, and after 20 seconds the user can hurry the search', () => {
  jest.useFakeTimers();
  initStore();
  const seekAnew = jest.fn();
  const { result, rerender } = renderHook((isFound: boolean) => useSearch(isFound, seekAnew), {
    initialProps: false,
    wrapper: ({ children }) => <Provider store={getStore()}>{children}</Provider>,
  });
  const failureAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return result.current?.hasFailed;
  };

  expect([failureAfter(999), failureAfter(1), failureAfter(18_999), failureAfter(1)]).toEqual([
    undefined,
    false,
    false,
    true,
  ]);
  act(() => result.current?.retry());
  expect(seekAnew).toHaveBeenCalledTimes(1);
  expect([failureAfter(19_999), failureAfter(1)]).toEqual([false, true]);

  rerender(true);
  expect(result.current).toBeUndefined();
  rerender(false);
  expect([failureAfter(999), failureAfter(1)]).toEqual([undefined, false]);
  jest.useRealTimers();
});
