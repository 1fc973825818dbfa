import { firebase, firebasePushes, messaging } from './firebasePushes';
import type { PushService } from './pushMessages';

/**
 * `expo-notifications` is not linked here: both libraries would answer the system's question whether to show a
 * notification in front, and the first answer, a no, would count.
 */
export const pushMessages = {
  ...firebasePushes,

  requestPermission: async () => void (await firebase().requestPermission(messaging())),

  createChannel: async () => {},

  /** The system shows the server's own notification, as `firebase.json` tells it to. */
  display: async () => {},
} satisfies PushService;
