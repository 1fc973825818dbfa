import { Directory, File, Paths } from 'expo-file-system';
import { getFilePathWithoutPrefix, getFilePathWithPrefix } from './filePaths';
import type { FileSystemService } from './fileSystem';

export const fileSystem = {
  isAvailable: true,
  documentFolder: toPath(Paths.document),
  cacheFolder: toPath(Paths.cache),
  exists: async (path) => Paths.info(getFilePathWithPrefix(path)).exists,
  delete: async (path) => open(path).delete(),
  move: async (from, to) => open(from).move(new File(getFilePathWithPrefix(to))),
} satisfies FileSystemService;

function toPath({ uri }: Directory) {
  return getFilePathWithoutPrefix(uri).replace(/\/$/, '');
}

function open(path: string) {
  const uri = getFilePathWithPrefix(path);
  return Paths.info(uri).isDirectory ? new Directory(uri) : new File(uri);
}
