import { useRef } from 'react';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import { getTipCoverImageUrl } from '#/models/tips/tipContent';
import { getTipVideoOverlays } from '#/models/tips/video/overlays';
import { getTipVideoUrl } from '#/models/tips/video/videoData';
import type { TimelinePlayerHandle } from './timeline/TimelinePlayer';
import { TipsVideoPlayerWithFocus } from './timeline/TipsVideoPlayer';
import { useOnChange } from './useOnChange';
import { VideoPlayer } from './VideoPlayer';

export type TipVideoProps = {
  tip: Tip;
  design: Design;
  autoplay?: boolean;
  /** The video pauses when this turns false. */
  isVisible?: boolean;
  onVideoEnd?: (info: object) => void;
  onVideoPlay?: () => void;
};

type Props = TipVideoProps & {
  /** Of the timeline. */
  showScreenControls?: boolean;
};

/** The single video that the server has made of a tip, else the tip's timeline. */
export function TipVideo(props: Props) {
  const { tip, design, autoplay, isVisible = true, onVideoEnd, onVideoPlay, showScreenControls } = props;
  const timelinePlayer = useRef<TimelinePlayerHandle>(null);
  useOnChange(isVisible, () => isVisible || timelinePlayer.current?.pause());

  const videoUrl = getTipVideoUrl(tip);
  const player = { design, autoplay: autoplay && isVisible, onEnd: onVideoEnd, onPlay: onVideoPlay };
  if (videoUrl) {
    return (
      <VideoPlayer
        {...player}
        key={videoUrl}
        videoUrl={videoUrl}
        coverUrl={getTipCoverImageUrl(tip)}
        overlays={getTipVideoOverlays(tip)}
        isFocused={isVisible}
      />
    );
  }
  return (
    <TipsVideoPlayerWithFocus
      {...player}
      ref={timelinePlayer}
      tips={tip}
      hideVideoControlsBar
      showScreenControls={showScreenControls}
    />
  );
}
