import { createHash, randomBytes } from 'node:crypto';
import { configure } from '@testing-library/react-native';

declare const nodeNetwork: Record<string, unknown>;

for (const [name, value] of Object.entries(nodeNetwork)) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

// For what never comes. A busy machine needs long for what does, and no test is timed.
configure({ asyncUtilTimeout: 60_000 });

// It takes seconds to compile, and the libraries first ask for it in the middle of a test.
require('react-native/Libraries/Renderer/shims/ReactNative');

// Device services, and nothing else, are replaced by small in-memory ones.
const mockCrypto = {
  CryptoDigestAlgorithm: { SHA256: 'sha256' },
  digestStringAsync: async (algorithm: string, text: string) => createHash(algorithm).update(text).digest('hex'),
  getRandomBytes: randomBytes,
};
jest.mock('expo-crypto', () => mockCrypto);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('expo-clipboard', () => require('./platform/clipboard'));
jest.mock('expo-audio', () => require('./platform/audio'));
jest.mock('@react-native-community/datetimepicker', () => require('./platform/datePicker'));
jest.mock('#/platform/system/permissions', () => require('./platform/permissions'));
jest.mock('#/platform/pictures/imagePicker', () => require('./platform/imagePicker'));
jest.mock('#/platform/reporting/crashReporter', () => require('./platform/crashReporter'));
jest.mock('#/platform/storage/stateStorage', () => require('./platform/storages'));
jest.mock('#/platform/storage/secureStorage', () => require('./platform/storages'));
jest.mock('#/platform/storage/tabs', () => require('./platform/tabs'));
jest.mock('#/platform/storage/fileSystem', () => require('./platform/fileSystem'));
jest.mock('#/platform/storage/sqlite', () => require('./platform/sqlite'));
jest.mock('#/platform/system/deviceLocale', () => require('./platform/deviceLocale'));
jest.mock('#/platform/audio/backgroundAudio', () => ({ initTrackPlayer: async () => {} }));
jest.mock('#/platform/video/VideoView', () => require('./platform/videoView'));
jest.mock('#/platform/video/videoTools', () => require('./platform/videoTools'));
jest.mock('#/platform/camera/VideoCamera', () => require('./platform/videoCamera'));
jest.mock('#/platform/pictures/videoPicker', () => require('./platform/videoPicker'));
jest.mock('#/platform/camera/CodeCamera', () => require('./platform/codeCamera'));
jest.mock('#/platform/calendar/calendar', () => require('./platform/calendar'));
jest.mock('#/platform/system/keepAwake', () => require('./platform/keepAwake'));
jest.mock('#/platform/push/pushMessages', () => require('./platform/pushMessages'));
jest.mock('expo-sharing', () => require('./platform/sharing'));
jest.mock('#/platform/sign-in/googleSignIn', () => ({ googleSignIn: jest.fn() }));
jest.mock('react-native-webview', () => require('./platform/webView'));
jest.mock('#/platform/web-view/cookies', () => ({ clearCookies: jest.fn() }));
jest.mock('#/platform/documents/localServer', () => require('./platform/localServer'));
jest.mock('#/platform/documents/PdfView', () => ({ PdfView: 'PdfView', canShowPdf: true }));
