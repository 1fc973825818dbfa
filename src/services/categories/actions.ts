/*
 * Fetches the user's categories into the store, either at once or through a gate that limits how
 * often this happens.
 */
import type { IsoDate } from '#/models/types';
import { FETCH_CATEGORIES } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { MaxRefresh } from '../request/throttles';
import * as requests from './requests';

export const fetchUserCategories =
  (since?: IsoDate | null): RequestThunk<requests.CategoriesPage> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.userCategoriesUrl(since), FETCH_CATEGORIES);

/**
 * Created once for the module, so calls with different `since` values share the same gate.
 */
const gate = MaxRefresh(30);

export const refreshUserCategories =
  (since?: IsoDate | null): RequestThunk<requests.CategoriesPage> =>
  (dispatch) =>
    gate(() => dispatch(fetchUserCategories(since)));
