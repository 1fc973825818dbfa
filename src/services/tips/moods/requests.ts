/*
 * Describes the requests for moods, which the thunks hand to `fsaRequest`: the reads name the
 * shape that they accept, the writes do not.
 */
import { isRecord, recordOf } from '#/models/helpers/shapes';
import type { TipsMoodAction, UserMoods } from '#/models/tips/moods/moods';
import type { TipMetrics } from '#/models/tips/tip';
import type { ById } from '#/models/types';
import { apiRequest } from '#/services/request/apiRequest';
import { path } from '#/services/request/path';
import { isTipMetrics } from '../requests';

/**
 * Asks only that each entry is a record. The moods inside are not checked, so readers should not
 * count on a field being there.
 */
export const fetchUserTipsMetricsUrl = () =>
  apiRequest<ById<UserMoods>>({ scope: 'user', path: path`/tips/metrics`, accepts: recordOf(isRecord) });

export const fetchTipMetricsUrl = (tipCid: string) =>
  apiRequest<TipMetrics>({ scope: 'user', path: path`/tips/metrics/${tipCid}`, accepts: isTipMetrics });

export const rateTipsUrl = ({ tipsId, moodType }: TipsMoodAction) =>
  apiRequest({ method: 'POST', scope: 'user', path: path`/tips/${tipsId}/rate`, body: { moodType } });

/**
 * The same path as for giving a mood. Here the mood travels in the query, there in the body.
 */
export const removeTipsUrl = ({ tipsId, moodType }: TipsMoodAction) =>
  apiRequest({ method: 'DELETE', scope: 'user', path: path`/tips/${tipsId}/rate`, query: { moodType } });
