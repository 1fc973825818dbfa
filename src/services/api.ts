import type { AppConfig, UrlLaunchParams } from '#/models/launch/appCreationParams';
import { setOriginalOwnerMemberId } from '#/models/launch/originalOwner';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { initRequest } from './request/fsaRequest';
import type { RequestContext } from './request/types';
import { initSocket } from './sockets/socketAddress';

let config: AppConfig | undefined;
let launchParams: UrlLaunchParams | undefined;
let ownerMemberId: Id | undefined;
let ownerOverride: Id | undefined;
let appVersion: string | undefined;

/** Points the requests and the sockets at the edition's servers. Runs once, before the store exists. */
export function init(urlLaunchParams: UrlLaunchParams | undefined, appConfig: AppConfig) {
  config = appConfig;
  launchParams = urlLaunchParams;
  ownerMemberId = appConfig._ownerMemberId ?? urlLaunchParams?.userId;
  appVersion = appConfig.appVersion;
  setOriginalOwnerMemberId(appConfig._ownerMemberId);
  initSocket(appConfig.websocketUrl);
  initRequest((version) => `${appConfig.apiUrl}${version || 1}`, buildRequestContext);
}

/** The address of version 1, for what a player, a download or a web view opens by itself. */
export const getApiUrl = () => config && `${config.apiUrl}1`;

/** For a change of organisation. The settings' own organisation, where they name one, wins at the next request. */
export function setOwnerMemberId(id: Id | null | undefined) {
  ownerOverride = id ?? undefined;
  ownerMemberId = ownerOverride;
}

export const getOwnerMemberId = () => ownerMemberId;

export const getAppVersion = () => appVersion;

/** Lasts until the next request. */
export function setAppVersion(version: string) {
  appVersion = version;
}

export const isForumEnabled = () => !config?.disableForum;

export const getIntegrationType = () => launchParams?.integrationType;

function buildRequestContext({ userProfile, appContext, appContextNatif }: RootState): RequestContext {
  appVersion = config?.appVersion;
  ownerMemberId = config?._ownerMemberId ?? ownerOverride ?? launchParams?.userId;
  return {
    accessToken: userProfile.token,
    locale: appContextNatif.preferredLocale,
    appName: config?.appName,
    appVersion,
    appFlavour: config?.appFlavour,
    integrationType: launchParams?.integrationType,
    previewContext: launchParams?.previewContext,
    _ownerMemberId: ownerMemberId ?? appContextNatif._ownerMemberId ?? appContext.selectedConfigId,
  };
}
