/*
 * Decides whether several people use this device, and reads the durations for login and identity
 * check, all from the `devices` part of the design. `isSharedDevice` weighs that type against the
 * integration type and the answer kept in the store.
 */
import {
  DEVICE_TYPES,
  NEED_IDENTITY_CHECK_DEFAULT_DURATION,
  NEED_LOGIN_DEFAULT_DURATION,
} from '#/models/design/devicePolicy';
import { getDesign } from '#/models/design/selectors';
import type { RootState } from '#/store/types';

export const DEFAULT_LOGIN_DURATION = NEED_LOGIN_DEFAULT_DURATION;
export const DEFAULT_IDENTITY_CHECK_DURATION = NEED_IDENTITY_CHECK_DEFAULT_DURATION;

export const getGeneralDevicesOptions = (state: RootState) => getDesign(state).devices;

/**
 * A design that says nothing about devices counts as personal, which rules sharing out.
 */
export const getGeneralDeviceType = (state: RootState) =>
  getGeneralDevicesOptions(state)?.type || DEVICE_TYPES.PERSONAL;

export const canUseSharedDevice = (state: RootState) => ['mixed', 'shared'].includes(getGeneralDeviceType(state));

/** The user's answer wins, where the organisation has shared devices at all. An embedded app is never shared. */
export function isSharedDevice(state: RootState) {
  const deviceType = getGeneralDeviceType(state);
  if (state.appContext.integrationType || deviceType === DEVICE_TYPES.PERSONAL) return false;
  // `??` lets an answer of false stand. Without an answer 'shared' gives true and 'mixed' gives
  // false.
  return state.appContextNatif.isSharedDevice ?? deviceType === DEVICE_TYPES.SHARED;
}

export const getNeedLoginDuration = (state: RootState) =>
  finiteOr(getGeneralDevicesOptions(state)?.needLoginDuration, DEFAULT_LOGIN_DURATION);

export const getNeedIdentityCheckDuration = (state: RootState) =>
  finiteOr(getGeneralDevicesOptions(state)?.needIdentityCheckDuration, DEFAULT_IDENTITY_CHECK_DURATION);

/**
 * Keeps 0, which is finite; undefined, NaN and the infinities give the fallback.
 */
const finiteOr = (value: number | undefined, fallback: number) =>
  value !== undefined && Number.isFinite(value) ? value : fallback;
