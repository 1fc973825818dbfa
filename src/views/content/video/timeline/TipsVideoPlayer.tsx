import { useIsFocused } from '@react-navigation/native';
import { EMPTY_LIST } from '#/models/helpers/collections';
import type { Tip } from '#/models/tips/tip';
import { getTipVideoOverlays } from '#/models/tips/video/overlays';
import { getTipsTimeline, getTipVideoDuration } from '#/models/tips/video/timelineParts';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import { getTipAssets } from '#/models/tips/video/videoData';
import { TimelinePlayer, type TimelinePlayerProps } from './TimelinePlayer';

type Props = TimelinePlayerProps & {
  tips?: Tip;
  /** In place of the tip's own. */
  overlays?: readonly TipOverlay[];
};

/** A tip's timeline, in a square frame. A tip without one draws nothing. */
export function TipsVideoPlayer({ tips, overlays, ...props }: Props) {
  return (
    <TimelinePlayer
      {...props}
      timeline={getTipsTimeline(tips) ?? EMPTY_LIST}
      assets={getTipAssets(tips)}
      overlays={overlays ?? getTipVideoOverlays(tips)}
      duration={getTipVideoDuration(tips)}
      ratio={1}
      mask="spinner"
    />
  );
}

/** Holds its video only while its screen is in front. */
export function TipsVideoPlayerWithFocus(props: Props) {
  return <TipsVideoPlayer {...props} isFocused={useIsFocused()} />;
}
