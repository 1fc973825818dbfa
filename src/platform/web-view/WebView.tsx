import type { ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WebViewProps as DeviceProps } from 'react-native-webview';

/** Only http and https addresses load. */
export type WebViewSource = { readonly uri: string } | { readonly html: string; readonly baseUrl?: string };

export type WebViewProps = DeviceSettings & {
  source: WebViewSource;
  /** In a browser, a page given as `html` runs with the app's rights, unless it is isolated. */
  isIsolated?: boolean;
  /** Names the page for screen readers. */
  title: string;
  ref?: Ref<WebViewHandle>;
  style?: StyleProp<ViewStyle>;
  allowsFullscreenVideo?: boolean;
  /** Covers the view until its first page has loaded. */
  renderLoading?: () => ReactElement;
  onLoad?: () => void;
  /** After a success and after a failure. */
  onLoadEnd?: () => void;
  /** A browser does not tell when a frame fails. The error holds no token. */
  onError?: (error: Error) => void;
  /** The texts that the page itself posts, never those of the frames in it, nor of other windows. */
  onMessage?: (text: string) => void;
  /** Messages count only while the page is of the origin that the view was opened on. */
  hearsOnlySourceOrigin?: boolean;
  /** A browser tells only of addresses of the app's own origin. */
  onNavigationStateChange?: (state: { url: string }) => void;
  /** Answering false keeps the address from loading. A browser never asks. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
};

/** In a browser, both work only on a page of the app's own origin. */
export type WebViewHandle = { goBack(): void; injectJavaScript(script: string): void };

/** They mean nothing to a browser's frame. Scripts and page storage are always on. */
type DeviceSettings = Pick<
  DeviceProps,
  | 'incognito'
  | 'userAgent'
  | 'scrollEnabled'
  | 'bounces'
  | 'scalesPageToFit'
  | 'cacheEnabled'
  | 'sharedCookiesEnabled'
  | 'allowFileAccess'
  | 'allowFileAccessFromFileURLs'
  | 'mixedContentMode'
  | 'allowUniversalAccessFromFileURLs'
  | 'allowsInlineMediaPlayback'
  | 'mediaPlaybackRequiresUserAction'
  | 'mediaCapturePermissionGrantType'
  | 'setSupportMultipleWindows'
>;

export type WebViewComponent = (props: WebViewProps) => ReactNode;

export declare const WebView: WebViewComponent;

/** What a web view announces itself as, unless it is given a `userAgent`. */
export declare const getDefaultUserAgent: () => Promise<string | undefined>;
