import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getVideoAutoplaySetting } from '#/models/app-context/memberOptions';
import { getFullScreenOpen } from '#/models/app-context/screenSelectors';
import {
  getNotionContent,
  getNotionFirstVideo,
  getNotionVideoSubtitles,
  getNotionVimeoVideoId,
  getNotionYoutubeVideoId,
} from '#/models/chapters/notions';
import { getPreferedLocale } from '#/models/language/selectors';
import { getIntegrationType } from '#/models/launch/selectors';
import { getWebAppAddress } from '#/models/launch/webAppAddress';
import { getAccessToken } from '#/models/user/selectors';
import { WIDE_RATIO } from '#/models/video/playback';
import { getVideoRatio } from '#/models/video/videoRecord';
import { YoutubeVideo } from '#/platform/hosted-video/YoutubeVideo';
import { buildTextTrack } from '#/services/content/addresses';
import { useAppSelector } from '#/store/hooks';
import { useLayout } from '#/views/components/hooks/useLayout';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { isMobileSafari } from '#/views/components/theme/browserFlags';
import { black } from '#/views/components/theme/palette';
import { NotionNameTitle } from '../../frame/NotionNameTitle';
import { PageFailure } from '../../frame/pageStates';
import { MarkdownRenderer } from '../../markdown/MarkdownRenderer';
import type { PageProps } from '../../pageProps';
import { ContentVideo } from './ContentVideo';
import { VimeoVideo } from './VimeoVideo';

type Props = PageProps<'isActive' | 'rootNotion' | 'lesson' | 'contentPageIndex' | 'onEnd' | 'onUnplayable'>;

const MAX_HEIGHT = 440;

/** A video between its name and its text. Off display it holds no player. */
export function VideoContentPage(props: Props) {
  const { notion, design, isActive } = props;
  const isFullScreen = useAppSelector(getFullScreenOpen) && Boolean(isActive);
  const autoplay = useAppSelector(getVideoAutoplaySetting) && !isMobileSafari;
  const page = useLayout();
  const isHosted = Boolean(getNotionYoutubeVideoId(notion) || getNotionVimeoVideoId(notion));

  return (
    <ScrollView
      role="article"
      aria-label={notion.name}
      tabIndex={0}
      style={isFullScreen && styles.black}
      contentContainerStyle={isFullScreen && styles.filled}
      onLayout={page.onLayout}
    >
      {!isFullScreen && <NotionNameTitle notion={notion} design={design} />}
      {isHosted ? (
        <HostedVideo {...props} autoplay={autoplay} width={page.width} />
      ) : (
        <OwnVideo
          {...props}
          autoplay={autoplay}
          width={page.width}
          maxHeight={isFullScreen ? page.height : MAX_HEIGHT}
        />
      )}
      {!isFullScreen && (
        <View style={styles.text}>
          <MarkdownRenderer design={design} text={getNotionContent(notion)} isActive={isActive} />
        </View>
      )}
    </ScrollView>
  );
}

type VideoProps = Props & { autoplay: boolean; width: number };

function HostedVideo({ notion, isActive, autoplay, width, onEnd, onUnplayable }: VideoProps) {
  const t = useTranslation();
  const siteUrl = useAppSelector(getWebAppAddress);
  const [isGone, setIsGone] = useState(false);
  const youtubeId = getNotionYoutubeVideoId(notion);
  const id = youtubeId || getNotionVimeoVideoId(notion);
  const Player = youtubeId ? YoutubeVideo : VimeoVideo;
  const title = notion.name || t('global-user:accessibilityLabel.media.video');
  if (isGone) return <PageFailure onRetry={() => setIsGone(false)} />;
  return (
    <AspectRatioView
      ratio={getVideoRatio(getNotionFirstVideo(notion)) || WIDE_RATIO}
      style={[styles.black, styles.box]}
    >
      {isActive && !!id && width > 0 && (
        <Player
          key={id}
          id={id}
          title={title}
          siteUrl={siteUrl}
          width={width}
          height={width / WIDE_RATIO}
          autoplay={autoplay}
          onEnd={onEnd}
          onUnplayable={onUnplayable}
          onGone={() => setIsGone(true)}
        />
      )}
    </AspectRatioView>
  );
}

function OwnVideo({ notion, width, maxHeight, ...props }: VideoProps & { maxHeight: number }) {
  const token = useAppSelector(getAccessToken);
  const integrationType = useAppSelector(getIntegrationType);
  const locale = useAppSelector(getPreferedLocale);
  const video = getNotionFirstVideo(notion);
  const subtitles = getNotionVideoSubtitles(notion);
  const textTracks = buildTextTrack({
    subtitles,
    locale,
    integrationType,
    accessToken: token,
    lessonId: props.lesson?._id,
    notionId: props.rootNotion?._id,
    contentPageIndex: props.contentPageIndex,
  });

  // A timeline without a ratio is square, as the tips editor makes them.
  const ratio = getVideoRatio(video) || (video?.value ? WIDE_RATIO : 1);
  const height = Math.min(width / ratio, maxHeight);
  return (
    <View style={[styles.black, styles.box, { height }]}>
      {props.isActive && width > 0 && (
        <ContentVideo
          video={video}
          design={props.design}
          token={token}
          autoplay={props.autoplay}
          subtitles={subtitles}
          textTracks={textTracks}
          style={{ width: height * ratio, height }}
          onEnd={props.onEnd}
          onUnplayable={props.onUnplayable}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  black: { backgroundColor: black },
  filled: { flexGrow: 1, justifyContent: 'center' },
  box: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  text: { padding: 15 },
});
