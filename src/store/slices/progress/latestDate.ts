import type { IsoDate } from '#/models/types';

/** The mark of an incremental fetch once these records have arrived. It never moves back. */
export const latestDate = (mark: IsoDate | null, records: readonly { readonly lastDate?: IsoDate }[]) =>
  records.reduce((latest, { lastDate }) => (lastDate && (!latest || latest < lastDate) ? lastDate : latest), mark);
