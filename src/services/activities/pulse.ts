import { UPDATE_USER_ACTIVITIES_PULSE_TIMESTAMP } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';

/** Notes that the app still runs. It stands apart from the other thunks, which are not needed before the sign-in. */
export const updateUserActivitiesLastPulseTimestamp = (): Thunk => (dispatch) => {
  dispatch({ type: UPDATE_USER_ACTIVITIES_PULSE_TIMESTAMP, timestamp: Date.now() });
};
