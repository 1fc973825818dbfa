import type { Observable } from 'rxjs';
import { fsaRequest } from '#/services/request/fsaRequest';
import { RefreshCreator } from '#/services/request/throttles';
import { FETCH_CREATOR_GROUPS, FETCH_USER_GROUPS } from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import * as requests from './requests';

/** The groups that the member owns. In a learner's store they take the place of the learner's own. */
export const fetchUserGroups = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.getUserGroups(300, 1), FETCH_USER_GROUPS);

const userGroupsGate = RefreshCreator({ timeInSeconds: 180 });

export const refreshUserGroups = (): Thunk<Observable<unknown>> => (dispatch) =>
  userGroupsGate({ func: () => dispatch(fetchUserGroups()) });

export const fetchCreatorGroups = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.getCreatorGroups(), FETCH_CREATOR_GROUPS);

const creatorGroupsGate = RefreshCreator({ timeInSeconds: 300 });

export const refreshCreatorGroups = (): Thunk<Observable<unknown>> => (dispatch) =>
  creatorGroupsGate({ func: () => dispatch(fetchCreatorGroups()) });
