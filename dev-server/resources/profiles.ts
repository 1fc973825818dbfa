/*
 * Exports a mount function that leaves the platform as it is.
 */
import type { Platform } from '../kit/platform';

export function mountProfiles(_platform: Platform) {}
