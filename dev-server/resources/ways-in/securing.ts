/*
 * Secures accounts in two steps: a request prepares the change and sends a code or a link, and the
 * proof then carries it out. Pending changes are closures held in two maps in memory, codes by
 * login and links by random key, so a restart drops them.
 */
import { randomBytes, randomInt } from 'node:crypto';
import type { Call } from '../../kit/api';
import { HttpError, orNotFound } from '../../kit/HttpError';
import { renderPage } from '../../kit/page';
import type { Platform } from '../../kit/platform';
import { hashPassword } from '../../seed/passwords';
import { MOBILE_NUMBERS } from '../../seed/staffFiles';
import { updateUser } from '../../seed/users';
import { findUserByEmail, text } from '../auth';
import { createAccount, ownerOf } from './accounts';

const MAX_TRIES = 5;

/** A proof by SMS or by e-mail secures an account, and creates one that does not exist yet. */
export function mountSecuring({ api, app, db, sendMail, sendSms }: Platform) {
  const codes = new Map<string, { code: string; tries: number; secure: () => void }>();
  const links = new Map<string, () => void>();

  // Nothing changes until the returned function runs. The password is hashed now, and only when no
  // account has this e-mail yet.
  function prepare(call: Call<Record<string, unknown>>) {
    const email = text(call.body.login);
    const password = findUserByEmail(db, email) ? undefined : hashPassword(text(call.body.password));
    const profile = { email, login: email, isAccountSecured: true };
    return () => {
      // Looked up again because an account may have appeared since the request; it is then secured
      // and not created twice.
      const user = findUserByEmail(db, email);
      if (user) updateUser(db, user._id, { isAccountSecured: true });
      else createAccount(db, { ownerId: ownerOf(call), password, cguVersion: call.body.cguVersion, profile });
    };
  }

  api.public.get('/v1/public/users/:login/mobile-info', ({ param }) => ({
    digits: MOBILE_NUMBERS.get(param('login'))?.slice(-4),
  }));

  api.public.post('/v1/public/users/send-sms-code-validation', (call) => {
    const login = text(call.body.login);
    const to = orNotFound(MOBILE_NUMBERS.get(login));
    const code = String(randomInt(10_000, 100_000));
    // A new request replaces the former code and starts its tries at zero.
    codes.set(login, { code, tries: 0, secure: prepare(call) });
    sendSms({ to, code });
  });

  api.public.get('/v1/public/users/:login/code-validation/secure', ({ param, query }) => {
    const sent = codes.get(param('login'));
    const refuse = (validationCodeMessage: string) => ({ validationCodeHasError: true, validationCodeMessage });
    // The try is counted before the code is compared: five guesses are judged, and the sixth is
    // refused even if right. Refusals are plain answers, not HTTP errors.
    if (!sent || ++sent.tries > MAX_TRIES) return refuse('MUST_ASK_FOR_NEW_TOKEN');
    if (query('code') !== sent.code) return refuse('INVALID_TOKEN');
    // Removed before use, so a code works once.
    codes.delete(param('login'));
    sent.secure();
    return { validationCodeHasError: false };
  });

  api.public.post('/v1/public/users/send-email-code-validation', (call) => {
    const key = randomBytes(16).toString('hex');
    links.set(key, prepare(call));
    sendMail({ to: text(call.body.login), subject: 'Validate your account', link: `${call.origin}/validate/${key}` });
  });

  app.get('/validate/:key', ({ params: { key } }, response) => {
    const secure = links.get(key);
    if (!secure) throw new HttpError(410, { message: 'This link has expired' });
    // A second visit to the same link finds nothing and gets the 410 above.
    links.delete(key);
    secure();
    response.send(renderPage('Your account is validated', 'You can go back to the app.'));
  });
}
