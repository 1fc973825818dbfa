/*
 * Puts the launch parameters into the store, and can later exchange the integration type alone.
 */
import type { Thunk } from '#/core/store/types';
import { INIT_INTEGRATION_TYPE } from '#/services/ActionTypes';
import { SAVE_APP_PARAMS } from '#/services/action-types/AppContextActionTypes';
import type { AppCreationParams } from './appCreationParams';
import type { IntegrationType } from './integrationTypes';
import { getPlainAppParams } from './selectors';

export const saveAppParams =
  (params: Partial<AppCreationParams>): Thunk =>
  (dispatch) => {
    dispatch({ type: SAVE_APP_PARAMS, payload: params });
  };

/** Gives a launch that a login has interrupted its integration type back. */
export const updateIntegrationType =
  (integrationType: IntegrationType): Thunk =>
  (dispatch, getState) => {
    const params = getPlainAppParams(getState());
    // The copies keep all other parameters, also those nested in urlLaunchParams. The action after
    // it hands the same type to the reducers that listen for INIT_INTEGRATION_TYPE.
    dispatch(saveAppParams({ ...params, urlLaunchParams: { ...params.urlLaunchParams, integrationType } }));
    dispatch({ type: INIT_INTEGRATION_TYPE, integrationType });
  };
