/*
 * Seeds the accounts of the organisation and gives the other seeds their user ids. Ids come from
 * the short names, so they can be had without a database, while the profiles live in a table by
 * id. Changes replace the stored profile, and what colleagues see is a reduced copy of it.
 */
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import { byId, type Database, table } from '../kit/database';
import { orNotFound } from '../kit/HttpError';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { DEMO_ACCOUNT, OWNER_MEMBER_ID, TOS_VERSION } from './organisation';

/** First name, last name, department, site, points. */
const PEOPLE = {
  camille: ['Camille', 'Roux', 'Sales', 'Lyon', 640],
  amara: ['Amara', 'Diallo', 'Learning', 'Paris', 3120],
  hugo: ['Hugo', 'Lefort', 'Sales', 'Lyon', 1485],
  priya: ['Priya', 'Nair', 'Customer care', 'Paris', 2260],
  tomas: ['Tomas', 'Varga', 'Operations', 'Nantes', 910],
  ines: ['Inès', 'Moreau', 'Sales', 'Lyon', 705],
  kenji: ['Kenji', 'Mori', 'IT', 'Paris', 1830],
  lea: ['Léa', 'Garnier', 'Customer care', 'Nantes', 560],
  omar: ['Omar', 'Haddad', 'Operations', 'Lille', 1175],
  sofia: ['Sofia', 'Bianchi', 'Marketing', 'Paris', 425],
  liam: ['Liam', "O'Neil", 'Sales', 'Lille', 290],
  nora: ['Nora', 'Lindqvist', 'People', 'Paris', 2705],
  mateo: ['Mateo', 'Ruiz', 'Operations', 'Lyon', 135],
  chloe: ['Chloé', 'Bernard', 'Finance', 'Paris', 820],
  yusuf: ['Yusuf', 'Demir', 'IT', 'Nantes', 60],
  margaux: ['Margaux', 'de Saint-Aubin-Delacroix', 'Sales', 'Lyon', 0],
} as const;

export type Person = keyof typeof PEOPLE;

export const userIdOf = (person: Person): Id => seedId(`user:${person}`);

/**
 * The order matters: a person's position decides the dates in their profile and varies their
 * learning history.
 */
const EVERYBODY = Object.keys(PEOPLE) as Person[];

export const DEMO_USER_ID = userIdOf('camille');
export const SEEDED_USER_IDS = EVERYBODY.map(userIdOf);
export const COLLEAGUE_IDS = SEEDED_USER_IDS.filter((id) => id !== DEMO_USER_ID);

export const users = table(() => byId(EVERYBODY.map(seedUser)));

/**
 * The merge is shallow: a dataForMember among the changes replaces the whole object. The lookup is
 * checked first, since spreading undefined would store a user made of nothing but the changes.
 */
export function updateUser(db: Database, userId: Id, changes: Partial<UserProfile>) {
  const user = { ...orNotFound(users(db).get(userId)), ...changes };
  users(db).set(userId, user);
  return user;
}

/**
 * A missing or unknown id gives undefined, so callers must handle an absent user.
 */
export function findPublicUser(db: Database, userId: Id | undefined) {
  const user = userId ? users(db).get(userId) : undefined;
  return user && toPublicUser(user);
}

/** What colleagues may see of a user. */
export function toPublicUser(user: UserProfile): UserProfile {
  // Fields are picked by name, so email, login and state stay out, and a new field remains hidden
  // until it is added here.
  const { _id, firstname, lastname, alias, userName, img, fields, points, lastConnexionDate } = user;
  const { entity, group, dept } = user.dataForMember ?? {};
  const dataForMember = { entity, group, dept };
  return { _id, firstname, lastname, alias, userName, img, fields, points, lastConnexionDate, dataForMember };
}

/**
 * Accounts are 24 days apart: index 0 is 400 days old, index 15 is 40. From index 17 on, the date
 * would lie in the future. Last visits cycle through 0 to 5 days ago, except for Liam, 47 days
 * away, and Margaux, who has never connected and so gets no learning history.
 */
function seedUser(person: Person, index: number): UserProfile {
  const [firstname, lastname, dept, site, points] = PEOPLE[person];
  const email = person === 'camille' ? DEMO_ACCOUNT.email : `${person}.${toMailName(lastname)}@dornel.example`;
  return {
    _id: userIdOf(person),
    email,
    login: email,
    firstname,
    lastname,
    firstName: firstname,
    lastName: lastname,
    userName: `${firstname} ${lastname}`,
    alias: `${firstname} ${lastname}`,
    points,
    state: 'enable',
    date: daysAgo(400 - index * 24),
    lastConnexionDate: person === 'margaux' ? undefined : daysAgo(person === 'liam' ? 47 : index % 6),
    isAccountSecured: true,
    acceptedTosVersions: [{ _ownerMemberId: OWNER_MEMBER_ID, version: TOS_VERSION }],
    avatars: [{ _ownerMemberId: OWNER_MEMBER_ID, lastPoints: points }],
    dataForMember: { entity: 'Dornel', group: site, dept },
  };
}

/**
 * Drops whatever is not a to z after lowercasing, accented letters included: "O'Neil" becomes
 * 'oneil'.
 */
const toMailName = (name: string) => name.toLowerCase().replace(/[^a-z]/g, '');
