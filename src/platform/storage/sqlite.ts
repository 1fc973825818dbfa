import { openDatabaseAsync } from 'expo-sqlite';

export type SqlValue = string | number | null;

export type SqlConnection = {
  run(statement: string, values?: readonly SqlValue[]): Promise<unknown>;
  all<Row>(statement: string, values?: readonly SqlValue[]): Promise<Row[]>;
};

export type SqliteService = { open(name: string): Promise<SqlConnection> };

/** For android and ios only: nothing that the web bundle holds may import this. */
export const sqlite: SqliteService = {
  async open(name) {
    const database = await openDatabaseAsync(name);
    return {
      run: (statement, values = []) => database.runAsync(statement, [...values]),
      all: (statement, values = []) => database.getAllAsync(statement, [...values]),
    };
  },
};
