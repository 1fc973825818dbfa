import type { FileSystemService } from './fileSystem';

const refuse = () => Promise.reject(new Error('A browser has no file system'));

export const fileSystem = {
  isAvailable: false,
  documentFolder: '',
  cacheFolder: '',
  exists: async () => false,
  delete: refuse,
  move: refuse,
  list: refuse,
  download: refuse,
  upload: refuse,
  unzip: refuse,
} satisfies FileSystemService;
