import type { AppCreationParams, UrlLaunchParams } from '#/models/launch/appCreationParams';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import { getPlainAppParams } from '#/models/launch/selectors';
import type { Id } from '#/models/types';
import { hostPage } from '#/platform/browser/hostPage';
import { INIT_INTEGRATION_ID, INIT_INTEGRATION_TYPE, INIT_IS_EDITION_PREVIEW } from '#/store/ActionTypes';
import { SAVE_APP_PARAMS } from '#/store/action-types/AppContextActionTypes';
import { batch } from '#/store/batch';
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

/** Gives a launch that a login has interrupted its integration type back, and the id of what it embeds. */
export const updateIntegrationType =
  (integrationType: IntegrationType, integrationId?: Id): Thunk =>
  (dispatch, getState) => {
    const params = getPlainAppParams(getState());
    const urlLaunchParams = { ...params.urlLaunchParams, integrationType, ...(integrationId && { integrationId }) };
    hostPage.keepLaunch(urlLaunchParams);
    dispatch(saveAppParams({ ...params, urlLaunchParams }));
    dispatch(renewLaunch());
  };

export const applyLaunchParams =
  ({ integrationType, integrationId, isEditionPreview }: UrlLaunchParams = {}): Thunk =>
  (dispatch) =>
    batch(() => {
      dispatch({ type: INIT_INTEGRATION_TYPE, integrationType });
      dispatch({ type: INIT_INTEGRATION_ID, integrationId });
      dispatch({ type: INIT_IS_EDITION_PREVIEW, isEditionPreview });
    });

/** A logout forgets what the app was launched for, but whoever signs in next is still in that launch. */
export const renewLaunch = (): Thunk => (dispatch, getState) =>
  dispatch(applyLaunchParams(getPlainAppParams(getState()).urlLaunchParams));
