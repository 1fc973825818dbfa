import { useEffect, useState } from 'react';
import { isAppActive } from '#/models/app-context/selectors';
import { captureException } from '#/platform/reporting/crashReports';
import { useAppSelector } from '#/store/hooks';

/** What somebody is told who cannot reach their session. */
export type Search = { hasFailed: boolean; retry: () => void };

/** Most connections come about sooner, and need no word. */
const QUIET_MS = 1000;

const PATIENCE_MS = 20_000;

/** Undefined while there is nothing to tell. A failed search goes on all the same: `seekAnew` only hurries it. */
export function useSearch(isFound: boolean, seekAnew: () => void): Search | undefined {
  const isSought = useAppSelector(isAppActive) && !isFound;
  const [stage, setStage] = useState<'quiet' | 'searching' | 'failed'>('quiet');
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!isSought) return;
    const timer = setTimeout(() => setStage('searching'), QUIET_MS);
    return () => {
      clearTimeout(timer);
      setStage('quiet');
    };
  }, [isSought]);

  useEffect(() => {
    if (!isSought) return;
    const timer = setTimeout(() => {
      setStage('failed');
      captureException(new Error(`A live session was out of reach in attempt ${attempt + 1}`));
    }, PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isSought, attempt]);

  const retry = () => {
    seekAnew();
    setStage('searching');
    setAttempt(attempt + 1);
  };
  return stage === 'quiet' ? undefined : { hasFailed: stage === 'failed', retry };
}
