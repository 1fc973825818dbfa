/*
 * Exports a mount function with an empty body, so no routes appear.
 */
import type { Platform } from '../kit/platform';

export function mountNotifications(_platform: Platform) {}
