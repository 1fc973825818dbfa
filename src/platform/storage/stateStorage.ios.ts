import AsyncStorage from '@react-native-async-storage/async-storage';
import type { StateStorageService } from './stateStorage';

export const stateStorage = {
  read: async (key) => (await AsyncStorage.getItem(`persist:${key}`)) ?? undefined,
  write: (key, ...text) => AsyncStorage.setItem(`persist:${key}`, text.join('')),
} satisfies StateStorageService;
