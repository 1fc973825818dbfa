import { getCurrentFCMKey, getCurrentOwnerMemberId, isMultiAccountAppFromState } from '#/models/app-context/selectors';
import { isSharedDevice } from '#/models/app-context/sharedDevice';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { clearCookies } from '#/platform/web-view/cookies';
import { clearUserData } from '#/services/analytics/trackers';
import type { LogoutConfig } from '#/store/logoutAction';
import { fastUpdatePersitedData } from '#/store/persistence/persistence';
import type { Thunk } from '#/store/types';
import { setOwnerMemberId } from '../api';
import { logout as endSession } from '../auth/sessionActions';
import { destroyAllOfflineFiles } from '../offline/actions';
import { fireAndForget } from '../request/fireAndForget';
import { resetRefreshCacheKeys } from '../request/throttles';

/** The user's own logout, unless `config` names another reason. It completes whatever the server and the disk answer. */
export const logout =
  (config?: LogoutConfig): Thunk =>
  (dispatch, getState) => {
    const state = getState();

    dispatch(clearUserData());
    if (isMultiAccountAppFromState(state)) setOwnerMemberId(null);
    resetRefreshCacheKeys();
    dispatch(endSession(config, getCurrentOwnerMemberId(state), getCurrentFCMKey(state)));

    clearCookies();
    // On a shared device, the next learner needs the same downloads.
    if (!isSharedDevice(state)) fireAndForget(dispatch(destroyAllOfflineFiles()));
    runAfterInteractionsWithDelay(fastUpdatePersitedData);
  };
