import { type Collection, compact, EMPTY_MAP, indexBy, type Keyed, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { Maybe } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import type { CreatorState } from '../creatorState';
import { ifAbsent } from '../ifAbsent';

export const selectUsers = (state: CreatorState) => state.memberUserlist?.userList;

export const selectMappedUsersFromGroups = (state: CreatorState) => state.memberUserGroups?.allUsersMap;

export const getUsersThatCanCreateTips = (state: CreatorState) =>
  ifAbsent(state.memberUserlist?.userThatCanCreateTips, EMPTY_MAP);

export const extractAllActivatedUsers = createSelector(
  [(state: CreatorState) => state.memberUserGroups?.allUsers?.[0]?.allUsers],
  (users) => toList(users).filter((user) => !user.dataForMember?.isDeactivated),
);

export const indexAllUsersById = memo((users: Collection<UserProfile>) => indexBy(users, '_id'));

/** The users under these ids, logins or addresses, in that order. */
export const filterUserIdsInList = memo(<User>(keys: Maybe<readonly string[]>, users: Maybe<Keyed<User>>) =>
  compact(toList(keys).map((key) => (users && Object.hasOwn(users, key) ? users[key] : undefined))),
);
