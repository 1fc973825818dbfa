import { type Collection, indexBy, toList } from '#/models/helpers/collections';
import { stateActingWith, stateWith } from '#test/creator/backOffice';
import type { CustomLogin } from '../config/creatorConfig';
import type { CreatorGroupNode } from '../creatorGroupTree';
import { getCreatorGroupConfig, getDepartmentAppName, getDepartmentBrandName } from './creatorGroupConfig';
import * as departments from './creatorGroupSelectors';
import { formatLoginsRaw, getGroupRawLogins, getLoginPrefixOrSuffix } from './logins';
import * as selectors from './userGroupSelectors';
import {
  type CreatorUserGroup,
  canCreateUserInGroup,
  enabledUserGroups,
  getNumberOfAvailableUserSlotInGroup,
} from './userGroups';

const ids = (records: Collection<{ _id: string }>) =>
  toList(records)
    .map(({ _id }) => _id)
    .join(' ');

describe('departments', () => {
  const oslo: CreatorGroupNode = { _id: 'oslo', _parentIds: ['sales', 'north'] };
  const north = { _id: 'north', name: 'North', _parentIds: ['sales'], children: [oslo], config: { brandName: 'N' } };
  const sales = { _id: 'sales', name: 'Sales', children: { north }, config: { brandName: 'Acme Sales' } };
  const creatorGroups = [sales, { _id: 'legal', name: 'legal', config: {} }];
  const state = stateWith({
    memberCreatorGroups: { creatorGroups, treeNodeExpandedStatusByCreatorGroupId: { north: true } },
    memberConfig: {
      data: {
        companyName: 'Acme',
        design: { mainColor: 'red', highContrast: {} },
        nativeAppsInfos: { buildParams: { appConfig: { appDisplayName: 'Acme Academy' } } },
      },
    },
  });

  it('are listed in the order that each use needs', () => {
    expect(ids(departments.memberCreatorGroupsAsList(state))).toBe('north sales legal oslo');
    expect(ids(departments.getAllCreatorGroupsWithChildrensIndexById(state))).toBe('sales north oslo legal');
    expect(ids(departments.indexedCreatorGroup(creatorGroups))).toBe('oslo north sales legal');
    expect(departments.memberCreatorGroups(state)).toMatchObject([
      { title: 'legal' },
      { title: 'Sales', children: [{ title: 'North', expanded: true, children: [oslo] }] },
    ]);
  });

  it('are counted below each ancestor', () => {
    expect(departments.creatorGroupsChildrenNumberByCreatorGroupId([sales, north, oslo])).toEqual({
      __MAIN_ACCOUNT__: 3,
      sales: 2,
      north: 1,
    });
  });

  it('have their own branding unmixed, or else the organisation’s', () => {
    const ofOrganisation = { design: { mainColor: 'red' }, brandName: 'Acme', appDisplayName: 'Acme Academy' };
    expect(getCreatorGroupConfig(state, 'sales')).toEqual({ design: {}, brandName: 'Acme Sales' });
    expect(getCreatorGroupConfig(state, 'legal')).toEqual(ofOrganisation);
    expect(getCreatorGroupConfig(state, 'north')).toEqual(ofOrganisation);
    expect([getDepartmentBrandName(state, 'sales'), getDepartmentAppName(state, 'sales')]).toEqual([
      'Acme Sales',
      'Acme Academy',
    ]);
  });
});

