import type { Platform } from '../kit/platform';

export function mountBadges(_platform: Platform) {}
