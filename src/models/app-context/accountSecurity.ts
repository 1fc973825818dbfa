/*
 * Answers from the store how strictly the organisation in use wants its accounts secured. The
 * selectors share `getAppliedConfig`, which finds the configuration whose `_memberId` is the
 * selected id, or takes the first one while no id is selected.
 */
import { SECURITY_LEVELS } from '#/models/design/memberConfig';
import { getAppParamsConfig } from '#/models/launch/selectors';
import { isUserAccountSecured } from '#/models/user/selectors';
import type { RootState } from '#/store/types';
import { hasIntegrationType } from './selectors';

export function mustHaveASecuredAccount(state: RootState) {
  const level = getAppliedConfig(state)?.securityLevel;
  // A configuration that is absent or names no level asks for nothing, so the answer is then
  // false.
  return Boolean(level) && level !== SECURITY_LEVELS.NONE;
}

/** Known before the login too, from the edition's own configuration. */
export function hasEnterpriseSecureLevel(state: RootState) {
  // The edition's configuration is read only when no configuration applies. One that applies but
  // names no level does not fall back on it.
  const config = getAppliedConfig(state) ?? getAppParamsConfig(state);
  return (config?.securityLevel || config?.content?.securityLevel) === SECURITY_LEVELS.ENTERPRISE;
}

export const doesUserNeedsAccountValidation = (state: RootState) =>
  !hasIntegrationType(state) && !isUserAccountSecured(state) && hasEnterpriseSecureLevel(state);

/**
 * A selected id that matches no configuration gives undefined, not the first entry.
 */
const getAppliedConfig = ({ appContext: { allConfigs, selectedConfigId } }: RootState) =>
  selectedConfigId ? allConfigs?.find((config) => config._memberId === selectedConfigId) : allConfigs?.[0];
