import { filterMap, omitKeys } from '#/models/helpers/collections';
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

/** The data of a list's request: the records that the slice held when the list was asked for. */
export type AskedWith<T> = { readonly known: ById<T> } | undefined;

/**
 * A slow list can be overtaken by the answer to a later change, and the learner's next change would then build on the
 * older copy. So what was stored or removed while the list was under way holds over what the list says.
 */
export function withLaterChanges<T>(fetched: ById<T>, stored: ById<T>, asked: AskedWith<T>): ById<T> {
  if (!asked || asked.known === stored) return fetched;
  const removed = Object.keys(asked.known).filter((key) => !(key in stored));
  return { ...omitKeys(fetched, removed), ...filterMap(stored, (record, key) => record !== asked.known[key]) };
}

/** The mark for the next incremental fetch: the latest change among `records`, unless `since` is later still. */
export function advanceSince(since: IsoDate | null, records: readonly { readonly lastUpdate?: IsoDate }[]) {
  let mark = since;
  for (const { lastUpdate } of records) if (lastUpdate && (!mark || mark < lastUpdate)) mark = lastUpdate;
  return mark;
}

/** A request that was under way when the app stopped will never end. */
export const restoreStatus = (status: LoadingStatus | undefined) => (status === 'loading' ? null : (status ?? null));
