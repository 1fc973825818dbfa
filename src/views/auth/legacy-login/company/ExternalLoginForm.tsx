import { LOGIN_TYPES } from '#/models/auth/loginTypes';
import type { CompanyCredentials } from '#/models/launch/loginOverrides';
import { SsoLoginWebView } from '../../sso/SsoLoginWebView';
import type { LegacyLoginConfig } from '../flow/legacyLoginConfig';
import { ExtDataLoginForm } from './forms/ExtDataLoginForm';
import { GoogleLogin } from './forms/GoogleLogin';
import { EmailPasswordLoginForm, IdentifierLoginForm } from './forms/passwordForms';

type Props = {
  externalLoginType?: string;
  /** Holds the single-sign-on addresses, and the fields and the recovery link of the external-data form. */
  loginConfig: LegacyLoginConfig;
  appVersion?: string;
  email: string;
  password: string;
  loading?: boolean;
  keyboardDisplayed?: boolean;
  errorPassword?: boolean;
  invalidLogin?: boolean;
  updateEmail: (email: string) => void;
  updatePassword: (password: string) => void;
  goBack: () => void;
  logUser: (credentials?: CompanyCredentials) => void;
  /** Takes the token that a single sign-on has produced. */
  onSubmit: (token: string) => void;
  goToContent: () => void;
};

/** The form of a company's login. But for Google's, it only collects: the login screen sends the request. */
export function ExternalLoginForm({ externalLoginType, loginConfig, ...form }: Props) {
  const sso = { loading: form.loading, onSubmit: form.onSubmit, webAppUrl: loginConfig.webAppUrl };
  switch (externalLoginType) {
    case LOGIN_TYPES.OAUTH:
      return <SsoLoginWebView {...sso} oauthLoginUrl={loginConfig.oauthLoginUrl} />;
    case LOGIN_TYPES.SAML:
      return <SsoLoginWebView {...sso} oauthLoginUrl={loginConfig.samlLoginUrl} />;
    case LOGIN_TYPES.WBT_LDAP:
    case LOGIN_TYPES.WBT_SOAP:
    case LOGIN_TYPES.CROSS_KN:
      return <IdentifierLoginForm {...form} />;
    case LOGIN_TYPES.ZEFT:
      return <EmailPasswordLoginForm {...form} />;
    case LOGIN_TYPES.EXT_DATA:
      return <ExtDataLoginForm {...form} loginConfig={loginConfig} extDataLogin={form.logUser} />;
    case LOGIN_TYPES.GOOGLE:
      return <GoogleLogin loginConfig={loginConfig} goToContent={form.goToContent} />;
    default:
      return null;
  }
}
