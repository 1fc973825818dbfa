import type { PortalProps } from '#/models/portals/portalProps';
import { PORTALS_SEVERITY, type PortalEntry, type PortalType } from '#/models/portals/portals';
import { HIDE_CURRENT_PORTAL, HIDE_PORTAL, SHOW_PORTAL } from '#/store/action-types/AppContextActionTypes';
import type { Thunk } from '#/store/types';

type PropsArgument<Props> = Record<string, never> extends Props ? [props?: Props] : [props: Props];

/** Opens the portal of a kind, in place of the one of that kind that is open. It stays until it is hidden. */
export const showPortal =
  <Type extends PortalType>(type: Type, ...[props]: PropsArgument<PortalProps[Type]>): Thunk =>
  (dispatch) => {
    if (!type) return;
    const portal = { type, severity: PORTALS_SEVERITY[type] ?? 1, props: props ?? {} } as PortalEntry;
    dispatch({ type: SHOW_PORTAL, portal });
  };

export const hidePortal =
  (portalType: PortalType): Thunk =>
  (dispatch) => {
    dispatch({ type: HIDE_PORTAL, portalType });
  };

/** Hides the portal that was opened last, which need not be the one that shows. */
export const hideCurrentPortal = (): Thunk => (dispatch) => {
  dispatch({ type: HIDE_CURRENT_PORTAL });
};