describe('user groups', () => {
  const groups: CreatorUserGroup[] = [
    { _id: 'undated', title: 'E' },
    { _id: 'old', title: 'd', creationDate: '2020-01-01' },
    { _id: 'new', title: ' c', creationDate: '2026-01-01', rank: 0 },
    { _id: 'second', title: 'B', rank: 2, _cursusId: 'course' },
    { _id: 'first', title: 'a', rank: 1 },
    { _id: 'off', disabled: true },
  ];
  const userGroups = indexBy(groups, '_id');

  it('come by rank, then the newest first, and keep their keys', () => {
    expect(Object.keys(enabledUserGroups(userGroups)).join(' ')).toBe('first second new old undated');
    expect(ids(enabledUserGroups(groups, true))).toBe('first new old undated');
  });

  it('are offered for an export as far as the rights reach', () => {
    const state = stateActingWith(
      { statisticsRights: { usersRestrictedGroups: ['old', 'gone', 'off', 'first'] } },
      { memberUserGroups: { userGroups, statsRestrictedUserGroups: userGroups } },
    );
    expect(ids(selectors.getStatsUsableUserGroups(state, 'users'))).toBe('first old');
    expect(ids(selectors.getStatsUsableUserGroups(state, 'tracks'))).toBe('first second new old undated');
  });

  it.each(['users', 'capsules', 'tracks'])('are not all offered for %s before the allowed ones are fetched', (tab) => {
    const statisticsRights = { [`${tab}RestrictedGroups`]: ['old'] };
    const state = stateActingWith({ statisticsRights }, { memberUserGroups: { userGroups } });
    expect(selectors.getStatsUsableUserGroups(state, tab)).toEqual([]);
  });

  it('are found by a lesson’s tracks, and by the tips that they may publish', () => {
    const tracks = [
      { _id: 'a', _userGroupIds: ['new', 'gone'] },
      { _id: 'b', _userGroupIds: ['old', 'new'] },
      { _id: 'c', _userGroupIds: ['first'] },
    ];
    const tipsTypeConfig = [{ tipType: 'tips', _restrictedUserGroupIds: ['old', 'off'] }];
    const state = stateWith({
      memberUserGroups: { userGroups },
      memberTracks: { tracks: indexBy(tracks, '_id') },
      memberLesson: { lessons: { lesson: { _id: 'lesson', _accessingTrackIds: ['b', 'a'] } } },
      memberConfig: { data: { socialLearningConfig: { ugcConfig: { tipsTypeConfig } } } },
    });
    expect(ids(selectors.getAccessibleUserGroupsFromLesson(state, 'lesson'))).toBe('new old');
    expect(selectors.getUGCEnabledUserGroupsByTipsType(state)).toEqual({ tips: { old: userGroups.old } });
  });

  it.each([
    [undefined, 9, 0, true],
    [5, 3, 2, true],
    [5, 9, 0, false],
    [0, undefined, 0, false],
  ])(
    'with room for %s and %s users have %s places; one more may join: %s',
    (maxNumberUsers, nbActiveUser, ...expected) => {
      const group = { _id: 'group', nbActiveUser, userCreationConfig: { maxNumberUsers } };
      expect([getNumberOfAvailableUserSlotInGroup(group), canCreateUserInGroup(group)]).toEqual(expected);
    },
  );
});

describe('typed logins', () => {
  beforeAll(() => {
    process.env.EXPO_PUBLIC_SSO_LOGIN_DOMAIN = 'sso.example';
  });
  afterAll(() => delete process.env.EXPO_PUBLIC_SSO_LOGIN_DOMAIN);

  it.each<[CustomLogin, string]>([
    [{}, 'ann'],
    [{ type: 'saml', uniqueName: 'Acme' }, 'saml-Acme42-ann'],
    [{ type: 'saml', uniqueName: 'acme', samlConfig: { loginFormat: 'client' } }, 'ann@acme.sso.example'],
    [{ type: 'wbt-soap' }, 'ann@sso.example'],
  ])('under %j become %s, once, and are shown as they were typed', (customLogin, whole) => {
    const affix = getLoginPrefixOrSuffix({ _memberId: '42', customLogin });
    const logins = formatLoginsRaw(`  ANN\t${whole}\r\nlms:7 `, affix);

    expect(logins).toEqual([whole, whole, 'lms:7']);
    expect(getGroupRawLogins({ _id: 'group', logins }, affix)).toBe('ann\r\nann\r\nlms:7');
  });
});
