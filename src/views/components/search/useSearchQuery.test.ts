/*
 * Drives `useSearchQuery` with fake timers, so that pauses, retries and slow answers take no real
 * time. `searchWith` renders the hook with an empty text and returns `type`, which renders it
 * again with a new text and lets some time pass. The tests then look at the calls of `query` and
 * at the latest state.
 */
import { act, renderHook } from '@testing-library/react-native';
import { defer, delay, type Observable, of, throwError } from 'rxjs';
import { crashReports } from '#test/platform/crashReporter';
import { useSearchQuery } from './useSearchQuery';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const found = (text: string) => of({ body: [text] });
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function searchWith(answer: (text: string) => Observable<{ body: string[] }> | undefined, minLength?: number) {
  const query = jest.fn(answer);
  const onError = jest.fn();
  const { result, rerender } = renderHook(
    (searchText: string) => useSearchQuery({ searchText, query, minLength, onError }),
    { initialProps: '' },
  );
  // The pause defaults to the hook's own debounce period of 750 ms, so a text has been handed to
  // `query` by the time `type` returns.
  const type = (text: string, pause = 750) => {
    rerender(text);
    wait(pause);
  };
  return { result, type, query, onError };
}

test('searches after a pause, only long enough texts, and keeps the results when emptied', () => {
  const { result, type, query } = searchWith(found, 1);
  // With a `minLength` of 1, 'a' is too short. 'ab' is replaced 1 ms before its pause ends, and
  // the empty text is not sent on at all, which leaves 'abc' as the one search.
  type('a');
  type('ab', 749);
  type('abc');
  type('');
  expect(query.mock.calls).toEqual([['abc']]);
  expect(result.current).toEqual({ results: ['abc'], loading: false, hasFetchedResults: true, error: false });
});

test('typing the last text again keeps its results fetched', () => {
  const { result, type, query } = searchWith(found);
  type('abc');
  // Long enough to be searched, but replaced after 100 ms. The next 'abc' therefore equals the
  // last text that was let through, and is skipped.
  type('ab', 100);
  type('abc');
  expect(query).toHaveBeenCalledTimes(1);
  expect(result.current.hasFetchedResults).toBe(true);
});

test('a slow answer to an older text is dropped', () => {
  const { result, type } = searchWith((text) => (text === 'slow' ? found(text).pipe(delay(5000)) : found(text)));
  type('slow');
  type('fast', 10_000);
  expect(result.current.results).toEqual(['fast']);
});

test('a failing request is sent again every two seconds', () => {
  // Counted down within `defer`, which runs again for each new try.
  let failures = 2;
  const { result, type } = searchWith((text) =>
    defer(() => (failures-- > 0 ? throwError(() => new Error('offline')) : found(text))),
  );
  type('abc');
  // The tries come 0, 2000 and 4000 ms after the debounce. The first two fail, so at 3999 ms the
  // search is still loading.
  wait(3999);
  expect(result.current).toMatchObject({ loading: true, hasFetchedResults: false, error: false });
  wait(1);
  expect(result.current).toMatchObject({ loading: false, results: ['abc'] });
});

test('a query that throws is reported, and the next text is searched', () => {
  const bug = new Error('bug');
  const { result, type, onError } = searchWith((text) => {
    if (text === 'bad') throw bug;
    return found(text);
  });
  type('bad');
  expect(result.current).toMatchObject({ loading: false, error: true });
  expect(onError).toHaveBeenCalledWith(bug);
  expect(crashReports).toContain(bug);

  // Shows that the error ended one search and not the stream of texts.
  type('good');
  expect(result.current).toMatchObject({ results: ['good'], error: false });
});

test('a query that sends nothing leaves nothing loading', () => {
  const { result, type } = searchWith(() => undefined);
  type('abc');
  expect(result.current.loading).toBe(false);
});
