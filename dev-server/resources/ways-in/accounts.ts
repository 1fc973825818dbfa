/*
 * Creates accounts for the sign-in routes and tells which owner a call belongs to, taken from a
 * header or else the default owner.
 */
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import type { Call } from '../../kit/api';
import type { Database } from '../../kit/database';
import { newId } from '../../kit/ids';
import { now } from '../../kit/time';
import { joinHalden } from '../../seed/halden';
import { HALDEN, OWNER_MEMBER_ID } from '../../seed/organisation';
import { type PasswordHash, passwords } from '../../seed/passwords';
import { users } from '../../seed/users';

export const ownerOf = ({ header }: Pick<Call<unknown>, 'header'>) =>
  header('x-kelvora-owner-member-id') ?? OWNER_MEMBER_ID;

export type NewAccount = { ownerId: Id; password?: PasswordHash; cguVersion?: unknown; profile: Partial<UserProfile> };

export function createAccount(db: Database, { ownerId, password, cguVersion, profile }: NewAccount) {
  const acceptedTosVersions = cguVersion ? [{ _ownerMemberId: ownerId, version: Number(cguVersion) }] : [];
  // The profile is spread last, so it can override any default above, even the id.
  const user: UserProfile = { _id: newId(), state: 'enable', date: now(), points: 0, acceptedTosVersions, ...profile };
  users(db).set(user._id, user);
  // Passwords live in their own table; an account without an entry there has none, which the
  // company logins test for.
  if (password) passwords(db).set(user._id, password);
  if (ownerId === HALDEN.ownerId) joinHalden(db, user._id);
  return user;
}
