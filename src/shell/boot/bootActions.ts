import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { changeParentMember } from '#/services/app-context/organisation';
import {
  INIT_APP_FLAVOUR,
  INIT_APP_VERSION,
  INIT_DESIGN,
  INIT_INTEGRATION_ID,
  INIT_INTEGRATION_TYPE,
  INIT_IS_EDITION_PREVIEW,
  OVERRIDE_DEFAULT_DESIGN,
} from '#/store/ActionTypes';
import { batch } from '#/store/batch';
import type { AppStore } from '#/store/types';

type Boot = { store: AppStore; appCreationParams?: Partial<AppCreationParams> };

/** Lays this launch's identity over the restored state, in one step: no subscriber sees half of the last launch's. */
export function dispatchAllBootActions({ store, appCreationParams = {} }: Boot) {
  batch(() => applyLaunch(store, appCreationParams));
}

function applyLaunch({ dispatch, getState }: AppStore, params: Partial<AppCreationParams>) {
  const { appConfig, memberConfig, overrideDesign, urlLaunchParams = {} } = params;
  const { integrationType, integrationId, isEditionPreview, userId } = urlLaunchParams;

  if (overrideDesign) dispatch({ type: OVERRIDE_DEFAULT_DESIGN, overrideDesign });
  if (appConfig?.appFlavour) dispatch({ type: INIT_APP_FLAVOUR, appFlavour: appConfig.appFlavour });
  dispatch({ type: INIT_APP_VERSION, appVersion: appConfig?.appVersion });
  dispatch({ type: INIT_INTEGRATION_TYPE, integrationType });
  if (isEditionPreview) dispatch({ type: INIT_IS_EDITION_PREVIEW, isEditionPreview });
  if (integrationId) dispatch({ type: INIT_INTEGRATION_ID, integrationId });

  const ownerMemberId = appConfig?._ownerMemberId ?? userId;
  if (!ownerMemberId || !memberConfig) return;
  if (ownerMemberId !== getCurrentOwnerMemberId(getState())) {
    dispatch(changeParentMember({ ...memberConfig, _memberId: ownerMemberId }));
  }
  dispatch({ type: INIT_DESIGN, design: memberConfig });
}
