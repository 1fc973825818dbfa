import type { Platform } from '../kit/platform';

export function mountAvatars(_platform: Platform) {}
