import type { Id, IsoDate } from '#/models/types';
import { fsaRequest } from '#/services/request/fsaRequest';
import { FETCH_USERS_ACTIVITIES } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import * as requests from './requests';

export const fetchUsersActivities =
  (start?: IsoDate, end?: IsoDate, userGroupIds?: readonly Id[], groupBy?: string): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.userActivityUrl(start, end, userGroupIds, groupBy), FETCH_USERS_ACTIVITIES);
