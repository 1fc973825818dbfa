/*
 * Runs the download loop and the fetching of single files against a test server, against a stubbed
 * `fileSystem.download`, and on fake timers. Tests of the loop queue addresses by storing a lesson
 * that carries them, start the loop, and then compare the records in the store's `offlineFiles`
 * with the paths in `disk`, since the two must agree. The loop never ends by itself, so it hangs
 * on `running`, which is closed after each test.
 */
import { waitFor } from '@testing-library/react-native';
import { lastValueFrom, Subscription } from 'rxjs';
import { getLocalPathFromState } from '#/models/offline/selectors';
import { fileSystem } from '#/platform/storage/fileSystem';
import { FETCH_ALL_PRIVATE_LESSONS, SAVE_LESSON_SHELL, UPDATE_ALLOWED_MAX_FILE_SIZE } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import type { AppStore } from '#/store/types';
import { lessonWithPictures } from '#test/offlineFiles';
import { beginnings, disk } from '#test/platform/fileSystem';
import { startSignedInApp } from '#test/testApp';
import { destroyAllOfflineFiles, downloadLessonMedias } from './actions';
import { startDownloadProcess } from './downloadProcess';
import { fetchFileWithoutDispatch, fetchSingleFile } from './fetchFile';

const PODCAST = '/media/podcasts/please-hold.mp3';

