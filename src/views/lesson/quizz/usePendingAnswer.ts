import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useBeforeLeaving } from '#/views/components/hooks/useBeforeLeaving';
import { RESULT_ANIMATION_MS, type Verdict } from './QuizzResultAnimation';

/**
 * Holds an answer back while its verdict is shown. It is recorded at once if the screen, the page, the app or the
 * session is left meanwhile: an answer that was given is never lost, and cannot be taken back.
 */
export function usePendingAnswer() {
  const [verdict, setVerdict] = useState<Verdict>();
  const pending = useRef<() => void>(undefined);
  const isGone = useRef(false);

  const record = () => {
    const heldBack = pending.current;
    pending.current = undefined;
    heldBack?.();
    setVerdict(undefined);
  };
  const settle = useEffectEvent(record);
  useBeforeLeaving(record, verdict !== undefined);

  useEffect(() => {
    if (!verdict) return;
    const timer = setTimeout(() => settle(), RESULT_ANIMATION_MS);
    return () => clearTimeout(timer);
  }, [verdict]);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      pending.current?.();
    };
  }, []);

  /** Does nothing while another answer is held. */
  const hold = (shown: Verdict, heldBack: () => void) => {
    if (pending.current) return;
    pending.current = heldBack;
    // A view may report as it leaves, after the screen around it.
    if (isGone.current) heldBack();
    else setVerdict(shown);
  };

  return { verdict, hold, isHolding: () => pending.current !== undefined };
}
