import { Directory, File, Paths } from 'expo-file-system';
import type { StateStorageService } from './stateStorage';

// Files, because Android's key-value storage cannot read an entry above 2 MB.
const directory = () => new Directory(Paths.document, 'persistStore');
const entryFile = (key: string) => new File(directory(), `persist-${key}`);
const draftFile = (key: string) => new File(directory(), `persist-${key}.draft`);

export const stateStorage = {
  async read(key) {
    // Only a draft is left when the app died in the middle of the move.
    const file = [entryFile(key), draftFile(key)].find((candidate) => candidate.exists);
    return file?.text();
  },

  async write(key, text) {
    const draft = draftFile(key);
    draft.create({ intermediates: true, overwrite: true });
    draft.write(text);
    draft.moveSync(entryFile(key), { overwrite: true });
  },
} satisfies StateStorageService;
