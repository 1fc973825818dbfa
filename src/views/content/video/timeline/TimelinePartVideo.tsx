import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TIME_PER_TICK } from '#/models/video/playback';
import type { VideoViewHandle } from '#/platform/video/VideoView';
import { KeepAwakeVideo } from '../KeepAwakeVideo';

type Props = {
  /** Of one file for good: give the component a `key`. */
  videoUrl: string;
  /** Each new one makes the player take up its part afresh, `requestedTime` after its start. */
  cue: { readonly requestedTime?: number };
  /** The part holds the frame at `startTime`, while its clock runs on. */
  isPausedVideo: boolean;
  isPlaying: boolean;
  muted: boolean;
  /** Like `endTime`, in the file. */
  startTime: number;
  endTime?: number;
  interval?: number;
  cameraStyle?: StyleProp<ViewStyle>;
  onReady: () => void;
  /** The time since the part's start. */
  onChange: (time: number) => void;
  /** Once for each cue. */
  onEnd: () => void;
  onInterrupt: () => void;
  onError: (error: Error) => void;
};

/** Plays one part of a timeline after another, for as long as they are cut from the same file. */
export function TimelinePartVideo(props: Props) {
  const { cue, isPausedVideo, isPlaying, startTime, interval = TIME_PER_TICK } = props;
  const endTime = props.endTime || Number.POSITIVE_INFINITY;
  const view = useRef<VideoViewHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const run = useRef({ clock: startTime, isOver: true });

  const clamp = (time: number) => Math.max(startTime, Math.min(time, endTime));
  const tick = (time: number) => {
    if (run.current.isOver) return;
    run.current = { clock: time, isOver: time >= endTime };
    if (Number.isFinite(time)) props.onChange(clamp(time) - startTime);
    if (time >= endTime) props.onEnd();
  };

  const takeUp = useEffectEvent(({ requestedTime = 0 }: Props['cue']) => {
    const clock = clamp(startTime + requestedTime);
    run.current = { clock, isOver: false };
    view.current?.seek((isPausedVideo ? startTime : clock) / 1000);
    props.onReady();
  });
  useEffect(() => {
    if (isReady) takeUp(cue);
  }, [isReady, cue]);

  const tickHeldFrame = useEffectEvent(() => tick(run.current.clock + interval));
  useEffect(() => {
    if (!isReady || !isPlaying || !isPausedVideo) return;
    const timer = setInterval(() => tickHeldFrame(), interval);
    return () => clearInterval(timer);
  }, [isReady, isPlaying, isPausedVideo, interval]);

  const isMoving = isReady && isPlaying && !isPausedVideo;
  return (
    <KeepAwakeVideo
      ref={view}
      source={{ uri: props.videoUrl }}
      resizeMode="cover"
      muted={props.muted}
      paused={!isMoving}
      progressUpdateInterval={interval}
      style={[StyleSheet.absoluteFill, props.cameraStyle]}
      onLoad={() => setIsReady(true)}
      onProgress={({ currentTime }) => isMoving && tick(currentTime * 1000)}
      onEnd={() => isMoving && tick(endTime)}
      onInterrupt={props.onInterrupt}
      onError={props.onError}
    />
  );
}
