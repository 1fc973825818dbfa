import { getImageUrlWithType } from '#/models/design/images';
import type { BadgeRule } from './badgeRule';

type Badge = BadgeRule | undefined;

/** Holds for a rule and for a won badge alike. */
export const isCertificationBadge = (badge: Badge) =>
  badge?.type === 'certification' || badge?.ruleType === 'certifCapsule';

export const getBadgeImage = (badge: Badge, type = 'site') => getImageUrlWithType(badge?.images, type);

export const getBadgeDisabledImage = (badge: Badge, type = 'site') => getImageUrlWithType(badge?.imagesDisabled, type);

/** A certificate has one picture, won or not. */
export const getBadgeImageFromCondition = (badge: Badge, isWon: boolean) =>
  isWon || isCertificationBadge(badge) ? getBadgeImage(badge) : getBadgeDisabledImage(badge);

export const getBadgeSvgFromCondition = (badge: Badge, isWon: boolean) =>
  isWon ? badge?.svgIcon : badge?.svgIconHidden;
