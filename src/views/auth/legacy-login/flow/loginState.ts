import type { RequestError } from '#/services/request/types';

export type LoginStep =
  | 'step1-create'
  | 'step2-create'
  | 'step2-login'
  | 'step2-login-change-password'
  | 'step2-login-password-changed'
  | 'external-login';

export type LoginState = {
  readonly currentStep: LoginStep;
  /** The company login that the external step shows. */
  readonly currentLoginType?: string;
  /** The user chose the e-mail login over the company's. */
  readonly outsiderLoginSelected?: boolean;

  /** On a company's form, these two hold its login and its password. */
  readonly email: string;
  readonly password: string;
  readonly parentLogin: string;
  readonly parentPassword: string;

  /** The user is signed in, and the configuration is on its way. */
  readonly mainDataLoading?: boolean;
  readonly emailSent?: boolean;

  readonly errorEmail?: boolean;
  readonly errorPassword?: boolean;
  readonly errorChangePassword?: boolean;
  readonly errorParentPassword?: boolean;
  readonly loginExist?: boolean;
  readonly invalidLogin?: boolean;
  /** An account creation, a single sign-on or the configuration has failed. */
  readonly error?: boolean;
  /** The last failure of a login. */
  readonly err?: RequestError;
};

export const INITIAL_LOGIN_STATE: LoginState = {
  currentStep: 'step1-create',
  email: '',
  password: '',
  parentLogin: '',
  parentPassword: '',
};
