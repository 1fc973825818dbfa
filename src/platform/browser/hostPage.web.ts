import type { HostParams, UrlLaunchParams } from '#/models/launch/appCreationParams';
import { parseLaunchParams } from '#/models/launch/parseLaunchParams';
import type { Lesson } from '#/models/lessons/lesson';
import type { HostPageService } from './hostPage';

declare global {
  interface Window {
    kelvoraAppParams?: HostParams;
    kelvoraInjectedData?: { currentLesson?: Lesson };
  }
}

export const hostPage = {
  getOrigin: () => window.location.origin,
  getPath: () => window.location.pathname,
  isRevisited: () =>
    performance.getEntriesByType('navigation').some((load) => 'type' in load && load.type === 'back_forward'),

  takeHostParams() {
    const address = new URL(window.location.href);
    const { token, userId, ...fromAddress } = parseLaunchParams(address.searchParams);
    hostPage.keepLaunch(window.history.state?.launch ?? fromAddress);
    if (address.searchParams.has('token')) {
      address.searchParams.delete('token');
      window.history.replaceState(window.history.state, '', address);
    }
    const { urlLaunchParams, getEncryptor, overrideDesign, loaderColor } = window.kelvoraAppParams ?? {};
    const mergeToken = takeMergeToken();
    return {
      urlLaunchParams: { ...launch, token, userId, ...urlLaunchParams, mergeToken },
      getEncryptor,
      overrideDesign,
      loaderColor,
    };
  },

  keepLaunch(params) {
    launch = params;
  },

  carryMergeToken(token) {
    try {
      window.sessionStorage.setItem(MERGE_TOKEN_KEY, token);
    } catch {
      // The storage is blocked: the single sign-on still signs in.
    }
  },

  getInjectedLesson: () => window.kelvoraInjectedData?.currentLesson,

  postToParent: (message, targetOrigin) => window.parent.postMessage(message, targetOrigin),

  close() {
    for (const getWindow of [() => window, () => window.parent, () => window.parent.window]) {
      try {
        getWindow().close();
      } catch {
        // A window of another origin need not obey.
      }
    }
  },

  onLeave(listener) {
    const subscription = new AbortController();
    const { signal } = subscription;
    window.addEventListener('pagehide', listener, { signal });
    // Earlier than "pagehide" where the browser raises it, which gives a write the time to commit.
    window.addEventListener('beforeunload', () => listener(), { signal });
    document.addEventListener('visibilitychange', () => document.visibilityState === 'hidden' && listener(), {
      signal,
    });
    return () => subscription.abort();
  },

  onEnd(listener) {
    const subscription = new AbortController();
    // The earlier one gives a write the time to commit, but not every browser raises it.
    for (const type of ['beforeunload', 'pagehide']) {
      window.addEventListener(type, () => listener(), { signal: subscription.signal });
    }
    return () => subscription.abort();
  },
} satisfies HostPageService;

/** Every entry that the page adds to the history keeps it. */
let launch: UrlLaunchParams = {};

for (const change of ['pushState', 'replaceState'] as const) {
  const original = History.prototype[change];
  History.prototype[change] = function (state, ...rest) {
    original.call(this, launch.integrationType ? { ...state, launch } : state, ...rest);
  };
}

const MERGE_TOKEN_KEY = 'merge-token';

function takeMergeToken() {
  try {
    const token = window.sessionStorage.getItem(MERGE_TOKEN_KEY);
    window.sessionStorage.removeItem(MERGE_TOKEN_KEY);
    // The sign-on's last page leads here. An address that somebody has typed or pasted in its place has none before it.
    return (document.referrer && token) || undefined;
  } catch {
    return undefined;
  }
}
