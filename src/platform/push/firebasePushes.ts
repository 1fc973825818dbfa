import Constants from 'expo-constants';
import { Platform } from 'react-native';
import type { PushService } from './pushMessages';

/** Loading it throws where its native half is not linked: see `react-native.config.js`. */
export const firebase = (): typeof import('@react-native-firebase/messaging') =>
  require('@react-native-firebase/messaging');
export const messaging = () => firebase().getMessaging();

/** What both phones do alike. */
export const firebasePushes = {
  isAvailable: () => Constants.expoConfig?.extra?.hasPushes?.[Platform.OS] === true,

  getToken: () => firebase().getToken(messaging()),

  async takeInitialNotification() {
    const message = await firebase().getInitialNotification(messaging());
    return message && isFirstOpening(message.messageId) ? message : undefined;
  },

  onOpened: (listener) =>
    firebase().onNotificationOpenedApp(messaging(), (message) => {
      if (isFirstOpening(message.messageId)) listener(message);
    }),

  onMessage: (listener) => firebase().onMessage(messaging(), listener),
} satisfies Partial<PushService>;

/** The libraries keep the last opened notification, and would give it to whoever signs in next. */
const opened = new Set<string>();

export function isFirstOpening(id: string | undefined) {
  if (id === undefined) return true;
  const isFirst = !opened.has(id);
  opened.add(id);
  return isFirst;
}
