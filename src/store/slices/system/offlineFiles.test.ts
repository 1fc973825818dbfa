/*
 * Checks the offline file cache through a complete store: lessons come in, files finish, fail or
 * are evicted, and the selectors tell what to fetch next. The cases cover the order of the queues,
 * what counts against the size limit, which lessons belong to a file, and when the state must stay
 * the same object.
 */
import type { Lesson } from '#/models/lessons/lesson';
import { getDownloadFilesProgress, getLocalPathFromState, getNextFilesToDownload } from '#/models/offline/selectors';
import {
  DOWNLOAD_LESSON_MEDIAS,
  FETCH_ALL_PRIVATE_LESSONS,
  FETCH_FILE,
  LOGOUT,
  PUT_OFFLINE_FILE_TO_DOWNLOAD_LIST,
  UPDATE_ALLOWED_MAX_FILE_SIZE,
  UPDATE_FILE_PRIORITY,
} from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { reject, resolve } from '#/store/requestActions';
import { finishDownloads, lessonWithPictures } from '#test/offlineFiles';

/**
 * Each call creates its own store, so the cases share no state. `cache` and `next` are functions
 * because they have to read the state anew after each dispatch.
 */
function setUp(limit = 100) {
  const store = initStore();
  store.dispatch({ type: UPDATE_ALLOWED_MAX_FILE_SIZE, size: limit });
  return {
    store,
    cache: () => store.getState().offlineFiles,
    next: () => getNextFilesToDownload(store.getState(), 10).map(({ fileUrl }) => fileUrl),
    receive: (...results: Lesson[]) =>
      store.dispatch({ type: resolve(FETCH_ALL_PRIVATE_LESSONS), payload: { results } }),
    open: (lesson: Lesson) => store.dispatch({ type: DOWNLOAD_LESSON_MEDIAS, payload: lesson }),
  };
}

it('fetches the lesson that is opened first, and only that one when the cache is full', () => {
  const { store, next, receive, open } = setUp();
  const lessons = [lessonWithPictures('first', 'a'), lessonWithPictures('second', 'b')];
  receive(...lessons);
  // Opening the second lesson moves `b` ahead of `a`, and receiving both lessons again must not
  // undo that.
  open(lessons[1]!);
  receive(...lessons);
  expect(next()).toEqual(['b', 'a']);

  // With no room left, the ordinary file `a` is held back while `b` is still fetched. Progress is
  // expected to be 100 although neither file has arrived.
  store.dispatch({ type: UPDATE_ALLOWED_MAX_FILE_SIZE, size: 0 });
  expect(next()).toEqual(['b']);
  expect(getDownloadFilesProgress(store.getState())).toBe(100);
});

it('counts ordinary files against the limit, once each, and priority files never', () => {
  const { store, cache, next, receive, open } = setUp();
  receive(lessonWithPictures('lesson', 'ordinary', 'waiting'));
  open(lessonWithPictures('lesson', 'queued first'));
  finishDownloads(store, [
    { fileUrl: 'ordinary', size: 2 },
    { fileUrl: 'queued first', size: 30 },
    { fileUrl: 'package', size: 40, priority: true },
  ]);
  // The same file arrives again with size 3, which replaces the earlier 2 instead of adding up to
  // 5. The 30 and the 40 belong to priority files and are left out, so 3 is the total, even after
  // the logout.
  finishDownloads(store, [{ fileUrl: 'ordinary', size: 3 }]);
  store.dispatch({ type: LOGOUT });

  expect(cache().cacheSizeUsed).toBe(3);
  expect(next()).toEqual(['waiting']);
  // The value matches three fetched files out of four, with `waiting` still to come.
  expect(getDownloadFilesProgress(store.getState())).toBe(75);
  expect(getLocalPathFromState(store.getState(), 'ordinary')).toBe('file:///documents/offline/ordinary.jpg');
  expect(getLocalPathFromState(store.getState(), 'waiting')).toBeUndefined();
});

it('counts a file exactly while it has no priority', () => {
  const { store, cache, receive, open } = setUp();
  const lesson = lessonWithPictures('lesson', 'video');
  finishDownloads(store, [
    { fileUrl: 'video', size: 30 },
    { fileUrl: 'other', size: 2 },
  ]);

  // Opening the lesson gives `video` priority, so its 30 leaves the total of 32.
  open(lesson);
  expect(cache().cacheSizeUsed).toBe(2);
  // `video` is listed twice but is added back once, and `other`, which already counted, is not
  // added again: 2 + 30 = 32.
  store.dispatch({ type: UPDATE_FILE_PRIORITY, payload: ['video', 'video', 'other'], newPriority: false });
  expect(cache().cacheSizeUsed).toBe(32);
  open(lesson);
  receive(lesson);
  expect(cache().cacheSizeUsed).toBe(32);
});

it('knows every lesson that uses a file, whenever it learns of them', () => {
  const { store, cache, receive } = setUp();
  receive(lessonWithPictures('one', 'shared'), lessonWithPictures('two', 'shared'));
  // This lesson arrives after the first two but is not among the `ids` that the finished download
  // reports. It must not be lost when that list is stored.
  receive(lessonWithPictures('while fetching', 'shared'));
  finishDownloads(store, [{ fileUrl: 'shared', ids: ['one', 'two'] }]);
  receive(lessonWithPictures('later', 'shared'));

  expect(cache().files.shared?.ids).toEqual(['one', 'two', 'while fetching', 'later']);
});

it('is untouched by lessons that bring nothing new', () => {
  const { store, cache, receive } = setUp();
  // Builds new lessons on each call, so the `toBe` below cannot pass merely because the same
  // objects came in. One file is fetched and the other still waits, which covers both situations.
  const lessons = () => [lessonWithPictures('one', 'a', 'b'), lessonWithPictures('two', 'b')];
  receive(...lessons());
  finishDownloads(store, [{ fileUrl: 'a' }]);
  const before = cache();
  receive(...lessons());

  expect(cache()).toBe(before);
});

it('never queues again what the server lacks', () => {
  const { store, next, receive, open } = setUp();
  receive(lessonWithPictures('lesson', 'lost'));
  // After this failure even opening the lesson, which otherwise puts its files first, must not
  // queue the file.
  store.dispatch({ type: reject(FETCH_FILE), payload: { url: 'lost' } });
  open(lessonWithPictures('lesson', 'lost'));

  expect(next()).toEqual([]);
});

it('puts an evicted file back into the queue that it came from', () => {
  const { store, cache, next } = setUp();
  finishDownloads(store, [{ fileUrl: 'ordinary' }, { fileUrl: 'priority', priority: true }, { fileUrl: 'kept' }]);
  // `priority` returns to the front although it is listed second, and `unknown` is not queued at
  // all. Only `kept` still counts, which leaves a total of 1.
  store.dispatch({ type: PUT_OFFLINE_FILE_TO_DOWNLOAD_LIST, payload: ['ordinary', 'priority', 'unknown'] });

  expect(next()).toEqual(['priority', 'ordinary']);
  expect(cache().cacheSizeUsed).toBe(1);
});