let running: Subscription;
beforeEach(() => {
  // A closed Subscription unsubscribes at once whatever is added to it, so one kept from the
  // previous test would stop the next loop as it starts.
  running = new Subscription();
});
afterEach(() => {
  running.unsubscribe();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const cacheOf = (store: AppStore) => store.getState().offlineFiles;
/**
 * Sorted, because the downloads of a batch run side by side and are recorded in the order in which
 * they finish.
 */
const recorded = (store: AppStore) => Object.keys(cacheOf(store).files).sort();

/**
 * Sets the limit, in megabytes, with the plain action and not with `updateAllowedMaxFileSize`, so
 * that no eviction starts here.
 */
function queue(store: AppStore, urls: readonly string[], { lessonId = 'lesson', limit = 100 } = {}) {
  store.dispatch({ type: UPDATE_ALLOWED_MAX_FILE_SIZE, size: limit });
  const results = [lessonWithPictures(lessonId, ...urls)];
  store.dispatch({ type: resolve(FETCH_ALL_PRIVATE_LESSONS), payload: { results } });
}

function startLoop(store: AppStore) {
  running.add(store.dispatch(startDownloadProcess()).subscribe());
}

describe('against the server', () => {
  async function start() {
    const { server, store } = await startSignedInApp();
    // Counting from 10 keeps the numbers at two digits: twelve addresses run from v=10 to v=21,
    // and sorting them as text leaves their order alone.
    const podcasts = (count: number) => Array.from({ length: count }, (_, i) => `${server.url}${PODCAST}?v=${i + 10}`);
    return { server, store, podcasts };
  }

  it('stores the queue ten files at a time, and gives up for good on what is missing or no medium', async () => {
    const { server, store, podcasts } = await start();
    const useless = [`${server.url}/media/lost.png`, `${server.url}/media/lessons/fire.svg`];
    queue(store, [...useless, ...podcasts(12)]);
    const counts = new Set<number>();
    store.subscribe(() => counts.add(recorded(store).length));

    startLoop(store);
    await waitFor(() => expect(recorded(store)).toEqual(podcasts(12)));

    const { files, filesInError, filesToDownload, cacheSizeUsed } = cacheOf(store);
    const megabytes = (await (await fetch(podcasts(1)[0]!)).arrayBuffer()).byteLength / 1e6;
    // The first batch of ten holds the two useless addresses and eight podcasts, the second the
    // other four. Both refusals are dispatched before the first batch is recorded, hence the 0. A
    // batch is recorded in one action, so no number in between shows up.
    expect([...counts]).toEqual([0, 8, 12]);
    expect(Object.keys(filesInError).sort()).toEqual(useless.sort());
    expect(filesToDownload).toEqual({});
    expect(files[podcasts(1)[0]!]).toMatchObject({ fileExtension: 'mp3', size: megabytes, ids: ['lesson'] });
    expect(cacheSizeUsed).toBeCloseTo(12 * megabytes);
    expect(new Set([...disk].map((path) => `file://${path}`))).toEqual(
      new Set(podcasts(12).map((url) => getLocalPathFromState(store.getState(), url))),
    );
  });

  it('fetches only the lesson that is opened when the cache has no room', async () => {
    const { store, podcasts } = await start();
    const [other, opened] = podcasts(2);
    queue(store, [other!], { lessonId: 'other', limit: 0 });
    queue(store, [opened!], { lessonId: 'opened', limit: 0 });
    // `downloadLessonMedias` looks the lesson up in the state and dispatches nothing if it is not
    // found.
    store.dispatch({ type: SAVE_LESSON_SHELL, lessons: { opened: lessonWithPictures('opened', opened!) } });
    store.dispatch(downloadLessonMedias('opened'));

    startLoop(store);
    await waitFor(() => expect(recorded(store)).toEqual([opened]));
    // The file is recorded and yet takes up none of the limit.
    expect(cacheOf(store).cacheSizeUsed).toBe(0);
  });

  it('keeps what has arrived of a batch that lost a connection, and tries the rest again', async () => {
    const { server, store, podcasts } = await start();
    server.trouble.on('/flaky', { drop: 'request', times: 2 });
    queue(store, [`${server.url}/api/flaky`, ...podcasts(2)]);

    startLoop(store);
    await waitFor(() => expect(recorded(store)).toEqual(podcasts(2)));
    expect(Object.keys(cacheOf(store).filesToDownload)).toEqual([`${server.url}/api/flaky`]);
    await waitFor(() => expect(cacheOf(store).filesToDownload).toEqual({}));
    // Two dropped requests, repeated after 250 and 500 ms, and a third that is answered. As the
    // disk still holds two files, that answer took the address off the queue without a copy.
    expect(server.trouble.requests).toHaveLength(3);
    expect(disk.size).toBe(2);
  });

  it('keeps files whose server is in trouble for the next start, and goes on with the others', async () => {
    const { server, store, podcasts } = await start();
    server.trouble.on('/busy', { status: 503 });
    const busy = Array.from({ length: 10 }, (_, index) => `${server.url}/api/busy/${index}`);
    queue(store, [...busy, ...podcasts(1)]);

    startLoop(store);
    await waitFor(() => expect(recorded(store)).toEqual(podcasts(1)));
    // A 503 sets the address's count to infinity, which is below no allowance, so it is skipped
    // but stays queued. The second batch asks for 10 + 10 entries and thus sees past the ten busy
    // ones to the podcast.
    expect(Object.keys(cacheOf(store).filesToDownload)).toEqual(busy);
    expect(server.trouble.requests).toHaveLength(10);
    expect(disk.size).toBe(1);
  });

  it('lets the others go before the addresses of a host that is gone', async () => {
    const { server, store, podcasts } = await start();
    server.trouble.on('/gone', { drop: 'request' });
    const gone = Array.from({ length: 12 }, (_, index) => `${server.url}/api/gone/${index}`);
    queue(store, [...gone, ...podcasts(11)]);

    startLoop(store);
    await waitFor(() => expect(recorded(store)).toEqual(podcasts(11)));
    // The first batch spends 10 requests on lost addresses. The second takes the two untried ones
    // and eight podcasts, the third the last three podcasts and seven repeats: 10 + 2 + 7 = 19.
    // Without the sorting, the same ten would fill batch after batch.
    expect(server.trouble.requests.length).toBeLessThan(30);
  });

  it('records a file that is fetched by itself as a priority file, and leaves a failure to the caller', async () => {
    const { server, store } = await start();
    const getProgress = jest.fn();
    const fetchOne = (path: string) =>
      lastValueFrom(
        store.dispatch(fetchSingleFile({ fileUrl: server.url + path, fileExtension: 'mp3', ids: [], getProgress })),
      );

    const file = await fetchOne(PODCAST);
    expect(cacheOf(store).files[file.fileUrl]).toMatchObject({ localFileName: file.localFileName, priority: true });
    expect(getProgress).toHaveBeenLastCalledWith(1);

    const before = cacheOf(store);
    await expect(fetchOne('/media/lost.zip')).rejects.toMatchObject({ error: 'Not found', code: 404 });
    // The same object, not just an equal one: the failure has dispatched nothing that changes the
    // cache.
    expect(cacheOf(store)).toBe(before);
  });
});

/**
 * Writes the file whatever the status is, so a refusal has something to clean up. It is written
 * only after `arrival`, which lets a test wipe the cache first.
 */
function answerWith(status: number, headers: Record<string, string> = {}, arrival?: Promise<unknown>) {
  return jest.spyOn(fileSystem, 'download').mockImplementation(async (_url, path) => {
    await arrival;
    disk.add(path);
    return { status, headers };
  });
}

describe('one answer', () => {
  const fetchAs = (fileExtension: string) =>
    lastValueFrom(fetchFileWithoutDispatch({ fileUrl: 'https://media.test/a', fileExtension, ids: [] }));

  // A type that maps to an extension beats the requested one, and without a type the requested one
  // stays. The last row would lead out of the folder, so the name is the bare id.
  it.each([
    ['jpg', 'image/png', '.png'],
    ['mp4', 'video/quicktime', '.mp4'],
    ['mp3', 'audio/mp4', '.m4a'],
    ['gif', undefined, '.gif'],
    ['zip', 'binary/octet-stream', '.zip'],
    ['', 'application/zip', '.zip'],
    ['/../../a', undefined, ''],
  ])('asked as "%s" and served as %s ends in "%s"', async (requested, type, ending) => {
    answerWith(200, type ? { 'Content-Type': type } : {});
    const { localFileName, size } = await fetchAs(requested);

    expect(localFileName.replace(/^[\da-f-]{36}/, '')).toBe(ending);
    expect([...disk]).toEqual([`/documents/offline/${localFileName}`]);
    expect(size).toBe(0);
  });

  // These types leave the format open, so the first bytes decide. A web page is refused even when
  // a zip was asked for, and docx is not an accepted extension, so its bytes are not even read.
  it.each([
    ['zip', 'application/octet-stream', 'PK\x03\x04', '.zip'],
    ['zip', 'application/x-zip', 'PK\x03\x04', '.zip'],
    ['mp4', 'application/octet-stream', '\0\0\0\x18ftypmp42', '.mp4'],
    ['jpg', 'Application/Octet-Stream; charset=binary', '\x89PNG', '.png'],
    ['zip', 'application/octet-stream', '<!doctype html>', undefined],
    ['docx', 'application/octet-stream', 'PK\x03\x04', undefined],
  ])('asked as "%s", served as %s and beginning with "%s" ends in "%s"', async (requested, type, start, ending) => {
    jest.spyOn(fileSystem, 'download').mockImplementation(async (_url, path) => {
      disk.add(path);
      beginnings.set(path, start);
      return { status: 200, headers: { 'content-type': type } };
    });
    const outcome = await fetchAs(requested).then(
      ({ localFileName }) => localFileName.slice(36),
      () => undefined,
    );
    expect([outcome, disk.size]).toEqual([ending, ending ? 1 : 0]);
  });

  // 404 stands for every final refusal, also for a 200 with an unusable type. 429 and 500 keep
  // their own code, by which the loop knows to leave the address queued.
  it.each([
    [200, 'image/webp', 404],
    [200, 'video/x-msvideo', 404],
    [200, 'text/html; charset=utf-8', 404],
    [403, undefined, 404],
    [429, 'text/html', 429],
    [500, undefined, 500],
  ])('with the status %s and the type %s fails with the code %s', async (status, type, code) => {
    answerWith(status, type ? { 'content-type': type } : {});
    await expect(fetchAs('jpg')).rejects.toMatchObject({ code });
    expect(disk.size).toBe(0);
  });
});

describe('over time', () => {
  beforeEach(() => void jest.useFakeTimers());

  it('looks at an empty queue again after five seconds', async () => {
    answerWith(200);
    const store = initStore();
    startLoop(store);
    queue(store, ['late']);

    await jest.advanceTimersByTimeAsync(4900);
    expect(recorded(store)).toEqual([]);
    await jest.advanceTimersByTimeAsync(1000);
    expect(recorded(store)).toEqual(['late']);
  });

  it('waits longer after each failed batch, and after thirty tries only what is new', async () => {
    const download = answerWith(200).mockImplementation(() => Promise.reject(new Error('No such host')));
    const store = initStore();
    queue(store, ['gone']);
    startLoop(store);

    // Tries fall at 0, 250, 750 and 1500 ms; this stops at 1499, just before the fourth.
    await jest.advanceTimersByTimeAsync(250 + 500 + 749);
    expect(download).toHaveBeenCalledTimes(3);
    await jest.advanceTimersByTimeAsync(10 * 60_000);
    expect(download).toHaveBeenCalledTimes(30);

    // Spying again returns the same mock, so its calls go on counting from 30.
    answerWith(200);
    queue(store, ['new']);
    await jest.advanceTimersByTimeAsync(10_000);
    expect(recorded(store)).toEqual(['new']);
    expect(download).toHaveBeenCalledTimes(31);
  });

  it('fetches a file again that a logout has deleted before its batch ended', async () => {
    // Only the first download, that of `slow`, takes a second. `quick` is on disk long before, but
    // gets no record until the batch ends.
    answerWith(200).mockImplementationOnce(async () => {
      await new Promise((arrive) => setTimeout(arrive, 1000));
      return { status: 404, headers: {} };
    });
    const store = initStore();
    queue(store, ['slow', 'quick']);
    startLoop(store);
    await jest.advanceTimersByTimeAsync(500);

    await lastValueFrom(store.dispatch(destroyAllOfflineFiles()));
    queue(store, ['quick']);
    await jest.advanceTimersByTimeAsync(2000);
    // `quick` is queued again when the batch ends, but its first copy is gone. Recording that copy
    // would leave a path to nothing, so it is dropped and fetched anew.
    expect([...disk].map((path) => `file://${path}`)).toEqual([getLocalPathFromState(store.getState(), 'quick')]);
  });

  it('keeps nothing of a batch that a logout has overtaken', async () => {
    // The reverse case: the file lands after the wipe, so it does exist, but its address is no
    // longer queued, and the copy is deleted instead of recorded.
    answerWith(200, {}, new Promise((arrive) => setTimeout(arrive, 1000)));
    const store = initStore();
    queue(store, ['private']);
    startLoop(store);

    await lastValueFrom(store.dispatch(destroyAllOfflineFiles()));
    await jest.advanceTimersByTimeAsync(2000);
    expect([recorded(store), [...disk]]).toEqual([[], []]);
  });
});
