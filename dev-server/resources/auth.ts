import type { Platform } from '../kit/platform';

export function mountAuth(_platform: Platform) {}
