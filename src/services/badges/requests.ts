/*
 * Describes the requests for badge rules and for marking a won badge, with the checks of their
 * answers.
 */
import type { BadgeRule, WonBadge } from '#/models/badges/badgeRule';
import { dispensable, isImages, translatedTexts } from '#/models/helpers/fieldShapes';
import { hasId, isText, listOf, recordWith } from '#/models/helpers/shapes';
import type { Id } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

/**
 * A rule needs only its id to count as a badge. Pictures and icons are dispensable.
 */
export const isBadge = recordWith({
  _id: isText,
  ...translatedTexts(['name', 'description']),
  ...dispensable(isImages, ['images', 'imagesDisabled']),
  ...dispensable(isText, ['svgIcon', 'svgIconHidden']),
});

export const fetchBadgeRulesRequest = () =>
  apiRequest<readonly BadgeRule[]>({ scope: 'user', path: path`/badges-rules/200/1`, accepts: listOf(isBadge) });

/**
 * Expects the id of the won badge. The answer is accepted as soon as it has an id of its own.
 */
export const markAsReadRequest = (badgeId: Id) =>
  apiRequest<WonBadge>({ method: 'POST', scope: 'user', path: path`/badges/${badgeId}/read`, accepts: hasId });
