import type { Breadcrumb } from '@sentry/react-native';
import { hideTokens } from './hideTokens';

type Client = typeof import('@sentry/react-native');

export type CrashReporterService = {
  /** Fetches the reporting library. What was reported before is sent once it is there. */
  start(options: { dsn: string | undefined; release: string; after: Promise<unknown> }): void;
  captureException(error: unknown): void;
  captureMessage(message: string): void;
  /** Goes out with the next report. */
  addBreadcrumb(crumb: Breadcrumb): void;
  setUser(user: { id: string | undefined }): void;
  setExtra(name: string, value: unknown): void;
};

let client: Promise<Client | undefined> | undefined;

export const crashReporter: CrashReporterService = {
  start({ dsn, release, after }) {
    if (!dsn) return;
    client = after
      .then(() => import('@sentry/react-native'))
      .then((library) => {
        library.init({ dsn, release, beforeBreadcrumb: withoutTokens, integrations: withoutPage, ...NATIVE_OPTIONS });
        return library;
      })
      .catch(() => undefined);
  },
  captureException(error) {
    console.error(error);
    client?.then((library) => library?.captureException(error));
  },
  captureMessage: (message) => void client?.then((library) => library?.captureMessage(message)),
  addBreadcrumb: (crumb) => void client?.then((library) => library?.addBreadcrumb(crumb)),
  setUser: (user) => void client?.then((library) => library?.setUser(user)),
  setExtra: (name, value) => void client?.then((library) => library?.setExtra(name, value)),
};

/** On ios, what the native side notes of requests would go out as it is. */
const NATIVE_OPTIONS = { enableNetworkBreadcrumbs: false };

/** The library notes the address of every request, and in a browser those of the pages. */
const withoutTokens = ({ data = {}, ...crumb }: Breadcrumb): Breadcrumb => ({
  ...crumb,
  data: Object.fromEntries(
    Object.entries(data).map(([name, value]) => [name, typeof value === 'string' ? hideTokens(value) : value]),
  ),
});

/** The address of a browser's page may hold a token, too. */
const withoutPage = <Integration extends { name: string }>(usual: Integration[]) =>
  usual.filter(({ name }) => name !== 'HttpContext');
