import { Dimensions } from 'react-native';
import { type Observable, of } from 'rxjs';
import {
  getApplicationFlavour,
  getApplicationName,
  getPlainAppParams,
  isStandaloneLaunch,
} from '#/models/launch/selectors';
import type { Id } from '#/models/types';
import * as analytics from '#/platform/reporting/analyticsClient';
import type { RootState, Thunk } from '#/store/types';

type OwnerId = Id | null | undefined;

// When the current screen and the current organisation were entered. Time while the app is inactive never counts.
let screenSince: number | undefined;
let accountSince: number | undefined;
let screen: string | undefined;

export const init = (): Thunk<Observable<null>> => (_dispatch, getState) => {
  const apiKey = getPlainAppParams(getState()).appConfig?.analyticsApiKey;
  return apiKey && !isStandaloneLaunch(getState()) ? analytics.init(apiKey) : of(null);
};

export const initUser = (): Thunk => (_dispatch, getState) => {
  const { width, height, scale } = Dimensions.get('screen');
  analytics.setUserId(getState().userProfile._id);
  analytics.setUserMultipleProperties({
    appName: getApplicationName(getState()),
    appFlavour: getApplicationFlavour(getState()),
    actualDeviceWidth: width,
    actualDeviceHeight: height,
    actualDevicePixelRatio: scale,
  });
};

/** For the first screen, which no navigation leads to. */
export function setCurrentScreen(name: string | undefined) {
  screen = name;
}

export const setNavigationChangeEvent =
  ({ currentScreen, previousScreen }: { currentScreen: string; previousScreen: string | undefined }): Thunk =>
  () => {
    logScreenTime(previousScreen);
    analytics.logEvent('Navigation-Change', { previousScreen, currentScreen });
    screen = currentScreen;
    screenSince = Date.now();
  };

export const setUserOwnerId =
  ({ ownerId, oldOwnerId }: { ownerId: Id; oldOwnerId?: OwnerId }): Thunk =>
  () => {
    analytics.setUserProperty('_ownerId', ownerId);
    logAccountTime(oldOwnerId || ownerId);
    accountSince = Date.now();
  };

export const clearUserData = (): Thunk => (_dispatch, getState) => {
  const ownerId = getOwnerId(getState());
  logAccountTime(ownerId);
  accountSince = undefined;
  analytics.logEvent('Logout', { ownerId });
  analytics.resetUser();
};

export const logDataBeforeAppGoesToInactiveState = (): Thunk => (_dispatch, getState) => {
  logAccountTime(getOwnerId(getState()));
  logScreenTime(screen);
  screenSince = undefined;
  accountSince = undefined;
};

export const setTrackersAfterAppIsActive = (): Thunk => (_dispatch, getState) => {
  screenSince = Date.now();
  if (getState().userProfile.token && getOwnerId(getState())) accountSince = Date.now();
};

function logScreenTime(name: string | undefined) {
  const timeInMs = elapsedSince(screenSince);
  if (timeInMs > 0 && name) analytics.logEvent('Time-On-Screen', { screen: name, timeInMs });
}

function logAccountTime(ownerId: OwnerId) {
  const timeInMs = elapsedSince(accountSince);
  if (timeInMs > 0 && ownerId) analytics.logEvent('Time-On-Account', { timeInMs, ownerId });
}

const elapsedSince = (start: number | undefined) => (start === undefined ? 0 : Date.now() - start);

const getOwnerId = (state: RootState) => state.appContextNatif._ownerMemberId;
