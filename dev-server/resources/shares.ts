import type { Platform } from '../kit/platform';

export function mountShares(_platform: Platform) {}
