import Constants from 'expo-constants';
import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import type { PushMessage, PushService } from './pushMessages';

const CHANNEL_ID = 'kelvora_channel';

/** Loading it throws where its native half is not linked: see `react-native.config.js`. */
const firebase = (): typeof import('@react-native-firebase/messaging') => require('@react-native-firebase/messaging');
const messaging = () => firebase().getMessaging();

export const pushMessages = {
  isAvailable: () => Constants.expoConfig?.extra?.hasPushes?.[Platform.OS] === true,

  // Firebase's own request asks nothing on android.
  requestPermission: async () => void (await Notifications.requestPermissionsAsync()),

  getToken: () => firebase().getToken(messaging()),

  async createChannel() {
    await Notifications.setNotificationChannelAsync(CHANNEL_ID, {
      name: 'Kelvora',
      importance: Notifications.AndroidImportance.HIGH,
      enableLights: true,
      enableVibrate: true,
    });
  },

  async takeInitialNotification() {
    const remote = await firebase().getInitialNotification(messaging());
    if (remote && isFirstOpening(remote.messageId)) return remote;
    const response = Notifications.getLastNotificationResponse();
    return response ? takeLocal(response) : undefined;
  },

  onOpened(listener) {
    const stopRemote = firebase().onNotificationOpenedApp(messaging(), (message) => {
      if (isFirstOpening(message.messageId)) listener(message);
    });
    const local = Notifications.addNotificationResponseReceivedListener((response) => {
      const message = takeLocal(response);
      if (message) listener(message);
    });
    return () => {
      stopRemote();
      local.remove();
    };
  },

  onMessage: (listener) => firebase().onMessage(messaging(), listener),

  async display({ title, body, data }) {
    Notifications.setNotificationHandler({
      handleNotification: async (notification) => {
        const shows = isLocal(notification);
        return { shouldShowBanner: shows, shouldShowList: shows, shouldPlaySound: shows, shouldSetBadge: false };
      },
    });
    await Notifications.scheduleNotificationAsync({
      identifier: `${LOCAL_PREFIX}${Date.now()}-${Math.random()}`,
      content: { title, body, data: { ...data } },
      trigger: Platform.OS === 'android' ? { channelId: CHANNEL_ID } : null,
    });
  },
} satisfies PushService;

/** Both libraries hear of the server's notifications. They are left to Firebase, and ours are told by their id. */
const LOCAL_PREFIX = 'local-';

const isLocal = ({ request }: Notifications.Notification) => request.identifier?.startsWith(LOCAL_PREFIX) === true;

function takeLocal({ notification, actionIdentifier }: Notifications.NotificationResponse): PushMessage | undefined {
  const { identifier, content } = notification.request;
  const isPress = actionIdentifier === Notifications.DEFAULT_ACTION_IDENTIFIER;
  if (!isPress || !isLocal(notification) || !isFirstOpening(identifier)) return undefined;
  return { title: content.title ?? undefined, body: content.body ?? undefined, data: content.data };
}

/** The libraries keep the last opened notification, and would give it to whoever signs in next. */
const opened = new Set<string>();

function isFirstOpening(id: string | undefined) {
  if (id === undefined) return true;
  const isFirst = !opened.has(id);
  opened.add(id);
  return isFirst;
}
