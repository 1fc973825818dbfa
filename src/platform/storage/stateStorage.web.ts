import { isIE } from '../browser/isIE';
import { indexedDb } from './indexedDb';
import type { StateStorageService } from './stateStorage';

const keyValueStorage: StateStorageService = {
  read: async (key) => localStorage.getItem(`persist:${key}`) ?? undefined,
  write: async (key, ...text) => localStorage.setItem(`persist:${key}`, text.join('')),
};

export const stateStorage = (isIE() ? keyValueStorage : indexedDb) satisfies StateStorageService;
