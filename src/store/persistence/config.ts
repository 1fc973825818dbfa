import { Platform } from 'react-native';
import type { AppCreationParams, PersistenceTransform } from '#/models/launch/appCreationParams';
import type { IntegrationTypes } from '#/models/launch/integrationTypes';
import type { SliceName } from '#/store/types';

export type PersistenceConfig = {
  readonly key: string;
  readonly whitelist?: readonly string[];
  readonly blacklist: readonly string[];
  readonly throttle: number;
  readonly transform?: PersistenceTransform;
};

/** Launches that neither read nor write the stored state. */
export const UNPERSISTED_INTEGRATION_TYPES: IntegrationTypes = [
  'sco-lesson',
  'sco-lesson-standalone',
  'sco-track',
  'preview',
  'preview-standalone',
];

const BLACKLIST: readonly SliceName[] = [
  // Kept in SQLite
  'lessonsChapters',
  'offlineFiles',
  // True of this launch only
  'appParams',
  'appEvents',
  'loadingStatus',
  'portalSystem',
  'session',
  // Large, and of no use without a network
  'lessonsCatalog',
  'lessonsExternal',
];

export function buildPersistenceConfig(
  persistence: AppCreationParams['persistence'],
  transform: PersistenceTransform | undefined,
): PersistenceConfig {
  return {
    key: 'root',
    whitelist: persistence?.whitelist?.length ? persistence.whitelist : undefined,
    blacklist: [...BLACKLIST, ...(persistence?.blackLists ?? []), ...(Platform.OS === 'web' ? ['lessonsPrivate'] : [])],
    throttle: getWriteThrottle(Platform.OS === 'android' ? Platform.Version : undefined),
    transform,
  };
}

/** Work that is set aside always is: no host's list knows of it, and what it holds comes out of the slices. */
export const isPersisted = ({ whitelist, blacklist }: PersistenceConfig, name: string) =>
  name === 'unsentWork' || (!blacklist.includes(name) && (whitelist?.includes(name) ?? true));

/** Older phones have slower storage, and are asked to write less often. */
function getWriteThrottle(androidApiLevel = Number.POSITIVE_INFINITY) {
  if (androidApiLevel <= 22) return 4000;
  return androidApiLevel <= 25 ? 2000 : 1250;
}
