import { getPathFromState, getStateFromPath, type LinkingOptions, type ParamListBase } from '@react-navigation/native';
import type { Id } from '#/models/types';
import { liftLessonMode, withLessonModeInQuery } from './lessonMode';
import { getConfigOfLink, screenConfig } from './screenConfig';
import { withOwnerId } from './withOwnerId';

type Options = {
  readonly enabled: boolean;
  /** Links to it are accepted. */
  readonly webAppAddress?: string;
  /** Given where there is an address bar: every address then carries it. */
  readonly ownerId?: Id;
};

export function getNavigationLinkingConfig(options: Options) {
  return {
    enabled: options.enabled,
    prefixes: options.webAppAddress ? [options.webAppAddress] : [],
    config: screenConfig,
    // The history must know each entry under the address that the browser will report when it goes back to it.
    getStateFromPath: (path) => parseLink(withOwnerId(path, options.ownerId)),
    getPathFromState: (state) =>
      withOwnerId(getPathFromState(withLessonModeInQuery(state), screenConfig), options.ownerId),
  } satisfies LinkingOptions<ParamListBase>;
}

/** The state that a link's path and query stand for, if any. */
export function parseLink(path: string) {
  const state = getStateFromPath(path, getConfigOfLink(path));
  if (state) liftLessonMode(state);
  return state;
}
