import type { Id, IsoDate } from '#/models/types';
import { actingRequest } from '#/services/request/actingRequest';
import { path } from '#/services/request/path';

export const userActivityUrl = (start?: IsoDate, end?: IsoDate, userGroupIds?: readonly Id[], groupBy?: string) =>
  actingRequest({ path: path`/member/user-activity`, query: { start, end, groupBy, userGroupIds } });
