/*
 * Mirrors the records of downloaded files and the list of failed addresses into two SQLite tables.
 * The middleware compares the slice before and after each action and queues only the difference,
 * so it needs no knowledge of which actions change files. At start-up the two restore thunks read
 * the tables back through the same database, which exists once the middleware has been set up with
 * a store.
 */
import { isAction, type Middleware } from 'redux';
import { defer, type Observable } from 'rxjs';
import type { Keyed } from '#/models/helpers/collections';
import type { FileCache } from '#/models/offline/fileCache';
import type { OfflineFile, RestoredFile } from '#/models/offline/offlineFile';
import type { SqlConnection } from '#/platform/storage/sqlite';
import { CLEAN_ALL_OFFLINE_DATA, REHYDRATE_ERROR_OFFLINE_FILES, REHYDRATE_OFFLINE_FILES } from '#/store/ActionTypes';
import type { RootState, Thunk } from '#/store/types';
import { type Database, deleteRows, openDatabase, replaceRows } from './database';

const DATABASE_NAME = 'kelvora-training-offlinefiles-table.db';

/** Opened with the store. */
let database: Database | undefined;

/** Writes whatever an action changed in the records of the offline files and in the list of failed addresses. */
export const offlineDbReduxMiddleware: Middleware<object, RootState> = ({ getState }) => {
  const opened = openDatabase(DATABASE_NAME, createTables);
  database = opened;

  return (next) => (action) => {
    const before = getState().offlineFiles;
    const result = next(action);
    const after = getState().offlineFiles;
    const type = isAction(action) ? action.type : undefined;

    if (type === CLEAN_ALL_OFFLINE_DATA) {
      // Empties the tables outright instead of comparing, so rows that the store never took in go
      // as well.
      opened.transaction(deleteEverything);
    } else if (type !== REHYDRATE_OFFLINE_FILES && type !== REHYDRATE_ERROR_OFFLINE_FILES) {
      const hasChanged = before.files !== after.files || before.filesInError !== after.filesInError;
      // The write may run later, behind other transactions, but it works from the two states held
      // here and not from the current one.
      if (hasChanged) opened.transaction((sql) => writeChanges(sql, before, after));
    }
    return result;
  };
};

/**
 * Nothing is read until the stream is subscribed to. A failed read gives undefined rows and ends
 * like an empty table, without a dispatch.
 */
export const restoreOfflineFilesFromSql = (): Thunk<Observable<void>> => (dispatch) =>
  defer(async () => {
    const rows = await database?.transaction((sql) => sql.all<Row>('SELECT * FROM OfflineFiles'));
    if (rows?.length) dispatch({ type: REHYDRATE_OFFLINE_FILES, payload: rows.map(fromRow) });
  });

export const restoreErrorOfflineFilesFromSql = (): Thunk<Observable<void>> => (dispatch) =>
  defer(async () => {
    const rows = await database?.transaction((sql) => sql.all<{ url: string }>('SELECT url FROM ErrorOfflineFiles'));
    if (rows?.length) dispatch({ type: REHYDRATE_ERROR_OFFLINE_FILES, payload: rows });
  });

async function createTables(sql: SqlConnection) {
  await sql.run(`CREATE TABLE IF NOT EXISTS OfflineFiles (
    url TEXT PRIMARY KEY, size FLOAT, localFileName VARCHAR(50), fileExtension VARCHAR(10),
    date INT, priority BOOLEAN, ids TEXT
  )`);
  // Older versions of the app made the table without its last column.
  const columns = await sql.all<{ name: string }>('PRAGMA table_info(OfflineFiles)');
  // SQLite refuses to add a column twice, so the existing ones are looked up first. Old rows get
  // null in it.
  if (!columns.some(({ name }) => name === 'ids')) await sql.run('ALTER TABLE OfflineFiles ADD COLUMN ids TEXT');
  await sql.run('CREATE TABLE IF NOT EXISTS ErrorOfflineFiles (url TEXT PRIMARY KEY)');
}

async function writeChanges(sql: SqlConnection, before: FileCache, after: FileCache) {
  // Compared by reference: a file is written if it is new or if a reducer replaced its object, as
  // with a change of priority.
  const written = Object.values(after.files).filter((file) => file !== before.files[file.fileUrl]);
  const failed = keysOnlyIn(after.filesInError, before.filesInError).map((url) => [url]);
  await deleteRows(sql, 'OfflineFiles', 'url', keysOnlyIn(before.files, after.files));
  await replaceRows(sql, 'OfflineFiles', COLUMNS, written.map(toRow));
  await replaceRows(sql, 'ErrorOfflineFiles', ['url'], failed);
}

async function deleteEverything(sql: SqlConnection) {
  await sql.run('DELETE FROM OfflineFiles');
  await sql.run('DELETE FROM ErrorOfflineFiles');
}

/**
 * With the keys a and b in the first map and b and c in the other, the result is a. Values are not
 * compared.
 */
const keysOnlyIn = (map: Keyed<unknown>, other: Keyed<unknown>) => Object.keys(map).filter((key) => !(key in other));

/**
 * As SQLite gives it back: the flag is a number, and `ids` is null in rows from before that
 * column.
 */
type Row = Omit<RestoredFile, 'priority' | 'ids'> & { readonly priority: number; readonly ids: string | null };

/**
 * In the order of the values in toRow; the two must change together. `url` holds the file's
 * `fileUrl`.
 */
const COLUMNS = ['url', 'size', 'localFileName', 'fileExtension', 'date', 'priority', 'ids'];

/**
 * The ids one and two become the text "one,two", and an empty list becomes an empty text.
 */
const toRow = ({ fileUrl, size, localFileName, fileExtension, date, priority, ids }: OfflineFile) => [
  fileUrl,
  size,
  localFileName,
  fileExtension,
  date,
  priority ? 1 : 0,
  ids.join(','),
];

/**
 * An empty text is tested for first, because splitting it would give a list with one empty id.
 */
const fromRow = (row: Row): RestoredFile => ({
  ...row,
  priority: row.priority === 1,
  ids: row.ids ? row.ids.split(',') : [],
});
