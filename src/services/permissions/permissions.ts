/*
 * Checks and requests device permissions as observables, one at a time or as a group that yields a
 * single result. A group collects the results of its members and hands them to `worstOf`.
 * `askPermissions` joins the two steps: it checks first and goes on to the prompts only when no
 * result is blocked.
 */
import { concat, defer, map, merge, type Observable, of, switchMap, toArray } from 'rxjs';
import { type Permission, type PermissionResult, permissionService } from '#/platform/system/permissions';

export const PERMISSIONS = {
  CAMERA: 'camera',
  MEDIA_LIBRARY: 'mediaLibrary',
  MICROPHONE: 'microphone',
  APP_TRACKING_TRANSPARENCY: 'appTrackingTransparency',
} as const satisfies Record<string, Permission>;

export const RESULTS = {
  GRANTED: 'granted',
  DENIED: 'denied',
  BLOCKED: 'blocked',
  UNAVAILABLE: 'unavailable',
} as const satisfies Record<string, PermissionResult>;

type Answer = Observable<PermissionResult>;

/**
 * `defer` puts the call off until somebody subscribes and repeats it for each subscription, so a
 * kept observable does not give an outdated result.
 */
export const checkPermission = (permission: Permission): Answer => defer(() => permissionService.check(permission));

export const requestPermission = (permission: Permission): Answer => defer(() => permissionService.request(permission));

/**
 * Checks show no prompt, so they may run side by side. Without permissions, `toArray` still yields
 * an empty list, which counts as granted.
 */
export const checkPermissions = (permissions: readonly Permission[] = []): Answer =>
  merge(...permissions.map(checkPermission)).pipe(toArray(), map(worstOf));

/** One after another: the system shows a single prompt at a time. */
export const requestPermissions = (permissions: readonly Permission[]): Answer =>
  concat(...permissions.map(requestPermission)).pipe(toArray(), map(worstOf));

/** Prompts for all of them, unless one is blocked anyway. */
export const askPermissions = (permissions: readonly Permission[]): Answer =>
  checkPermissions(permissions).pipe(
    switchMap((result) => (result === RESULTS.BLOCKED ? of(result) : requestPermissions(permissions))),
  );

/**
 * The order is the rule: denied and unavailable together give denied. Granted is the fallback,
 * when none of these occurs.
 */
const WORST_FIRST = [RESULTS.BLOCKED, RESULTS.DENIED, RESULTS.UNAVAILABLE];

const worstOf = (results: PermissionResult[]) =>
  WORST_FIRST.find((result) => results.includes(result)) ?? RESULTS.GRANTED;
