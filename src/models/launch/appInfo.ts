import type { RootState } from '#/store/types';
import { getAppParamsConfig, getPlainAppParams } from './selectors';

export const getAppsInfos = (state: RootState) => state.appContext.appsInfos;

/** `undefined` until a configuration of the server has been applied. */
export const getApplicationDisplayName = (state: RootState) =>
  getAppsInfos(state)?.buildParams?.appConfig?.appDisplayName;

export const getCurrentAppVersion = (state: RootState) => state.appContext.appVersion;

export type StorePlatform = 'android' | 'ios';

export const getStoreUrl = (state: RootState, platform: StorePlatform) =>
  getAppsInfos(state)?.[platform]?.storeUrl || getPlainAppParams(state).appConfig?.storeUrls?.[platform];

export const getSupportInfos = (state: RootState) =>
  state.appContext.supportInfos ?? getAppParamsConfig(state)?.support;

export const getSupportEmail = (state: RootState) =>
  getSupportInfos(state)?.email || getPlainAppParams(state).appConfig?.defaultSupportEmail;

export const hasSupportEmail = (state: RootState) => getSupportInfos(state)?.hasSupportEmail;

/** Whether the organisation announces a later version than the installed one. The web is always up to date. */
export function isNewVersionAvailable(state: RootState, platform: StorePlatform) {
  const installed = getCurrentAppVersion(state);
  const announced = getAppsInfos(state)?.[platform]?.version;
  return typeof installed === 'string' && typeof announced === 'string' && isLowerVersion(installed, announced);
}

/** Part by part from the left, as numbers: 3.2.0 is lower than 3.10.0. */
function isLowerVersion(version: string, other: string) {
  const partOf = (text: string, index: number) => Number.parseInt(text.split('.')[index] ?? '', 10) || 0;
  const differences = other.split('.').map((_, index) => partOf(version, index) - partOf(other, index));
  return (differences.find(Boolean) ?? 0) < 0;
}
