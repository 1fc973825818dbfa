import { useSyncExternalStore } from 'react';
import { defer, fromEventPattern, merge, repeat, share, timer } from 'rxjs';
import { getCurrentMinute } from '#/models/helpers/dates';
import { appLifecycle } from '#/platform/system/appLifecycle';

const MINUTE_MS = 60_000;

/** The present, for rules that are asked while a screen is drawn. It is drawn again at each full minute. */
export function useNow() {
  'use no memo'; // It would keep the time of the first call.
  useMinute();
  return Date.now();
}

/** The minute that has begun: a clock that memoised selectors can take. */
export const useMinute = () => useSyncExternalStore(onEachMinute, getCurrentMinute);

/** Timers stand still while a device sleeps, so the app's return counts, too. */
const looks = merge(
  defer(() => timer(MINUTE_MS - (Date.now() % MINUTE_MS))).pipe(repeat()),
  fromEventPattern(
    (look) => appLifecycle.onStateChange(look),
    (_, stop) => stop(),
  ),
).pipe(share());

function onEachMinute(onChange: () => void) {
  const subscription = looks.subscribe(onChange);
  return () => subscription.unsubscribe();
}
