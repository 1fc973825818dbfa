import { indexedDb } from './indexedDb';
import type { JoinTabs } from './tabs';

const PREFIX = 'tab:';

/** An entry's key is also the name of a lock, which its tab holds until the browser takes it back. */
export const joinTabs = (async () => {
  const { locks } = navigator;
  if (!locks || typeof BroadcastChannel === 'undefined') return undefined;

  const ownKey = PREFIX + crypto.randomUUID();
  const isLocked = await new Promise<boolean>((resolve) => {
    const holdForEver = () => new Promise(() => resolve(true));
    // A frame may be refused its locks.
    locks.request(ownKey, holdForEver).catch(() => resolve(false));
  });
  if (!isLocked) return undefined;
  const channel = new BroadcastChannel('tabs');

  return {
    write: (text) => (text === undefined ? indexedDb.remove(ownKey) : indexedDb.write(ownKey, text)),

    async listLeftBehind() {
      const keys = await indexedDb.keys();
      const { held = [] } = await locks.query();
      return keys.filter((key) => key.startsWith(PREFIX) && !held.some(({ name }) => name === key));
    },

    async takeOver(key, take) {
      await locks.request(key, { ifAvailable: true }, async (lock) => {
        const text = lock && (await indexedDb.read(key));
        if (!text) return;
        await take(text);
        await indexedDb.remove(key);
      });
    },

    tell: (news) => channel.postMessage(news),
    onNews: (listener) => channel.addEventListener('message', ({ data }) => listener(data)),
  };
}) satisfies JoinTabs;
