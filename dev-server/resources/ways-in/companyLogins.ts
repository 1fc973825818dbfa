/*
 * Signs people in by their staff file, their e-mail or their birth date, and opens an account on
 * first use. A staff file is found by its identifier, and its userId leads to the account once one
 * exists. The routes share these two lookups, and the last login route writes the userId that
 * later calls rely on.
 */
import { isRecord } from '#/models/helpers/shapes';
import { HttpError, orNotFound } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { hashPassword, isPasswordOf, passwords } from '../../seed/passwords';
import { staffFiles } from '../../seed/staffFiles';
import { users } from '../../seed/users';
import { findUserByEmail, openSession, text } from '../auth';
import { createAccount, ownerOf } from './accounts';

/**
 * The email is undefined when the identifier leads to no account or to one without an address, so
 * the receiver must cope with that.
 */
type AskForNewPassword = (change: { email?: string; password: string; origin: string }) => void;

/** The logins that ask a company's own systems. Here the staff files stand for all of them. */
export function mountCompanyLogins({ api, db }: Platform, askForNewPassword: AskForNewPassword) {
  const findFile = (identifier: unknown) => staffFiles(db).find((file) => isSame(file.identifier, identifier));
  // Undefined means either no staff file or a file not yet linked to an account; callers that must
  // tell these apart call findFile as well.
  const findUser = (identifier: unknown) => users(db).get(findFile(identifier)?.userId ?? '');

  for (const system of ['wbt', 'cross-kn', 'zeft']) {
    api.public.post(`/v1/login-${system}`, ({ body }) => {
      // Only 'zeft' takes the login as an e-mail address; the other two take a staff identifier.
      const user = system === 'zeft' ? findUserByEmail(db, text(body.login)) : findUser(body.login);
      return openSession(db, user && isPasswordOf(db, user._id, text(body.password)) ? user : undefined);
    });
  }

  // Only Google can vouch for its tokens, and this server asks nobody.
  api.public.post('/v1/login-google-token', () => openSession(db, undefined));

  api.public.post('/v1/check-login-with-lms-account', ({ body }) => {
    if (!findFile(body.identifier)) throw new HttpError(400, { message: 'INVALID_IDENTIFIER' });
    const user = findUser(body.identifier);
    if (!user)
      throw new HttpError(404, { message: 'NO_SUCH_LMS_ACCOUNT', askToSecureAccount: true, askToValidateCgu: true });
    // An empty answer is reached only by a linked account that has no password.
    if (passwords(db).has(user._id)) throw new HttpError(403, { message: 'MUST_ASK_PASSWORD' });
    return {};
  });

  api.public.post('/v1/login-against-ext-data', (call) => {
    const { identifier, fields, email, password, acceptedCguVersion: cguVersion } = call.body;
    const file = findFile(identifier);
    const user = findUser(identifier);
    const isProven = isRecord(fields)
      ? fields.datedenaissance === file?.birthdate
      : user && password && isPasswordOf(db, user._id, text(password));
    // The file must be tested too: with no file the birth date is undefined, which equals a
    // datedenaissance that was not sent.
    if (!file || !isProven) throw new HttpError(400, { message: 'Wrong credentials' });
    if (user) return openSession(db, user);

    // Checked before creation, so two accounts don't end up with one address; a first login
    // without an e-mail passes.
    if (email && findUserByEmail(db, text(email))) throw new HttpError(409, { message: 'This account exists' });
    const created = createAccount(db, {
      ownerId: ownerOf(call),
      cguVersion,
      password: password ? hashPassword(text(password)) : undefined,
      profile: {
        login: file.identifier,
        email: email ? text(email) : undefined,
        firstname: file.firstName,
        lastname: file.lastName,
        // The staff file has vouched for them.
        isAccountSecured: true,
      },
    });
    // The link makes the next login find this account; without it, each one would create another.
    file.userId = created._id;
    return openSession(db, created);
  });

  api.public.get('/v1/public/users/infos/:identifier/email', ({ param }) =>
    orNotFound(findUser(param('identifier'))?.email).replace(/(?<=.).(?=.*@)/g, '*'),
  );

  api.public.post('/v1/public/users/change-password-extdata', ({ body, origin }) =>
    askForNewPassword({ email: findUser(body.identifier)?.email, password: text(body.password), origin }),
  );

  // The stored day is widened to midnight UTC to compare with the full timestamp sent. No match
  // gives an undefined login, not an error.
  api.public.post('/v1/public/users/by-search-data', ({ body }) => ({
    login: staffFiles(db).find(
      (file) =>
        isSame(file.firstName, body.firstName) &&
        isSame(file.lastName, body.lastName) &&
        file.countryCode === body.countryCode &&
        `${file.birthdate}T00:00:00.000Z` === body.birthdate,
    )?.identifier,
  }));
}

/**
 * Only the given value is trimmed, so ' AB12 ' matches a known 'ab12'.
 */
const isSame = (known: string, given: unknown) => known.toLowerCase() === text(given).trim().toLowerCase();
