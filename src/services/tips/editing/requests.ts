import { isText, listOf, recordWith } from '#/models/helpers/shapes';
import { cleanupTipForPublication } from '#/models/tips/editing/cleanupTipForPublication';
import type { Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import { actingRequest } from '#/services/request/actingRequest';
import { apiRequest } from '#/services/request/apiRequest';
import { path } from '#/services/request/path';
import { isTip } from '../requests';

export type SignedUpload = {
  /** Where to PUT the file. */
  readonly signedRequest: string;
  /** Where it will be once uploaded. */
  readonly url: string;
};

const isAddress = (value: unknown) => isText(value) && value !== '';

export const createTipsUrl = (tip: Tip) =>
  actingRequest<Tip>({
    method: 'PUT',
    path: path`/member/tips/${tip.cid}`,
    body: cleanupTipForPublication(tip),
    accepts: isTip,
  });

export const getPublishTipUrl = ({ cid }: Tip) =>
  actingRequest({ method: 'PUT', path: path`/member/tips/publish/${cid}`, body: {} });

export const getUnpublishTipUrl = ({ cid }: Tip) =>
  actingRequest({ method: 'PUT', path: path`/member/tips/unpublish/${cid}`, body: {} });

export const getDeleteTipUrl = ({ cid }: Tip) =>
  actingRequest({ method: 'DELETE', path: path`/member/tips/delete/${cid}` });

export const getDeletedTipsUrl = () =>
  actingRequest<Tip[]>({ path: path`/member/deleted-tips`, accepts: listOf(isTip) });

export const massRestoreDeletedTipsUrl = (tipIds: Iterable<Id>) =>
  actingRequest<Tip[]>({
    method: 'PUT',
    path: path`/member/tips/mass-update/restore-tips`,
    body: { tipsIds: [...tipIds] },
    accepts: listOf(isTip),
  });

export const getFetchTipsByUserIdUrl = () =>
  actingRequest<Tip[]>({ scope: 'member', path: path`/tips`, accepts: listOf(isTip) });

/** The server decodes this search twice. */
export const fetchUsersThatCanCreateTipsApiPoint = (search = '') =>
  actingRequest({ path: path`/member/tips/fetch/tips-creators`, query: { search: encodeURIComponent(search) } });

export const getLargeFileSignedRequestUrl = (fileName: string, mimeType: string) =>
  apiRequest<SignedUpload>({
    path: path`/member/videos/signed-upload-request`,
    query: { fileName, mimeType },
    accepts: recordWith({ signedRequest: isAddress, url: isAddress }),
  });
