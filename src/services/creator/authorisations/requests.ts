import type { CreatorGroupNode } from '#/models/creator/creatorGroupTree';
import { actingRequest } from '#/services/request/actingRequest';
import { path } from '#/services/request/path';

export const fetchAuthorisations = () => actingRequest({ path: path`/member/authorisations` });

export const fetchAuthorisationsForGroup = ({ _id }: CreatorGroupNode) =>
  actingRequest({ path: path`/member/creator-groups/${_id}/authorisations` });

export const fetchGivenAuthorisations = () => actingRequest({ path: path`/member/me/authorisations` });
