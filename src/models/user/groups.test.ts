/*
 * Tests the order of groups, the filters on them, the right to post and the list of members. One
 * set of four groups serves most cases: it is passed directly to the functions that take a list,
 * and through a `FETCH_USER_GROUPS` answer to those that read the state.
 */
import { FETCH_USER_GROUPS } from '#/store/ActionTypes';
import { answered, stateAfter, withDesign } from '#test/stateAfter';
import { canUserPostInCommunity, getUserGroupsWithRankingMode } from './communities';
import { filterUserGroupsByCreatorGroupOrChildren } from './groupFilters';
import { filterAllUsersMapWithView, getMergedUsers, getNumberOfConnectedUsersFromData } from './groupMembers';
import { enabledUserGroups, getGroupsIds, userGroups } from './groupSelectors';

/**
 * 'second' and 'first' share a rank and are given in the wrong order, so only their dates can sort
 * them.
 */
const groups = [
  { _id: 'off', disabled: true, rankingMode: 'none' },
  { _id: 'second', rank: 1, creationDate: '2026-02-01', _cursusId: 'c', _creatorGroupId: 'lyon' },
  { _id: 'first', rank: 1, creationDate: '2026-01-01', _creatorGroupId: 'it' },
  { _id: 'imported', _externalId: 'x' },
];

it('orders groups by rank, then by age', () => {
  // 'imported' has no rank, counts as 0 and precedes rank 1. 'off' would do so too, but disabled
  // groups go last.
  expect(getGroupsIds(userGroups(groups))).toEqual(['imported', 'first', 'second', 'off']);
  // 'off' is dropped for being disabled and 'imported' for having an `_externalId`; the next call
  // also drops 'second', which has a `_cursusId`.
  expect(getGroupsIds(enabledUserGroups(groups))).toEqual(['first', 'second']);
  expect(getGroupsIds(enabledUserGroups(groups, true))).toEqual(['first']);
});

it('ranks every group that does not opt out', () => {
  const state = stateAfter(answered(FETCH_USER_GROUPS, { results: groups }));
  // The selector does not sort, so the groups keep the order of the answer.
  expect(getGroupsIds(getUserGroupsWithRankingMode(state))).toEqual(['second', 'first', 'imported']);
});

it('finds the groups of a department and of those below it', () => {
  // 'lyon' lies two levels below 'sales', so a search that stopped at the direct children would
  // miss it.
  const sales = { _id: 'sales', children: [{ _id: 'south', children: [{ _id: 'lyon' }] }] };
  expect(getGroupsIds(filterUserGroupsByCreatorGroupOrChildren(groups, sales))).toEqual(['second']);
  // The id 'none' finds the groups that have no `_creatorGroupId`.
  expect(getGroupsIds(filterUserGroupsByCreatorGroupOrChildren(groups, { _id: 'none' }))).toEqual(['off', 'imported']);
});

// The learner belongs to 'first' but not to 'others', so the last case shows that one match is
// enough.
it.each([
  [false, [], true],
  [true, [], false],
  [true, ['others'], false],
  [true, ['others', 'first'], true],
])('with tips restricted: %p, lets the learner post where %j may: %p', (isRestricted, authorized, expected) => {
  const state = stateAfter(
    withDesign({ tipsOnlyAllowedInCommunities: isRestricted }),
    answered(FETCH_USER_GROUPS, { results: groups }),
  );
  expect(canUserPostInCommunity(state, { fluxCommunityConfig: { tipsPublicationAuthorizedGroups: authorized } })).toBe(
    expected,
  );
});

it('lists the invited beside the users, within a view too', () => {
  const ada = { _id: 'ada' };
  const bob = { _id: 'bob', dataForMember: { isDeactivated: true } };
  // 'ada' is among the logins but has an account, so she must appear once, as a user.
  const data = {
    usersById: { ada, bob },
    usersByLogin: { ada },
    logins: ['ada', 'eve', 'max'],
    emails: ['zoe@dornel.example'],
  };
  // 'gone' matches no user and is skipped, and 'max' is not listed. There is no `filterEmails`, so
  // the invited address stays.
  const view = { activeFilter: true, filterUserIds: ['ada', 'gone'], filterLogins: ['eve', 'ada'] };

  // Of the five merged members, three are only invited and 'bob' is deactivated, which leaves
  // 'ada'.
  expect(getNumberOfConnectedUsersFromData(getMergedUsers(data))).toBe(1);
  expect(getMergedUsers(filterAllUsersMapWithView(data, view))).toEqual([
    ada,
    { login: 'eve', displayName: 'eve', notUser: true },
    { email: 'zoe@dornel.example', notUser: true },
  ]);
});
