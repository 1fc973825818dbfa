import type { Platform } from '../kit/platform';

export function mountActivities(_platform: Platform) {}
