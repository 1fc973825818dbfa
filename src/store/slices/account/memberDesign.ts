import type { Design } from '#/models/design/design';
import type { MemberConfig, MemberConfigs } from '#/models/design/memberConfig';
import { indexBy } from '#/models/helpers/collections';
import { isDeepEqual } from '#/models/helpers/mergeDeep';
import type { ById, Id } from '#/models/types';
import {
  FETCH_ALL_DESIGNS,
  INIT_DESIGN,
  LOGOUT,
  OVERRIDE_DEFAULT_DESIGN,
  UPDATE_PROFILE_ONBOARDING_USER_EXT_DATA_FOR_CURRENT_USER as SAVE_ONBOARDING,
} from '#/store/ActionTypes';
import { assign } from '#/store/assign';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { resolve, type SuccessAction } from '#/store/requestActions';

export type MemberDesignState = {
  /** In the order in which they were stored. */
  readonly allDesigns: ById<MemberConfig>;
  /** This launch's host's changes to the built-in design. */
  readonly defaultDesign?: Partial<Design>;
};

type Action =
  | { type: typeof OVERRIDE_DEFAULT_DESIGN; overrideDesign: Partial<Design> | undefined }
  | { type: typeof INIT_DESIGN; design: MemberConfig }
  | SuccessAction<typeof FETCH_ALL_DESIGNS, MemberConfigs | undefined>
  | SuccessAction<typeof SAVE_ONBOARDING, unknown, { configId?: Id } | undefined>
  | RehydrateAction<'memberDesign', MemberDesignState>
  | LogoutAction;

const initialState: MemberDesignState = { allDesigns: {} };

export function memberDesignReducer(state = initialState, action: Action): MemberDesignState {
  switch (action.type) {
    case OVERRIDE_DEFAULT_DESIGN:
      return assign(state, { defaultDesign: action.overrideDesign });
    case INIT_DESIGN:
      return state.allDesigns[action.design._id] ? state : withConfig(state, action.design);
    case resolve(FETCH_ALL_DESIGNS): {
      if (!action.payload) return state;
      const { allConfigs } = action.payload;
      // Every screen draws again for a new design object, so an answer that brings nothing new must not make one.
      const isUnchanged = isDeepEqual(Object.values(state.allDesigns), allConfigs);
      return isUnchanged ? state : { ...state, allDesigns: indexBy(allConfigs, '_id') };
    }
    case resolve(SAVE_ONBOARDING): {
      const configId = action.originalData?.configId;
      const config = configId ? state.allDesigns[configId] : Object.values(state.allDesigns).at(-1);
      if (!config?.compulsoryFieldsInfos) return state;
      const { compulsoryFieldsInfos: _answered, ...completed } = config;
      return withConfig(state, completed);
    }
    case REHYDRATE:
      return action.payload.memberDesign
        ? { ...initialState, ...action.payload.memberDesign, defaultDesign: undefined }
        : state;
    case LOGOUT:
      return action.logoutConfig?.keepDesign ? state : { ...initialState, defaultDesign: state.defaultDesign };
    default:
      return state;
  }
}

const withConfig = (state: MemberDesignState, config: MemberConfig) => ({
  ...state,
  allDesigns: { ...state.allDesigns, [config._id]: config },
});
