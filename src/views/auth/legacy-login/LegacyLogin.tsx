/*
 * Holds the step state and the login requests for the whole screen, and hands both down to the
 * column that draws the steps. The requests are built on the steps, so useLoginSteps has to run
 * first. While the main data loads, a loader replaces the whole screen; otherwise the column
 * stands alone, or beside a picture on a large screen. An optional CustomLogin is drawn after the
 * column's own content and gets the errors and login calls from the same two objects.
 */
import type { ComponentType } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import connectionPicture from '#/assets/images/connection.webp';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getDesign } from '#/models/design/selectors';
import type { CustomLoginProps } from '#/models/launch/loginOverrides';
import { getWebAppBackground } from '#/models/launch/selectors';
import { useAppSelector } from '#/store/hooks';
import { LoaderOverlay } from '#/views/components/loaders/LoaderOverlay';
import { createElevationStyle } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { toImageSource } from '../toImageSource';
import type { LegacyLoginConfig } from './flow/legacyLoginConfig';
import { useLoginRequests } from './flow/useLoginRequests';
import { useLoginSteps } from './flow/useLoginSteps';
import { LoginColumn } from './LoginColumn';

type Props = { config: LegacyLoginConfig; appVersion?: string; CustomLogin?: ComponentType<CustomLoginProps> };

/** From an e-mail address to a session, in steps that grow over one another. */
export function LegacyLogin({ config, appVersion, CustomLogin }: Props) {
  const t = useTranslation();
  const design = useAppSelector(getDesign);
  const isLarge = useAppSelector(isLargeScreen);
  const background = useAppSelector(getWebAppBackground);
  const steps = useLoginSteps();
  const requests = useLoginRequests(config, steps);

  // Comes after all the hooks, since React needs them in the same order on each render.
  // LoginColumn unmounts meanwhile and loses its local state, while steps and requests belong to
  // this component and last.
  if (steps.state.mainDataLoading) {
    return (
      <LoaderOverlay
        text={t('global-user:app-loading')}
        loaderSize={80}
        loaderColor={design.mainColor}
        containerStyle={styles.loader}
      />
    );
  }

  return (
    <View style={[styles.root, { backgroundColor: config.loginColor }]}>
      <View style={[styles.column, { backgroundColor: config.loginColor }]}>
        <LoginColumn config={config} appVersion={appVersion} steps={steps} requests={requests} />
        {CustomLogin && (
          <CustomLogin
            err={steps.state.err}
            error={steps.state.error}
            sendLogin={requests.logUser}
            goToNextPage={requests.goToNextPage}
          />
        )}
      </View>
      {isLarge && (
        <View aria-hidden style={styles.pictureColumn}>
          <Image source={toImageSource(background) ?? connectionPicture} resizeMode="cover" style={styles.picture} />
        </View>
      )}
    </View>
  );
}

/**
 * On a large screen the flex values share what the gap leaves: of 1000 points, 995 remain, 398 for
 * the column and 597 for the picture.
 */
const styles = StyleSheet.create({
  root: { flex: 1, flexDirection: 'row', gap: 5 },
  loader: { backgroundColor: white },
  column: { flex: 1, ...createElevationStyle(3) },
  pictureColumn: { flex: 1.5 },
  picture: { width: '100%', height: '100%' },
});
