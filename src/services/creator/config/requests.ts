import type { CreatorConfig } from '#/models/creator/config/creatorConfig';
import { isRecord } from '#/models/helpers/shapes';
import { actingRequest } from '#/services/request/actingRequest';
import { path } from '#/services/request/path';
import { get, post, put } from '../memberRequests';

export const memberConfigUrl = () => actingRequest<CreatorConfig>({ path: path`/member/config/me`, accepts: isRecord });

// These two are named after their methods. On this resource it is the PUT that creates and the POST that saves.
export const updateMemberConfigUrl = (config: CreatorConfig) => put(path`/member/config/me`, config);
export const createMemberConfigUrl = (config: CreatorConfig) => post(path`/member/config/me`, config);

export const checkUniqueNameAvailability = (uniqueName: string) =>
  get(path`/member/config/saml/check-name`, { uniqueName });

export const generateScimBearerTokenUrl = () => post(path`/member/config/scim-bearer-token`);
