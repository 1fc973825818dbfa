import type { RevisionSession } from '#/models/revision/revisionSession';
import { table } from '../kit/database';

export type StoredRevision = Omit<RevisionSession, 'cid'>;

/** A drill's report comes without a client id, so it is known by its user and its start: "userId:startTimeStamp". */
export const revisions = table(() => new Map<string, StoredRevision>());
