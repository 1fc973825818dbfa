import type { Thunk } from '#/core/store/types';
import { UPDATE_USER_ACTIVITIES_PULSE_TIMESTAMP } from '../ActionTypes';

/** Notes that the app still runs. It stands apart from the other thunks, which are not needed before the sign-in. */
export const updateUserActivitiesLastPulseTimestamp = (): Thunk => (dispatch) => {
  dispatch({ type: UPDATE_USER_ACTIVITIES_PULSE_TIMESTAMP, timestamp: Date.now() });
};
