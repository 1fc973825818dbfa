/*
 * Builds the requests that check an account, open a session, link a Facebook account and end a
 * session. Nothing is sent here: a builder returns what `apiRequest` makes of its description, and
 * the caller runs it. The logins share `OPENS_SESSION`, mostly by way of `loginRequest`, and so
 * have the same method, public access and check of the answer. They differ in their path, in where
 * the organisation's id travels, and in whether the credentials go as a form or as a body.
 */
import type { LoginAnswer } from '#/models/auth/loginAnswer';
import { isText, optional, recordWith } from '#/models/helpers/shapes';
import type { Id } from '#/models/types';
import { PROFILE_FIELDS } from '#/models/user/userShapes';
import { apiRequest, type RequestDescription } from '../request/apiRequest';
import { getDefaultApiUrl } from '../request/fsaRequest';
import { path } from '../request/path';
import type { RequestSpec } from '../request/types';

type OwnerId = Id | null | undefined;

export type TokenLogin = { readonly token: string; readonly mergeToken?: string | null };

/**
 * Every part may be left out, because organisations differ in what they ask for. The builder
 * passes on what it gets and does not check that the parts suffice.
 */
export type ExtDataLogin = {
  readonly ownerId?: OwnerId;
  readonly identifier?: string;
  /** What the organisation knows of the user, such as a date of birth, by the name of its field. */
  readonly fields?: Readonly<Record<string, string>>;
  readonly email?: string;
  readonly password?: string;
  readonly acceptedCguVersion?: number;
};

/**
 * The whole object is sent, so further fields beside these two reach the server too.
 */
export type GoogleUserData = { readonly id: string; readonly accessToken: string; readonly [field: string]: unknown };

export type FacebookUser = {
  readonly userID: string;
  readonly profileUrl?: string;
  readonly locale?: string;
  readonly gender?: string;
};

export type EndedSession = { readonly token: string; readonly fcmKey?: string | null; readonly ownerId?: OwnerId };

/**
 * Spread into both checks of an account. They run before anybody is signed in, hence public, and
 * have 20 seconds for an answer.
 */
const CHECK = { method: 'POST', isPublic: true, timeoutMs: 20_000 } as const;

/**
 * A session needs a token that is a text. The profile fields lie beside it in the same record, not
 * in a nested one.
 */
const isSession = recordWith({ token: isText, ...PROFILE_FIELDS });

/** What all requests that open a session have in common. */
export const OPENS_SESSION = { method: 'POST', isPublic: true, accepts: optional(isSession) } as const;

/**
 * The description is spread last, so a builder can replace a shared setting by naming it again.
 */
const loginRequest = (description: RequestDescription) =>
  apiRequest<LoginAnswer | undefined>({ ...OPENS_SESSION, ...description });

/** Answers by its status alone: 404 for no account, 403 for an account with a password. */
export const checkLogin = (email: string) => apiRequest({ ...CHECK, path: path`/check-login`, body: { email } });

export const checkLoginWithLmsUrl = (identifier: string) =>
  apiRequest({ ...CHECK, path: path`/check-login-with-lms-account`, body: { identifier } });

export const loginMobile = (login: string, password: string) =>
  loginRequest({ path: path`/login`, form: { login, password } });

/** Only a merge may be answered without a session. */
export const loginWithToken = ({ token, mergeToken }: TokenLogin) =>
  apiRequest<LoginAnswer | undefined>(({ previewContext }) => ({
    ...OPENS_SESSION,
    accepts: mergeToken ? OPENS_SESSION.accepts : isSession,
    path: previewContext ? path`/preview/login-with-token` : path`/login-with-token`,
    query: { mergeToken: mergeToken || undefined },
    body: { token },
  }));

/**
 * Each extra field gets a bracketed key: `{ birthDate: '2000-01-31' }` is sent as
 * `fields[birthDate]`. The prefix also keeps a field that is called `password` from colliding with
 * the form's own. Without `fields` the form gains no such keys.
 */
export const loginExtData = ({ ownerId, fields = {}, identifier, acceptedCguVersion, password, email }: ExtDataLogin) =>
  loginRequest({
    path: path`/login-against-ext-data`,
    query: { parentMemberId: ownerId },
    form: {
      identifier,
      ...Object.fromEntries(Object.entries(fields).map(([name, value]) => [`fields[${name}]`, value])),
      acceptedCguVersion,
      password,
      email,
    },
  });

export const loginWbt = (parentMemberId: OwnerId, login: string, password: string) =>
  loginRequest({ path: path`/login-wbt`, query: { parentMemberId }, form: { login, password } });

export const loginCross = (parentMemberId: OwnerId, login: string, password: string) =>
  loginRequest({ path: path`/login-cross-kn`, query: { parentMemberId }, form: { login, password } });

export const loginLdap = (parentMemberId: OwnerId, login: string, password: string) =>
  loginRequest({ path: path`/login-ldap`, query: { parentMemberId }, form: { login, password } });

/**
 * The second pair of credentials is optional. When it is not given, both keys are present in the
 * form with the value undefined.
 */
export const loginZEFT = (
  parentMemberId: OwnerId,
  login: string,
  password: string,
  parentLogin?: string,
  parentPassword?: string,
) =>
  loginRequest({
    path: path`/login-zeft`,
    query: { parentMemberId },
    form: { login, password, parentLogin, parentPassword },
  });

/**
 * The organisation goes in the body here, beside the user's data, and not in the query as with the
 * form logins.
 */
export const loginGoogleToken = (userData: GoogleUserData, parentMemberId: OwnerId) =>
  loginRequest({ path: path`/login-google-token`, body: { userData, parentMemberId } });

/** The login at the build's own API host, which spells its version without the "v". */
export const login =
  (login: string, password: string): RequestSpec<LoginAnswer | undefined> =>
  (_getApiUrl, context) =>
    loginMobile(login, password)(() => getDefaultApiUrl().replace(/v1$/, '1'), context);

/**
 * Opens no session, so it has neither `isPublic` nor a check of the answer. `userID` is renamed to
 * `fbUserId` on the way.
 */
export const facebookLogin = ({ userID, profileUrl, locale, gender }: FacebookUser, fbToken: string) =>
  apiRequest({
    method: 'POST',
    path: path`/member/users/me/fbconnect`,
    body: { fbUserId: userID, fbToken, profileUrl, locale, gender },
  });

/**
 * The token comes as an argument and travels in the body, so the builder does not depend on a
 * session that the caller may be clearing at the same time. The header is added for a non-empty
 * `ownerId`; null and undefined both leave it out.
 */
export const logout = ({ token, fcmKey, ownerId }: EndedSession) =>
  apiRequest({
    method: 'POST',
    path: path`/logout`,
    headers: ownerId ? { 'x-kelvora-owner-member-id': ownerId } : {},
    body: { access_token: token, fcmKey },
  });
