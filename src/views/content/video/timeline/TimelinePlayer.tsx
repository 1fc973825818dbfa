/*
 * Turns the one clock kept by `useTimelinePlayback` into a picture, timed overlays and controls.
 * The clock's current part names an asset, the asset gives a file, and `TimelinePartVideo` plays
 * that stretch and reports its progress and end back to the clock, which then hands out the next
 * cue. Loading and failure are remembered by file address, so they lapse when a part from another
 * file takes over. The controls, the bar and the owner's ref all drive that same clock.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import { getTipFileAddress } from '#/models/offline/localPaths';
import { isTimelinePausedPart } from '#/models/tips/video/timelineParts';
import type { TipAsset, TipOverlay } from '#/models/tips/video/tipVideo';
import { getAssetUrl } from '#/models/tips/video/videoData';
import { SKIP_TIME } from '#/models/video/playback';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { black } from '#/views/components/theme/palette';
import { type ControlSwitches, pickSwitches } from '../controls/controlSwitches';
import { VideoControlsOverlay } from '../controls/VideoControlsOverlay';
import { TimedVideoOverlays } from '../overlays/TimedVideoOverlays';
import { useOnChange } from '../useOnChange';
import { VideoFailure } from '../videoCovers';
import { TimelineMask } from './TimelineMask';
import { TimelinePartVideo } from './TimelinePartVideo';
import { TipsVideoControlBar } from './TipsVideoControlBar';
import { type PlaybackOptions, useTimelinePlayback } from './useTimelinePlayback';

export type TimelinePlayerHandle = { play(): void; pause(): void; goToTime(position: number): void };

/** What the owner of either timeline player may set. */
export type TimelinePlayerProps = ControlSwitches &
  Omit<PlaybackOptions, 'timeline' | 'duration'> & {
    design: Design;
    ref?: Ref<TimelinePlayerHandle>;
    /** Without the focus it holds no video. */
    isFocused?: boolean;
    pauseOnFirstTouch?: boolean;
    hideVideoControls?: boolean;
    hideVideoControlsBar?: boolean;
    containerStyle?: StyleProp<ViewStyle>;
    /** One of its files has failed again after a retry. */
    onUnplayable?: () => void;
    /** Drawn over the picture, below the controls. */
    children?: ReactNode;
  };

type Props = TimelinePlayerProps &
  Pick<PlaybackOptions, 'timeline' | 'duration'> & {
    assets: readonly TipAsset[];
    overlays?: readonly TipOverlay[];
    ratio: number;
    mask: 'spinner' | 'plain';
    style?: StyleProp<ViewStyle>;
    fullScreen?: { isFullscreen: boolean; onFullscreenToggle: () => void };
  };

