import { isRecord, isText, listOf, optional, recordWith } from '#/models/helpers/shapes';
import type { GroupScore } from '#/models/ranking/score';
import type { Id } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

const isGroupScore = recordWith({ groupId: isText, scoreMap: optional(listOf(isRecord)) });

export const scoreUrl = () =>
  apiRequest<readonly GroupScore[]>({ path: path`/user/user-groups/scores`, accepts: listOf(isGroupScore) });

export const groupScoreUrl = (groupId: Id) =>
  apiRequest<GroupScore>({ path: path`/user/user-groups/${groupId}/score`, accepts: isGroupScore });
