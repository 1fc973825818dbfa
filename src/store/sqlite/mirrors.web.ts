import { of } from 'rxjs';
import type * as native from './mirrors';

/** A browser keeps no offline files, and fetches chapters again. */
export const sqliteMiddlewares: typeof native.sqliteMiddlewares = [];

export const restoreFromSqlite: typeof native.restoreFromSqlite = () => () => of(undefined);
