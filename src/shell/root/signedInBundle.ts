import { useEffect, useSyncExternalStore } from 'react';
import { browser } from '#/platform/browser/browser';
import { firstScreenShown } from '#/platform/firstScreen';

/**
 * The one place where the app's code is split: all that only a signed-in learner needs is behind this `import()`.
 * Nothing that is loaded before the login may import from it in any other way.
 */
const download = () => import('../logged/signedIn');

type Bundle = { readonly code?: Awaited<ReturnType<typeof download>>; readonly hasFailed?: boolean };

const RETRY_DELAY_MS = 5000;

let bundle: Bundle = {};
let loading: Promise<void> | undefined;
let retryTimer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

/** Downloads at once when the code `isNeeded`, else in the background, as soon as the first screen stands. */
export function useSignedInBundle(isNeeded: boolean) {
  useEffect(() => {
    if (isNeeded) loadSignedInBundle();
    else firstScreenShown.then(loadSignedInBundle);
  }, [isNeeded]);
  return useSyncExternalStore(subscribe, () => bundle);
}

/** Settles with the first try. After a failure it tries again by itself, until the code is there. */
export function loadSignedInBundle() {
  loading ??= load();
  return loading;
}

/** Also looks for an update: only a page that is loaded anew knows its files. */
export async function retrySignedInBundle() {
  await loadSignedInBundle();
  if (bundle.hasFailed) await browser?.reloadIfReplaced().catch(console.warn);
}

async function load() {
  clearTimeout(retryTimer);
  try {
    bundle = { code: await download() };
  } catch (error) {
    console.warn(error);
    bundle = { hasFailed: true };
    loading = undefined;
    retryTimer = setTimeout(loadSignedInBundle, RETRY_DELAY_MS);
  }
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
