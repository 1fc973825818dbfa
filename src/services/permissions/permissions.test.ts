/*
 * Checks how several permission results are merged into one, and when the system is made to
 * prompt. The tests set what the device holds and answers in `devicePermissions`, then read the
 * prompts it recorded.
 */
import { lastValueFrom } from 'rxjs';
import type { PermissionResult } from '#/platform/system/permissions';
import { devicePermissions } from '#test/platform/permissions';
import { askPermissions, checkPermissions } from './permissions';

const BOTH = ['camera', 'microphone'] as const;

// The fake device is one shared object, so it is reset in place.
beforeEach(() => Object.assign(devicePermissions, { held: {}, answers: {}, prompts: [] }));

test.each<PermissionResult[]>([
  ['denied', 'blocked', 'blocked'],
  ['unavailable', 'denied', 'denied'],
  ['granted', 'unavailable', 'unavailable'],
  ['granted', 'granted', 'granted'],
])('%s and %s make %s', async (camera, microphone, result) => {
  devicePermissions.held = { camera, microphone };
  expect(await lastValueFrom(checkPermissions(BOTH))).toBe(result);
  expect(devicePermissions.prompts).toEqual([]);
});

test('asking prompts for each, and one refusal decides', async () => {
  devicePermissions.answers = { camera: 'denied' };
  expect(await lastValueFrom(askPermissions(BOTH))).toBe('denied');
  // A refusal is a value and not an error, so the microphone is still prompted for after the
  // camera was denied.
  expect(devicePermissions.prompts).toEqual(BOTH);
});

test('nothing is prompted for while one is blocked', async () => {
  devicePermissions.held = { microphone: 'blocked' };
  expect(await lastValueFrom(askPermissions(BOTH))).toBe('blocked');
  // The blocked microphone comes second in `BOTH`, yet even the camera is not prompted for.
  expect(devicePermissions.prompts).toEqual([]);
});
