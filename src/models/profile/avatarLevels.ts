import { type Collection, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { RootState } from '#/store/types';
import type { Avatar } from './avatar';

/** A user, a profile page's data or a row of a ranking. */
export type PointsHolder = { readonly points?: number; readonly score?: number };

/** Lowest threshold first. */
export const getAvatars = (state: RootState) => sortByThreshold(state.avatars.avatars);

/** The highest level that the points reach, else the lowest one. */
export function avatarForPoints(avatars: Collection<Avatar>, points: number | undefined): Avatar | undefined {
  const levels = sortByThreshold(avatars);
  return levels.findLast((avatar) => avatar.points <= (points ?? 0)) ?? levels[0];
}

export const userAvatar = (state: RootState) => getUserAvatar(state);

/** Without a profile, that of the signed-in user. */
export function getUserAvatar(state: RootState, profile?: PointsHolder) {
  const { points, score }: PointsHolder = profile ?? state.userProfile;
  return avatarForPoints(state.avatars.avatars, points || score);
}

/** `undefined` at the highest level. */
export function userNextAvatar(state: RootState, profile?: PointsHolder) {
  const points = (profile ?? state.userProfile).points ?? 0;
  return getAvatars(state).find((avatar) => avatar.points > points);
}

export const getPointsForNextLevel = (state: RootState) => userNextAvatar(state)?.points;

/** How far the points are from one level to the next, in percent. It is not kept within 0 and 100. */
export function getAvatarProgress(points: number | undefined, avatar: Avatar | undefined, next: Avatar | undefined) {
  if (!points || !avatar || !next || avatar.points === next.points) return 0;
  return ((points - avatar.points) / (next.points - avatar.points)) * 100;
}

export const getUserAvatarProgress = (state: RootState, profile?: PointsHolder) =>
  getAvatarProgress(
    (profile ?? state.userProfile).points,
    getUserAvatar(state, profile),
    userNextAvatar(state, profile),
  );

/** The level as a number. Unlike for `avatarForPoints`, a threshold must be passed, not just reached. */
export function getAvatarLevelForPoints(avatars: Collection<Avatar>, points: number | undefined) {
  const levels = toList(avatars);
  return points && levels.length > 0 ? levels.filter((avatar) => avatar.points < points).length : 1;
}

/** The points at the last level that the user acknowledged: on this device, else as the server remembers it. */
export function getLastDismissedAvatarPoints({ appContext, appContextNatif, userProfile }: RootState) {
  const remembered = userProfile.avatars?.find((entry) => entry._ownerMemberId === appContextNatif._ownerMemberId);
  return appContext.dismissedAvatar || remembered?.lastPoints || 0;
}

/** Whether the user has reached a level that they have not been congratulated on yet. */
export const showAvatarEvolution = (state: RootState) =>
  (userAvatar(state)?.points ?? 0) > Math.max(0, getLastDismissedAvatarPoints(state));

const sortByThreshold = memo((avatars: Collection<Avatar>): readonly Avatar[] =>
  [...toList(avatars)].sort((a, b) => a.points - b.points),
);
