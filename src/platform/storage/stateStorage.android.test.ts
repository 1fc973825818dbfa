import type { StateStorageService } from './stateStorage';

const mockFiles = new Map<string, string>();
const mockWrite = jest.fn();

// Only what does not hold up the JavaScript thread is here: `File.write` does.
jest.mock('expo-file-system/legacy', () => ({ writeAsStringAsync: (...args: unknown[]) => mockWrite(...args) }));
jest.mock('expo-file-system', () => ({
  Paths: {},
  Directory: class {},
  File: class {
    uri: string;
    constructor(_folder: unknown, name: string) {
      this.uri = name;
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    create = () => mockFiles.set(this.uri, '');
    text = async () => mockFiles.get(this.uri);
    moveSync({ uri }: { uri: string }) {
      mockFiles.set(uri, mockFiles.get(this.uri)!);
      mockFiles.delete(this.uri);
      this.uri = uri;
    }
  },
}));

const { stateStorage } = jest.requireActual<{ stateStorage: StateStorageService }>('./stateStorage');

test('writes leave the JavaScript thread, keep their order, and a failed one costs only itself', async () => {
  mockWrite.mockImplementation(async (uri: string, text: string) => {
    await new Promise((resolve) => setTimeout(resolve, text === 'slow' ? 30 : 0));
    if (text === 'too large') throw new Error('The disk is full');
    mockFiles.set(uri, text);
  });

  const writes = Promise.allSettled(
    ['slow', 'too large', 'last', 'too large'].map((text) => stateStorage.write('root', text)),
  );

  expect(await stateStorage.read('root')).toBe('last');
  expect((await writes).map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled', 'rejected']);
});

test('a copy that an interrupted move has left outlasts a write that fails', async () => {
  mockFiles.clear();
  mockFiles.set('persist-root.draft', 'kept');
  mockWrite.mockRejectedValueOnce(new Error('The disk is full'));

  await expect(stateStorage.write('root', 'next')).rejects.toThrow();
  expect(await stateStorage.read('root')).toBe('kept');
});
