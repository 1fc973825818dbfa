import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { hostPage } from '#/platform/browser/hostPage';
import { fastUpdatePersitedData } from '#/store/persistence/persistence';
import { onBeforeLogout } from '#/store/session';
import { RESULT_ANIMATION_MS, type Verdict } from './QuizzResultAnimation';

/**
 * Holds an answer back while its verdict is shown. It is recorded at once if the screen, the page, the app or the
 * session is left meanwhile: an answer that was given is never lost, and cannot be taken back.
 */
export function usePendingAnswer() {
  const [verdict, setVerdict] = useState<Verdict>();
  const pending = useRef<() => void>(undefined);
  const isGone = useRef(false);

  const settle = useEffectEvent(() => {
    const record = pending.current;
    pending.current = undefined;
    record?.();
    setVerdict(undefined);
  });

  useEffect(() => {
    if (!verdict) return;
    const settleAndSave = () => {
      settle();
      fastUpdatePersitedData();
    };
    const timer = setTimeout(() => settle(), RESULT_ANIMATION_MS);
    const stopWatchingPage = hostPage.onLeave(settleAndSave);
    const appWatch = AppState.addEventListener('change', settleAndSave);
    const stopWatchingSession = onBeforeLogout(() => settle());
    return () => {
      clearTimeout(timer);
      stopWatchingSession();
      stopWatchingPage();
      appWatch.remove();
    };
  }, [verdict]);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      pending.current?.();
    };
  }, []);

  /** Does nothing while another answer is held. */
  const hold = (shown: Verdict, record: () => void) => {
    if (pending.current) return;
    pending.current = record;
    // A view may report as it leaves, after the screen around it.
    if (isGone.current) record();
    else setVerdict(shown);
  };

  return { verdict, hold, isHolding: () => pending.current !== undefined };
}
