import type { Id } from '#/models/types';
import { SELECTED_ACTING_USER_ID } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { fireAndForget } from '../request/fireAndForget';
import { resetRefreshCacheKeys } from '../request/throttles';
import { fetchInitialDataForMember } from './fetchInitialDataForMember';

/** Makes the member act for another account, and fetches the back office's data anew, however fresh it is. */
export const selectActingUserId =
  (actingUserId: Id, actingAuthorisationId?: Id, actingUserGroupId?: Id): Thunk =>
  (dispatch) => {
    dispatch({ type: SELECTED_ACTING_USER_ID, actingUserId, actingAuthorisationId, actingUserGroupId });
    resetRefreshCacheKeys();
    fireAndForget(dispatch(fetchInitialDataForMember()));
  };
