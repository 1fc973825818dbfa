import type { PushMessage, PushService } from '#/platform/push/pushMessages';

type Listener = (message: PushMessage) => void;

const blank = () => ({
  token: undefined as string | undefined,
  prompts: 0,
  displayed: [] as PushMessage[],
  waiting: undefined as PushMessage | undefined,
  onOpened: new Set<Listener>(),
  onMessage: new Set<Listener>(),
});

/** Pushes are off until a test gives the device a token. */
export const devicePushes = blank();

export const resetPushes = () => void Object.assign(devicePushes, blank());

export function openPush(message: PushMessage) {
  if (devicePushes.onOpened.size === 0) devicePushes.waiting = message;
  for (const listener of devicePushes.onOpened) listener(message);
}

export function receivePush(message: PushMessage) {
  for (const listener of devicePushes.onMessage) listener(message);
}

const listen = (event: 'onOpened' | 'onMessage') => (listener: Listener) => {
  devicePushes[event].add(listener);
  return () => void devicePushes[event].delete(listener);
};

export const pushMessages = {
  isAvailable: () => devicePushes.token !== undefined,
  requestPermission: async () => void devicePushes.prompts++,
  getToken: async () => devicePushes.token,
  createChannel: async () => {},
  async takeInitialNotification() {
    const message = devicePushes.waiting;
    devicePushes.waiting = undefined;
    return message;
  },
  onOpened: listen('onOpened'),
  onMessage: listen('onMessage'),
  display: async (message) => void devicePushes.displayed.push(message),
} satisfies PushService;
