import { Directory, File, Paths } from 'expo-file-system';
import { writeAsStringAsync } from 'expo-file-system/legacy';
import type { StateStorageService } from './stateStorage';

// Files, because Android's key-value storage cannot read an entry above 2 MB.
const directory = () => new Directory(Paths.document, 'persistStore');
const entryFile = (key: string) => new File(directory(), `persist-${key}`);
const draftFile = (key: string) => new File(directory(), `persist-${key}.draft`);

let lastWrite: Promise<unknown> = Promise.resolve();

export const stateStorage = {
  async read(key) {
    await lastWrite;
    // Only a draft is left when the app died in the middle of the move.
    const file = [entryFile(key), draftFile(key)].find((candidate) => candidate.exists);
    return file?.text();
  },

  write(key, ...text) {
    const write = lastWrite.then(() => replaceEntry(key, text.join('')));
    lastWrite = write.catch(() => undefined);
    return write;
  },
} satisfies StateStorageService;

async function replaceEntry(key: string, text: string) {
  const entry = entryFile(key);
  const leftover = draftFile(key);
  // It is the only copy, and must outlast a write that fails.
  if (leftover.exists && !entry.exists) leftover.moveSync(entry);
  const draft = draftFile(key);
  draft.create({ intermediates: true, overwrite: true });
  // `File.write` would hold up the JavaScript thread until megabytes are on the disk.
  await writeAsStringAsync(draft.uri, text);
  draft.moveSync(entry, { overwrite: true });
}
