import type { PortalEntry, PortalType } from '#/models/portals/portals';
import { LOGOUT } from '#/store/ActionTypes';
import { HIDE_CURRENT_PORTAL, HIDE_PORTAL, SHOW_PORTAL } from '#/store/action-types/AppContextActionTypes';
import type { LogoutAction } from '#/store/logoutAction';

/** The open portals, the oldest first. Never written to the device: they hold callbacks. */
export type PortalSystemState = { readonly portals: readonly PortalEntry[] };

type Action =
  | { type: typeof SHOW_PORTAL; portal: PortalEntry }
  | { type: typeof HIDE_PORTAL; portalType: PortalType }
  | { type: typeof HIDE_CURRENT_PORTAL }
  | LogoutAction;

const initialState: PortalSystemState = { portals: [] };

export function portalSystemReducer(state = initialState, action: Action): PortalSystemState {
  switch (action.type) {
    case SHOW_PORTAL:
      return { portals: [...without(state.portals, action.portal.type), action.portal] };
    case HIDE_PORTAL: {
      const portals = without(state.portals, action.portalType);
      return portals.length === state.portals.length ? state : { portals };
    }
    case HIDE_CURRENT_PORTAL:
      return state.portals.length === 0 ? state : { portals: state.portals.slice(0, -1) };
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

const without = (portals: readonly PortalEntry[], type: PortalType) => portals.filter((portal) => portal.type !== type);
