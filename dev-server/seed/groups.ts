/*
 * Defines the user groups, their members and their managers. Membership lives in the
 * `cached.userIds` of a group, and `groupsOf` searches those lists to find the groups of a user,
 * which in turn decides the feeds that user sees. Ids come from fixed names, so other seeds can
 * point to a group without reading the table.
 */
import type { Id } from '#/models/types';
import type { UserGroup } from '#/models/user/userGroup';
import { byId, type Database, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { SALES_FORM } from './salesForm';
import { DEMO_USER_ID, type Person, SEEDED_USER_IDS, userIdOf } from './users';

export const GROUP_IDS = {
  everyone: seedId('group:everyone'),
  sales: seedId('group:sales'),
  customerCare: seedId('group:customer-care'),
  /** The demo learner is not in this one. */
  operations: seedId('group:operations'),
  /** Anybody may join it. */
  visitors: seedId('group:visitors'),
};

/**
 * The rank is the place in this list, from 0 for everyone to 4 for the visitors. The function
 * relies on constants declared further down, so the table must not be read while this module
 * loads.
 */
export const groups = table(() =>
  byId(
    [
      seedGroup(GROUP_IDS.everyone, 'All of Dornel', SEEDED_USER_IDS),
      {
        ...seedGroup(GROUP_IDS.sales, 'Sales team', idsOf('camille', 'hugo', 'ines', 'liam', 'margaux')),
        ...COMMUNITY,
        userCreationConfig: { fields: SALES_FORM, maxNumberUsers: 8 },
      },
      {
        ...seedGroup(GROUP_IDS.customerCare, 'Customer champions', idsOf('camille', 'priya', 'lea', 'sofia', 'amara')),
        ...COMMUNITY,
      },
      seedGroup(GROUP_IDS.operations, 'Operations', idsOf('tomas', 'omar', 'mateo')),
      { ...seedGroup(GROUP_IDS.visitors, 'Visitors', []), rankingMode: 'none' },
    ].map((group, rank): UserGroup => ({ ...group, rank })),
  ),
);

/** By group, who manages it. */
export const groupManagers = table(
  () =>
    new Map<Id, readonly Id[]>([
      [GROUP_IDS.sales, [DEMO_USER_ID]],
      [GROUP_IDS.customerCare, [DEMO_USER_ID]],
      [GROUP_IDS.operations, idsOf('omar')],
    ]),
);

/**
 * A group without a cached list has no members as far as this search goes.
 */
export const groupsOf = (db: Database, userId: Id) =>
  [...groups(db).values()].filter((group) => group.cached?.userIds?.includes(userId));

/**
 * Spread into the two groups that have a community, and shared by both, so replace it rather than
 * change it for one of them.
 */
const COMMUNITY = {
  fluxCommunity: true,
  fluxCommunityConfig: {
    ugcEnabled: true,
    tipsTypeConfig: ['information', 'question', 'tips'].map((tipType) => ({ tipType, isTipTypeEnabled: true })),
  },
};

const idsOf = (...people: Person[]) => people.map(userIdOf);

/**
 * The count is taken from the list once. Code that changes the members has to set both, as
 * `joinHalden` does.
 */
const seedGroup = (_id: Id, title: string, userIds: readonly Id[]): UserGroup => ({
  _id,
  title,
  creationDate: daysAgo(420),
  lastUpdate: daysAgo(12),
  rankingMode: 'userGlobalScore',
  cached: { userIds },
  nbActiveUser: userIds.length,
});
