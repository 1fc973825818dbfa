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
  readStart: refuse,
  download: refuse,
  upload,
  unzip: refuse,
} satisfies FileSystemService;

/** A connection that has gone silent must not hold up what waits behind it for ever. */
const TIMEOUT_MS = 10 * 60_000;

/** `fetch` does not tell how much of a body has been sent. */
async function upload(
  ...[address, url, headers, { onProgress, signal } = {}]: Parameters<FileSystemService['upload']>
) {
  const file = await (await fetch(address)).blob();
  const request = new XMLHttpRequest();
  request.open('PUT', url);
  request.timeout = TIMEOUT_MS;
  for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
  request.upload.onprogress = ({ loaded, total }) => {
    if (total > 0) onProgress?.(loaded / total);
  };
  return new Promise<{ status: number }>((resolve, reject) => {
    const fail = () => reject(new Error('The storage did not answer'));
    request.onload = () => resolve({ status: request.status });
    request.onerror = fail;
    request.ontimeout = fail;
    request.onabort = fail;
    signal?.addEventListener('abort', () => request.abort(), { once: true });
    if (signal?.aborted) fail();
    else request.send(file);
  });
}
