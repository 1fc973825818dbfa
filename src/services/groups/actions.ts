/*
 * Pairs each group request with the action type under which `fsaRequest` runs it. The thunks hold
 * no state of their own; the one thing that outlives a call is the gate, which `refreshUserGroups`
 * shares between all its callers.
 */
import type { Id, IsoDate } from '#/models/types';
import type { UserGroup } from '#/models/user/userGroup';
import {
  ADD_USER_TO_DEMO,
  FETCH_DEMO_GROUPS,
  FETCH_MANAGED_USER_GROUPS,
  FETCH_USER_GROUP,
  FETCH_USER_GROUPS,
} from '#/store/ActionTypes';
import type { DemoGroups, GroupsAnswer } from '#/store/slices/account/userGroups';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { MaxRefresh } from '../request/throttles';
import * as requests from './requests';

/**
 * `since` narrows the question to what changed after that date; without it the full list is asked
 * for.
 */
export const fetchUserGroups =
  (since?: IsoDate | null): RequestThunk<GroupsAnswer> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getUserGroups(since), FETCH_USER_GROUPS);

/**
 * Created once for the module: a gate made inside each call would know nothing of earlier ones.
 */
const gate = MaxRefresh(30);
export const refreshUserGroups = (): RequestThunk<GroupsAnswer> => (dispatch) =>
  gate(() => dispatch(fetchUserGroups()));

export const fetchUserGroup =
  (groupId: Id): RequestThunk<UserGroup> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getUserGroup(groupId), FETCH_USER_GROUP);

/**
 * Called without arguments it asks for the first page of 300 and doesn't go on to a second.
 */
export const fetchManagedUserGroups =
  (pageSize = 300, page = 1): RequestThunk<readonly UserGroup[]> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getManagedUserGroups(pageSize, page), FETCH_MANAGED_USER_GROUPS);

export const fetchDemoGroups = (): RequestThunk<DemoGroups> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.getDemoGroups(), FETCH_DEMO_GROUPS);

/** Fails with a 404 when the organisation has no demo group. */
export const addUserToDemoGroup = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.updateUserToDemo(), ADD_USER_TO_DEMO);
