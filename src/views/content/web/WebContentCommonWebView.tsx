import { type Ref, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isSharedDevice } from '#/models/app-context/sharedDevice';
import { getContentSettings } from '#/models/launch/selectors';
import { isWebAddress } from '#/platform/web-view/pageText';
import { WebView, type WebViewHandle, type WebViewProps } from '#/platform/web-view/WebView';
import { useAppSelector } from '#/store/hooks';
import { PageFailure, PageLoader } from '../frame/pageStates';

type Props = Omit<WebViewProps, 'source' | 'title' | 'ref' | 'onLoad' | 'style'> & {
  uri?: string;
  title?: string;
  /** Behind the page. */
  color?: string;
  setRef?: Ref<WebViewHandle>;
  onWebViewLoad?: () => void;
};

/** The web view of every page that shows an outside address. A new window loads in the same view. */
export function WebContentCommonWebView({ uri, title, color, setRef, onWebViewLoad, ...props }: Props) {
  const t = useTranslation();
  const { defaultPageUrl = '' } = useAppSelector(getContentSettings);
  // A logout clears the app's own cookies. Those that ios keeps for web views would stay for the next learner.
  const usesAppCookies = useAppSelector(isSharedDevice) && Platform.OS === 'ios';
  const [failedUri, setFailedUri] = useState<string>();
  const address = uri || defaultPageUrl;

  if (!isWebAddress(address)) return <PageFailure />;
  if (failedUri === address) return <PageFailure onRetry={() => setFailedUri(undefined)} />;
  return (
    <WebView
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      sharedCookiesEnabled={usesAppCookies}
      cacheEnabled={!usesAppCookies}
      renderLoading={() => <PageLoader />}
      onError={() => setFailedUri(address)}
      {...props}
      ref={setRef}
      source={{ uri: address }}
      title={title || t('global-user:accessibilityLabel.media.page')}
      style={[styles.view, { backgroundColor: color }]}
      onLoad={onWebViewLoad}
    />
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