/** Plays stretches of several files, and held frames between them, as one video. */
export function TimelinePlayer({ ref, ...props }: Props) {
  const { isFocused = true, fullScreen } = props;
  const playback = useTimelinePlayback(props);
  const { part, currentTime, isPlaying, goToTime, play, pause } = playback;
  const [isMuted, setIsMuted] = useState(false);
  const [afterInteraction, setAfterInteraction] = useState(false);
  const [readyUrl, setReadyUrl] = useState<string>();
  const [failedUrl, setFailedUrl] = useState<string>();
  const [retriedUrl, setRetriedUrl] = useState<string>();

  const asset = props.assets.find(({ cid }) => cid === part?.assetId);
  const assetUrl = getAssetUrl(asset);
  // The address is also the `key` of `TimelinePartVideo`: two parts in a row from one file share a
  // player that merely seeks, while another file mounts a new one.
  const videoUrl = assetUrl && getTipFileAddress(assetUrl);
  const hasFailed = failedUrl === videoUrl;
  const isShown = isFocused && afterInteraction && !hasFailed;
  // Setting state during render ends here after one pass, because the cleared value makes the
  // condition false. Without it a file that was hidden and mounted again would count as ready, and
  // the mask would lift before it has loaded.
  if (readyUrl && (!isShown || readyUrl !== videoUrl)) setReadyUrl(undefined);

  // There is no dependency list, so the handle is renewed with each render. `play` and `goToTime`
  // close over the current phase, and a stale `play` would not go back to zero after the end.
  useImperativeHandle(ref, () => ({ play, pause, goToTime }));
  useEffect(() => runAfterInteractionsWithDelay(() => setAfterInteraction(true), 10), []);
  // The file is loaded anew when the focus returns, so its part starts over: if it begins at 4000
  // and the clock stands at 5500, playback goes on from 4000. After the end this is skipped, since
  // a rewind moves the clock but leaves the phase as ended.
  useOnChange(isFocused, () => {
    if (isFocused && !playback.isEnded) playback.rewindPart();
  });

  // Must stay below the hooks, which have to run in the same order on each render. An empty
  // timeline, or a part whose asset is not in `assets`, ends here.
  if (!part || !asset || !videoUrl) return null;
  // A held part ends by its own length and not by `endPos`: with `startPos` 2000 and `duration`
  // 3000 its clock runs to 5000 while the picture stays at 2000.
  const isPausedVideo = isTimelinePausedPart(part);
  const toggle = isPlaying ? pause : play;
  const toggleSound = () => setIsMuted(!isMuted);

  return (
    <View style={[styles.column, props.style]}>
      <AspectRatioView ratio={props.ratio} style={[styles.frame, props.containerStyle]}>
        {isShown && (
          <TimelinePartVideo
            key={videoUrl}
            videoUrl={videoUrl}
            cue={playback.cue}
            isPausedVideo={isPausedVideo}
            isPlaying={isPlaying}
            muted={isMuted}
            startTime={part.startPos}
            endTime={(isPausedVideo ? part.startPos + part.duration : part.endPos) || asset.duration}
            onReady={() => setReadyUrl(videoUrl)}
            onChange={playback.onPartChange}
            onEnd={playback.onPartEnd}
            onInterrupt={pause}
            onError={() => {
              setFailedUrl(videoUrl);
              // The owner hears only of the file that was retried last. If A is retried and then
              // B, a new failure of A counts as a first one again.
              if (retriedUrl === videoUrl) props.onUnplayable?.();
            }}
          />
        )}
        {isShown && <TimedVideoOverlays overlays={props.overlays} time={currentTime} />}
        {props.children}
        {!props.hideVideoControls && !hasFailed && (
          <VideoControlsOverlay
            {...pickSwitches(props)}
            {...(fullScreen ?? { showScreenControls: false })}
            design={props.design}
            pauseOnFirstTouch={props.pauseOnFirstTouch}
            isPlaying={isPlaying}
            isEnded={playback.isEnded}
            isMute={isMuted}
            currentTime={currentTime}
            maxTime={props.duration}
            onPlayPauseToggle={toggle}
            onMuteUnmuteToggle={toggleSound}
            onMoveBackwardPress={() => goToTime(currentTime - SKIP_TIME)}
            onMoveForwardPress={() => goToTime(currentTime + SKIP_TIME)}
            onProgressBarChange={goToTime}
            onReplayPress={play}
          />
        )}
        <TimelineMask kind={props.mask} isLoading={!readyUrl && !hasFailed} isFocused={isFocused} />
        {hasFailed && (
          <VideoFailure
            onRetry={() => {
              // Makes a cue at the clock's position for the player that is about to mount. With
              // the old cue, playback that had run from 0 to 7500 would begin at 0 again.
              playback.resume();
              setFailedUrl(undefined);
              setRetriedUrl(videoUrl);
            }}
          />
        )}
      </AspectRatioView>
      {!props.hideVideoControlsBar && (
        <TipsVideoControlBar
          isPlaying={isPlaying}
          isMute={isMuted}
          onPlayPausePress={toggle}
          onStopPress={playback.stop}
          onMuteTooglePress={toggleSound}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%' },
  frame: { width: '100%', overflow: 'hidden', backgroundColor: black },
});
