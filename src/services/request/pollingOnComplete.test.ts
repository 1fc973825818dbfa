/*
 * Runs a poll on a fake clock that starts at 0 and records when each run begins.
 */
import { concatMap, throwError, timer } from 'rxjs';
import { pollingOnComplete } from './pollingOnComplete';

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

test('waits once before the first run and twice after each end, a failure too, until it is stopped', () => {
  const starts: number[] = [];
  const observableFn = () => {
    starts.push(Date.now());
    return starts.length === 1 ? timer(2) : timer(5).pipe(concatMap(() => throwError(() => new Error('down'))));
  };
  const polling = pollingOnComplete({ observableFn, interval: 15, keepPollingOnError: true }).subscribe();

  jest.advanceTimersByTime(100);
  polling.unsubscribe();
  jest.advanceTimersByTime(100);
  // The first run ends at 17, and 17 + 15 + 15 = 47. The second fails at 52, and 52 + 30 = 82. The
  // next would start at 117, after the stop at 100.
  expect(starts).toEqual([15, 47, 82]);
});
