import { getPathFromState, getStateFromPath, type LinkingOptions, type ParamListBase } from '@react-navigation/native';
import { MULTI_ACCOUNT_APP_FLAVORS } from '#/models/app-context/flavours';
import type { WebAppUrls } from '#/models/launch/appCreationParams';
import type { Id } from '#/models/types';
import { liftLessonMode, withLessonModeInQuery } from './lessonMode';
import { getConfigOfLink, screenConfig } from './screenConfig';
import { withOwnerId } from './withOwnerId';

type Options = {
  readonly enabled: boolean;
  readonly appFlavour?: string;
  readonly domainUrl?: string;
  readonly webAppUrls?: WebAppUrls;
  /** Given where there is an address bar: every address then carries it. */
  readonly ownerId?: Id;
};

export function getNavigationLinkingConfig(options: Options) {
  const prefix = getPrefix(options);
  return {
    enabled: options.enabled,
    prefixes: prefix ? [prefix] : [],
    config: screenConfig,
    // The history must know each entry under the address that the browser will report when it goes back to it.
    getStateFromPath: (path) => parseLink(withOwnerId(path, options.ownerId)),
    getPathFromState: (state) =>
      withOwnerId(getPathFromState(withLessonModeInQuery(state), screenConfig), options.ownerId),
  } satisfies LinkingOptions<ParamListBase>;
}

function getPrefix({ appFlavour, domainUrl, webAppUrls }: Options) {
  if (domainUrl) return /^https?:\/\//.test(domainUrl) ? domainUrl : `https://${domainUrl}`;
  switch (appFlavour) {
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

function parseLink(path: string) {
  const state = getStateFromPath(path, getConfigOfLink(path));
  if (state) liftLessonMode(state);
  return state;
}
