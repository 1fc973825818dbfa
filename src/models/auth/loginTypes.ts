/** The kinds of login that an edition or an organisation configures. */
export const LOGIN_TYPES = {
  LDAP_CERT: 'ldap-cert',
  WBT_SOAP: 'wbt-soap',
  WBT_LDAP: 'wbt-ldap',
  CROSS_KN: 'cross-kn',
  GOOGLE: 'google',
  DEFAULT: 'default',
  SAML: 'saml',
  OAUTH: 'oauth',
  ANONYMOUS: 'anonymous',
  ZEFT: 'zeft',
  EXT_DATA: 'ext-data',
} as const;

/** Which face a login screen shows: the choice, the company's login, or e-mail and password. */
export const LOGIN_MODES = { NONE: 'none', MULTI: 'multi', DEFAULT: 'default' } as const;

type MaybeType = string | null | undefined;

const { SAML, OAUTH, EXT_DATA, WBT_LDAP, CROSS_KN, ANONYMOUS, WBT_SOAP, GOOGLE } = LOGIN_TYPES;
const COMPANY_LOGIN_TYPES: readonly MaybeType[] = [
  SAML,
  OAUTH,
  EXT_DATA,
  WBT_LDAP,
  CROSS_KN,
  ANONYMOUS,
  WBT_SOAP,
  GOOGLE,
];

/** Only for these does the login offer a choice between the company's login and the e-mail login. */
export const isCompanyLoginType = (type: MaybeType) => COMPANY_LOGIN_TYPES.includes(type);

export const isWbtLoginType = (type: MaybeType) => type === WBT_LDAP || type === WBT_SOAP;
