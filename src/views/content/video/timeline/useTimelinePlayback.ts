import { useState } from 'react';
import { describeCuts, getTotalDuration } from '#/models/tips/video/timelineParts';
import type { TipTimelinePart } from '#/models/tips/video/tipVideo';
import { getTimelineStateAtPos } from '#/models/video/timelineState';
import { useOnChange } from '../useOnChange';

export type PlaybackOptions = {
  timeline: readonly TipTimelinePart[];
  /** The length that the controls show. */
  duration: number;
  /** The player starts there, and goes to each new one. */
  requestedTime?: number;
  autoplay?: boolean;
  onChange?: (position: number) => void;
  onEnd?: (info: object) => void;
  onPlay?: () => void;
  onPause?: () => void;
};

/** One clock over all the parts. `cue` says which part plays, and is a new object whenever it has to start anew. */
export function useTimelinePlayback({ timeline, duration, requestedTime, ...owner }: PlaybackOptions) {
  const length = Math.min(duration, getTotalDuration(timeline));
  const cueAt = (position = 0) => getTimelineStateAtPos(timeline, Math.max(0, Math.min(position, length)));

  const [cue, setCue] = useState(() => cueAt(requestedTime));
  const [currentTime, setCurrentTime] = useState(cue.currentTime);
  const [phase, setPhase] = useState<'paused' | 'playing' | 'ended'>(owner.autoplay ? 'playing' : 'paused');
  const part = timeline[cue.partIdx];

  const moveTo = (position: number) => {
    const next = cueAt(position);
    setCue(next);
    setCurrentTime(next.currentTime);
  };
  const end = () => {
    setPhase('ended');
    setCurrentTime(duration);
    owner.onEnd?.({});
  };
  const goToTime = (position: number) => {
    if (position >= length) return end();
    moveTo(position);
    if (phase === 'ended') setPhase('paused');
    owner.onChange?.(Math.max(position, 0));
  };
  const play = () => {
    if (phase === 'ended') moveTo(0);
    setPhase('playing');
    owner.onPlay?.();
  };
  const pause = () => {
    if (phase === 'playing') setPhase('paused');
    owner.onPause?.();
  };

  useOnChange(requestedTime, () => typeof requestedTime === 'number' && goToTime(requestedTime));

  // An editor cuts the timeline under the player.
  const cuts = describeCuts(timeline);
  const [knownCuts, setKnownCuts] = useState(cuts);
  if (cuts !== knownCuts) {
    setKnownCuts(cuts);
    moveTo(currentTime);
  }

  return {
    cue,
    part,
    currentTime,
    isPlaying: phase === 'playing',
    isEnded: phase === 'ended',
    goToTime,
    play,
    pause,
    stop() {
      setPhase('paused');
      goToTime(0);
    },
    /** Loads the part again where the clock stands. */
    resume: () => moveTo(currentTime),
    /** To the part's start, unless nothing has been played since the last seek. */
    rewindPart: () => moveTo(currentTime !== cue.currentTime ? cue.partOffset : currentTime),
    onPartChange(time: number) {
      const position = cue.partOffset + Math.min(time, part?.duration ?? 0);
      setCurrentTime(position);
      owner.onChange?.(position);
    },
    onPartEnd() {
      const partIdx = cue.partIdx + 1;
      const partOffset = cue.partOffset + (part?.duration || 0);
      if (partIdx >= timeline.length) return end();
      setCue({ partIdx, partOffset, currentTime: partOffset, isEnded: false });
    },
  };
}
