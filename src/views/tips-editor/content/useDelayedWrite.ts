import { useEffect, useRef } from 'react';
import { useBeforeLeaving } from '#/views/components/hooks/useBeforeLeaving';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';

const DELAY_MS = 1000;

/**
 * Writes a text once nothing has been typed for a second. `writeNow` is for when its field is left; leaving the
 * screen, the page, the app or the session does the same.
 */
export function useDelayedWrite(write: (text: string) => void) {
  const waiting = useRef<{ readonly text: string; readonly timer: ReturnType<typeof setTimeout> }>(undefined);

  const cancel = () => {
    clearTimeout(waiting.current?.timer);
    waiting.current = undefined;
  };
  const writeNow = useStableCallback(() => {
    const text = waiting.current?.text;
    cancel();
    if (text !== undefined) write(text);
  });
  const writeSoon = (text: string) => {
    cancel();
    waiting.current = { text, timer: setTimeout(writeNow, DELAY_MS) };
  };

  useBeforeLeaving(writeNow);
  useEffect(() => writeNow, [writeNow]);

  return { writeSoon, writeNow, cancel };
}
