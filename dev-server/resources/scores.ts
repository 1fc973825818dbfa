/*
 * Exports a mount function that takes the platform and adds no routes.
 */
import type { Platform } from '../kit/platform';

export function mountScores(_platform: Platform) {}
