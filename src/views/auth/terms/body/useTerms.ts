import { useEffect, useState } from 'react';
import { of, retry, switchMap, throwError, timer } from 'rxjs';
import type { Terms } from '#/models/auth/terms';
import { fetchCguContentAndConfig } from '#/services/terms/actions';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch } from '#/store/hooks';

const RETRY_DELAY_MS = 5000;
const MAX_ATTEMPTS = 5;

/** Loads the terms in a language. While those of another load, the last answer stays. A failure is final. */
export function useTerms(locale: string | undefined) {
  const dispatch = useAppDispatch();
  const [terms, setTerms] = useState<Terms>();
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [isScrolledThrough, setIsScrolledThrough] = useState(false);
  const [ticks, setTicks] = useState({ terms: false, policy: false });

  useEffect(() => {
    setStatus('loading');
    setIsScrolledThrough(false);
    const load = dispatch(fetchCguContentAndConfig(locale))
      .pipe(retry({ delay: waitOrGiveUp }))
      .subscribe({
        next: ({ body }) => {
          setTerms(body);
          setTicks({ terms: !!body?.cguAreReadOnly, policy: !!body?.policyAreReadOnly });
        },
        complete: () => setStatus('loaded'),
        error: () => {
          setStatus('failed');
          defaultErrorToast();
        },
      });
    return () => load.unsubscribe();
  }, [dispatch, locale]);

  return {
    terms,
    status,
    ticks,
    toggleTick: (box: keyof typeof ticks) => setTicks((current) => ({ ...current, [box]: !current[box] })),
    /** A box is needed only for a document that has an address. */
    hasNeededTicks: (ticks.terms || !terms?.cguUrl) && (ticks.policy || !terms?.policyUrl),
    /** Terms without a text leave nothing to read. */
    isRead: status === 'loaded' && (isScrolledThrough || !terms?.cguContent),
    setIsScrolledThrough,
  };
}

const waitOrGiveUp = (error: unknown, failures: number) =>
  timer(RETRY_DELAY_MS).pipe(switchMap(() => (failures < MAX_ATTEMPTS ? of(null) : throwError(() => error))));
