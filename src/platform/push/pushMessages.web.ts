import type { PushService } from './pushMessages';

function unavailable(): never {
  throw new Error('A browser receives no push messages');
}

export const pushMessages = {
  isAvailable: () => false,
  requestPermission: unavailable,
  getToken: unavailable,
  createChannel: unavailable,
  takeInitialNotification: unavailable,
  onOpened: unavailable,
  onMessage: unavailable,
  display: unavailable,
} satisfies PushService;
