import { DEFAULT_MINIMUMS } from '#/models/auth/legacyLoginRules';
import { isCompanyLoginType, LOGIN_TYPES } from '#/models/auth/loginTypes';
import type { LoginConfig } from '#/models/launch/appCreationParams';
import { passwordAccent } from '#/views/components/theme/palette';

export const DEFAULT_LOGIN_COLOR = '#26B2CF';

export type LegacyLoginConfig = ReturnType<typeof toLegacyLoginConfig>;

/** The edition's settings over the defaults, and what follows from them. */
export function toLegacyLoginConfig(given: LoginConfig = {}) {
  const isCompanyLogin = isCompanyLoginType(given.type);
  return {
    passwordColor: passwordAccent,
    createColor: '#29ab67',
    loginColor: DEFAULT_LOGIN_COLOR,
    outsiderStyle: {},
    insiderStyle: {},
    ...DEFAULT_MINIMUMS,
    ...given,
    isCompanyLogin,
    isZeftLogin: given.type === LOGIN_TYPES.ZEFT,
    hasChoiceBackground: Boolean((isCompanyLogin && given.allowOutsiderLogin) || given.alternateLogins?.length),
  };
}
