/*
 * Turns a seeded person into the author shape that content carries; the user must exist, their
 * points become the score and their user name the alias.
 */
import type { Author } from '#/models/authors/author';
import type { Database } from '../kit/database';
import { orNotFound } from '../kit/HttpError';
import { type Person, userIdOf, users } from './users';

export function authorOf(db: Database, person: Person): Author {
  const { _id, userName, firstname, lastname, img, points } = orNotFound(users(db).get(userIdOf(person)));
  return { _id, _userId: _id, alias: userName, userName, firstName: firstname, lastName: lastname, img, score: points };
}
