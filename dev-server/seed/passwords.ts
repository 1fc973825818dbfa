/*
 * Keeps a salted scrypt hash for each user and checks a password by hashing it again with the
 * stored salt.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Id } from '#/models/types';
import { type Database, table } from '../kit/database';
import { DEMO_ACCOUNT } from './organisation';
import { SEEDED_USER_IDS } from './users';

export type PasswordHash = { readonly salt: Buffer; readonly hash: Buffer };

/** All seeded users have the password of the demo account. */
export const passwords = table(() => {
  // Hashed once for everybody, because scrypt is slow by design.
  const demoPassword = hashPassword(DEMO_ACCOUNT.password);
  return new Map<Id, PasswordHash>(SEEDED_USER_IDS.map((id) => [id, demoPassword]));
});

export function hashPassword(password: string, salt: Buffer = randomBytes(16)): PasswordHash {
  return { salt, hash: scryptSync(password, salt, 32) };
}

export function isPasswordOf(db: Database, userId: Id, password: string) {
  const known = passwords(db).get(userId);
  // `timingSafeEqual` throws on buffers of different lengths; `hashPassword` makes 32 bytes each
  // time.
  return known !== undefined && timingSafeEqual(known.hash, hashPassword(password, known.salt).hash);
}
