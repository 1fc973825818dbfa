import { getSsoLoginDomain } from './accountSettings';
import type { UserIdentity } from './userProfile';

type User = UserIdentity | null | undefined;

/** How a user is called in a list of people. */
export function getUserDisplayName(user: User): string | undefined {
  if (!user) return '';
  return (
    getUserFullName(user) ||
    getOwnDisplayName(user.displayName, user.login) ||
    getUserAlias(user) ||
    (isUserSSO(user) && getUserSSOLogin(user)) ||
    getUserShortenedEmail(user) ||
    user.login
  );
}

/** The line under a user's name: what else they go by. */
export function getUserInformations(user: User) {
  const name = getUserDisplayName(user);
  const login = isUserSSO(user) ? getUserSSOLogin(user) : user?.login;
  if (isUserSSO(user) && name === login) return undefined;
  return [user?.displayName, getUserAlias(user), login].filter((text) => text && text !== name).join(' - ');
}

export const getUserFullName = (user: User) =>
  [user?.firstname, user?.lastname].filter(Boolean).join(' ').trim() || undefined;

export const getUserAlias = (user: User) => user?.alias?.trim() || undefined;

export const getUserEmail = (user: User) => user?.email;

/** "alpha.BETA@…" reads "Alpha Beta". */
export const getUserShortenedEmail = (user: User) =>
  beforeFirstAt(user?.email)
    .split('.')
    .filter(Boolean)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ') || undefined;

/** The display name, unless it only repeats the login. */
export function getOwnDisplayName(displayName: string | undefined, login: string | undefined) {
  const name = displayName?.trim();
  return name && login && name.toLowerCase() !== login.toLowerCase() ? name : undefined;
}

export function isUserSSO(user: User) {
  const login = user?.login ?? '';
  const domain = getSsoLoginDomain();
  return login.startsWith('saml-') || Boolean(domain && login.endsWith(domain));
}

/** A SAML login starts with "saml-" and the organisation's id, which tell a reader nothing. */
const SAML_PREFIX_LENGTH = 28;

export function getUserSSOLogin(user: User) {
  const login = user?.login ?? '';
  const domain = getSsoLoginDomain();
  if (domain && login.includes(domain)) return `[SSO] ${beforeFirstAt(login)}`;
  return `[SSO] ${login.slice(login.indexOf('-', SAML_PREFIX_LENGTH) + 1)}`;
}

/** The `userName`, without the domain where it is an e-mail address. */
export function getUserName(user: User) {
  const name = user?.userName;
  if (!name) return undefined;
  return name.indexOf('@') > 0 ? beforeLastAt(name) : name;
}

/** The `login`, without its domain. */
export const getUserIdentifier = (user: User) => (user?.login ? beforeLastAt(user.login) : undefined);

/** How a user is called in battles and discussions. */
export const forumName = (user: User) =>
  user?.alias ||
  (user?.firstName && [user.firstName, user.lastName].filter(Boolean).join(' ')) ||
  user?.userName ||
  beforeFirstAt(user?.email) ||
  'Anonyme';

/** Accounts without an address may hold something else in `email`: their login stands for it. */
export function getEmail(user: User, fallback?: string) {
  if (!user?.email) return fallback;
  return user.email.includes('@') ? user.email : user.login;
}

const beforeFirstAt = (text: string | undefined) => text?.split('@')[0] ?? '';

const beforeLastAt = (text: string) => (text.includes('@') ? text.slice(0, text.lastIndexOf('@')) : text);
