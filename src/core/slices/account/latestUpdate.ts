import type { IsoDate } from '#/models/types';

/** A slice's `since` once it has received these records. */
export const latestUpdate = (since: IsoDate | null, records: readonly { readonly lastUpdate?: IsoDate }[]) =>
  records.reduce(
    (latest, { lastUpdate }) => (lastUpdate && (!latest || latest < lastUpdate) ? lastUpdate : latest),
    since,
  );
