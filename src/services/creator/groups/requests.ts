import { resultsWithIds } from '#/models/helpers/shapes';
import type { IsoDate } from '#/models/types';
import { actingRequest } from '#/services/request/actingRequest';
import { path } from '#/services/request/path';

export const getUserGroups = (pageSize: number, page: number, since?: IsoDate) =>
  actingRequest({
    path: path`/member/owned-user-groups/${pageSize}/${page}`,
    query: { status: 'online', since },
    accepts: resultsWithIds,
  });

export const getCreatorGroups = () => actingRequest({ path: path`/member/creator-groups` });
