import { type SqlConnection, type SqlValue, sqlite } from '#/platform/storage/sqlite';
import { reportStorageFailure } from '../storageFailures';

export type Database = {
  /**
   * Runs after every transaction that was started before it. It never fails: a mirror that cannot be written or
   * read must not stop the app, so the work is rolled back, the failure reported, and the result undefined.
   */
  transaction<Result>(work: (sql: SqlConnection) => Promise<Result>): Promise<Result | undefined>;
};

/** `setUp` makes the tables. It runs before the first transaction, and again before the next for as long as it fails. */
export function openDatabase(name: string, setUp: (sql: SqlConnection) => Promise<unknown>): Database {
  const opening = sqlite.open(name);
  let last: Promise<unknown> = opening.catch(() => undefined);
  let isSetUp = false;

  async function run<Result>(work: (sql: SqlConnection) => Promise<Result>) {
    const sql = await opening;
    if (!isSetUp) await setUp(sql);
    isSetUp = true;

    await sql.run('BEGIN');
    try {
      const result = await work(sql);
      await sql.run('COMMIT');
      return result;
    } catch (error) {
      // On a full disk SQLite has rolled back by itself, and refuses to do it again.
      await sql.run('ROLLBACK').catch(() => undefined);
      throw error;
    }
  }

  return {
    transaction(work) {
      const result = last.then(() => run(work)).catch((error) => void reportStorageFailure(error));
      last = result;
      return result;
    },
  };
}

/** The limit of SQLite before 3.32. */
const MAX_BOUND_VALUES = 999;

/** Writes the rows in as few statements as SQLite allows. `table` and `columns` are our own names, never data. */
export async function replaceRows(
  sql: SqlConnection,
  table: string,
  columns: readonly string[],
  rows: readonly (readonly SqlValue[])[],
) {
  const row = `(${placeholders(columns)})`;
  for (const batch of inBatches(rows, Math.floor(MAX_BOUND_VALUES / columns.length))) {
    const values = batch.map(() => row).join(', ');
    await sql.run(`INSERT OR REPLACE INTO ${table} (${columns.join(', ')}) VALUES ${values}`, batch.flat());
  }
}

export async function deleteRows(sql: SqlConnection, table: string, keyColumn: string, keys: readonly SqlValue[]) {
  for (const batch of inBatches(keys, MAX_BOUND_VALUES)) {
    await sql.run(`DELETE FROM ${table} WHERE ${keyColumn} IN (${placeholders(batch)})`, batch);
  }
}

const placeholders = (values: readonly unknown[]) => values.map(() => '?').join(', ');

const inBatches = <T>(list: readonly T[], size: number) =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, index) => list.slice(index * size, (index + 1) * size));
