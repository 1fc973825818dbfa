/*
 * Feeds the timeline of a lesson's `Video` record to the shared `TimelinePlayer` and gives it a
 * full-screen switch. The caller's props are spread first, so the values taken from the record win
 * over them. A record without a timeline becomes an empty list, for which the player draws
 * nothing.
 */
import { StyleSheet } from 'react-native';
import type { Video } from '#/models/chapters/pageContents';
import { EMPTY_LIST } from '#/models/helpers/collections';
import {
  getVideoAssets,
  getVideoDuration,
  getVideoOverlays,
  getVideoRatio,
  getVideoTimeline,
} from '#/models/video/videoRecord';
import { useVideoFullScreen } from '../useVideoFullScreen';
import { TimelinePlayer, type TimelinePlayerProps } from './TimelinePlayer';

type Props = Omit<TimelinePlayerProps, 'autoplay' | 'onPlay' | 'onPause' | 'pauseOnFirstTouch'> & { video?: Video };

/** A lesson's timeline. It never starts by itself. */
export function ContentTimelineVideoPlayer({ video, ...props }: Props) {
  // A video without a ratio is treated as square, which also makes full screen lock to portrait
  // where rotation is not allowed.
  const ratio = getVideoRatio(video) ?? 1;
  const fullScreen = useVideoFullScreen(ratio);
  return (
    <TimelinePlayer
      {...props}
      timeline={getVideoTimeline(video) ?? EMPTY_LIST}
      assets={getVideoAssets(video) ?? EMPTY_LIST}
      overlays={getVideoOverlays(video)}
      duration={getVideoDuration(video)}
      ratio={ratio}
      mask="plain"
      style={styles.centred}
      fullScreen={fullScreen}
    />
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
