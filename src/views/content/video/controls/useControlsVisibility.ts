import { useEffect, useState } from 'react';

const HIDE_DELAY_MS = 2000;

/** A pause shows the controls. While the video plays they hide, some time after they were last shown. */
export function useControlsVisibility(isPlaying: boolean) {
  // A new object for every showing, so that each one starts the wait again.
  const [showing, setShowing] = useState(isPlaying ? undefined : { delay: HIDE_DELAY_MS });
  const show = (delay = HIDE_DELAY_MS) => setShowing({ delay });

  const [wasPlaying, setWasPlaying] = useState(isPlaying);
  if (wasPlaying !== isPlaying) {
    setWasPlaying(isPlaying);
    if (!isPlaying) show();
  }

  useEffect(() => {
    if (!showing || !isPlaying) return;
    const timer = setTimeout(() => setShowing(undefined), showing.delay);
    return () => clearTimeout(timer);
  }, [showing, isPlaying]);

  return { showControls: showing !== undefined, show, hide: () => setShowing(undefined) };
}
