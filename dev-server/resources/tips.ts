import type { Platform } from '../kit/platform';

export function mountTips(_platform: Platform) {}
