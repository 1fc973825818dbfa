export type SeedOptions = {
  /** Generates lessons until the organisation has this many. */
  readonly lessonCount?: number;
  /** How many tracks to spread them over. Without it, one for every forty. */
  readonly generatedTrackCount?: number;
  /** Adds the second organisation and its people. */
  readonly withHalden?: boolean;
};

/** A part of the server's state, made by its seed when it is first read. */
export type Table<Rows> = (db: Database) => Rows;

/** One server's state. Each resource declares its own tables: `const tracks = table(seedTracks)`, then `tracks(db)`. */
export type Database = { readonly options: SeedOptions; readonly tables: Map<unknown, unknown> };

export const createDatabase = (options: SeedOptions): Database => ({ options, tables: new Map() });

export function table<Rows>(seed: (db: Database) => Rows): Table<Rows> {
  return (db) => {
    if (!db.tables.has(seed)) db.tables.set(seed, seed(db));
    return db.tables.get(seed) as Rows;
  };
}

export const byId = <Row extends { _id: string }>(rows: readonly Row[]) => new Map(rows.map((row) => [row._id, row]));
