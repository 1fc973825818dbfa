import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getSsoEndToken } from '#/models/auth/getSsoEndToken';
import type { LoginConfig } from '#/models/launch/appCreationParams';
import { getPlainAppParams } from '#/models/launch/selectors';
import { ownWindow } from '#/platform/browser/ownWindow';
import { isWebAddress } from '#/platform/web-view/pageText';
import { WebView } from '#/platform/web-view/WebView';
import { storeWantedPage } from '#/services/launch/wantedPage';
import { useAppSelector } from '#/store/hooks';
import { fastUpdatePersitedData } from '#/store/persistence/persistence';
import { LoaderOverlay } from '#/views/components/loaders/LoaderOverlay';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { darkGrey500, white } from '#/views/components/theme/palette';

type Props = {
  /** The start address, of SAML too. */
  oauthLoginUrl?: string;
  webAppUrl?: LoginConfig['webAppUrl'];
  /** The owner is signing in with the token. */
  loading?: boolean;
  /** In the place of the usual one. */
  loader?: ReactElement;
  /** The browser is about to leave the app. */
  onLeave?: () => void;
  /** Called once for a token, however many events report it. */
  onSubmit: (token: string) => void;
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
};

/** The identity provider's pages. A browser leaves the app for them, and comes back with the token as a launch. */
export function SsoLoginWebView({
  oauthLoginUrl = '',
  webAppUrl,
  loading,
  onSubmit,
  onError,
  onLeave,
  ...look
}: Props) {
  const label = useTranslation()('global-user:loadingAuthPage');
  const platformDomain = useAppSelector((state) => getPlainAppParams(state).appConfig?.platformDomain);
  const submitted = useRef<string>(undefined);
  const [isOffline, setIsOffline] = useState(ownWindow?.isOffline);

  const leave = useEffectEvent(() => {
    onLeave?.();
    storeWantedPage();
    ownWindow?.replacePage(oauthLoginUrl);
  });
  useEffect(() => {
    if (!ownWindow || isOffline || !isWebAddress(oauthLoginUrl)) return;
    fastUpdatePersitedData().then(
      () => leave(),
      () => leave(),
    );
  }, [oauthLoginUrl, isOffline]);

  /** Answers whether the address may load: the web app would spend the token itself. */
  const follow = ({ url }: { url: string }) => {
    const token = getSsoEndToken(url, webAppUrl, platformDomain);
    if (token === undefined) return true;
    if (token !== submitted.current) {
      submitted.current = token;
      onSubmit(token);
    }
    return false;
  };

  const loader = look.loader ?? (
    <LoaderOverlay text={label} loaderSize={40} loaderColor={darkGrey500} containerStyle={styles.page} />
  );
  if (isOffline) {
    return (
      <View style={[styles.page, styles.failure, look.style]}>
        <LoadFailure onRetry={() => setIsOffline(ownWindow?.isOffline())} />
      </View>
    );
  }
  return (
    <View style={[styles.page, look.style]}>
      {ownWindow || loading ? (
        loader
      ) : (
        <WebView
          incognito
          title={label}
          source={{ uri: oauthLoginUrl }}
          renderLoading={() => loader}
          onShouldStartLoadWithRequest={follow}
          onNavigationStateChange={follow}
          onError={(error) => submitted.current === undefined && onError?.(error)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  failure: { justifyContent: 'center' },
});
