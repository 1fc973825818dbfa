import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import { getTipContent, getTipTitle } from '#/models/tips/tipContent';
import { getTipVideoOverlays } from '#/models/tips/video/overlays';
import { getTipVideoUrl } from '#/models/tips/video/videoData';
import { black, white } from '#/views/components/theme/palette';
import { TitleBand } from '../frame/TitleBand';
import { MarkdownRenderer } from '../markdown/MarkdownRenderer';
import type { TimelinePlayerHandle } from './timeline/TimelinePlayer';
import { TipsVideoPlayerWithFocus } from './timeline/TipsVideoPlayer';
import { useOnChange } from './useOnChange';
import { VideoPlayer } from './VideoPlayer';

type Props = {
  tip: Tip;
  design: Design;
  autoplay?: boolean;
  /** The video pauses when this turns false. */
  isVisible?: boolean;
  onVideoEnd?: (info: object) => void;
  onVideoPlay?: () => void;
};

/** A video tip: the single video that the server has made of it, else its timeline, above its title and text. */
export function TipVideoPage({ tip, design, autoplay, isVisible = true, onVideoEnd, onVideoPlay }: Props) {
  const timelinePlayer = useRef<TimelinePlayerHandle>(null);
  useOnChange(isVisible, () => isVisible || timelinePlayer.current?.pause());

  const videoUrl = getTipVideoUrl(tip);
  const player = { design, autoplay: autoplay && isVisible, onEnd: onVideoEnd, onPlay: onVideoPlay };
  return (
    <ScrollView bounces={false} style={styles.page}>
      <View style={styles.band}>
        <View style={styles.box}>
          {videoUrl ? (
            <VideoPlayer
              {...player}
              key={videoUrl}
              videoUrl={videoUrl}
              overlays={getTipVideoOverlays(tip)}
              isFocused={isVisible}
            />
          ) : (
            <TipsVideoPlayerWithFocus {...player} ref={timelinePlayer} tips={tip} hideVideoControlsBar />
          )}
        </View>
      </View>
      <TitleBand title={getTipTitle(tip)} color={design.mainColor} />
      <View style={styles.text}>
        <MarkdownRenderer design={design} text={getTipContent(tip)} fontSize={15} isActive={isVisible} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: white },
  band: { width: '100%', alignItems: 'center', backgroundColor: black },
  box: { width: '100%', maxWidth: 560 },
  text: { padding: 15 },
});
