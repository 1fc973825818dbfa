import type { JoinTabs } from '#/platform/storage/tabs';

/** Off, the app restarts as a phone does. On, each launch is a tab of its own, and finds what the last one has left. */
export const browser = { isOn: false };

const entries = new Map<string, string>();
let living = 0;

beforeEach(() => {
  browser.isOn = false;
  entries.clear();
});

export const joinTabs = (async () => {
  if (!browser.isOn) return undefined;
  const tab = ++living;
  const ownKey = `tab:${tab}`;
  const isGone = () => tab !== living;

  return {
    async write(text) {
      if (isGone()) return;
      if (text === undefined) entries.delete(ownKey);
      else entries.set(ownKey, text);
    },
    listLeftBehind: async () => (isGone() ? [] : [...entries.keys()].filter((key) => key !== ownKey)),
    async takeOver(key, take) {
      const text = entries.get(key);
      const left = text && (await take(text));
      if (left) entries.set(key, left);
      else entries.delete(key);
    },
    isSeen: () => true,
    isAlone: async () => true,
    tell() {},
    onNews() {},
  };
}) satisfies JoinTabs;
