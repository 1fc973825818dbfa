import { lastValueFrom } from 'rxjs';
import { FILE_UNZIPPED, UPDATE_ALLOWED_MAX_FILE_SIZE } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import type { AppStore } from '#/store/types';
import { finishDownloads, pathOnDisk } from '#test/offlineFiles';
import { crashReports } from '#test/platform/crashReporter';
import { disk, lockedFiles } from '#test/platform/fileSystem';
import {
  deleteAllSCORMFiles,
  destroyAllOfflineFiles,
  eraseOfflineFile,
  removeFilesFromDisk,
  removeScormDataFromDiskAndState,
} from './actions';
import { removePriorityFromFilesWithId, updateAllowedMaxFileSize } from './eviction';

function storeWith(sizes: Record<string, number>) {
  const store = initStore();
  finishDownloads(
    store,
    Object.entries(sizes).map(([fileUrl, size]) => ({ fileUrl, size })),
  );
  return store;
}

const recorded = (store: AppStore) => Object.keys(store.getState().offlineFiles.files);
const localPath = (url: string) => `file://${pathOnDisk(url)}`;

it('removes what it can from the disk, and counts a missing file as removed', async () => {
  const store = storeWith({ present: 1, missing: 1, locked: 1 });
  disk.delete(pathOnDisk('missing'));
  lockedFiles.add(pathOnDisk('locked'));

  const removed = await lastValueFrom(store.dispatch(removeFilesFromDisk(['present', 'missing', 'locked', 'unknown'])));
  expect(removed.sort()).toEqual([localPath('missing'), localPath('present')]);
  expect([...disk]).toEqual([pathOnDisk('locked')]);
});

it('erases a broken copy for good, and keeps the record of one that cannot be deleted', async () => {
  const store = storeWith({ broken: 2, locked: 1 });
  lockedFiles.add(pathOnDisk('locked'));

  await lastValueFrom(store.dispatch(eraseOfflineFile('broken')));
  await expect(lastValueFrom(store.dispatch(eraseOfflineFile('locked')))).rejects.toThrow();

  expect(recorded(store)).toEqual(['locked']);
  expect(store.getState().offlineFiles.filesInError).toEqual({ broken: true });
});

it('forgets the whole cache only once its folder is gone', async () => {
  const store = storeWith({ picture: 1 });
  lockedFiles.add(pathOnDisk('picture'));
  await expect(lastValueFrom(store.dispatch(destroyAllOfflineFiles()))).rejects.toThrow();
  expect(recorded(store)).toEqual(['picture']);

  lockedFiles.clear();
  await lastValueFrom(store.dispatch(destroyAllOfflineFiles()));
  expect([recorded(store), [...disk]]).toEqual([[], []]);
});

describe('SCORM packages', () => {
  function unpack(store: AppStore, url: string, dir = `/lesson/${url}`) {
    disk.add(`/cache/lesson/${url}/index.html`);
    store.dispatch({ type: FILE_UNZIPPED, zipPath: localPath(url), dir });
  }

  it('are deleted one by one or all at once, past one that fails', async () => {
    const store = storeWith({ a: 1, b: 1, c: 1, picture: 1 });
    for (const url of 'abc') unpack(store, url);
    lockedFiles.add(pathOnDisk('b'));

    await lastValueFrom(store.dispatch(removeScormDataFromDiskAndState('a')));
    expect(Object.keys(store.getState().files.unzippedDirs)).toEqual([localPath('b'), localPath('c')]);

    await expect(lastValueFrom(store.dispatch(deleteAllSCORMFiles()))).rejects.toThrow();
    expect([...disk]).toEqual([pathOnDisk('b'), pathOnDisk('picture')]);
    expect(Object.keys(store.getState().files.unzippedDirs)).toEqual([localPath('b')]);
    expect(crashReports).toHaveLength(1);
  });

  it('go with the rest at a logout', async () => {
    const store = storeWith({ a: 1 });
    unpack(store, 'a');
    await lastValueFrom(store.dispatch(destroyAllOfflineFiles()));
    expect([...disk]).toEqual([]);
  });

  it.each(['/../documents', '/%2e%2E/documents'])('never take the folder %s with them', async (dir) => {
    const store = storeWith({ a: 1 });
    unpack(store, 'a', dir);
    disk.add(`/cache${dir}/state.json`);

    await lastValueFrom(store.dispatch(deleteAllSCORMFiles()));
    expect(disk).toContain(`/cache${dir}/state.json`);
  });
});

it('evicts the largest files when the limit is lowered, but for one that cannot be deleted', async () => {
  const store = storeWith({ small: 10, locked: 200, largest: 300, medium: 150 });
  lockedFiles.add(pathOnDisk('locked'));

  store.dispatch(updateAllowedMaxFileSize(100));
  await new Promise((done) => setTimeout(done));

  expect(recorded(store)).toEqual(['small', 'locked', 'medium']);
  expect(Object.keys(store.getState().offlineFiles.filesToDownload)).toEqual(['largest']);
  expect(store.getState().offlineFiles.cacheSizeUsed).toBe(360);
});

it.each([
  [120, { 20: false }],
  [200, { 5: true, 10: true, 20: true }],
])('at the end of a lesson, with %s MB of 100 used, its files stay with the priorities %j', async (used, expected) => {
  const store = storeWith({ others: used });
  store.dispatch({ type: UPDATE_ALLOWED_MAX_FILE_SIZE, size: 100 });
  finishDownloads(
    store,
    [20, 5, 10].map((size) => ({ fileUrl: String(size), size, priority: true, ids: ['lesson'] })),
  );

  await lastValueFrom(store.dispatch(removePriorityFromFilesWithId('lesson')));

  const { others: _, ...files } = store.getState().offlineFiles.files;
  expect(Object.fromEntries(Object.values(files).map(({ size, priority }) => [size, priority]))).toEqual(expected);
  expect(store.getState().offlineFiles.priorityFilesToDownload).toEqual({});
});
