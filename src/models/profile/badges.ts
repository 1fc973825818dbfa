import { isCertificationBadge } from '#/models/badges/badgeLooks';
import type { BadgeRule, WonBadge } from '#/models/badges/badgeRule';
import { getBadgeRules, getBadgesToMarksAsRead } from '#/models/badges/selectors';
import { type Collection, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { OWN_PROFILE_ID } from './profilePage';
import { getProfile } from './selectors';

type WonBadges = readonly WonBadge[] | undefined;

export const getProfileBadges = (state: RootState, id: Id) => getProfile(state, id)?.badges;
export const getOwnProfileBadges = (state: RootState) => getProfileBadges(state, OWN_PROFILE_ID);

export const getProfileCertificates = createSelector([getProfileBadges], certificatesOf);
export const getProfileBadgesWithoutCertificates = createSelector([getProfileBadges], plainBadgesOf);

export const getCertificatesBadgeRules = createSelector([getBadgeRules], certificatesOf);
export const getBadgeRulesWithoutCertificates = createSelector([getBadgeRules], plainBadgesOf);

/** A profile's shelf of badges: only those that were won, or all of them with the won ones first. */
export const getProfileBadgeRulesWithoutCertificates = (state: RootState, id: Id, onlyActive = false) =>
  arrangeShelf(getBadgeRulesWithoutCertificates(state), getProfileBadges(state, id), onlyActive);

export const getProfileCertificatesRules = (state: RootState, id: Id, onlyActive = false) =>
  arrangeShelf(getCertificatesBadgeRules(state), getProfileBadges(state, id), onlyActive);

/** The badges that the user has not seen yet. One that waits to be reported as seen no longer counts. */
export const getOwnBadgesNotAknowledged = createSelector(
  [getOwnProfileBadges, getBadgesToMarksAsRead],
  (badges, seen) => toList(badges).filter((badge) => !badge.acknowledged && !(badge._id in seen)),
);

/** A lesson's certificate is won by its own rule only; any other badge lights every rule of its kind. */
export const isBadgeActive = (badges: WonBadges, rule: BadgeRule | undefined) =>
  rule !== undefined &&
  toList(badges).some((badge) =>
    badge.ruleType === 'certifCapsule' ? badge._badgeId === rule._id : badge.ruleType === rule.ruleType,
  );

export const sortBadgeRulesByActive = memo((rules: Collection<BadgeRule>, badges: WonBadges) =>
  [...toList(rules)].sort((a, b) => Number(isBadgeActive(badges, b)) - Number(isBadgeActive(badges, a))),
);

const arrangeShelf = memo((rules: readonly BadgeRule[], badges: WonBadges, onlyActive: boolean) =>
  onlyActive ? rules.filter((rule) => isBadgeActive(badges, rule)) : sortBadgeRulesByActive(rules, badges),
);

function certificatesOf(badges: Collection<WonBadge>) {
  return toList(badges).filter(isCertificationBadge);
}

function plainBadgesOf(badges: Collection<WonBadge>) {
  return toList(badges).filter((badge) => !isCertificationBadge(badge));
}
