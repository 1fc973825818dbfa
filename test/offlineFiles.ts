/*
 * Stands in for downloads in tests: it puts files on the fake disk and reports them to the store
 * under matching names, both derived from the URL.
 */
import { OFFLINE_FOLDER } from '#/models/offline/localPaths';
import type { DownloadedFile } from '#/models/offline/offlineFile';
import { FETCH_FILES } from '#/store/ActionTypes';
import { resolve } from '#/store/requestActions';
import type { AppStore } from '#/store/types';
import { disk } from './platform/fileSystem';

type Download = Partial<DownloadedFile> & { readonly fileUrl: string };

/** Does what the end of a batch of downloads does: the files are on the disk, and the store is told. */
export function finishDownloads(store: AppStore, downloads: readonly Download[]) {
  // On disk first, so that whatever reacts to the action already finds the files.
  for (const { fileUrl } of downloads) disk.add(pathOnDisk(fileUrl));
  // The caller's fields come last and win over these defaults, but the path on disk follows
  // `fileUrl` alone.
  const payload = downloads.map((download) => ({
    localFileName: nameOf(download.fileUrl),
    fileExtension: 'jpg',
    size: 1,
    ids: [],
    ...download,
  }));
  store.dispatch({ type: resolve(FETCH_FILES), payload });
}

export const pathOnDisk = (url: string) => `${OFFLINE_FOLDER}/${nameOf(url)}`;

export const lessonWithPictures = (_id: string, ...urls: string[]) => ({
  _id,
  images: urls.map((url) => ({ type: 'site', url })),
});

/**
 * Encoding turns each slash into %2F, so "a/b" gives the single file name "a%2Fb.jpg" and no
 * folders.
 */
const nameOf = (url: string) => `${encodeURIComponent(url)}.jpg`;
