import type { Platform } from '../kit/platform';

export function mountFeed(_platform: Platform) {}
