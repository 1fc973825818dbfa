import { isRecords } from '#/models/helpers/fieldShapes';
import { isNumber, isText, listOf, orLeftOut, recordWith } from '#/models/helpers/shapes';
import type { TipsActive } from '#/models/tips/viewings/tipsActive';
import { apiRequest } from '#/services/request/apiRequest';
import { path } from '#/services/request/path';

const isViewing = recordWith({
  _tipsId: isText,
  answers: orLeftOut(listOf(recordWith({ results: orLeftOut(isRecords) }))),
  completion: orLeftOut(isNumber),
});

export const fetchTipsActiveUrl = () =>
  apiRequest<TipsActive[]>({ scope: 'user', path: path`/active-tips`, accepts: listOf(isViewing) });

/** Creates the viewing, or updates the one that has its client id. */
export const createActiveTipsUrl = ({ transmitted: _, ...viewing }: TipsActive) =>
  apiRequest<TipsActive>({
    method: 'POST',
    scope: 'user',
    path: path`/active-tips/${viewing.clientId}`,
    body: viewing,
    accepts: isViewing,
  });
