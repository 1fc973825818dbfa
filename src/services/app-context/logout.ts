import { getCurrentFCMKey, getCurrentOwnerMemberId, isMultiAccountAppFromState } from '#/core/app-context/selectors';
import { isSharedDevice } from '#/core/app-context/sharedDevice';
import { fastUpdatePersitedData } from '#/core/persistence/persistence';
import { clearUserData } from '#/core/reporting/trackers';
import type { Thunk } from '#/core/store/types';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { setOwnerMemberId } from '../api';
import { logout as endSession } from '../auth/sessionActions';
import { destroyAllOfflineFiles } from '../offline/actions';
import { fireAndForget } from '../request/fireAndForget';
import { resetRefreshCacheKeys } from '../request/throttles';

/** The user's own logout. It completes whatever the server and the disk answer. */
export const logout = (): Thunk => (dispatch, getState) => {
  const state = getState();

  dispatch(clearUserData());
  if (isMultiAccountAppFromState(state)) setOwnerMemberId(null);
  resetRefreshCacheKeys();
  dispatch(endSession(null, getCurrentOwnerMemberId(state), getCurrentFCMKey(state)));

  // On a shared device, the next learner needs the same downloads.
  if (!isSharedDevice(state)) fireAndForget(dispatch(destroyAllOfflineFiles()));
  runAfterInteractionsWithDelay(fastUpdatePersitedData);
};
