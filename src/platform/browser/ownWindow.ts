import { browser } from './browser';

type Bridged = Window & { ReactNativeWebView?: { postMessage(text: string): void } };

/** What only the company logins ask of the browser's window. Absent on a device. */
export const ownWindow = browser && {
  /** Leaves the app for another page, which takes its place in the history. */
  replacePage: (url: string) => window.location.replace(url),

  /** Another page would then be the browser's own error, with no app to come back to. */
  isOffline: () => !navigator.onLine,

  /** Tells the web view that holds the page, and the windows of the page's own origin. */
  postToHosts(text: string) {
    (window as Bridged).ReactNativeWebView?.postMessage(text);
    for (const target of new Set([window, window.parent])) target.postMessage(text, window.location.origin);
  },
};
