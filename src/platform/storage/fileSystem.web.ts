import { dataURLtoFile } from '#/models/helpers/dataURLtoFile';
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
  upload,
  unzip: refuse,
} satisfies FileSystemService;

/** `fetch` does not tell how much of a body has been sent. */
async function upload(
  ...[dataUrl, url, headers, { onProgress, signal } = {}]: Parameters<FileSystemService['upload']>
) {
  const file = dataURLtoFile(dataUrl);
  const request = new XMLHttpRequest();
  request.open('PUT', url);
  for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
  request.upload.onprogress = ({ loaded, total }) => {
    if (total > 0) onProgress?.(loaded / total);
  };
  return new Promise<{ status: number }>((resolve, reject) => {
    const fail = () => reject(new Error('The storage did not answer'));
    request.onload = () => resolve({ status: request.status });
    request.onerror = fail;
    request.onabort = fail;
    signal?.addEventListener('abort', () => request.abort(), { once: true });
    if (signal?.aborted) fail();
    else request.send(file);
  });
}
