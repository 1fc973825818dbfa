import { type RefObject, useEffect, useRef, useState } from 'react';
import { EMPTY, from, mergeMap, type Subscription } from 'rxjs';
import type { VideoCameraHandle } from '#/platform/camera/VideoCamera';
import { keepScreenAwake } from '#/platform/system/keepAwake';
import type { VideoData } from '#/services/tips/media/assetFiles';
import { getVideoDuration } from '#/services/tips/media/toolCommands';
import { defaultErrorToast } from '#/services/toasts/toast';

const TICK_MS = 1000;

/**
 * A camera's take: its clock in ms, and what starts and ends it. A screen that is covered ends it too. The camera has to
 * stay until `isRecording` is false: one that is gone may keep its file to itself.
 */
export function useTake(
  camera: RefObject<VideoCameraHandle | null>,
  isFocused: boolean,
  onTaken: (take: VideoData) => void,
) {
  const recording = useRef<Subscription>(undefined);
  const [phase, setPhase] = useState<'idle' | 'running' | 'ending'>('idle');
  const [currentTime, setCurrentTime] = useState(0);
  const isRunning = phase === 'running';
  const canStop = isRunning && currentTime > TICK_MS;

  useEffect(() => {
    if (!isRunning) return;
    const clock = setInterval(() => setCurrentTime((time) => time + TICK_MS), TICK_MS);
    const letSleep = keepScreenAwake();
    return () => {
      clearInterval(clock);
      letSleep();
    };
  }, [isRunning]);

  useEffect(() => {
    if (!isFocused) camera.current?.stop();
  }, [camera, isFocused]);
  useEffect(() => () => recording.current?.unsubscribe(), []);

  const start = () => {
    if (!camera.current) return;
    setPhase('running');
    const backToIdle = () => {
      setPhase('idle');
      setCurrentTime(0);
    };
    recording.current = from(camera.current.record())
      .pipe(
        mergeMap((url) => {
          setPhase('ending');
          return url ? getVideoDuration(url).pipe(mergeMap((seconds) => toSequence(url, seconds))) : EMPTY;
        }),
      )
      .subscribe({
        next: onTaken,
        error() {
          backToIdle();
          defaultErrorToast();
        },
        complete: backToIdle,
      });
  };

  const stop = () => {
    if (!canStop) return;
    setPhase('ending');
    camera.current?.stop();
  };

  return { isRecording: phase !== 'idle', canStop, currentTime, toggle: phase === 'idle' ? start : stop };
}

/** One that was cut off within its first second has nothing to show. */
const toSequence = (url: string, seconds: number) => (seconds > 0 ? [{ url, duration: seconds * 1000 }] : []);
