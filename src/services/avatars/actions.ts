/*
 * Loads the levels, either the public ones or those of an organisation. Both kinds end in
 * `FETCH_AVATARS`, so they fill the same place in the store. The refreshing variants go through a
 * common gate before they fetch.
 */
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import type { Id, IsoDate } from '#/models/types';
import { FETCH_AVATARS } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { MaxRefresh } from '../request/throttles';
import { type AvatarsAnswer, avatarsUrl, proAvatarsUrl } from './requests';

type AvatarsThunk = RequestThunk<AvatarsAnswer>;

/** The levels of the current organisation, if the app has one yet. */
export const fetchProAvatars =
  (since?: IsoDate | null): AvatarsThunk =>
  (dispatch, getState) =>
    dispatch(fetchCustomAvatars(getCurrentOwnerMemberId(getState()), since));

/**
 * Takes the organisation from the caller instead of the state. An undefined id is allowed and
 * leads to another path.
 */
export const fetchCustomAvatars =
  (ownerMemberId: Id | undefined, since?: IsoDate | null): AvatarsThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, proAvatarsUrl(ownerMemberId, since), FETCH_AVATARS);

export const fetchAvatars =
  (since?: IsoDate | null): AvatarsThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, avatarsUrl(since), FETCH_AVATARS);

/**
 * One gate for both refreshes: a refresh of either kind counts towards the limit of the other.
 */
const gate = MaxRefresh(30);
export const refreshProAvatars = (): AvatarsThunk => (dispatch) => gate(() => dispatch(fetchProAvatars()));
export const refreshAvatars = (): AvatarsThunk => (dispatch) => gate(() => dispatch(fetchAvatars()));
