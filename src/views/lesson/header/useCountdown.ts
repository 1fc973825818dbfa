import { useEffect, useEffectEvent, useRef, useState } from 'react';

export type Countdown = {
  /** Both are milliseconds; `start` counts from the epoch. */
  start: number;
  duration: number;
  /** Called once. */
  onTimeout?: () => void;
  /** Puts that call off. */
  isHeld?: boolean;
};

/** It goes by the clock, so time in the background counts. */
export function useCountdown({ start, duration, onTimeout, isHeld }: Countdown) {
  const [now, setNow] = useState(Date.now);
  const isDone = useRef(false);
  const secondsLeftAt = (time: number) => Math.round((duration - (time - start)) / 1000);

  const tick = useEffectEvent(() => {
    const time = Date.now();
    setNow(time);
    if (isDone.current || isHeld || secondsLeftAt(time) >= 0) return;
    isDone.current = true;
    onTimeout?.();
  });
  useEffect(() => {
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, []);

  return { secondsLeft: Math.max(secondsLeftAt(now), 0), progress: (now - start) / duration };
}
