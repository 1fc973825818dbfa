/*
 * Copies chapters into SQLite when they are persisted, and reads them back for one lesson or for
 * the first few. Each action reaches the reducers first and the database after, and nobody waits
 * for the database. Reads come back later, so pull compares the store before and after and drops
 * what has become outdated. The transactions run in the order in which they were asked for.
 */
import type { Middleware } from 'redux';
import type { Chapter } from '#/models/chapters/chapter';
import { type Collection, indexBy, toList } from '#/models/helpers/collections';
import type { ById, Id } from '#/models/types';
import type { SqlConnection } from '#/platform/storage/sqlite';
import {
  DROP_SERVER_COPIES,
  LOGOUT,
  PERSIST_CHAPTERS,
  PULL_INITIAL_LESSON_FROM_DB,
  PULL_LESSONS_FROM_DB,
  SAVE_CHAPTERS,
  SAVE_INITIAL_LOADED_LESSONS_CHAPTERS,
  SAVE_LESSON_DISPLAYED,
} from '#/store/ActionTypes';
import { batch } from '#/store/batch';
import type { AppDispatch, RootState } from '#/store/types';
import { openDatabase, replaceRows } from './database';

const DATABASE_NAME = 'kelvora-training-lesson-table.db';

const INITIAL_LESSON_COUNT = 10;

type Action =
  | { type: typeof PERSIST_CHAPTERS; chapters: ById<readonly Chapter[]> }
  | { type: typeof PULL_LESSONS_FROM_DB; lessonId: Id }
  | { type: typeof PULL_INITIAL_LESSON_FROM_DB }
  | { type: typeof LOGOUT | typeof DROP_SERVER_COPIES };

/** `chapter` is the JSON of the lesson's chapters, by their ids. */
type Row = { readonly id: Id; readonly chapter: string };

/** Keeps the chapters of all lessons on the device, and brings a lesson's back into the store when it is asked to. */
export const sqlChapterMiddleware: Middleware<object, RootState> = (store) => {
  const dispatch: AppDispatch = store.dispatch;
  const getSlice = () => store.getState().lessonsChapters;
  const database = openDatabase(DATABASE_NAME, createTable);
  // Raised by LOGOUT and DROP_SERVER_COPIES alike, so a read can tell that the data was dropped
  // while it ran.
  let logouts = 0;

  /** A logout during the read discards it, and chapters that the server has sent meanwhile are the newer ones. */
  async function pull(read: (sql: SqlConnection) => Promise<Row[]>, markDisplayed: (lessonIds: Id[]) => void) {
    // Taken before the first await, while the store is still as it was when the read was asked
    // for.
    const before = { logouts, chapters: getSlice().chapters };
    const rows = await database.transaction(read);
    // The rows are undefined when the transaction failed; the lesson is then not marked as
    // displayed and can be asked for again.
    if (!rows || logouts !== before.logouts) return;

    const current = getSlice().chapters;
    // Compared by reference. A lesson that the store had neither before nor after is undefined
    // both times, so its row is kept.
    const chapters = fromRows(rows.filter(({ id }) => current[id] === before.chapters[id]));
    batch(() => {
      // Lessons whose rows were filtered out are marked as well, since the store already has newer
      // chapters for them.
      markDisplayed(rows.map(({ id }) => id));
      dispatch({ type: SAVE_CHAPTERS, chapters });
    });
  }

  function mirror(action: Action) {
    switch (action.type) {
      case PERSIST_CHAPTERS:
        return database.transaction((sql) => replaceRows(sql, 'Chapters', ['id', 'chapter'], toRows(action.chapters)));

      case PULL_LESSONS_FROM_DB: {
        const { lessonId } = action;
        // A lesson is read once; later requests return here without touching the database.
        if (getSlice().displayedLessons[lessonId]) return;
        return pull(
          (sql) => sql.all('SELECT id, chapter FROM Chapters WHERE id = ?', [lessonId]),
          (found) => found.length > 0 && dispatch({ type: SAVE_LESSON_DISPLAYED, lessonId }),
        );
      }

      case PULL_INITIAL_LESSON_FROM_DB:
        return pull(
          (sql) => sql.all('SELECT id, chapter FROM Chapters LIMIT ?', [INITIAL_LESSON_COUNT]),
          (found) => dispatch({ type: SAVE_INITIAL_LOADED_LESSONS_CHAPTERS, displayedLessons: indexBy(found) }),
        );

      case LOGOUT:
      case DROP_SERVER_COPIES:
        // Raised at once, while the deletion waits its turn. A read queued earlier still finds its
        // rows, but pull then discards them.
        logouts++;
        return database.transaction((sql) => sql.run('DELETE FROM Chapters'));
    }
  }

  return (next) => (action) => {
    const result = next(action);
    mirror(action as Action);
    return result;
  };
};

const createTable = (sql: SqlConnection) =>
  sql.run('CREATE TABLE IF NOT EXISTS Chapters (id TEXT PRIMARY KEY, chapter)');

/**
 * Two chapters with the ids a and b are stored as one JSON object with the keys a and b, in a
 * single row for their lesson.
 */
const toRows = (chaptersByLesson: ById<readonly Chapter[]>) =>
  Object.entries(chaptersByLesson).map(([id, chapters]) => [id, JSON.stringify(indexBy(chapters, '_id'))]);

function fromRows(rows: readonly Row[]): ById<readonly Chapter[]> {
  const chaptersByLesson: Record<Id, readonly Chapter[]> = {};
  for (const { id, chapter } of rows) {
    // Inside the loop, so that one unreadable row does not cost the other lessons their chapters.
    try {
      const chapters: Collection<Chapter> = JSON.parse(chapter);
      chaptersByLesson[id] = toList(chapters);
    } catch {
      // A damaged row gives its lesson no chapters; they are fetched again when it is opened.
    }
  }
  return chaptersByLesson;
}
