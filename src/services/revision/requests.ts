import type { RevisionSession } from '#/models/revision/revisionSession';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export const createRevisionUrl = ({ cid: _cid, ...session }: RevisionSession) =>
  apiRequest({ method: 'POST', scope: 'user', path: path`/revision`, body: session });
