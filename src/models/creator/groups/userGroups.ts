import { type Collection, compact, indexBy, isEmpty, type Keyed, toList } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import { isFiniteNumber } from '#/models/helpers/numbers';
import type { ById, Id, Maybe } from '#/models/types';
import type { UserGroup } from '#/models/user/userGroup';
import { orDefaultTipTypes } from '../config/tipTypes';

/** A user group with the people who are invited to it. */
export type CreatorUserGroup = UserGroup & { readonly emails?: readonly string[]; readonly logins?: readonly string[] };

type Group = Maybe<CreatorUserGroup>;

/** By rank, the unranked last; at equal ranks the newest first. A list stays a list, and groups by id stay so. */
export function enabledUserGroups(
  groups: readonly CreatorUserGroup[],
  withoutCurriculum?: boolean,
): readonly CreatorUserGroup[];
export function enabledUserGroups(
  groups: Maybe<ById<CreatorUserGroup>>,
  withoutCurriculum?: boolean,
): ById<CreatorUserGroup>;
export function enabledUserGroups(
  groups: Collection<CreatorUserGroup>,
  withoutCurriculum = false,
): Collection<CreatorUserGroup> {
  return rankEnabled(groups, withoutCurriculum);
}

export const getUserGroups = (key: Maybe<string>, index: Maybe<Keyed<readonly CreatorUserGroup[]>>) =>
  toList(key ? index?.[key] : undefined);

export const getUsableUserGroups = (groups: Collection<CreatorUserGroup>, fallback: Collection<CreatorUserGroup>) =>
  isEmpty(groups) ? fallback : groups;

/** In the order of the ids. */
export const getGroupsByIds = (groups: Maybe<ById<CreatorUserGroup>>, ids: Maybe<readonly Maybe<Id>[]>) =>
  compact(compact(ids).map((id) => groups?.[id]));

// Communities of the feed

export const selectCommunityGroups = memo((groups: Collection<CreatorUserGroup>) =>
  toList(groups).filter((group) => group.fluxCommunity),
);

export const selectCommunityAllowedCreationGroupIds = (group: Group) =>
  group?.fluxCommunityConfig?.tipsPublicationAuthorizedGroups;

export const getFluxCommunityUgcEnabled = (group: Group) => group?.fluxCommunityConfig?.ugcEnabled || false;

export const getFluxCommunityTipsTypeConfig = (group: Group) =>
  orDefaultTipTypes(group?.fluxCommunityConfig?.tipsTypeConfig);

// Room for more users

export const getMaxAllowedUsersInUserGroup = (group: Group) => group?.userCreationConfig?.maxNumberUsers;

export function isMaxAllowedUserChecked(group: Group) {
  const max = getMaxAllowedUsersInUserGroup(group);
  return typeof max === 'number' && max > 0;
}

/** 0 for a group without a limit, too: ask `canCreateUserInGroup`. */
export function getNumberOfAvailableUserSlotInGroup(group: Group) {
  const max = getMaxAllowedUsersInUserGroup(group);
  return isFiniteNumber(max) ? Math.max(0, max - (group?.nbActiveUser ?? 0)) : 0;
}

export const canCreateUserInGroup = (group: Group) =>
  !isFiniteNumber(getMaxAllowedUsersInUserGroup(group)) || getNumberOfAvailableUserSlotInGroup(group) > 0;

const rankEnabled = memo((groups: Collection<CreatorUserGroup>, withoutCurriculum: boolean) => {
  const enabled = toList(groups).filter((group) => !group.disabled && !(withoutCurriculum && group._cursusId));
  const newestFirst = sortByNumber(enabled, ({ creationDate }) => toTime(creationDate));
  const ranked = sortByNumber(newestFirst, ({ rank }) => rank || undefined, 'ASC');
  return Array.isArray(groups) ? ranked : indexBy(ranked, '_id');
});
