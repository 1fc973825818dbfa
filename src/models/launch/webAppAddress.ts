import { MULTI_ACCOUNT_APP_FLAVORS } from '#/models/app-context/flavours';
import type { RootState } from '#/store/types';
import { getAppDomainUrl, getApplicationFlavour, getPlainAppParams } from './selectors';

/** Where the organisation's web app is. The app opens links to it, and hosts of videos know its pages by it. */
export function getWebAppAddress(state: RootState) {
  const domainUrl = getAppDomainUrl(state);
  if (domainUrl) return /^https?:\/\//.test(domainUrl) ? domainUrl : `https://${domainUrl}`;

  const webAppUrls = getPlainAppParams(state).appConfig?.webAppUrls;
  switch (getApplicationFlavour(state)) {
    case MULTI_ACCOUNT_APP_FLAVORS.ALPHA:
      return webAppUrls?.alpha;
    case MULTI_ACCOUNT_APP_FLAVORS.BETA:
      return webAppUrls?.beta;
    case MULTI_ACCOUNT_APP_FLAVORS.RC:
      return webAppUrls?.releaseCandidate;
    default:
      return webAppUrls?.production;
  }
}
