import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { SAVE_APP_PARAMS } from '#/store/action-types/AppContextActionTypes';

/** How this launch was configured. Never written to the device, and untouched by a logout. */
export type AppParamsState = { readonly parameters: Partial<AppCreationParams> };

type Action = { type: typeof SAVE_APP_PARAMS; payload: Partial<AppCreationParams> };

const initialState: AppParamsState = { parameters: {} };

export function appParamsReducer(state = initialState, action: Action): AppParamsState {
  switch (action.type) {
    case SAVE_APP_PARAMS:
      return { parameters: action.payload };
    default:
      return state;
  }
}
