import type { ById, Id, IsoDate, LoadingStatus } from '#/models/types';

type Stored = { readonly _id: Id };

/** Each incoming record replaces the stored one of its `_id`, whole. */
export function putRecords<T extends Stored>(stored: ById<T>, incoming: readonly T[]): ById<T> {
  if (incoming.length === 0) return stored;
  const records = { ...stored };
  for (const record of incoming) records[record._id] = record;
  return records;
}

export const putRecord = <T extends Stored>(stored: ById<T>, record: T) => putRecords(stored, [record]);

/** The mark for the next incremental fetch: the latest change among `records`, unless `since` is later still. */
export function advanceSince(since: IsoDate | null, records: readonly { readonly lastUpdate?: IsoDate }[]) {
  let mark = since;
  for (const { lastUpdate } of records) if (lastUpdate && (!mark || mark < lastUpdate)) mark = lastUpdate;
  return mark;
}

/** A request that was under way when the app stopped will never end. */
export const restoreStatus = (status: LoadingStatus | undefined) => (status === 'loading' ? null : (status ?? null));
