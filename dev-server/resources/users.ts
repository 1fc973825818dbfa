/*
 * Mounts no routes: the function accepts the platform and does nothing.
 */
import type { Platform } from '../kit/platform';

export function mountUsers(_platform: Platform) {}
