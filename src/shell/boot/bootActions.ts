import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { changeParentMember } from '#/services/app-context/organisation';
import { applyLaunchParams } from '#/services/launch/actions';
import { INIT_APP_FLAVOUR, INIT_APP_VERSION, INIT_DESIGN, OVERRIDE_DEFAULT_DESIGN } from '#/store/ActionTypes';
import { batch } from '#/store/batch';
import type { AppStore } from '#/store/types';

type Boot = { store: AppStore; appCreationParams?: Partial<AppCreationParams> };

/** Lays this launch's identity over the restored state, in one step: no subscriber sees half of the last launch's. */
export function dispatchAllBootActions({ store, appCreationParams = {} }: Boot) {
  batch(() => applyLaunch(store, appCreationParams));
}

function applyLaunch({ dispatch, getState }: AppStore, params: Partial<AppCreationParams>) {
  const { appConfig, memberConfig, overrideDesign, urlLaunchParams } = params;

  if (overrideDesign) dispatch({ type: OVERRIDE_DEFAULT_DESIGN, overrideDesign });
  if (appConfig?.appFlavour) dispatch({ type: INIT_APP_FLAVOUR, appFlavour: appConfig.appFlavour });
  dispatch({ type: INIT_APP_VERSION, appVersion: appConfig?.appVersion });
  dispatch(applyLaunchParams(urlLaunchParams));

  const ownerMemberId = appConfig?._ownerMemberId ?? urlLaunchParams?.userId;
  if (!ownerMemberId || !memberConfig) return;
  if (ownerMemberId !== getCurrentOwnerMemberId(getState())) {
    dispatch(changeParentMember({ ...memberConfig, _memberId: ownerMemberId }));
  }
  dispatch({ type: INIT_DESIGN, design: memberConfig });
}
