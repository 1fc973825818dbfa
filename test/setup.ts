import { randomBytes, randomUUID } from 'node:crypto';

declare const nodeNetwork: Record<string, unknown>;

for (const [name, value] of Object.entries(nodeNetwork)) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

// Device services, and nothing else, are replaced by small in-memory ones.
const mockCrypto = { randomUUID, getRandomBytes: randomBytes };
jest.mock('expo-crypto', () => mockCrypto);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('expo-audio', () => require('./platform/audio'));
jest.mock('#/platform/permissions', () => require('./platform/permissions'));
jest.mock('#/platform/crashReporter', () => require('./platform/crashReporter'));
jest.mock('#/platform/stateStorage', () => require('./platform/storages'));
jest.mock('#/platform/secureStorage', () => require('./platform/storages'));
jest.mock('#/platform/fileSystem', () => require('./platform/fileSystem'));
jest.mock('#/platform/sqlite', () => require('./platform/sqlite'));
jest.mock('#/platform/deviceLocale', () => require('./platform/deviceLocale'));
jest.mock('#/platform/backgroundAudio', () => ({ initTrackPlayer: async () => {} }));
