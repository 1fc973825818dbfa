import { EMPTY, type Observable, of, tap } from 'rxjs';
import { isRecord } from '#/models/helpers/shapes';
import { toStableText } from '#/models/helpers/toStableText';

/**
 * A gate that skips a call whose parameters add nothing to those of the last call that it let through, for twice
 * `seconds`. A gate that is never given parameters never skips.
 */
export function MaxRefresh(seconds: number) {
  let last: { parameters: unknown; time: number } | undefined;

  return <T>(fetch: () => Observable<T>, parameters?: unknown): Observable<T> => {
    const now = Date.now();
    if (last?.parameters != null && now < last.time + 2 * seconds * 1000 && addsNothing(parameters, last.parameters)) {
      return EMPTY;
    }
    last = { parameters, time: now };
    return fetch();
  };
}

/** A gate that skips a call for `timeInSeconds` after the last success of its key, and then emits `undefined`. */
export function RefreshCreator({ timeInSeconds }: { timeInSeconds: number }) {
  const successTimes = new Map<string, number>();
  allSuccessTimes.push(successTimes);

  return <T>({ func, cacheKey }: { func: () => Observable<T>; cacheKey?: unknown }): Observable<T | undefined> => {
    const key = cacheKey ? toStableText(cacheKey) : '#none';
    const lastSuccess = successTimes.get(key);
    if (lastSuccess !== undefined && Date.now() < lastSuccess + timeInSeconds * 1000) return of(undefined);
    return func().pipe(tap({ next: () => successTimes.set(key, Date.now()), error: () => successTimes.delete(key) }));
  };
}

const allSuccessTimes: Map<string, number>[] = [];

/** Opens every `RefreshCreator` gate. `MaxRefresh` gates keep their state. */
export function resetRefreshCacheKeys() {
  for (const successTimes of allSuccessTimes) successTimes.clear();
}

function addsNothing(next: unknown, known: unknown): boolean {
  if (next === undefined) return true;
  if (!isRecord(next) || !isRecord(known)) return toStableText(next) === toStableText(known);
  return Object.entries(next).every(([name, value]) => addsNothing(value, known[name]));
}
