import type { Permission, PermissionResult, PermissionService } from './permissions';

const RESULT_OF_STATE = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

export const permissionService = { check, request } satisfies PermissionService;

async function check(permission: Permission): Promise<PermissionResult> {
  // Picking a file is its own permission.
  if (permission === 'mediaLibrary') return 'granted';
  // A page that isn't served securely has no media devices.
  if (permission === 'appTrackingTransparency' || !navigator.mediaDevices) return 'unavailable';
  try {
    const { state } = await navigator.permissions.query({ name: permission });
    return RESULT_OF_STATE[state];
  } catch {
    // This browser only tells when it is asked for the device.
    return 'denied';
  }
}

async function request(permission: Permission): Promise<PermissionResult> {
  const known = await check(permission);
  if (known !== 'denied') return known;
  try {
    const stream = await navigator.mediaDevices.getUserMedia(
      permission === 'camera' ? { video: true } : { audio: true },
    );
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch (error) {
    const isRefusal = error instanceof DOMException && error.name === 'NotAllowedError';
    return isRefusal ? check(permission) : 'unavailable';
  }
}
