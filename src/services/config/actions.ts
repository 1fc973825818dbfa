/*
 * Sends one and the same configuration request under two action types, one for the app context and
 * one for the designs. Each has a plain form, which always asks, and a refreshing form, which goes
 * through a gate.
 */
import type { MemberConfigs } from '#/models/design/memberConfig';
import { FETCH_ALL_DESIGNS, FETCH_USER_CONFIG } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { MaxRefresh } from '../request/throttles';
import { getConfig } from './requests';

type ConfigThunk = RequestThunk<MemberConfigs | undefined>;

/** The user's organisations, for the app context. */
export const fetchConfig = (): ConfigThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, getConfig(), FETCH_USER_CONFIG);

/** The same request, for the designs. */
export const fetchAllDesigns = (): ConfigThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, getConfig(), FETCH_ALL_DESIGNS);

const configGate = MaxRefresh(40);
export const refreshConfig = (): ConfigThunk => (dispatch) => configGate(() => dispatch(fetchConfig()));

/**
 * A gate of its own: sharing `configGate` would let a refresh of the app context hold back one of
 * the designs.
 */
const designsGate = MaxRefresh(30);
export const refreshAllDesign = (): ConfigThunk => (dispatch) => designsGate(() => dispatch(fetchAllDesigns()));
