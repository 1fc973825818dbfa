import type { CompanyCredentials } from '#/models/launch/loginOverrides';
import { Placeholder } from '#/views/components/Placeholder';
import type { LegacyLoginConfig } from '../flow/legacyLoginConfig';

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

export function ExternalLoginForm(_props: Props) {
  return <Placeholder feature="Company login" />;
}
