import { useEffect, useEffectEvent, useState } from 'react';
import type { Observable } from 'rxjs';
import { captureException } from '#/platform/reporting/crashReports';
import { isRequestError } from '#/services/request/send';
import type { RequestError } from '#/services/request/types';

export type Load = ReturnType<typeof useLoad>;

/**
 * Runs `load` for each new `key`, and not at all without one. What is under way for the former key is dropped, so its
 * late answer reaches neither the store nor the screen. A failure stays until `retry`.
 */
export function useLoad(key: string | undefined, load: () => Observable<unknown>) {
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<{ run: string; hasFailed?: true; error?: RequestError }>();
  const run = key === undefined ? undefined : `${attempt} ${key}`;
  const start = useEffectEvent(load);

  useEffect(() => {
    if (!run) return;
    const subscription = start().subscribe({
      complete: () => setOutcome({ run }),
      error(error) {
        if (!isRequestError(error)) captureException(error);
        setOutcome({ run, hasFailed: true, error: isRequestError(error) ? error : undefined });
      },
    });
    return () => {
      subscription.unsubscribe();
      setOutcome(undefined);
    };
  }, [run]);

  const current = outcome?.run === run ? outcome : undefined;
  return {
    isLoading: run !== undefined && !current,
    hasFailed: Boolean(current?.hasFailed),
    error: current?.error,
    retry: () => setAttempt(attempt + 1),
  };
}
