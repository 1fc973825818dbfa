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
