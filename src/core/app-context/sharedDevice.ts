import type { RootState } from '#/core/store/types';
import { getDesign } from '#/models/design/selectors';

/** Milliseconds after which a shared device asks for a new login. */
export const DEFAULT_LOGIN_DURATION = 3_600_000;
/** Milliseconds after which a shared device asks whether the same person is still there. */
export const DEFAULT_IDENTITY_CHECK_DURATION = 600_000;

export const getGeneralDevicesOptions = (state: RootState) => getDesign(state).devices;

export const getGeneralDeviceType = (state: RootState) => getGeneralDevicesOptions(state)?.type || 'personal';

export const canUseSharedDevice = (state: RootState) => ['mixed', 'shared'].includes(getGeneralDeviceType(state));

/** The user's answer wins, where the organisation has shared devices at all. An embedded app is never shared. */
export function isSharedDevice(state: RootState) {
  const deviceType = getGeneralDeviceType(state);
  if (state.appContext.integrationType || deviceType === 'personal') return false;
  return state.appContextNatif.isSharedDevice ?? deviceType === 'shared';
}

export const getNeedLoginDuration = (state: RootState) =>
  finiteOr(getGeneralDevicesOptions(state)?.needLoginDuration, DEFAULT_LOGIN_DURATION);

export const getNeedIdentityCheckDuration = (state: RootState) =>
  finiteOr(getGeneralDevicesOptions(state)?.needIdentityCheckDuration, DEFAULT_IDENTITY_CHECK_DURATION);

const finiteOr = (value: number | undefined, fallback: number) =>
  value !== undefined && Number.isFinite(value) ? value : fallback;
