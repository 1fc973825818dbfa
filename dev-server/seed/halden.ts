/*
 * Adds a second organisation to a database that already holds the first. Its config and its staff
 * group are copies of existing ones with some fields replaced, and its people are made one by one,
 * each with a different obstacle at sign-in. `joinHalden` records a membership in two places, the
 * table of organisations and the staff group. The order counts: config and group first, then the
 * people, and last a trainer who belongs to both organisations.
 */
import type { CompulsoryField, MemberConfig } from '#/models/design/memberConfig';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import { type Database, table } from '../kit/database';
import { orNotFound } from '../kit/HttpError';
import { seedId } from '../kit/ids';
import { daysAgo, now } from '../kit/time';
import { configs } from './config';
import { GROUP_IDS, groups } from './groups';
import { notifications } from './notifications';
import { HALDEN, MEMBER_CONFIG_ID, OWNER_MEMBER_ID } from './organisation';
import { passwords } from './passwords';
import { picture } from './pictures';
import { DEMO_USER_ID, updateUser, userIdOf, users } from './users';

/** The organisations of those who belong to Halden. Everybody else belongs to all the others. */
export const memberships = table(() => new Map<Id, readonly Id[]>());

/** What Halden's people have answered to its compulsory fields. */
export const extData = table(() => new Map<Id, Readonly<Record<string, unknown>>>());

/**
 * The second field depends on the first and is shown only to store managers.
 */
export const COMPULSORY_FIELDS: readonly CompulsoryField[] = [
  { name: 'job', label: 'Your job', type: 'enum', values: ['Sales adviser', 'Store manager', 'Stockroom'].map(choice) },
  {
    name: 'teamSize',
    label: 'People in your team',
    type: 'number',
    displayConditions: [{ targetFieldName: 'job', values: ['Store manager'] }],
  },
  { name: 'store', label: 'Your store', description: 'The town is enough.', type: 'string' },
  { name: 'charter', label: 'I have read the staff charter', type: 'boolean' },
];

/**
 * The first name is the whole key, so no two people here may share one.
 */
export const haldenUserId = (firstname: string) => seedId(`user:halden:${firstname}`);

/** A chain of shops that follows Dornel's lessons. Each of its people stands at another point of the way in. */
export function seedHalden(db: Database) {
  // The copy needs the first organisation's config to be in the table already.
  configs(db).set(HALDEN.configId, haldenConfig(orNotFound(configs(db).get(MEMBER_CONFIG_ID))));
  const everyone = orNotFound(groups(db).get(GROUP_IDS.everyone));
  // The group has to exist before the first `add`, because `joinHalden` reads it. It starts with
  // no members, and the first to join also replaces the member count copied from the other group.
  groups(db).set(STAFF_ID, { ...everyone, _id: STAFF_ID, title: 'All of Halden', cached: { userIds: [] } });

  // By default a person has a secured account, accepted terms and complete answers. The calls
  // below take away or add just what makes each case.
  const add = (firstname: string, lastname: string, changes: Partial<UserProfile> = {}) => {
    const _id = haldenUserId(firstname);
    const email = `${firstname}@halden.example`.toLowerCase();
    const names = { firstname, lastname, firstName: firstname, lastName: lastname, alias: `${firstname} ${lastname}` };
    const account = { _id, email, login: email, state: 'enable', date: daysAgo(90), points: 0 } as const;
    // `changes` comes last so that it can override the defaults, as with `isAccountSecured:
    // false`.
    users(db).set(_id, { ...account, ...names, isAccountSecured: true, acceptedTosVersions: [TERMS], ...changes });
    // Everybody gets the password entry of the demo user, which must therefore be stored first.
    passwords(db).set(_id, orNotFound(passwords(db).get(DEMO_USER_ID)));
    extData(db).set(_id, ANSWERS);
    joinHalden(db, _id);
    return _id;
  };
  const duplicates = [{ _id: seedId('user:halden:former account') }];
  // The token is shared by the account merges and the notification below, which have to name the
  // same one.
  const merge = { _ownerId: HALDEN.ownerId, _tokenId: seedId('merge:halden') };

  add('Maya', 'Berg');
  add('Jonas', 'Ek', { isAccountSecured: false, acceptedTosVersions: [] });
  // `add` stores answers for everyone, so they are deleted afterwards to leave the compulsory
  // fields open.
  extData(db).delete(add('Elin', 'Sand'));
  add('Sara', 'Holm', { duplicates });
  add('Ada', 'Vik', { duplicates, accountsMerge: [{ ...merge, status: 'error' }] });
  // The id is kept because this pending merge also needs a notification to start it from.
  const noah = add('Noah', 'Lund', { accountsMerge: [{ ...merge, status: 'pending', needMerge: true, seen: true }] });
  notifications(db).set(noah, [
    {
      _id: seedId('notification:company account'),
      creationDate: now(),
      lastUpdate: now(),
      title: 'Your company account is ready',
      body: 'Sign in with it once, and your progress follows you.',
      destination: { type: 'newLoginAndMerge' },
      data: { mergeToken: merge._tokenId },
    },
  ]);

  const trainer = orNotFound(users(db).get(userIdOf('amara')));
  // The new terms are added to the accepted ones, since replacing the list would lose those of the
  // first organisation.
  updateUser(db, trainer._id, { acceptedTosVersions: [...(trainer.acceptedTosVersions ?? []), TERMS] });
  extData(db).set(trainer._id, ANSWERS);
  // The trainer's other organisation is passed along because `joinHalden` overwrites the list of
  // memberships.
  joinHalden(db, trainer._id, [OWNER_MEMBER_ID]);
}

