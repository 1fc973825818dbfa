/** An endless animation, such as a spinner, must not hold work back for ever. */
const LONGEST_WAIT_MS = 500;

/** Runs `work` once the interface has nothing urgent left to do, plus a delay. The result cancels it. */
export function runAfterInteractionsWithDelay(work: () => void, delayMs = 0): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const startTimer = () => {
    timer = setTimeout(work, delayMs);
  };

  // Safari has no idle callbacks.
  if (typeof requestIdleCallback !== 'function') {
    startTimer();
    return () => clearTimeout(timer);
  }

  const idle = requestIdleCallback(startTimer, { timeout: LONGEST_WAIT_MS });
  return () => {
    cancelIdleCallback(idle);
    clearTimeout(timer);
  };
}
