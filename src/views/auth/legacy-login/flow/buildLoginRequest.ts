import { isWbtLoginType, LOGIN_TYPES } from '#/models/auth/loginTypes';
import type { CompanyCredentials } from '#/models/launch/loginOverrides';
import type { Id } from '#/models/types';
import { doLoginCrossKn, doLoginExtData, doLoginMobile, doLoginWbt, doLoginZEFT2 } from '#/services/auth/actions';
import type { LoginState } from './loginState';

type Inputs = CompanyCredentials &
  Pick<LoginState, 'email' | 'password' | 'currentLoginType' | 'outsiderLoginSelected'> & {
    readonly configuredType?: string;
    readonly ownerId?: Id | null;
  };

/** The login action for the kind of login that is in use. */
export function buildLoginRequest(inputs: Inputs) {
  const { email, password, ownerId, configuredType, currentLoginType, identifier, fields } = inputs;
  const types = [configuredType, currentLoginType];
  const companyLogin = [ownerId, inputs.ldapLogin ?? email, inputs.ldapPassword ?? password] as const;

  if (inputs.outsiderLoginSelected) return doLoginMobile(email, password);
  if (types.some(isWbtLoginType)) return doLoginWbt(...companyLogin);
  if (currentLoginType === LOGIN_TYPES.CROSS_KN) return doLoginCrossKn(...companyLogin);
  if (types.includes(LOGIN_TYPES.ZEFT)) return doLoginZEFT2(ownerId, email, password);
  if (types.includes(LOGIN_TYPES.EXT_DATA)) return doLoginExtData({ ownerId, identifier, fields });
  return doLoginMobile(email, password);
}
