import { compact, toList } from '#/models/helpers/collections';
import { toLowerCase } from '#/models/helpers/letterCase';
import type { Maybe } from '#/models/types';
import { getSsoLoginDomain } from '#/models/user/accountSettings';
import type { CreatorConfig } from '../config/creatorConfig';
import type { CreatorUserGroup } from './userGroups';

/** What all of an organisation's logins begin or end with. A creator neither types nor reads it. */
export type LoginAffix = { readonly isPrefix: boolean; readonly value: string };

export function getLoginPrefixOrSuffix(config: Maybe<CreatorConfig>): LoginAffix {
  const { type, uniqueName, samlConfig } = config?.customLogin ?? {};
  if (!type || type === 'default') return { isPrefix: true, value: '' };
  if (type === 'saml' && samlConfig?.loginFormat !== 'client') {
    return { isPrefix: true, value: `saml-${uniqueName ?? ''}${config?._memberId ?? ''}-` };
  }
  const domain = getSsoLoginDomain()?.replace(/^@/, '');
  return { isPrefix: false, value: domain ? `@${compact([uniqueName, domain]).join('.')}` : '' };
}

/** The addresses in a typed text. Only white space separates them. */
export const formatEmailsRaw = (text: Maybe<string>): string[] => toLowerCase(text ?? '').match(/\S+/g) ?? [];

/** The logins in a typed text, each made whole. Those of other learning systems are whole as they are. */
export const formatLoginsRaw = (text: Maybe<string>, affix?: Maybe<LoginAffix>) =>
  formatEmailsRaw(text).map((typed) => {
    if (!affix || /^(lms:|wbtv2-)/.test(typed)) return typed;
    // The text is in lower case by now, and a unique name need not be.
    const login = getRawLogin(typed, { ...affix, value: affix.value.toLowerCase() });
    return affix.isPrefix ? affix.value + login : login + affix.value;
  });

export function getRawLogin(login: string, affix?: Maybe<LoginAffix>) {
  if (!affix?.value) return login;
  const { isPrefix, value } = affix;
  if (isPrefix) return login.startsWith(value) ? login.slice(value.length) : login;
  return login.endsWith(value) ? login.slice(0, -value.length) : login;
}

export const formatListToText = (list: Maybe<readonly string[]>) => toList(list).join('\r\n');

export const getGroupRawEmails = (group: Maybe<CreatorUserGroup>) => formatListToText(group?.emails);

export const getGroupRawLogins = (group: Maybe<CreatorUserGroup>, affix?: Maybe<LoginAffix>) =>
  formatListToText(group?.logins?.map((login) => getRawLogin(login, affix)));
