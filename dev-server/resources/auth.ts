import { randomBytes } from 'node:crypto';
import type { UserProfile } from '#/models/user/userProfile';
import type { Database } from '../kit/database';
import { HttpError, orNotFound } from '../kit/HttpError';
import { newId } from '../kit/ids';
import { renderPage } from '../kit/page';
import type { Platform } from '../kit/platform';
import { findUserByToken, issueToken, tokens } from '../kit/tokens';
import { hashPassword, isPasswordOf, type PasswordHash, passwords } from '../seed/passwords';
import { updateUser, users } from '../seed/users';

export function mountAuth({ api, db }: Platform) {
  api.public.post('/v1/check-login', ({ body }) => {
    throw new HttpError(findUserByEmail(db, text(body.email)) ? 403 : 404);
  });

  api.public.post('/v1/login', ({ body }) => {
    const user = findUserByEmail(db, text(body.login));
    return openSession(db, user && isPasswordOf(db, user._id, text(body.password)) ? user : undefined);
  });

  for (const route of ['/v1/login-with-token', '/v1/preview/login-with-token']) {
    api.public.post(route, ({ body, query }) => {
      const user = findUserByToken(db, text(body.token));
      const mergeToken = query('mergeToken');
      return openSession(db, user && mergeToken ? completeMerge(db, user, mergeToken) : user);
    });
  }

  api.public.post('/v1/logout', ({ body }) => {
    tokens(db).delete(text(body.access_token));
  });

  // A new account has accepted no terms, and belongs to no group.
  api.public.post('/v1/public/users', ({ body }) => {
    const isAnonymous = body.login === null && body.password === null;
    const user: UserProfile = {
      _id: newId(),
      state: 'enable',
      date: new Date().toISOString(),
      points: 0,
      acceptedTosVersions: [],
    };
    const email = isAnonymous ? undefined : text(body.login);
    if (email && findUserByEmail(db, email)) throw new HttpError(409, { message: 'This account exists' });

    if (email) passwords(db).set(user._id, hashPassword(text(body.password)));
    users(db).set(user._id, { ...user, email, login: email });
    return openSession(db, users(db).get(user._id));
  });
}

/** The account that was waiting with this token goes over into the one that signs in. */
function completeMerge(db: Database, user: UserProfile, mergeToken: string) {
  const merge = [...users(db).values()]
    .flatMap(({ accountsMerge = [] }) => accountsMerge)
    .find(({ _tokenId, status }) => _tokenId === mergeToken && status === 'pending');
  if (!merge) return user;
  return updateUser(db, user._id, { accountsMerge: [{ _ownerId: merge._ownerId, status: 'completed' }] });
}

/** A new password waits behind a mailed link, which works once. Until then the old one holds. */
export function mountPasswordRecovery({ api, app, db, sendMail }: Platform) {
  const waiting = new Map<string, { userId: string; password: PasswordHash }>();

  const askForNewPassword = ({
    email = '',
    password,
    origin,
  }: {
    email?: string;
    password: string;
    origin: string;
  }) => {
    const code = randomBytes(16).toString('hex');
    waiting.set(code, {
      userId: orNotFound(findUserByEmail(db, email))._id,
      password: hashPassword(password),
    });
    sendMail({ to: email, subject: 'Confirm your new password', link: `${origin}/confirm-password/${code}` });
    return {};
  };

  api.public.post('/v1/public/mobile/change-password', ({ query, body, origin }) =>
    askForNewPassword({ email: text(query('email')), password: text(body.password), origin }),
  );

  app.get('/confirm-password/:code', ({ params }, response) => {
    const change = waiting.get(params.code);
    if (!change)
      return void response.status(410).send(renderPage('This link has expired', 'Ask for a new one in the app.'));
    waiting.delete(params.code);
    passwords(db).set(change.userId, change.password);
    response.send(
      renderPage('Your password has been changed', 'Go back to the app, and log in with your new password.'),
    );
  });

  return askForNewPassword;
}

export function openSession(db: Database, user: UserProfile | undefined) {
  if (!user) throw new HttpError(401, { message: 'Wrong credentials' });
  if (user.state !== 'enable') throw new HttpError(401, { code: '00001', message: 'This account is disabled' });
  return { ...user, token: issueToken(db, user._id) };
}

export const findUserByEmail = (db: Database, email: string) =>
  [...users(db).values()].find((user) => user.email === email);

export function text(value: unknown) {
  if (typeof value !== 'string') throw new HttpError(400, { message: 'A field is missing' });
  return value;
}
