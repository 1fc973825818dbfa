import type { Platform } from '../kit/platform';

export function mountBattles(_platform: Platform) {}
