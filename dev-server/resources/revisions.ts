/*
 * Exports a mount function that registers no routes.
 */
import type { Platform } from '../kit/platform';

export function mountRevisions(_platform: Platform) {}
