import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getMergeTokenValue } from '#/models/app-context/selectors';
import { getSSOLoginUrl, getWebAppUrl } from '#/models/launch/selectors';
import { PORTALS } from '#/models/portals/portals';
import { browser } from '#/platform/browser/browser';
import { hostPage } from '#/platform/browser/hostPage';
import { captureException } from '#/platform/reporting/crashReports';
import { loginWithToken } from '#/services/auth/loginWithToken';
import { hidePortal } from '#/services/portals/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RisingCard } from '#/views/components/modals/RisingCard';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';
import { Text } from '#/views/components/text/Text';
import { useDesign } from '#/views/components/theme/useDesign';
import { CardButton, CardCloseButton, CardText } from '../cards/accountCards';
import { SsoLoginWebView } from './SsoLoginWebView';

/** A single sign-on above the signed-in app, which finishes an account merge. */
export function SsoLoginModal() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor, mainColorText } = useDesign();
  const startUrl = useAppSelector(getSSOLoginUrl);
  const webAppUrl = useAppSelector(getWebAppUrl);
  const mergeToken = useAppSelector(getMergeTokenValue);
  const transition = useModalTransition(RISING_CARD);
  const [status, setStatus] = useState<'opening' | 'open' | 'logging-in' | 'failed'>(startUrl ? 'opening' : 'failed');

  // Making a web view would stall the opening.
  useEffect(() => {
    if (status !== 'opening') return;
    const timer = setTimeout(() => setStatus('open'), RISING_CARD.fadeDuration);
    return () => clearTimeout(timer);
  }, [status]);

  const close = () => transition.close(() => dispatch(hidePortal(PORTALS.SSO_LOGIN)));
  const fail = (error: unknown) => {
    captureException(error);
    setStatus('failed');
  };
  const logIn = (token: string) => {
    setStatus('logging-in');
    dispatch(loginWithToken({ token, mergeToken })).subscribe({ error: fail });
  };

  const title = t('global-user:ssoLoginModal.headerTitle');
  const fills = !browser && status !== 'failed';
  return (
    <RisingCard
      label={title}
      transition={transition}
      onDismiss={status === 'logging-in' ? undefined : close}
      style={fills ? styles.filling : styles.small}
    >
      {fills && (
        <View style={[styles.header, { backgroundColor: mainColor }]}>
          <Text role="heading" style={[styles.title, { color: mainColorText }]}>
            {title}
          </Text>
          <CardCloseButton color={mainColorText} size={17} onPress={close} />
        </View>
      )}
      {status === 'failed' && (
        <View style={styles.failure}>
          <CardText>{t(startUrl ? 'global-user:ssoLoginModal.errorMessage' : 'global-user:toast.error')}</CardText>
          <CardButton
            text={t(startUrl ? 'global-user:retry' : 'global-user:close')}
            onPress={startUrl ? () => setStatus('open') : close}
          />
        </View>
      )}
      {(status === 'open' || status === 'logging-in') && (
        <SsoLoginWebView
          oauthLoginUrl={startUrl}
          webAppUrl={webAppUrl}
          loading={status === 'logging-in'}
          onLeave={() => mergeToken && hostPage.carryMergeToken(mergeToken)}
          onSubmit={logIn}
          onError={fail}
        />
      )}
    </RisingCard>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1, maxHeight: '100%' },
  small: { minHeight: 300 },
  header: { height: 45, justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  failure: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
});
