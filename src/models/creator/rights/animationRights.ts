/*
 * Answers what a creator may do around lessons: forums, notifications, live sessions, rewards,
 * campaigns and suggestions. Small rules read one scope or flag, and broader ones join them with
 * "or". The last two functions combine such rules with a lesson, to settle the case where a right
 * covers only the creator's own lessons. Nothing here reads the state: rights, member and group
 * come in as arguments.
 */
import type { Id, Maybe } from '#/models/types';
import type { CreatorGroupNode } from '../creatorGroupTree';
import { type CreatorLesson, isMemberInCreators } from '../creatorLesson';
import { type AnimationRights, rulesOf } from './authorisation';

const rule = rulesOf<AnimationRights>();

export const canViewAllForum = rule(({ forum }) => forum?.view === 'all');
export const canEditAllForum = rule(({ forum }) => forum?.edit === 'all');
/**
 * An exact match, not a minimum: `view: 'all'` makes this false, so a caller who accepts either
 * scope has to ask both rules.
 */
export const canViewOwnCaspuleForum = rule(({ forum }) => forum?.view === 'ownCapsules');
export const canEditOwnCapsuleForum = rule(({ forum }) => forum?.edit === 'ownCapsules');
const reachesAllForums = rule((rights) => canViewAllForum(rights) || canEditAllForum(rights));
const reachesOwnForums = rule((rights) => canViewOwnCaspuleForum(rights) || canEditOwnCapsuleForum(rights));
/**
 * Either `view` or `edit` is enough, with either scope; 'none' or a missing key opens nothing.
 */
export const canAccessForum = rule((rights) => reachesAllForums(rights) || reachesOwnForums(rights));

export const canEditNotifications = rule(({ notifications }) => notifications?.edit === 'all');
export const canViewNotifications = rule(({ notifications }) => notifications?.view === 'all');
export const hasNotificationAccess = rule((rights) => canEditNotifications(rights) || canViewNotifications(rights));

export const canEditAllSessions = rule(({ live }) => live?.edit === 'all');
export const canEditOwnedCapsulesSessions = rule(({ live }) => live?.edit === 'ownCapsules');
export const canAccessLive = rule((rights) => canEditAllSessions(rights) || canEditOwnedCapsulesSessions(rights));

export const canAccessCertificates = rule(({ reward }) => reward?.canEditCertificates);
export const canAccessBadges = rule(({ reward }) => reward?.canEditBadges);
export const canAccessRewards = rule((rights) => canAccessCertificates(rights) || canAccessBadges(rights));

export const canEditCampaigns = rule(({ campaign }) => campaign?.edit === 'all');
export const canViewCapaigns = rule(({ campaign }) => campaign?.view === 'all');
export const canAccessSuggestions = rule(({ suggestions }) => suggestions?.edit === 'all');

/** It has a switch of its own, and holds even when the family is disabled. */
export const canAccessRecommendedTracks = (rights: Maybe<AnimationRights>) =>
  Boolean(rights?.recommendedTracks?.enabled);

export function canEditAndCreateSessionFromLesson({
  lesson,
  loggedUserId,
  animationRights,
}: {
  lesson?: Maybe<CreatorLesson>;
  loggedUserId?: Id;
  animationRights?: Maybe<AnimationRights>;
}): boolean {
  // Checked first, since the right to all sessions needs neither a lesson nor a member.
  if (canEditAllSessions(animationRights)) return true;
  // With 'ownCapsules' a missing lesson is refused before `isMemberInCreators` is asked.
  return Boolean(lesson && canEditOwnedCapsulesSessions(animationRights) && isMemberInCreators(lesson, loggedUserId));
}

/** Here a creator's own lessons are those that they or their group made. Co-authors do not count. */
export function canAccessForumOnLesson(
  rights: Maybe<AnimationRights>,
  actingCreatorGroup: Maybe<CreatorGroupNode>,
  memberId: Id | undefined,
  lesson: Maybe<CreatorLesson>,
): boolean {
  // Holds even when no lesson is given.
  if (reachesAllForums(rights)) return true;
  if (!lesson || !reachesOwnForums(rights)) return false;
  // The guard on `memberId` keeps two missing values from matching: without it, an unknown member
  // would pass as the creator of a lesson that has no `_creatorId`.
  return (
    Boolean(memberId && lesson._creatorId === memberId) ||
    Boolean(actingCreatorGroup && lesson._creatorGroupId === actingCreatorGroup._id)
  );
}
