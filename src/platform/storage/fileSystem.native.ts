import { Directory, File, Paths } from 'expo-file-system';
import { createDownloadResumable, downloadAsync, FileSystemSessionType } from 'expo-file-system/legacy';
import { subscribe, unzip } from 'react-native-zip-archive';
import { getFilePathWithoutPrefix, getFilePathWithPrefix } from './filePaths';
import type { FileSystemService } from './fileSystem';

const START_LENGTH = 16;

export const fileSystem = {
  isAvailable: true,
  documentFolder: toPath(Paths.document),
  cacheFolder: toPath(Paths.cache),
  exists: async (path) => Paths.info(getFilePathWithPrefix(path)).exists,
  delete: async (path) => open(path).delete(),
  move: async (from, to) => open(from).move(new File(getFilePathWithPrefix(to))),
  list: async (folder) =>
    new Directory(getFilePathWithPrefix(folder))
      .list()
      .map((entry) => ({ name: entry.name, isFolder: entry instanceof Directory })),
  readStart,
  download,
  upload: (path, url, headers, { onProgress, signal } = {}) =>
    new File(getFilePathWithPrefix(path)).upload(url, {
      httpMethod: 'PUT',
      headers,
      // On android, a transfer goes on for as long as the system lets the process live.
      sessionType: 'background',
      signal,
      onProgress: ({ bytesSent, totalBytes }) => {
        if (totalBytes > 0) onProgress?.(bytesSent / totalBytes);
      },
    }),
  async unzip(archive, folder, nameCharset, onProgress) {
    const listening = subscribe(({ progress }) => onProgress?.(progress));
    await unzip(toDiskPath(archive), toDiskPath(folder), nameCharset).finally(() => listening.remove());
  },
} satisfies FileSystemService;

async function readStart(path: string) {
  const handle = new File(getFilePathWithPrefix(path)).open();
  try {
    return handle.readBytes(START_LENGTH);
  } finally {
    handle.close();
  }
}

/** Only the library's older functions tell the status and the headers of the answer. */
async function download(url: string, path: string, onProgress?: (fraction: number) => void) {
  const uri = getFilePathWithPrefix(path);
  new File(uri).parentDirectory.create({ intermediates: true, idempotent: true });
  // A background session of iOS never fails: one host that is out of reach would hold up the queue for days.
  const options = { sessionType: FileSystemSessionType.FOREGROUND };
  if (!onProgress) return downloadAsync(url, uri, options);

  const task = createDownloadResumable(url, uri, options, ({ totalBytesWritten, totalBytesExpectedToWrite }) => {
    if (totalBytesExpectedToWrite > 0) onProgress(totalBytesWritten / totalBytesExpectedToWrite);
  });
  try {
    return await task.downloadAsync();
  } finally {
    // Nothing else removes the task's listener.
    task.cancelAsync().catch(() => {});
  }
}

function toDiskPath(path: string) {
  return decodeURIComponent(getFilePathWithoutPrefix(path));
}

function toPath({ uri }: Directory) {
  return getFilePathWithoutPrefix(uri).replace(/\/$/, '');
}

function open(path: string) {
  const uri = getFilePathWithPrefix(path);
  return Paths.info(uri).isDirectory ? new Directory(uri) : new File(uri);
}
