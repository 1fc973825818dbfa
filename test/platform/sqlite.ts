import initSqlJs, { type Database, type SqlJsStatic } from 'sql.js';
import type { SqliteService, SqlValue } from '#/platform/storage/sqlite';

/** What the oldest SQLite on a phone allows; the one in Node allows far more. */
const MAX_BOUND_VALUES = 999;

/** Real databases in memory. They outlive a store, as files do, but not a test. */
let databases = new Map<string, Database>();
let engine: Promise<SqlJsStatic> | undefined;

beforeEach(() => {
  databases = new Map();
});

export const sqlite: SqliteService = {
  async open(name) {
    const files = databases;
    engine ??= initSqlJs();
    const { Database } = await engine;
    const database = files.get(name) ?? new Database();
    files.set(name, database);

    async function all<Row>(text: string, values: readonly SqlValue[] = []) {
      if (values.length > MAX_BOUND_VALUES) throw new Error('too many SQL variables');
      const statement = database.prepare(text, [...values]);
      try {
        const rows: Row[] = [];
        while (statement.step()) rows.push(statement.getAsObject() as Row);
        return rows;
      } finally {
        statement.free();
      }
    }
    return { run: all, all };
  },
};
