import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import { SKIP_TIME, TIME_PER_TICK, WIDE_RATIO } from '#/models/video/playback';
import type { VideoViewHandle, VideoViewProps } from '#/platform/video/VideoView';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { useDesign } from '#/views/components/theme/useDesign';
import { type ControlSwitches, pickSwitches } from './controls/controlSwitches';
import { VideoControlsOverlay } from './controls/VideoControlsOverlay';
import { KeepAwakeVideo } from './KeepAwakeVideo';
import { TimedVideoOverlays } from './overlays/TimedVideoOverlays';
import { useOnChange } from './useOnChange';
import { useVideoFullScreen } from './useVideoFullScreen';
import { VideoFailure, VideoLoader } from './videoCovers';

export type ContentVideoPlayerProps = ControlSwitches &
  Pick<VideoViewProps, 'source' | 'textTracks' | 'onLoadStart' | 'onError'> & {
    style?: StyleProp<ViewStyle>;
    cameraStyle?: StyleProp<ViewStyle>;
    resizeMode?: VideoViewProps['resizeMode'];
    /** Null leaves the frame's size to `style`. */
    videoRatio?: number | null;
    /** With `endTime`, the stretch of the file that is played. The controls count from its start. */
    startTime?: number;
    endTime?: number;
    autoplay?: boolean;
    hideVideoControls?: boolean;
    /** A WebVTT text. */
    subtitles?: string;
    overlays?: readonly TipOverlay[];
    onLoad?: () => void;
    onEnd?: () => void;
    /** It has failed again after a retry. */
    onUnplayable?: () => void;
  };

/** Ending this much early keeps the frames after the window out of sight. */
const END_MARGIN_MS = 25;

/** One file, or a stretch of it, with a full screen, subtitles and a retry. */
export function ContentVideoPlayer(props: ContentVideoPlayerProps) {
  const { startTime = 0, endTime, videoRatio = WIDE_RATIO, resizeMode = 'contain' } = props;
  const ratio = videoRatio !== null && Number.isFinite(videoRatio) ? videoRatio : undefined;
  const design = useDesign();
  const fullScreen = useVideoFullScreen(ratio);
  const view = useRef<VideoViewHandle>(null);
  const [phase, setPhase] = useState<'paused' | 'playing' | 'ended'>('paused');
  const [isMuted, setIsMuted] = useState(false);
  const [isBuffering, setIsBuffering] = useState(false);
  const [hasError, setHasError] = useState(false);
  const [hasRetried, setHasRetried] = useState(false);
  const [showsControls, setShowsControls] = useState(false);
  const [currentTime, setCurrentTime] = useState(startTime);
  const [fileDuration, setFileDuration] = useState<number>();

  const isReady = fileDuration !== undefined;
  const isPlaying = phase === 'playing';
  const videoDuration = endTime ?? fileDuration ?? Number.POSITIVE_INFINITY;

  const goToTime = (time: number) => {
    const target = Math.max(startTime, Math.min(time, videoDuration - 1));
    setCurrentTime(target);
    if (phase === 'ended') setPhase('paused');
    view.current?.seek(target / 1000);
  };
  const end = () => {
    if (phase === 'ended') return;
    setPhase('ended');
    setCurrentTime(videoDuration);
    props.onEnd?.();
  };
  const replay = () => {
    goToTime(startTime);
    setPhase('playing');
  };
  const play = () => (currentTime >= videoDuration ? replay() : setPhase('playing'));

  const load = ({ duration }: { duration: number }) => {
    // After a retry, the new view goes on where the old one failed.
    if (isReady) return view.current?.seek(currentTime / 1000);
    setFileDuration(duration * 1000);
    if (props.autoplay) setPhase('playing');
    props.onLoad?.();
    goToTime(startTime);
  };

  useOnChange(startTime, () => {
    setPhase('paused');
    goToTime(startTime);
  });

  return (
    <AspectRatioView ratio={ratio} style={[styles.frame, props.style]}>
      {!hasError && (
        <KeepAwakeVideo
          ref={view}
          source={props.source}
          textTracks={props.textTracks}
          hasRaisedText={showsControls}
          resizeMode={resizeMode}
          paused={!isPlaying}
          muted={isMuted}
          progressUpdateInterval={TIME_PER_TICK}
          style={[StyleSheet.absoluteFill, props.cameraStyle]}
          onLoadStart={props.onLoadStart}
          onLoad={load}
          onProgress={(event) => {
            const time = event.currentTime * 1000;
            setIsBuffering(false);
            if (time + END_MARGIN_MS >= videoDuration) end();
            else setCurrentTime(time);
          }}
          onBuffer={() => setIsBuffering(true)}
          onInterrupt={() => isPlaying && setPhase('paused')}
          onEnd={end}
          onError={(error) => {
            setHasError(true);
            props.onError?.(error);
            if (hasRetried) props.onUnplayable?.();
          }}
        />
      )}
      {isReady && <TimedVideoOverlays overlays={props.overlays} time={currentTime} />}
      <VideoControlsOverlay
        {...pickSwitches(props)}
        {...fullScreen}
        design={design}
        isVisible={!props.hideVideoControls && isReady && !hasError}
        onShownChange={setShowsControls}
        mountAnimDelay={375}
        subtitles={props.subtitles}
        isPlaying={isPlaying}
        isEnded={phase === 'ended'}
        isBuffering={isBuffering}
        isMute={isMuted}
        currentTime={currentTime - startTime}
        maxTime={videoDuration - startTime}
        onPlayPauseToggle={() => (isPlaying ? setPhase('paused') : play())}
        onMuteUnmuteToggle={() => setIsMuted(!isMuted)}
        onMoveBackwardPress={() => goToTime(currentTime - SKIP_TIME)}
        onMoveForwardPress={() => goToTime(currentTime + SKIP_TIME)}
        onProgressBarChange={(value) => goToTime(startTime + value)}
        onReplayPress={replay}
      />
      <VideoLoader isShown={!isReady && !hasError} />
      {hasError && (
        <VideoFailure
          onRetry={() => {
            setHasRetried(true);
            setHasError(false);
          }}
        />
      )}
    </AspectRatioView>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', maxWidth: '100%', maxHeight: '100%', overflow: 'hidden' },
});
