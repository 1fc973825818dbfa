import * as Notifications from 'expo-notifications';
import { firebasePushes, isFirstOpening } from './firebasePushes';
import type { PushMessage, PushService } from './pushMessages';

const CHANNEL_ID = 'kelvora_channel';

export const pushMessages = {
  ...firebasePushes,

  // Firebase's own request asks nothing here.
  requestPermission: async () => void (await Notifications.requestPermissionsAsync()),

  async createChannel() {
    await Notifications.setNotificationChannelAsync(CHANNEL_ID, {
      name: 'Kelvora',
      importance: Notifications.AndroidImportance.HIGH,
      enableLights: true,
      enableVibrate: true,
    });
  },

  async takeInitialNotification() {
    const remote = await firebasePushes.takeInitialNotification();
    if (remote) return remote;
    const response = Notifications.getLastNotificationResponse();
    return response ? takeLocal(response) : undefined;
  },

  onOpened(listener) {
    const stopRemote = firebasePushes.onOpened(listener);
    const local = Notifications.addNotificationResponseReceivedListener((response) => {
      const message = takeLocal(response);
      if (message) listener(message);
    });
    return () => {
      stopRemote();
      local.remove();
    };
  },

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
      trigger: { channelId: CHANNEL_ID },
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