/**
 * Call it once for each user: the id is appended to the staff list without a search for it.
 */
export function joinHalden(db: Database, userId: Id, otherOwnerIds: readonly Id[] = []) {
  memberships(db).set(userId, [...otherOwnerIds, HALDEN.ownerId]);
  const staff = orNotFound(groups(db).get(STAFF_ID));
  const userIds = [...(staff.cached?.userIds ?? []), userId];
  // A new group object is stored, with the count taken from the new list so that the two agree.
  groups(db).set(STAFF_ID, { ...staff, cached: { userIds }, nbActiveUser: userIds.length });
}

const STAFF_ID = seedId('group:halden');
/**
 * The config takes its `tosVersion` from here, so a higher version also counts as accepted by
 * those who were given these terms.
 */
const TERMS = { _ownerMemberId: HALDEN.ownerId, version: 1 };
/**
 * `teamSize` is left out because it is not asked of a sales adviser.
 */
const ANSWERS = { job: 'Sales adviser', store: 'Bergen', charter: true };

/**
 * `COMPULSORY_FIELDS` calls this while the module loads, before this point is reached. That works
 * for a function declaration and would fail for a `const`.
 */
function choice(label: string) {
  return { value: label, label };
}

/**
 * Whatever is not named here is taken over from the first organisation. Without a design there,
 * this one has none either; with one, its member options are kept and one is added.
 */
const haldenConfig = (dornel: MemberConfig): MemberConfig => ({
  ...dornel,
  _id: HALDEN.configId,
  _memberId: HALDEN.ownerId,
  companyName: 'Halden',
  securityLevel: 'ENTERPRISE',
  support: { email: 'academy@halden.example', hasSupportEmail: true },
  tosVersion: TERMS.version,
  tosContent:
    'Your account is yours alone: on the tablets of the shops, sign out when you have finished.\n\nWe record the lessons that you follow and your points. Your store manager sees your progress.',
  design: dornel.design && {
    ...dornel.design,
    name: 'Halden',
    baseline: 'Learn between two customers',
    mainColor: HALDEN.color,
    companyLogo: picture('organisation/halden'),
    memberOptions: [...(dornel.design.memberOptions ?? []), 'new-login-app'],
    devices: { type: 'mixed' },
  },
});
