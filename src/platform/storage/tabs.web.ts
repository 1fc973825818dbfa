import { createClientId } from '#/models/ids';
import { tabEntries } from './indexedDb';
import type { JoinTabs } from './tabs';

const PREFIX = 'tab:';

/** An entry's key is also the name of a lock, which its tab holds until the browser takes it back. */
export const joinTabs = (async () => {
  const { locks } = navigator;
  if (!locks || typeof BroadcastChannel === 'undefined') return undefined;

  const ownKey = PREFIX + createClientId();
  const isLocked = await new Promise<boolean>((resolve) => {
    const holdForEver = () => new Promise(() => resolve(true));
    // A frame may be refused its locks.
    locks.request(ownKey, holdForEver).catch(() => resolve(false));
  });
  if (!isLocked) return undefined;
  const channel = new BroadcastChannel('tabs');

  async function listLiving() {
    const { held = [] } = await locks.query();
    return held.flatMap(({ name }) => (name?.startsWith(PREFIX) ? [name] : []));
  }

  return {
    write: (text) => (text === undefined ? tabEntries.remove(ownKey) : tabEntries.write(ownKey, text)),

    async listLeftBehind() {
      const keys = await tabEntries.keys();
      const living = await listLiving();
      return keys.filter((key) => key.startsWith(PREFIX) && !living.includes(key));
    },

    async takeOver(key, take) {
      await locks.request(key, { ifAvailable: true }, async (lock) => {
        const text = lock && (await tabEntries.read(key));
        if (!text) return;
        const left = await take(text);
        if (!left) await tabEntries.remove(key);
        else if (left !== text) await tabEntries.write(key, left);
      });
    },

    isSeen: () => document.visibilityState === 'visible',

    isAlone: async () => (await listLiving()).every((key) => key === ownKey),

    tell: (news) => channel.postMessage(news),
    onNews: (listener) => channel.addEventListener('message', ({ data }) => listener(data)),
  };
}) satisfies JoinTabs;
