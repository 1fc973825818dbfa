import type { Middleware } from 'redux';
import { forkJoin, type Observable } from 'rxjs';
import type { RootState, Thunk } from '#/store/types';
import { sqlChapterMiddleware } from './chaptersMirror';
import {
  offlineDbReduxMiddleware,
  restoreErrorOfflineFilesFromSql,
  restoreOfflineFilesFromSql,
} from './offlineFilesMirror';

/** They keep on the device the two slices that are too large for the persisted store. */
export const sqliteMiddlewares: readonly Middleware<object, RootState>[] = [
  offlineDbReduxMiddleware,
  sqlChapterMiddleware,
];

/** Reads the records of the offline files back at start-up. Yields once, whether or not that worked. */
export const restoreFromSqlite = (): Thunk<Observable<unknown>> => (dispatch) =>
  forkJoin([dispatch(restoreOfflineFilesFromSql()), dispatch(restoreErrorOfflineFilesFromSql())]);
