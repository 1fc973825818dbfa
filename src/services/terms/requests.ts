import type { Terms } from '#/models/auth/terms';
import { isText, optional, recordWith } from '#/models/helpers/shapes';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

const isTerms = recordWith({ cguContent: optional(isText), cguUrl: optional(isText), policyUrl: optional(isText) });

export const fetchCguContentAndConfigUrl = (locale?: string) =>
  apiRequest<Terms | undefined>({
    isPublic: true,
    path: path`/public/cgu`,
    query: { locale },
    accepts: optional(isTerms),
  });

export const acceptCgus = (cguVersion: number | undefined) =>
  apiRequest({ method: 'POST', path: path`/cgus/accept`, query: { cguVersion } });
