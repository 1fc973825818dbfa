export type Permission = 'camera' | 'mediaLibrary' | 'microphone' | 'appTrackingTransparency';

/** After "denied" one may ask again; only the system's settings lift "blocked". */
export type PermissionResult = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type PermissionService = {
  /** Never prompts. */
  check(permission: Permission): Promise<PermissionResult>;
  request(permission: Permission): Promise<PermissionResult>;
  /** Opens the app's page in the system's settings. A browser cannot. */
  openSettings?: () => Promise<void>;
};

export declare const permissionService: PermissionService;
