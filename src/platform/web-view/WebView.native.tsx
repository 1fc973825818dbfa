import Constants from 'expo-constants';
import { useImperativeHandle, useRef } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { WebView as DeviceWebView } from 'react-native-webview';
import { getLinkKind } from '#/models/links/getLinkKind';
import { hideTokens } from '../reporting/hideTokens';
import { isWebAddress, originOf } from './pageText';
import type { WebViewProps } from './WebView';

export function WebView(props: WebViewProps) {
  const { source, isIsolated: _always, title, ref, renderLoading, onError, onMessage, ...rest } = props;
  const { onNavigationStateChange, onShouldStartLoadWithRequest, hearsOnlySourceOrigin, ...settings } = rest;
  const view = useRef<DeviceWebView>(null);
  const shownUrl = useRef<string>(undefined);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    injectJavaScript: (script) => view.current?.injectJavaScript(`${script};true;`),
  }));

  // A page that was given as text may also be named by no address at all.
  const isOwnPage = (url: string) =>
    'html' in source
      ? [undefined, originOf(source.baseUrl)].includes(originOf(url))
      : originOf(url) === originOf(shownUrl.current ?? source.uri);

  const mayLoad = ({ url }: { url: string }) => {
    if (getLinkKind(url) && !isWebAddress(url)) Linking.openURL(url).catch(() => {});
    return /^(https?|about|blob|data):/i.test(url) && (onShouldStartLoadWithRequest?.({ url }) ?? true);
  };

  // The system takes the memory of pages in the background, and leaves them blank.
  const reportEnd = () => onError?.(new Error('The system has ended a page'));

  return (
    <DeviceWebView
      {...settings}
      ref={view}
      aria-label={title}
      source={'html' in source || isWebAddress(source.uri) ? source : { html: '' }}
      javaScriptEnabled
      domStorageEnabled
      decelerationRate={NORMAL_DECELERATION}
      // The library hands every address outside this list to the system, whatever app it would open.
      originWhitelist={EVERY_ORIGIN}
      onShouldStartLoadWithRequest={mayLoad}
      startInLoadingState={Boolean(renderLoading)}
      renderLoading={renderLoading && (() => <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>)}
      onNavigationStateChange={({ url }) => {
        if (!hearsOnlySourceOrigin) shownUrl.current = url;
        onNavigationStateChange?.({ url });
      }}
      onMessage={onMessage && (({ nativeEvent }) => isOwnPage(nativeEvent.url) && onMessage(nativeEvent.data))}
      onContentProcessDidTerminate={reportEnd}
      onRenderProcessGone={reportEnd}
      // Always given: without it the library logs the failed address.
      onError={({ nativeEvent }) => onError?.(new Error(hideTokens(`A page failed: ${nativeEvent.description}`)))}
    />
  );
}

export async function getDefaultUserAgent() {
  try {
    return (await Constants.getWebViewUserAgentAsync()) ?? undefined;
  } catch {
    return undefined;
  }
}

const EVERY_ORIGIN = ['*'];

/** As a number: android's view refuses the word. */
const NORMAL_DECELERATION = 0.998;
