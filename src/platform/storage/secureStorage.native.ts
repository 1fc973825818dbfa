import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItemAsync, setItem } from 'expo-secure-store';
import type { SecureStorageService } from './secureStorage';

// Readable behind a locked screen, where a podcast may keep the app running.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStorage = {
  read: async (key) => (await getItemAsync(key, options)) ?? undefined,
  write: async (key, text) => setItem(key, text, options),
} satisfies SecureStorageService;
