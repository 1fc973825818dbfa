import { getFilePathWithoutPrefix } from '#/platform/storage/filePaths';
import type { FileSystemService } from '#/platform/storage/fileSystem';

/** The files on the device, by their paths without "file://". A folder exists while it holds a file. */
export const disk = new Set<string>();

/** Files that cannot be deleted, nor can the folders around them. */
export const lockedFiles = new Set<string>();

/** How files begin, by their paths. */
export const beginnings = new Map<string, string>();

/** What the archives on the disk hold, by their paths. Any other file fails to unpack. */
export const archives = new Map<string, { readonly entries: readonly string[]; readonly nameCharset?: string }>();

beforeEach(() => {
  archives.clear();
  beginnings.clear();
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
  async list(folder) {
    const below = filesAt(folder).map((file) => file.slice(getFilePathWithoutPrefix(folder).length + 1).split('/'));
    if (below.length === 0) throw new Error(`Cannot list ${folder}`);
    const entries = new Map(below.map(([name, ...rest]) => [decodeURIComponent(name!), rest.length > 0]));
    return [...entries].map(([name, isFolder]) => ({ name, isFolder }));
  },
  readStart: async (path) => Buffer.from(beginnings.get(getFilePathWithoutPrefix(path)) ?? '', 'latin1'),
  async download(url, path, onProgress) {
    disk.add(getFilePathWithoutPrefix(path));
    const answer = await fetch(url);
    await answer.arrayBuffer();
    onProgress?.(1);
    return { status: answer.status, headers: Object.fromEntries(answer.headers) };
  },
  async upload(path, url, headers, { onProgress, signal } = {}) {
    if (filesAt(path).length === 0) throw new Error(`Cannot read ${path}`);
    const answer = await fetch(url, { method: 'PUT', headers, body: path, signal });
    onProgress?.(1);
    return answer;
  },
  async unzip(path, folder, nameCharset) {
    const archive = archives.get(getFilePathWithoutPrefix(path));
    if (!archive || archive.nameCharset !== nameCharset) throw new Error(`Cannot unpack ${path}`);
    for (const entry of archive.entries) disk.add(`${getFilePathWithoutPrefix(folder)}/${encodeURI(entry)}`);
  },
} satisfies FileSystemService;
