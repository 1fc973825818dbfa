import { isIE } from '../browser/isIE';
import type { StateStorageService } from './stateStorage';

const DATABASE = 'persistStore';
const ENTRIES = 'entries';

/** Kept open: a page that is being left can still start a transaction, but cannot wait for a connection. */
let database: IDBDatabase | undefined;

const indexedDbStorage: StateStorageService = {
  async read(key) {
    return settled((database ?? (await open())).transaction(ENTRIES).objectStore(ENTRIES).get(key));
  },

  async write(key, text) {
    const transaction = (database ?? (await open())).transaction(ENTRIES, 'readwrite');
    transaction.objectStore(ENTRIES).put(text, key);
    transaction.commit?.();
    return new Promise((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
    });
  },
};

const keyValueStorage: StateStorageService = {
  read: async (key) => localStorage.getItem(`persist:${key}`) ?? undefined,
  write: async (key, text) => localStorage.setItem(`persist:${key}`, text),
};

export const stateStorage = (isIE() ? keyValueStorage : indexedDbStorage) satisfies StateStorageService;

async function open() {
  const request = indexedDB.open(DATABASE);
  request.onupgradeneeded = () => request.result.createObjectStore(ENTRIES);
  const opened = await settled(request);
  opened.onclose = () => {
    database = undefined;
  };
  database = opened;
  return opened;
}

const settled = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
