import type { VideoToolsService } from './videoTools';

export const videoTools = {
  isAvailable: false,
  run: () => Promise.reject(new Error('A browser has no video tools')),
} satisfies VideoToolsService;
