import type { BrowserService } from './browser';

export const browser = undefined satisfies BrowserService | undefined;
