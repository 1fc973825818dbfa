import type { ContentSettings } from '#/models/launch/appCreationParams';
import type { Maybe } from '#/models/types';

/** For an outside service that signs the learner in by its address. `separator` is what that service expects. */
export const withParameters = (url: string, separator: '?' | '&', parameters: Record<string, Maybe<string>>) =>
  url +
  separator +
  Object.entries(parameters)
    .map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`)
    .join('&');

export const isPdfAddress = (url: string) => url.indexOf('.pdf') > 0;

/** Keeps a test deployment from reporting to the real platform. */
export const onOwnApi = (url: string, { apiRoot = 'production', platformApiUrls = [] }: ContentSettings) =>
  apiRoot === 'production' ? url : platformApiUrls.reduce((text, api) => text.replace(api, () => apiRoot), url);
