import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { access, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { getFilePathWithoutPrefix } from '#/platform/storage/filePaths';
import type { FileSystemService } from '#/platform/storage/fileSystem';

// A real disk in the place of `fileSystem.ts`, for tests whose files are read by other programs:
// jest.mock('#/platform/storage/fileSystem', () => require('#test/platform/diskFileSystem'));

const device = mkdtempSync(path.join(tmpdir(), 'device-'));
const [documentFolder, cacheFolder] = [`${device}/documents`, `${device}/cache`];
for (const folder of [documentFolder, cacheFolder]) mkdirSync(folder);
afterAll(() => rmSync(device, { recursive: true }));

export const toDiskPath = (address: string) => decodeURIComponent(getFilePathWithoutPrefix(address));

const exists = (address: string) =>
  access(toDiskPath(address)).then(
    () => true,
    () => false,
  );

export const fileSystem = {
  isAvailable: true,
  documentFolder,
  cacheFolder,
  exists,
  delete: (address) => rm(toDiskPath(address), { recursive: true }),
  async move(from, to) {
    if (await exists(to)) throw new Error(`There is a file at ${to}`);
    await rename(toDiskPath(from), toDiskPath(to));
  },
  async list(folder) {
    const entries = await readdir(toDiskPath(folder), { withFileTypes: true });
    return entries.map((entry) => ({ name: entry.name, isFolder: entry.isDirectory() }));
  },
  readStart: async (address) => new Uint8Array(await readFile(toDiskPath(address))).subarray(0, 16),
  async download(url, address) {
    const answer = await fetch(url);
    await writeFile(toDiskPath(address), new Uint8Array(await answer.arrayBuffer()));
    return { status: answer.status, headers: Object.fromEntries(answer.headers) };
  },
  upload: async (address, url, headers) =>
    fetch(url, { method: 'PUT', headers, body: new Uint8Array(await readFile(toDiskPath(address))) }),
  unzip: () => Promise.reject(new Error('No test unpacks an archive on the disk')),
} satisfies FileSystemService;
