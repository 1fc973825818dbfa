import { act } from '@testing-library/react-native';
import { Component } from 'react';
import type { WebViewProps } from 'react-native-webview';

/** The device's web views that are mounted, the newest last. A test plays the part of their pages. */
export const webViews: WebView[] = [];

export class WebView extends Component<WebViewProps> {
  readonly injectedScripts: string[] = [];
  /** For a test whose page runs what is injected. */
  onScript?: (script: string) => void;
  backCount = 0;

  get source() {
    return this.props.source as { uri?: string; html?: string; baseUrl?: string };
  }

  /** As a link or a redirection does. Answers whether the app let the address load. */
  navigate(url = this.source.uri ?? 'about:blank') {
    let isAllowed = true;
    act(() => {
      isAllowed = this.props.onShouldStartLoadWithRequest?.({ url } as never) ?? true;
      if (!isAllowed) return;
      this.props.onNavigationStateChange?.({ url } as never);
      this.props.onLoad?.({ nativeEvent: { url } } as never);
      this.props.onLoadEnd?.({ nativeEvent: { url } } as never);
    });
    return isAllowed;
  }

  post = (data: string, url = this.source.uri ?? this.source.baseUrl ?? 'about:blank') =>
    act(() => void this.props.onMessage?.({ nativeEvent: { data, url } } as never));

  fail = (description = 'net::ERR_FAILED') =>
    act(() => {
      this.props.onError?.({ nativeEvent: { description } } as never);
      this.props.onLoadEnd?.({ nativeEvent: { description } } as never);
    });

  /** As the system does in the background. */
  end = () => act(() => void this.props.onRenderProcessGone?.({} as never));

  goBack() {
    this.backCount += 1;
  }

  injectJavaScript(script: string) {
    this.injectedScripts.push(script);
    this.onScript?.(script);
  }

  componentDidMount() {
    webViews.push(this);
  }

  componentWillUnmount() {
    webViews.splice(webViews.indexOf(this), 1);
  }

  render() {
    return null;
  }
}
