/** A message from the server, or the local notification that stood for one. */
export type PushMessage = {
  readonly notification?: PushTexts;
  readonly data?: Readonly<Record<string, unknown>>;
} & PushTexts;

type PushTexts = { readonly title?: string; readonly body?: string };

/** Each `on…` returns the function that removes its listener. */
export type PushService = {
  /** False in a browser, and in a build without the edition's Firebase files. Nothing else may be called then. */
  isAvailable(): boolean;
  requestPermission(): Promise<void>;
  getToken(): Promise<string | undefined>;
  createChannel(): Promise<void>;
  /** The notification that was opened while nobody listened. It is handed over once. */
  takeInitialNotification(): Promise<PushMessage | undefined>;
  /** The user has opened a notification, from the background or in front. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  /** A message has come while the app is in front, where the system shows none. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  display(message: PushMessage): Promise<void>;
};

export declare const pushMessages: PushService;
