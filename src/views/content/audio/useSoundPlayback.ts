/*
 * Holds what the user wants from a sound, and lets effects bring the sound into line with it.
 * Playing and pausing happen only through `isPlaying`; a seek alone moves the sound directly.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { isAppActive } from '#/models/app-context/selectors';
import type { Sound } from '#/platform/audio/sound';
import { useAppSelector } from '#/store/hooks';
import { useReportMediaUse } from '../media/useReportMediaUse';

type Options = { autoplay?: boolean; interval: number; onError?: () => void };

/** Plays a loaded sound while the app is in front. Times are in milliseconds. */
export function useSoundPlayback(sound: Sound | undefined, { autoplay = false, interval, onError }: Options) {
  const appIsActive = useAppSelector(isAppActive);
  const [wantsToPlay, setWantsToPlay] = useState(false);
  const [isSeeking, setIsSeeking] = useState(false);
  const [isMuted, setIsMuted] = useState(false);
  const [currentTime, setCurrentTime] = useState(0);
  // A seek suspends playback without touching `wantsToPlay`, so `endSeek` restores what was there
  // before.
  const isPlaying = Boolean(sound) && wantsToPlay && !isSeeking;
  useReportMediaUse(isPlaying);

  useEffect(() => {
    setWantsToPlay(Boolean(sound) && autoplay);
    setCurrentTime(0);
  }, [sound, autoplay]);

  useEffect(() => {
    // Clears the wish itself, so the sound stays paused when the app returns.
    if (!appIsActive && wantsToPlay) setWantsToPlay(false);
  }, [appIsActive, wantsToPlay]);

  useEffect(() => sound?.setVolume(isMuted ? 0 : 1), [sound, isMuted]);

  // As an effect event it sees the latest `onError` without being a dependency, so a new callback
  // does not interrupt the sound.
  const onEnd = useEffectEvent((endedWell: boolean) => {
    setWantsToPlay(false);
    setCurrentTime(0);
    if (!endedWell) onError?.();
  });

  useEffect(() => {
    if (!sound || !isPlaying) return;
    const poll = setInterval(() => setCurrentTime(sound.getCurrentTime() * 1000), interval);
    sound.play(onEnd);
    // Runs on a pause, a seek, another sound and unmounting.
    return () => {
      clearInterval(poll);
      sound.pause();
    };
  }, [sound, isPlaying, interval]);

  return {
    isPlaying,
    isMuted,
    currentTime,
    togglePlay: () => setWantsToPlay(!wantsToPlay),
    toggleMute: () => setIsMuted(!isMuted),
    /** Holds the playback until `endSeek`. */
    seek: (time: number) => {
      setIsSeeking(true);
      setCurrentTime(time);
      sound?.setCurrentTime(time / 1000);
    },
    endSeek: () => setIsSeeking(false),
  };
}
