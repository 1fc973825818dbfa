import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { tap } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import type { LoginConfig } from '#/models/launch/appCreationParams';
import { browser } from '#/platform/browser/browser';
import { doLoginWithToken } from '#/services/auth/actions';
import { useAppDispatch } from '#/store/hooks';
import { FullScreenLoader } from '#/views/components/loaders/FullScreenLoader';
import { elevationStyles } from '#/views/components/theme/elevation';
import { CommonLoginViewsWrapper } from '../frames/CommonLoginViewsWrapper';
import { openSession } from '../legacy-login/flow/openSession';
import { toastFailure, useSingleRequest } from '../steps/useSingleRequest';
import { SsoLoginWebView } from './SsoLoginWebView';

export type SsoLoginModeProps = {
  logo?: ImageSourcePropType;
  backgroundImage?: ImageSourcePropType;
  mainColor: string;
  webAppUrl?: LoginConfig['webAppUrl'];
  ssoLoginUrl?: string;
  onGoBack: () => void;
  onSuccess: () => void;
  onError: () => void;
};

export function SsoLoginMode({ webAppUrl, ssoLoginUrl, onSuccess, onError, ...frame }: SsoLoginModeProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { isLoading, run } = useSingleRequest();

  const logIn = (token: string) =>
    run(() => dispatch(openSession(doLoginWithToken({ token }), 0)).pipe(tap({ complete: onSuccess })), {
      onFailure(failure) {
        toastFailure(failure, 'global-user:login.invalidEmailOrPassword.title');
        onError();
      },
    });

  return (
    <CommonLoginViewsWrapper {...frame} useSmallLogoZone logoWrapperStyle={styles.logo}>
      <SsoLoginWebView
        oauthLoginUrl={ssoLoginUrl}
        webAppUrl={webAppUrl}
        loading={isLoading}
        loader={<FullScreenLoader label={t('global-user:loadingAuthPage')} loaderColor={frame.mainColor} />}
        onSubmit={logIn}
        style={[styles.container, !browser && elevationStyles.lvl3]}
      />
    </CommonLoginViewsWrapper>
  );
}

const styles = StyleSheet.create({
  logo: { marginBottom: 15 },
  container: { width: '100%', borderRadius: 15, overflow: 'hidden' },
});
