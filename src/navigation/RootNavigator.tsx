import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { useRef } from 'react';
import { getApplicationDisplayName } from '#/core/launch/appInfo';
import {
  getAppDomainUrl,
  getApplicationFlavour,
  getPlainAppParams,
  isPreviewEnvironment,
} from '#/core/launch/selectors';
import { setCurrentScreen, setNavigationChangeEvent } from '#/core/reporting/trackers';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import type { RootState } from '#/core/store/types';
import { getDesign } from '#/models/design/selectors';
import { isUserLogged } from '#/models/user/selectors';
import { browser } from '#/platform/browser/browser';
import { AuthStackNavigator } from '#/views/auth/AuthStackNavigator';
import { getNavigationLinkingConfig } from './linking/getNavigationLinkingConfig';
import { getCurrentRouteName, navigationRef } from './navigationService';
import { persistNavigationState, useInitialNavigationState } from './navigationState';
import { handleUnhandledAction } from './root/handleUnhandledAction';
import { SignedInApp } from './root/SignedInApp';
import { useAppLifecycle } from './root/useAppLifecycle';
import { useDownloadProcess } from './root/useDownloadProcess';
import { useWebAddress } from './root/useWebAddress';

export function RootNavigator() {
  const dispatch = useAppDispatch();
  const isLogged = useAppSelector(isUserLogged);
  const title = useAppSelector(getPageTitle);
  const { initialState } = useInitialNavigationState();
  const linking = useLinking();
  const previousScreen = useRef('');
  useAppLifecycle();
  useDownloadProcess();

  const handleReady = () => {
    previousScreen.current = getCurrentRouteName();
    setCurrentScreen(previousScreen.current);
  };

  const handleStateChange = (state: NavigationState | undefined) => {
    persistNavigationState(state);
    const currentScreen = getCurrentRouteName();
    if (!currentScreen || currentScreen === previousScreen.current) return;
    dispatch(setNavigationChangeEvent({ previousScreen: previousScreen.current, currentScreen }));
    previousScreen.current = currentScreen;
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={initialState}
      linking={linking}
      documentTitle={{ formatter: () => title }}
      // An action names only its route, whichever mounted navigator holds that.
      navigationInChildEnabled
      onReady={handleReady}
      onStateChange={handleStateChange}
      onUnhandledAction={() => dispatch(handleUnhandledAction())}
    >
      {isLogged ? <SignedInApp /> : <AuthStackNavigator />}
    </NavigationContainer>
  );
}

function useLinking() {
  const ownerId = useWebAddress();
  const isPreview = useAppSelector(isPreviewEnvironment);
  const appFlavour = useAppSelector(getApplicationFlavour);
  const domainUrl = useAppSelector(getAppDomainUrl);
  const webAppUrls = useAppSelector((state) => getPlainAppParams(state).appConfig?.webAppUrls);
  return getNavigationLinkingConfig({
    enabled: !isPreview,
    appFlavour,
    domainUrl,
    webAppUrls,
    ownerId: browser && ownerId,
  });
}

const getPageTitle = (state: RootState) =>
  getDesign(state).baseline ||
  getApplicationDisplayName(state) ||
  getPlainAppParams(state).appConfig?.defaultPageTitle ||
  '';
