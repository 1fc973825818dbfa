import type { AppCreationParams } from '#/models/launch/appCreationParams';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import { getPlainAppParams } from '#/models/launch/selectors';
import { INIT_INTEGRATION_TYPE } from '#/store/ActionTypes';
import { SAVE_APP_PARAMS } from '#/store/action-types/AppContextActionTypes';
import type { Thunk } from '#/store/types';

/** Without the launch's tokens, which the boot has spent by the time that anybody could read it here. */
export const saveAppParams =
  ({ urlLaunchParams, ...params }: Partial<AppCreationParams>): Thunk =>
  (dispatch) => {
    dispatch({
      type: SAVE_APP_PARAMS,
      payload: {
        ...params,
        urlLaunchParams: urlLaunchParams && { ...urlLaunchParams, token: undefined, mergeToken: undefined },
      },
    });
  };

/** Gives a launch that a login has interrupted its integration type back. */
export const updateIntegrationType =
  (integrationType: IntegrationType): Thunk =>
  (dispatch, getState) => {
    const params = getPlainAppParams(getState());
    dispatch(saveAppParams({ ...params, urlLaunchParams: { ...params.urlLaunchParams, integrationType } }));
    dispatch({ type: INIT_INTEGRATION_TYPE, integrationType });
  };
