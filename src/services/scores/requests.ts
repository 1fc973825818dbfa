import { isText, listOf, optional, orLeftOut, recordWith } from '#/models/helpers/shapes';
import { isScoreboardRow } from '#/models/ranking/isScoreboardRow';
import type { GroupScore } from '#/models/ranking/score';
import type { Id } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

const isGroupScore = recordWith({
  groupId: isText,
  groupName: orLeftOut(isText),
  scoreMap: optional(listOf(isScoreboardRow)),
});

export const scoreUrl = () =>
  apiRequest<readonly GroupScore[]>({ path: path`/user/user-groups/scores`, accepts: listOf(isGroupScore) });

export const groupScoreUrl = (groupId: Id) =>
  apiRequest<GroupScore>({ path: path`/user/user-groups/${groupId}/score`, accepts: isGroupScore });
