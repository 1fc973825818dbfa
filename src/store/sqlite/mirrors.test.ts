/*
 * Checks both SQLite mirrors through whole stores: one store writes, a second one is started over
 * the same databases, and its state is compared with the first. Writes are not awaited by the
 * store, so the tests wait for an idle disk before they read a result. Tests of a race start a
 * read without awaiting it and dispatch another action before it ends.
 */
import { lastValueFrom } from 'rxjs';
import {
  CLEAN_ALL_OFFLINE_DATA,
  FETCH_FILE,
  LOGOUT,
  PERSIST_CHAPTERS,
  PULL_INITIAL_LESSON_FROM_DB,
  PULL_LESSONS_FROM_DB,
  REMOVE_OFFLINE_FILE_DEFINITLY,
  REMOVE_OFFLINE_FILES,
  SAVE_CHAPTERS,
  UPDATE_FILE_PRIORITY,
} from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { REHYDRATE } from '#/store/rehydrate';
import { reject } from '#/store/requestActions';
import type { AppStore } from '#/store/types';
import { finishDownloads, lessonWithPictures } from '#test/offlineFiles';
import { sqlite } from '#test/platform/sqlite';
import { restoreFromSqlite } from './mirrors';

const FILES_DATABASE = 'kelvora-training-offlinefiles-table.db';
const CHAPTERS_DATABASE = 'kelvora-training-lesson-table.db';

// Once its engine is loaded, the SQLite of the tests needs no timer: all its work is done before the next one fires.
beforeAll(() => sqlite.open('warm-up'));
/**
 * The timer has no delay; it only lets the pending database work finish first.
 */
const diskIsIdle = () => new Promise((done) => setTimeout(done));

/**
 * Waits for the writes of the earlier store before a new one reads them. `prepare` runs ahead of
 * the restore, for actions that must come before the files do.
 */
async function restart(prepare?: (store: AppStore) => void) {
  await diskIsIdle();
  const store = initStore();
  prepare?.(store);
  await lastValueFrom(store.dispatch(restoreFromSqlite()));
  return store;
}

describe('offline files', () => {
  it('come back as they stood, priority files still outside the used size', async () => {
    const store = initStore();
    finishDownloads(store, [
      { fileUrl: 'shared', size: 1.5, ids: ['one', 'two'] },
      { fileUrl: 'package', size: 40, priority: true },
      { fileUrl: "it's gone'); --" },
      { fileUrl: 'broken' },
    ]);
    // The quote and the comment dashes in this address would break a statement that had it pasted
    // into its text; the mirror passes it as a bound value.
    store.dispatch({ type: REMOVE_OFFLINE_FILES, payload: ["it's gone'); --"] });
    store.dispatch({ type: REMOVE_OFFLINE_FILE_DEFINITLY, payload: 'broken' });
    store.dispatch({ type: reject(FETCH_FILE), payload: { url: 'lost' } });

    const { offlineFiles } = (await restart()).getState();
    expect(offlineFiles).toEqual(store.getState().offlineFiles);
    expect(Object.keys(offlineFiles.files)).toEqual(['shared', 'package']);
    // Only the shared file counts, with 1.5; the package of 40 has priority and stays outside the
    // sum.
    expect(offlineFiles).toMatchObject({ cacheSizeUsed: 1.5, filesInError: { broken: true, lost: true } });
  });

  it('keep a change of priority', async () => {
    const store = initStore();
    finishDownloads(store, [{ fileUrl: 'film', priority: true }]);
    store.dispatch({ type: UPDATE_FILE_PRIORITY, payload: ['film'], newPriority: false });

    expect((await restart()).getState().offlineFiles.files.film?.priority).toBe(false);
  });

  it('are written and deleted by the thousand', async () => {
    const store = initStore();
    const urls = Array.from({ length: 2500 }, (_, number) => `file ${number}`);
    finishDownloads(
      store,
      urls.map((fileUrl) => ({ fileUrl })),
    );
    // One action removes 1200 files, more than the 999 values a statement may bind, so deleteRows
    // needs two statements: 999 keys and then 201.
    store.dispatch({ type: REMOVE_OFFLINE_FILES, payload: urls.slice(0, 1200) });

    // Both sides are sorted because the order of the rows is not part of what is checked.
    expect(Object.keys((await restart()).getState().offlineFiles.files).sort()).toEqual(urls.slice(1200).sort());
  });

  it('leave the queues that were rebuilt before they came back', async () => {
    const store = initStore();
    finishDownloads(store, [{ fileUrl: 'stored' }]);
    store.dispatch({ type: reject(FETCH_FILE), payload: { url: 'lost' } });

    // One picture is on the device, one has failed before and one is unknown, so only the last
    // should be queued once the records are back.
    const lesson = lessonWithPictures('lesson', 'stored', 'lost', 'missing');
    const payload = { lessonsPrivate: { lessonsPrivate: { lesson } } };
    // The lessons are restored first and the queue is built from them; the file records that
    // arrive afterwards must take out what needs no download.
    const restarted = await restart(({ dispatch }) => dispatch({ type: REHYDRATE, payload }));

    expect(Object.keys(restarted.getState().offlineFiles.filesToDownload)).toEqual(['missing']);
  });

  it('are all forgotten when the cache is wiped', async () => {
    const store = initStore();
    finishDownloads(store, [{ fileUrl: 'stored' }]);
    store.dispatch({ type: reject(FETCH_FILE), payload: { url: 'lost' } });
    store.dispatch({ type: CLEAN_ALL_OFFLINE_DATA });

    const { files, filesInError } = (await restart()).getState().offlineFiles;
    expect([files, filesInError]).toEqual([{}, {}]);
  });

  it('survive in the table of an older version, but for those stored under a path', async () => {
    // Makes the table before any store does, without the `ids` column, so that createTables has to
    // add it.
    const sql = await sqlite.open(FILES_DATABASE);
    await sql.run(
      'CREATE TABLE OfflineFiles (url TEXT PRIMARY KEY, size, localFileName, fileExtension, date, priority)',
    );
    await sql.run(
      "INSERT INTO OfflineFiles VALUES ('old', 2, 'a.jpg', 'jpg', 5, 0), ('path', 2, '/x/b.jpg', 'jpg', 5, 0)",
    );
    // Writing a file with lesson ids fails unless the column was added to the existing table.
    finishDownloads(await restart(), [{ fileUrl: 'new', ids: ['lesson'] }]);

    // The old row has null in its new column and comes back with an empty list of ids.
    expect((await restart()).getState().offlineFiles.files).toEqual({
      old: { fileUrl: 'old', size: 2, localFileName: 'a.jpg', fileExtension: 'jpg', date: 5, priority: false, ids: [] },
      new: expect.objectContaining({ ids: ['lesson'] }),
    });
  });

  it('do not stop the app when their table cannot be made', async () => {
    // A view takes the name of the table: creating the table is skipped, and adding the `ids`
    // column to a view fails, so the setup never succeeds.
    await (await sqlite.open(FILES_DATABASE)).run('CREATE VIEW OfflineFiles AS SELECT 1');
    const store = await restart();
    // The download has to reach the store even though its record cannot be written.
    finishDownloads(store, [{ fileUrl: 'stored' }]);
    await diskIsIdle();

    expect(Object.keys(store.getState().offlineFiles.files)).toEqual(['stored']);
  });
});

