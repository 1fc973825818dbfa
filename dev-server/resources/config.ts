import type { Platform } from '../kit/platform';

export function mountConfig(_platform: Platform) {}
