import { EMPTY_MAP } from '#/models/helpers/collections';
import type { RootState } from '#/store/types';
import type { ContentSettings } from './appCreationParams';
import { STANDALONE_INTEGRATION_TYPE } from './integrationTypes';

export const getPlainAppParams = (state: RootState) => state.appParams.parameters;

const getAppConfig = (state: RootState) => getPlainAppParams(state).appConfig;
export const getContentSettings = (state: RootState): ContentSettings => getAppConfig(state)?.content ?? EMPTY_MAP;
export const getAppParamsAppVersion = (state: RootState) => getAppConfig(state)?.appVersion;
export const getApplicationName = (state: RootState) => getAppConfig(state)?.appName;
export const getApplicationFlavour = (state: RootState) => getAppConfig(state)?.appFlavour;
export const getAppWebsocketPath = (state: RootState) => getAppConfig(state)?.websocketUrl;

export const getLoginConfig = (state: RootState) => getPlainAppParams(state).overrides?.loginConfig;
export const getConfigOverride = getLoginConfig;
export const getLoginType = (state: RootState) => getLoginConfig(state)?.type;
export const getOauthLoginUrl = (state: RootState) => getLoginConfig(state)?.oauthLoginUrl;
export const getSAMLLoginUrl = (state: RootState) => getLoginConfig(state)?.samlLoginUrl;
export const getWebAppUrl = (state: RootState) => getLoginConfig(state)?.webAppUrl;

export function getSSOLoginUrl(state: RootState) {
  switch (getLoginType(state)) {
    case 'saml':
      return getSAMLLoginUrl(state);
    case 'oauth':
      return getOauthLoginUrl(state);
    default:
      return undefined;
  }
}

const getLaunchParams = (state: RootState) => getPlainAppParams(state).urlLaunchParams;
export const getIntegrationType = (state: RootState) => getLaunchParams(state)?.integrationType;
/** A launch that brings its own data, and talks to no server. */
export const isStandaloneLaunch = (state: RootState) => STANDALONE_INTEGRATION_TYPE.includes(getIntegrationType(state));
export const isPreviewEnvironment = (state: RootState) => getIntegrationType(state) === 'preview';
export const getLessonActivationCodeFromUrl = (state: RootState) => getLaunchParams(state)?.lessonActivationCode;

export const getAppParamsConfig = (state: RootState) => getPlainAppParams(state).memberConfig;
export const getAppDomainUrl = (state: RootState) => getAppParamsConfig(state)?.domain;
export const getWebAppBackground = (state: RootState) => getAppParamsConfig(state)?.design?.backgroundImageUrl;
export const getWebAppLogo = (state: RootState) =>
  getAppParamsConfig(state)?.design?.companyLogo?.find((image) => image.type === 'original')?.url;
