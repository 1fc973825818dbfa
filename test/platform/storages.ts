import type { StateStorageService } from '#/platform/storage/stateStorage';

function memoryStorage() {
  const entries = new Map<string, string>();
  beforeEach(() => entries.clear());
  const service: StateStorageService = {
    read: async (key) => entries.get(key),
    write: async (key, ...text) => void entries.set(key, text.join('')),
  };
  return { ...service, entries };
}

export const stateStorage = memoryStorage();
export const secureStorage = memoryStorage();
