import type { Platform } from '../kit/platform';

export function mountActiveLessons(_platform: Platform) {}
