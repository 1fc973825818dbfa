/*
 * Builds the list of a group's people from accounts and invitations, and narrows it.
 * `filterAllUsersMapWithView` works on the separate records and must come before `getMergedUsers`,
 * which flattens them into one list: accounts, then invited logins, then invited addresses. The
 * merge sets `notUser` on the invited, and the count of connected users relies on that mark.
 */
import { type Collection, EMPTY_LIST, type Keyed, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Id } from '#/models/types';
import type { UserGroup } from './userGroup';
import type { UserProfile } from './userProfile';

/** The people of a group: those with an account, and the logins and addresses that were invited. */
export type UsersData = {
  /**
   * The merged list takes its accounts from here alone; the two records below only tell which
   * invitations already have one.
   */
  readonly usersById?: Keyed<UserProfile>;
  readonly usersByLogin?: Keyed<UserProfile>;
  readonly usersByEmail?: Keyed<UserProfile>;
  /**
   * May hold logins that already have an account; the merge drops those.
   */
  readonly logins?: readonly string[];
  readonly emails?: readonly string[];
};

export type UsersFilterView = {
  /**
   * Unless this is true, the lists below are ignored.
   */
  readonly activeFilter?: boolean;
  readonly filterUserIds?: readonly Id[];
  readonly filterLogins?: readonly string[];
  readonly filterEmails?: readonly string[];
};

/** `notUser` marks somebody who was invited and has no account yet. */
export type GroupMember = Partial<UserProfile> & { readonly notUser?: boolean };

/** The data reduced to the people whom the view lists, in the view's order. */
export function filterAllUsersMapWithView(data: UsersData, view: UsersFilterView | undefined): UsersData {
  if (!view?.activeFilter) return data;
  const { filterUserIds: ids, filterLogins: logins, filterEmails: emails } = view;
  // A list missing from the view leaves its part of the data alone, but an empty one empties it.
  // The logins and their accounts are reduced by the same list; otherwise a login that lost its
  // account record would turn up as invited.
  return {
    ...data,
    ...(ids && { usersById: pickListed(data.usersById, ids) }),
    ...(logins && { usersByLogin: pickListed(data.usersByLogin, logins), logins: keepListed(data.logins, logins) }),
    ...(emails && { usersByEmail: pickListed(data.usersByEmail, emails), emails: keepListed(data.emails, emails) }),
  };
}

export const getMergedUsers = memo((data: UsersData | undefined): readonly GroupMember[] => [
  ...toList(data?.usersById),
  ...withoutAccount(data?.logins, data?.usersByLogin).map((login) => ({ login, displayName: login, notUser: true })),
  ...withoutAccount(data?.emails, data?.usersByEmail).map((email) => ({ email, notUser: true })),
]);

/**
 * A member without `dataForMember` counts as active.
 */
export const getNumberOfConnectedUsersFromData = memo(
  (members: Collection<GroupMember>) =>
    toList(members).filter((member) => !member.notUser && !member.dataForMember?.isDeactivated).length,
);

/**
 * Keeps the entries whose user id has a truthy value in `activeById`; without that record, nothing
 * is kept.
 */
export const buildActiveUsers = memo(
  <Entry extends { readonly user?: { readonly _id: Id } }>(entries: Collection<Entry>, activeById?: Keyed<unknown>) =>
    toList(entries).filter(({ user }) => user && activeById?.[user._id]),
);

/** Without groups, nobody is filtered out. */
export const getAllUserInGroups = memo((users: Collection<UserProfile>, groups?: Collection<UserGroup>) => {
  if (toList(groups).length === 0) return toList(users);
  // A group without cached ids adds nobody, so if no group has any, the result is empty.
  const memberIds = new Set(toList(groups).flatMap((group) => group.cached?.userIds ?? EMPTY_LIST));
  return toList(users).filter((user) => memberIds.has(user._id));
});

/**
 * Walks the keys rather than the record, which gives the view's order and skips keys without a
 * user. `Object.hasOwn` keeps a text such as 'constructor' from matching an inherited property.
 */
const pickListed = (users: Keyed<UserProfile> = {}, keys: readonly string[]): Keyed<UserProfile> =>
  Object.fromEntries(keys.flatMap((key) => (Object.hasOwn(users, key) && users[key] ? [[key, users[key]]] : [])));

/**
 * Filters the view's list, not the data's, so the result follows the view's order.
 */
const keepListed = (texts: readonly string[] | undefined, listed: readonly string[]) =>
  listed.filter((text) => texts?.includes(text));

const withoutAccount = (texts: readonly string[] | undefined, users: Keyed<UserProfile> = {}) =>
  toList(texts).filter((text) => !Object.hasOwn(users, text));
