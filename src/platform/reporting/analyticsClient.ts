import { defer } from 'rxjs';
import { firstScreenShown } from '#/platform/firstScreen';
import { type AnalyticsClient, type Properties, startAnalytics } from './analytics';
import { captureException } from './crashReports';

const EVENT_PREFIX = 'Kelvora-App-';

/** Calls are dropped until `init`, and for good if it fails. While the library is on its way they wait, in order. */
let client: Promise<AnalyticsClient | undefined> = Promise.resolve(undefined);

export const init = (apiKey: string) =>
  defer(async () => {
    const starting = firstScreenShown.then(() => startAnalytics(apiKey));
    client = starting.catch(() => undefined);
    await starting;
    return null;
  });

export const logEvent = (name: string, properties: Properties) =>
  void whenReady((analytics) => analytics.logEvent(EVENT_PREFIX + name, properties));

export const setUserId = (id: string | undefined) => void whenReady((analytics) => analytics.setUserId(id));

export const setUserProperty = (name: string, value: Properties[string]) =>
  setUserMultipleProperties({ [name]: value });

export const setUserMultipleProperties = (properties: Properties) =>
  void whenReady((analytics) => analytics.setUserProperties(properties));

/** The events that still wait are uploaded first, while they are still this user's. */
export const resetUser = () =>
  whenReady(async (analytics) => {
    await analytics.uploadEvents();
    analytics.clearUserProperties();
  });

const whenReady = (call: (analytics: AnalyticsClient) => unknown) =>
  client.then((analytics) => analytics && call(analytics)).catch(captureException);
