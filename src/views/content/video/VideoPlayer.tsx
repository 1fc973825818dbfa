import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import { SKIP_TIME, TIME_PER_TICK } from '#/models/video/playback';
import type { VideoViewHandle } from '#/platform/video/VideoView';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { CachedImage } from '#/views/components/images/CachedImage';
import { bodyText } from '#/views/components/theme/palette';
import { VideoControlsOverlay } from './controls/VideoControlsOverlay';
import { KeepAwakeVideo } from './KeepAwakeVideo';
import { TimedVideoOverlays } from './overlays/TimedVideoOverlays';
import { useOnChange } from './useOnChange';
import { VideoFailure, VideoLoader } from './videoCovers';

type Props = {
  videoUrl: string;
  /** Shown where there is nothing to see yet, or only to hear. */
  coverUrl?: string;
  design: Design;
  autoplay?: boolean;
  overlays?: readonly TipOverlay[];
  startTime?: number;
  isFocused?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  cameraStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
  onPlay?: () => void;
  onPause?: () => void;
  onEnd?: (info: object) => void;
  onReady?: () => void;
  onChange?: (time: number) => void;
  onError?: (error: Error) => void;
  onLoadStart?: () => void;
};

const LOADER_DELAY_MS = 1000;

/** One file in a square frame: a video tip. At its end it stands at its start again. */
export function VideoPlayer(props: Props) {
  const { startTime = 0, isFocused = true, overlays } = props;
  const view = useRef<VideoViewHandle>(null);
  const [isPlaying, setIsPlaying] = useState(Boolean(props.autoplay) && isFocused);
  const [isMuted, setIsMuted] = useState(false);
  const [isBuffering, setIsBuffering] = useState(false);
  const [showLoader, setShowLoader] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [currentTime, setCurrentTime] = useState(startTime);
  const [videoDuration, setVideoDuration] = useState<number>();
  const isReady = videoDuration !== undefined;

  const moveClock = (time: number) => {
    setCurrentTime(time);
    props.onChange?.(time);
  };
  const goToTime = (time: number) => {
    const target = Math.max(startTime, time);
    view.current?.seek(target / 1000);
    moveClock(target);
  };
  const play = () => {
    setIsPlaying(true);
    props.onPlay?.();
  };
  const pause = () => {
    setIsPlaying(false);
    props.onPause?.();
  };

  useEffect(() => {
    const timer = setTimeout(() => setShowLoader(true), LOADER_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  useOnChange(isFocused, () => isFocused || pause());
  useOnChange(startTime, () => {
    pause();
    goToTime(startTime);
  });

  return (
    <AspectRatioView ratio={1} style={[styles.frame, props.containerStyle]}>
      {!!props.coverUrl && <CachedImage url={props.coverUrl} style={StyleSheet.absoluteFill} />}
      <KeepAwakeVideo
        ref={view}
        source={{ uri: props.videoUrl }}
        resizeMode="cover"
        paused={!isPlaying}
        muted={isMuted}
        progressUpdateInterval={TIME_PER_TICK}
        style={[StyleSheet.absoluteFill, props.cameraStyle]}
        onLoadStart={props.onLoadStart}
        onLoad={({ duration }) => {
          if (isReady) return;
          setVideoDuration(duration * 1000);
          goToTime(startTime);
          props.onReady?.();
        }}
        onProgress={(event) => {
          if (!isPlaying || !isReady) return;
          setIsBuffering(false);
          moveClock(event.currentTime * 1000);
        }}
        onBuffer={() => setIsBuffering(true)}
        onInterrupt={pause}
        onEnd={() => {
          setIsPlaying(false);
          goToTime(startTime);
          props.onEnd?.({});
        }}
        onError={(error) => {
          setHasFailed(true);
          setIsPlaying(false);
          props.onError?.(error);
        }}
      />
      {isReady && <TimedVideoOverlays overlays={overlays} time={currentTime} />}
      <VideoControlsOverlay
        design={props.design}
        isVisible={isReady && !hasFailed}
        mountAnimDelay={375}
        showScreenControls={false}
        isPlaying={isPlaying}
        isBuffering={isBuffering}
        isMute={isMuted}
        currentTime={currentTime}
        maxTime={videoDuration}
        onPlayPauseToggle={isPlaying ? pause : play}
        onMuteUnmuteToggle={() => setIsMuted(!isMuted)}
        onMoveBackwardPress={() => goToTime(currentTime - SKIP_TIME)}
        onMoveForwardPress={() => isReady && goToTime(Math.min(currentTime + SKIP_TIME, videoDuration))}
        onProgressBarChange={goToTime}
      />
      <VideoLoader isShown={showLoader && !isReady && !hasFailed} />
      {hasFailed && <VideoFailure />}
      {props.children}
    </AspectRatioView>
  );
}

const styles = StyleSheet.create({ frame: { width: '100%', overflow: 'hidden', backgroundColor: bodyText } });
