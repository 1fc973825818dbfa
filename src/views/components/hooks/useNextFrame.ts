import { useEffect, useRef } from 'react';

/** Runs a step on the next frame, unless the component goes first. A later step takes the place of one that waits. */
export function useNextFrame() {
  const frame = useRef(0);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);
  return (step: () => void) => {
    cancelAnimationFrame(frame.current);
    frame.current = requestAnimationFrame(step);
  };
}
