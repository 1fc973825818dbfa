import YoutubePlayer, { PLAYER_STATES } from 'react-native-youtube-iframe';
import { originOf } from '../web-view/pageText';
import type { HostedVideoProps } from './YoutubeVideo';

export function YoutubeVideo({ id, siteUrl, width, height, autoplay, onEnd, onUnplayable, onGone }: HostedVideoProps) {
  return (
    <YoutubePlayer
      // The library writes the id into its page as it is.
      videoId={id.replace(/[^\w-]/g, '')}
      width={width}
      height={height}
      play={autoplay}
      // Else its page would come from the library's author.
      useLocalHTML
      baseUrlOverride={originOf(siteUrl)}
      webViewProps={{ ...WEB_VIEW, onContentProcessDidTerminate: onGone, onRenderProcessGone: onGone }}
      onError={() => onUnplayable?.()}
      onChangeState={(state: PLAYER_STATES) => state === PLAYER_STATES.ENDED && onEnd?.()}
    />
  );
}

const WEB_VIEW = {
  // Android delivers the app's messages, such as the order to play, on the document, and the page listens on the window.
  injectedJavaScriptBeforeContentLoaded:
    "document.addEventListener('message', function (e) { window.dispatchEvent(new MessageEvent('message', { data: e.data })); }); true;",
  userAgent:
    'Mozilla/5.0 (iPhone; CPU iPhone OS 12_0 like Mac OS X) AppleWebKit/ 604.1.21 (KHTML, like Gecko) Version/ 12.0 Mobile/17A6278a Safari/602.1.26',
  mediaPlaybackRequiresUserAction: false,
  allowsInlineMediaPlayback: true,
};
