import type { Platform } from '../kit/platform';

export function mountDiscussions(_platform: Platform) {}
