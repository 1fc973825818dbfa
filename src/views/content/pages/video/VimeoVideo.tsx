import { View } from 'react-native';
import { DESKTOP_USER_AGENT } from '#/models/chapters/userAgents';
import type { HostedVideoProps } from '#/platform/hosted-video/YoutubeVideo';
import { originOf, parseMessage } from '#/platform/web-view/pageText';
import { WebView } from '#/platform/web-view/WebView';
import { black } from '#/views/components/theme/palette';
import { getVimeoPlayer } from './getVimeoPlayer';

export function VimeoVideo({ id, onEnd, onUnplayable, ...props }: HostedVideoProps) {
  return <VimeoPlayer {...props} videoId={id} onFinish={() => onEnd?.()} onError={() => onUnplayable?.()} />;
}

const HANDLERS = {
  play: 'onPlay',
  ready: 'onReady',
  pause: 'onPause',
  ended: 'onFinish',
  progress: 'onPlayProgress',
  error: 'onError',
} as const;

type Props = Omit<HostedVideoProps, 'id' | 'onEnd' | 'onUnplayable'> & {
  videoId: string;
  scalesPageToFit?: boolean;
} & {
  [Handler in (typeof HANDLERS)[keyof typeof HANDLERS]]?: (data: unknown) => void;
};

/** The learner works the host's own controls: the app only hears what happens. */
export function VimeoPlayer({ videoId, siteUrl, width, height, autoplay, scalesPageToFit, ...props }: Props) {
  const { title, onGone, ...handlers } = props;
  const receive = (text: string) => {
    const message = parseMessage(text);
    const [, handler] = Object.entries(HANDLERS).find(([name]) => name === message?.name) ?? [];
    if (handler) handlers[handler]?.(message?.data);
  };
  return (
    <View style={{ width, height }}>
      <WebView
        source={{ html: getVimeoPlayer({ videoId, autoplay }), baseUrl: originOf(siteUrl) }}
        isIsolated
        title={title}
        style={{ backgroundColor: black }}
        userAgent={DESKTOP_USER_AGENT}
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        scrollEnabled={false}
        scalesPageToFit={scalesPageToFit}
        onMessage={receive}
        onError={onGone}
      />
    </View>
  );
}
