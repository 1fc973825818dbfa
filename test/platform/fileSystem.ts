import { getFilePathWithoutPrefix } from '#/platform/filePaths';
import type { FileSystemService } from '#/platform/fileSystem';

/** The files on the device, by their paths without "file://". A folder exists while it holds a file. */
export const disk = new Set<string>();

/** Files that cannot be deleted, nor can the folders around them. */
export const lockedFiles = new Set<string>();

beforeEach(() => {
  disk.clear();
  lockedFiles.clear();
});

function filesAt(path: string) {
  const bare = getFilePathWithoutPrefix(path);
  return [...disk].filter((file) => file === bare || file.startsWith(`${bare}/`));
}

export const fileSystem = {
  isAvailable: true,
  documentFolder: '/documents',
  cacheFolder: '/cache',
  exists: async (path) => filesAt(path).length > 0,
  async delete(path) {
    const files = filesAt(path);
    if (files.length === 0 || files.some((file) => lockedFiles.has(file))) throw new Error(`Cannot delete ${path}`);
    for (const file of files) disk.delete(file);
  },
  async move(from, to) {
    if (!disk.delete(getFilePathWithoutPrefix(from))) throw new Error(`Cannot move ${from}`);
    disk.add(getFilePathWithoutPrefix(to));
  },
} satisfies FileSystemService;
