import type { GroupScore } from '#/models/ranking/score';
import type { Id } from '#/models/types';
import { FETCH_GROUP_SCORE, FETCH_SCORES } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { groupScoreUrl, scoreUrl } from './requests';

/** The rankings of all the learner's groups. */
export const fetchScores = (): RequestThunk<readonly GroupScore[]> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, scoreUrl(), FETCH_SCORES);

export const fetchScoresForGroup =
  (groupId: Id): RequestThunk<GroupScore> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, groupScoreUrl(groupId), FETCH_GROUP_SCORE);
