import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { getDesign } from '#/models/design/selectors';
import { getApplicationDisplayName } from '#/models/launch/appInfo';
import { getPlainAppParams, isPreviewEnvironment } from '#/models/launch/selectors';
import { getWebAppAddress } from '#/models/launch/webAppAddress';
import { isUserLogged } from '#/models/user/selectors';
import { ScreenFrameContext } from '#/navigation/factories/ScreenFrame';
import { getNavigationLinkingConfig } from '#/navigation/linking/getNavigationLinkingConfig';
import { getCurrentRouteName, navigationRef } from '#/navigation/navigationService';
import { persistNavigationState, useInitialNavigationState } from '#/navigation/navigationState';
import { browser } from '#/platform/browser/browser';
import { setCurrentScreen, setNavigationChangeEvent } from '#/services/analytics/trackers';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { RootState } from '#/store/types';
import { AuthStackNavigator } from '#/views/auth/AuthStackNavigator';
import { OtherLoginsContext } from '#/views/auth/OtherLoginsContext';
import { ScreenBoundary } from '#/views/components/failures/ScreenBoundary';
import { handleUnhandledAction } from './handleUnhandledAction';
import { SignedInApp, withSignedInCode } from './SignedInApp';
import { useAppLifecycle } from './useAppLifecycle';
import { useDownloadProcess } from './useDownloadProcess';
import { useWebAddress } from './useWebAddress';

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
      <ScreenFrameContext value={guardScreen}>
        <OtherLoginsContext value={withSignedInCode}>
          {isLogged ? <SignedInApp /> : <AuthStackNavigator />}
        </OtherLoginsContext>
      </ScreenFrameContext>
    </NavigationContainer>
  );
}

const guardScreen = (screen: ReactNode) => <ScreenBoundary>{screen}</ScreenBoundary>;

function useLinking() {
  const ownerId = useWebAddress();
  const isPreview = useAppSelector(isPreviewEnvironment);
  const webAppAddress = useAppSelector(getWebAppAddress);
  return getNavigationLinkingConfig({ enabled: !isPreview, webAppAddress, ownerId: browser && ownerId });
}

const getPageTitle = (state: RootState) =>
  getDesign(state).baseline ||
  getApplicationDisplayName(state) ||
  getPlainAppParams(state).appConfig?.defaultPageTitle ||
  '';
