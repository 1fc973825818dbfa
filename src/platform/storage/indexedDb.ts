const ENTRIES = 'entries';

/** Texts by key, in a database of the browser. Changes take effect in the order of their calls. */
function openEntries(name: string) {
  /** Kept open: a page that is being left can still start a transaction, but cannot wait for a connection. */
  let database: IDBDatabase | undefined;

  async function open() {
    const request = indexedDB.open(name);
    request.onupgradeneeded = () => request.result.createObjectStore(ENTRIES);
    const opened = await settled(request);
    opened.onclose = () => {
      database = undefined;
    };
    database = opened;
    return opened;
  }

  async function ask<Result>(question: (entries: IDBObjectStore) => IDBRequest<Result>) {
    return settled(question((database ?? (await open())).transaction(ENTRIES).objectStore(ENTRIES)));
  }

  async function change(apply: (entries: IDBObjectStore) => void) {
    const transaction = (database ?? (await open())).transaction(ENTRIES, 'readwrite');
    apply(transaction.objectStore(ENTRIES));
    transaction.commit?.();
    return new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
    });
  }

  return {
    read: async (key: string) => {
      const stored = await ask<string | readonly string[] | undefined>((entries) => entries.get(key));
      return typeof stored === 'object' ? stored.join('') : stored;
    },
    keys: async () => (await ask((entries) => entries.getAllKeys())).map(String),
    /** The parts are stored as they are: one letter beyond Latin-1 doubles the size of its part, not of megabytes. */
    write: (key: string, ...text: readonly string[]) => change((entries) => entries.put(text, key)),
    remove: (key: string) => change((entries) => entries.delete(key)),
  };
}

const settled = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

export const indexedDb = openEntries('persistStore');

/** In the other one, a small write by a page that is being left would wait behind megabytes, and be lost. */
export const tabEntries = openEntries('tabs');
