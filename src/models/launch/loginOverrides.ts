import type { ComponentType, FunctionComponent } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';
import type { RequestError } from '#/services/request/types';

/** The screens that an edition brings in the place of the app's own. */
export type LoginScreenOverrides = {
  readonly Login?: FunctionComponent;
  readonly LoginExternal?: FunctionComponent;
  readonly Cgus?: FunctionComponent;
  /** Drawn over the step-by-step login. */
  readonly customLoginComponent?: ComponentType<CustomLoginProps>;
};

export type CustomLoginProps = {
  /** The last failure of a login. */
  readonly err?: RequestError;
  /** An account creation, a single sign-on or the configuration has failed. */
  readonly error?: boolean;
  readonly sendLogin: (credentials?: CompanyCredentials) => void;
  readonly goToNextPage: () => void;
};

/** What a company's form signs in with, in the place of the e-mail and the password. */
export type CompanyCredentials = {
  readonly ldapLogin?: string;
  readonly ldapPassword?: string;
  readonly identifier?: string;
  readonly fields?: Readonly<Record<string, string>>;
};

/** One more button on the choice of a login. */
export type AlternateLogin = {
  /** Its label is the text "login.{loginKey}ButtonText". */
  readonly loginKey: string;
  readonly loginType: string;
  readonly loginBtnStyles?: LoginButtonStyles;
};

export type LoginButtonStyles = {
  readonly btnStyle?: ViewStyle;
  readonly btnTextStyle?: TextStyle;
  readonly numberOfLines?: number;
};

/** Something that the organisation knows of its people. `name` is also the key of its label. */
export type ExtDataFieldConfig = { readonly name: string; readonly fieldType?: string };
