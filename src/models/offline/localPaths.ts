import { getFileNameFromUrl, getFilePathWithPrefixAndroid } from '#/platform/storage/filePaths';
import { fileSystem } from '#/platform/storage/fileSystem';
import type { OfflineFiles, UnzipData } from './offlineFile';

/** Holds every downloaded medium, one file for each address. `withoutMediaBackup.js` names it too. */
export const OFFLINE_FOLDER = `${fileSystem.documentFolder}/offline`;

/** Holds the unpacked SCORM packages. */
export const CACHE_DIR = fileSystem.cacheFolder;

/** Holds the PDF documents that have been opened. */
export const DOCUMENTS_FOLDER = `${CACHE_DIR}/documents`;

/** Without a local copy, show the remote address. */
export function getLocalPath(files: OfflineFiles | undefined, url: string | null | undefined): string | undefined {
  const name = url ? files?.[url]?.localFileName : undefined;
  return name ? `file://${OFFLINE_FOLDER}/${name}` : undefined;
}

export const hasLocalPath = (files: OfflineFiles | undefined, url: string | null | undefined) =>
  getLocalPath(files, url) !== undefined;

export const isValidImageLocalPath = (path: string | null | undefined) => /\.(jpe?g|png|gif)$/.test(path ?? '');

export const getUnzippedFolderLocalPath = ({ dir }: UnzipData) => `${CACHE_DIR}/${dir.replace(/^\//, '')}`;

/** Where a file of that name lies in the app's document folder, whatever folder a stored path names. */
export const getLocalFileUrlFromName = (nameOrPath: string) =>
  getFilePathWithPrefixAndroid(`${fileSystem.documentFolder}/${getFileNameFromUrl(nameOrPath)}`);

/** Where to show a file of an edited tip from. A browser knows its own recordings by a "blob:" address. */
export const getTipFileAddress = (nameOrAddress: string) =>
  /^(http|blob:|data:)/.test(nameOrAddress) ? nameOrAddress : getLocalFileUrlFromName(nameOrAddress);
