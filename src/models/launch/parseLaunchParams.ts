import type { UrlLaunchParams } from './appCreationParams';
import { APP_INTEGRATION_TYPE } from './integrationTypes';

/** The launch parameters in the query of the page's address. An unknown integration type counts as none. */
export function parseLaunchParams(query: URLSearchParams): UrlLaunchParams {
  const read = (key: keyof UrlLaunchParams) => query.get(key) || undefined;
  return {
    integrationType: Object.values(APP_INTEGRATION_TYPE).find((type) => type === read('integrationType')),
    integrationId: read('integrationId'),
    isEditionPreview: read('isEditionPreview') === 'true' || undefined,
    previewContext: read('previewContext'),
    token: read('token'),
    userId: read('userId'),
    lessonActivationCode: read('lessonActivationCode'),
  };
}
