import type { Platform } from '../kit/platform';

export function mountCategories(_platform: Platform) {}
