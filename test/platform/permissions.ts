import type { Permission, PermissionResult, PermissionService } from '#/platform/system/permissions';

type Results = Partial<Record<Permission, PermissionResult>>;

/** What the device holds, what its user will answer, and what it has prompted for. */
export const devicePermissions = { held: {} as Results, answers: {} as Results, prompts: [] as Permission[] };

export const permissionService = {
  check: async (permission) => devicePermissions.held[permission] ?? 'denied',
  async request(permission) {
    const { held, answers, prompts } = devicePermissions;
    prompts.push(permission);
    held[permission] = answers[permission] ?? 'granted';
    return held[permission];
  },
  openSettings: async () => {},
} satisfies PermissionService;
