/*
 * Keeps sign-in tokens as a map from random token to user id: issuing adds one, a lookup turns it
 * back into the user's record, and disabling a user removes theirs.
 */
import { randomBytes } from 'node:crypto';
import type { Id } from '#/models/types';
import { updateUser, users } from '../seed/users';
import { type Database, table } from './database';

/** Whose each valid token is. */
export const tokens = table(() => new Map<string, Id>());

export function issueToken(db: Database, userId: Id) {
  const token = randomBytes(24).toString('hex');
  tokens(db).set(token, userId);
  return token;
}

export function findUserByToken(db: Database, token: string | undefined) {
  const userId = token && tokens(db).get(token);
  // A missing or unknown token gives undefined, not an error.
  return userId ? users(db).get(userId) : undefined;
}

/** Ends the user's sessions, and lets them open no other. */
export function disableUser(db: Database, userId: Id) {
  updateUser(db, userId, { state: 'disable' });
  // A Map may lose entries during its own iteration, so the loop still reaches the rest.
  for (const [token, ownerId] of tokens(db)) if (ownerId === userId) tokens(db).delete(token);
}
