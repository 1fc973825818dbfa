import type { BadgeRule, WonBadge } from '#/models/badges/badgeRule';
import { hasId, listOf } from '#/models/helpers/shapes';
import type { Id } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export const fetchBadgeRulesRequest = () =>
  apiRequest<readonly BadgeRule[]>({ scope: 'user', path: path`/badges-rules/200/1`, accepts: listOf(hasId) });

export const markAsReadRequest = (badgeId: Id) =>
  apiRequest<WonBadge>({ method: 'POST', scope: 'user', path: path`/badges/${badgeId}/read`, accepts: hasId });