describe('chapters', () => {
  // The ids run against the alphabet, so an equal list also shows that the order was kept and not
  // sorted by id.
  const chaptersOf = (lessonId: string) => [
    { _id: `${lessonId} b`, index: 1 },
    { _id: `${lessonId} a`, index: 2 },
  ];

  function restartWith(lessonCount: number) {
    const ids = Array.from({ length: lessonCount }, (_, number) => `lesson ${number}`);
    initStore().dispatch({
      type: PERSIST_CHAPTERS,
      chapters: Object.fromEntries(ids.map((id) => [id, chaptersOf(id)])),
    });
    return restart();
  }

  // Without a lesson id it asks for the initial lessons. The dispatch happens before the first
  // await, so a caller that does not await has already started the read.
  async function pull(store: AppStore, lessonId?: string) {
    store.dispatch(lessonId ? { type: PULL_LESSONS_FROM_DB, lessonId } : { type: PULL_INITIAL_LESSON_FROM_DB });
    await diskIsIdle();
    return store.getState().lessonsChapters;
  }

  it('come back for ten lessons at the start, and for any other once, on demand', async () => {
    // With two columns a statement holds 499 rows, so 1200 lessons are written in three: 499, 499
    // and 202.
    const store = await restartWith(1200);
    expect(Object.keys((await pull(store)).displayedLessons)).toHaveLength(10);

    const slice = await pull(store, 'lesson 1199');
    expect(slice.chapters['lesson 1199']).toEqual(chaptersOf('lesson 1199'));
    // The identical object shows that the second request dispatched nothing.
    expect(await pull(store, 'lesson 1199')).toBe(slice);
    // As a bound value the id matches no row, so no lesson is marked as displayed.
    expect((await pull(store, "unknown' OR 1 = 1 --")).displayedLessons).toBe(slice.displayedLessons);
  });

  it('are lost only for the lesson whose row is damaged', async () => {
    const store = await restartWith(2);
    // A lone brace is not valid JSON, so parsing fails for this row only.
    await (await sqlite.open(CHAPTERS_DATABASE)).run("UPDATE Chapters SET chapter = '{' WHERE id = 'lesson 0'");

    expect((await pull(store)).chapters).toEqual({ 'lesson 1': chaptersOf('lesson 1') });
  });

  it('do not replace those that the server sent during the read', async () => {
    const store = await restartWith(1);
    const reading = pull(store, 'lesson 0');
    // Dispatched while the read is under way: the lesson's entry is no longer the one noted at its
    // start, so the stored row is left out.
    store.dispatch({ type: SAVE_CHAPTERS, chapters: { 'lesson 0': chaptersOf('newer') } });

    expect((await reading).chapters['lesson 0']).toEqual(chaptersOf('newer'));
  });

  it('go with a logout, also those that were being read', async () => {
    const store = await restartWith(1);
    const reading = pull(store);
    store.dispatch({ type: LOGOUT });

    // The rows were queued for reading before the deletion, so it is the logout count that keeps
    // them out of the store.
    expect((await reading).chapters).toEqual({});
    // This read comes after the deletion and finds an empty table.
    expect(await pull(store)).toEqual({ chapters: {}, displayedLessons: {} });
  });
});
