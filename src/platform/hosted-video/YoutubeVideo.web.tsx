import { useEffect, useEffectEvent, useRef } from 'react';
import { parseMessage } from '../web-view/pageText';
import type { HostedVideoProps } from './YoutubeVideo';

const ORIGIN = 'https://www.youtube.com';
const ENDED = 0;

/** Talks to the host's frame by messages, so that none of the host's scripts runs with the app's rights. */
export function YoutubeVideo({ id, title, width, height, autoplay, onEnd, onUnplayable }: HostedVideoProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hasAnswered = useRef(false);

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (origin !== ORIGIN || source !== frame.current?.contentWindow) return;
    if (!hasAnswered.current) {
      for (const name of ['onStateChange', 'onError'])
        send(frame.current, { event: 'command', func: 'addEventListener', args: [name] });
    }
    hasAnswered.current = true;
    const message = parseMessage(data);
    if (message?.event === 'onStateChange' && message.info === ENDED) onEnd?.();
    if (message?.event === 'onError') onUnplayable?.();
  });
  useEffect(() => {
    window.addEventListener('message', receive);
    const calling = setInterval(() => hasAnswered.current || send(frame.current, { event: 'listening' }), 250);
    return () => {
      window.removeEventListener('message', receive);
      clearInterval(calling);
    };
  }, []);

  const query = new URLSearchParams({
    enablejsapi: '1',
    playsinline: '1',
    autoplay: autoplay ? '1' : '0',
    origin: window.location.origin,
  });
  return (
    <iframe
      ref={frame}
      title={title}
      src={`${ORIGIN}/embed/${encodeURIComponent(id)}?${query}`}
      allow="autoplay; encrypted-media; fullscreen"
      style={{ width, height, border: 0 }}
    />
  );
}

// To any origin: until it has loaded, the frame is still ours, and nothing here is secret.
const send = (frame: HTMLIFrameElement | null, message: object) =>
  frame?.contentWindow?.postMessage(JSON.stringify({ ...message, id: 1, channel: 'widget' }), '*');
