import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWebAddress, originOf } from './pageText';
import type { WebViewProps, WebViewSource } from './WebView';

export function WebView({ source, title, ref, style, renderLoading, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [hasLoaded, setHasLoaded] = useState(false);

  useImperativeHandle(ref, () => ({
    goBack: () => getOwnWindow(frame.current)?.history.back(),
    injectJavaScript(script) {
      const page = getOwnWindow(frame.current)?.document;
      // There is no element yet in a page that has only just begun.
      page?.querySelector('html')?.append(Object.assign(page.createElement('script'), { textContent: script }));
    },
  }));

  const receive = useEffectEvent((event: MessageEvent) => {
    const isOwn = event.source !== null && event.source === frame.current?.contentWindow;
    if (props.hearsOnlySourceOrigin && !('uri' in source && event.origin === originOf(source.uri))) return;
    if (isOwn && typeof event.data === 'string') props.onMessage?.(event.data);
  });
  useEffect(() => {
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  const loaded = () => {
    setHasLoaded(true);
    props.onLoad?.();
    props.onLoadEnd?.();
    const url = getOwnWindow(frame.current)?.location.href;
    if (url) props.onNavigationStateChange?.({ url });
  };

  const page = toAttributes(source, props.isIsolated);
  return (
    <View style={[styles.view, style]}>
      <iframe
        // Pointing a frame elsewhere would add an entry to the app's own history.
        key={page.srcDoc ?? page.src}
        {...page}
        ref={frame}
        title={title}
        allow={props.allowsFullscreenVideo ? 'autoplay; encrypted-media; fullscreen' : 'autoplay'}
        style={FRAME}
        onLoad={loaded}
      />
      {!hasLoaded && renderLoading && <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>}
    </View>
  );
}

export const getDefaultUserAgent = async () => navigator.userAgent;

function toAttributes(source: WebViewSource, isIsolated = false): { src?: string; srcDoc?: string } {
  if ('uri' in source) return isWebAddress(source.uri) ? { src: source.uri } : {};
  // Unlike a sandbox, an origin of its own leaves the frames in the page as they are.
  return isIsolated
    ? { src: `data:text/html;charset=utf-8,${encodeURIComponent(source.html)}` }
    : { srcDoc: source.html };
}

/** A page of another origin shows the app no document. */
const getOwnWindow = (frame: HTMLIFrameElement | null) => frame?.contentDocument?.defaultView;

/** White, as a window is: a page without a background of its own would show the app through it. */
const FRAME = { position: 'absolute', width: '100%', height: '100%', border: 0, backgroundColor: 'white' } as const;

const styles = StyleSheet.create({ view: { flex: 1, overflow: 'hidden' } });
