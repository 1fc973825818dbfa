import { Platform } from 'react-native';

export type AnalyticsClient = {
  logEvent(name: string, properties: Properties): void;
  setUserId(id: string | undefined): void;
  setUserProperties(properties: Properties): void;
  uploadEvents(): Promise<unknown>;
  clearUserProperties(): void;
};

export type Properties = Readonly<Record<string, string | number | null | undefined>>;

/** Fetches the analytics library and starts it. */
export async function startAnalytics(apiKey: string): Promise<AnalyticsClient> {
  const library = await import('@amplitude/analytics-react-native');
  // On the web the library reads the campaign parameters and the referrer; a phone has neither.
  await library.init(apiKey, undefined, { attribution: { disabled: Platform.OS !== 'web' } }).promise;
  return {
    logEvent: (name, properties) => void library.track(name, properties),
    setUserId: library.setUserId,
    setUserProperties(properties) {
      const change = new library.Identify();
      for (const [name, value] of Object.entries(properties)) if (value != null) change.set(name, value);
      library.identify(change);
    },
    uploadEvents: () => library.flush().promise,
    clearUserProperties: () => void library.identify(new library.Identify().clearAll()),
  };
}
