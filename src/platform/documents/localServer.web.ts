import type { LocalServerService } from './localServer';

export const localServer = {
  start: () => Promise.reject(new Error('A browser serves no files')),
  stop: async () => {},
} satisfies LocalServerService;
