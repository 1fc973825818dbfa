import { translate } from '#/i18n/translate';
import { PORTALS } from '#/models/portals/portals';
import { isAnonymous } from '#/models/user/selectors';
import type { LogoutConfig } from '#/store/logoutAction';
import type { Thunk } from '#/store/types';
import { hidePortal, showPortal } from '../portals/actions';
import { logout } from './logout';

/** Warns first whoever could never come back to their account. */
export const logOutKnowingly =
  (config?: LogoutConfig): Thunk =>
  (dispatch, getState) => {
    const logOut = () => dispatch(logout(config));
    if (!isAnonymous(getState())) return logOut();
    dispatch(
      showPortal(PORTALS.DELETION_MODAL, {
        text: translate('global-user:parameters.disconnectForGood'),
        confirmBtnText: translate('global-user:parameters.disconnect'),
        onClose: () => dispatch(hidePortal(PORTALS.DELETION_MODAL)),
        onConfirm: logOut,
      }),
    );
  };
