/*
 * Checks when the two gates let a call through, on a fake clock. `MaxRefresh` is judged by how
 * often it calls `fetch`, `RefreshCreator` by what its stream emits.
 */
import { defer, of, throwError } from 'rxjs';
import { MaxRefresh, RefreshCreator, resetRefreshCacheKeys } from './throttles';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Each row holds the parameters of successive calls, the pause in ms after each call, and the
// expected fetches. A gate of 30 skips for 2 * 30 * 1000 = 60,000 ms, so 59,999 is still skipped
// and 60,000 is not. Alternating parameters all fetch, because only the last call let through is
// remembered.
it.each([
  ['no parameters', [undefined, undefined], 0, 2],
  ['the same parameters', [{ id: 'a' }, { id: 'a' }], 59_999, 1],
  ['the same parameters, after twice the period', [{ id: 'a' }, { id: 'a' }], 60_000, 2],
  ['parameters that alternate', [{ id: 'a' }, { id: 'b' }, { id: 'a' }], 0, 3],
  ['parameters that add nothing', [{ id: 'a', page: 1 }, { id: 'a' }, undefined], 0, 1],
])('MaxRefresh with %s', (_name, calls, pause, fetches) => {
  const gate = MaxRefresh(30);
  const fetch = jest.fn(() => of(1));
  for (const parameters of calls) {
    gate(fetch, parameters);
    jest.advanceTimersByTime(pause);
  }
  expect(fetch).toHaveBeenCalledTimes(fetches);
});

it('RefreshCreator skips a key only while its last success is fresh', () => {
  const gate = RefreshCreator({ timeInSeconds: 180 });
  // The sources emit synchronously, so `result` is set before it is returned. A skip emits
  // `undefined`, which becomes 'skipped'.
  const run = (cacheKey: object, fails = false) => {
    let result: unknown;
    const func = () => defer(() => (fails ? throwError(() => 'failed') : of('fetched')));
    const keep = (value: unknown) => {
      result = value ?? 'skipped';
    };
    gate({ func, cacheKey }).subscribe({ next: keep, error: keep });
    return result;
  };

  // A failure leaves no success time, so the same key fetches again at once.
  expect([run({ a: 1, b: 2 }, true), run({ a: 1, b: 2 })]).toEqual(['failed', 'fetched']);
  expect([run({ b: 2, a: 1 }), run({ a: 2 })]).toEqual(['skipped', 'fetched']);
  resetRefreshCacheKeys();
  expect(run({ a: 2 })).toBe('fetched');
  // Exactly 180 s after the last success the key is no longer fresh.
  jest.advanceTimersByTime(180_000);
  expect(run({ a: 2 })).toBe('fetched');
});
