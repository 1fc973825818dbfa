import { finishActivity, isRunning, type UserActivity } from '#/models/activities/userActivity';
import { filterMap, indexBy, isEmpty, mapValues, omitKeys } from '#/models/helpers/collections';
import type { ById, Id, LoadingStatus } from '#/models/types';
import {
  ACTIVITY_SYNCED_ON_SERVER,
  FETCH_USER_ACTIVITIES,
  FINISH_USER_ACTIVITY,
  LOGOUT,
  MARK_USER_ACTIVITY_UNANSWERED,
  START_USER_ACTIVITY,
  SYNCHRONIZE_USER_ACTIVITIES,
  UPDATE_USER_ACTIVITIES_PULSE_TIMESTAMP,
  USER_ACTIVITY_LMS_SYNC_DONE,
} from '#/store/ActionTypes';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';

export type UserActivityState = {
  /** The device's own under their `cid`, the server's copies under their `_id`. */
  readonly userActivities: ById<UserActivity>;
  readonly status?: LoadingStatus;
};

type ServerCopy = UserActivity & { readonly _id: Id };

type Action =
  | { type: typeof START_USER_ACTIVITY; cid: string; activity: UserActivity }
  | { type: typeof FINISH_USER_ACTIVITY; timestamp: number }
  | { type: typeof UPDATE_USER_ACTIVITIES_PULSE_TIMESTAMP; timestamp: number }
  | { type: typeof USER_ACTIVITY_LMS_SYNC_DONE; activity: UserActivity }
  | { type: typeof MARK_USER_ACTIVITY_UNANSWERED; activity: UserActivity; isUnanswered: boolean }
  | RequestActions<typeof SYNCHRONIZE_USER_ACTIVITIES, ServerCopy, UserActivity>
  | RequestActions<typeof ACTIVITY_SYNCED_ON_SERVER, ServerCopy, UserActivity>
  | RequestActions<typeof FETCH_USER_ACTIVITIES, readonly { activities?: readonly ServerCopy[] }[]>
  | RehydrateAction<'userActivity', UserActivityState>
  | { type: typeof LOGOUT };

const initialState: UserActivityState = { userActivities: {} };

export function userActivityReducer(state = initialState, action: Action): UserActivityState {
  const activities = state.userActivities;

  switch (action.type) {
    case START_USER_ACTIVITY:
      return { ...state, userActivities: { ...activities, [action.cid]: action.activity } };

    case FINISH_USER_ACTIVITY:
      return withActivities(
        state,
        mapValues(withoutServerCopies(activities), (activity) =>
          isRunning(activity) ? finishActivity(activity, action.timestamp) : activity,
        ),
      );

    case UPDATE_USER_ACTIVITIES_PULSE_TIMESTAMP:
      return withActivities(
        state,
        mapValues(activities, (activity) => ({ ...activity, lastPulseTimestamp: action.timestamp })),
      );

    // Only a pulse can touch a finished activity while it is under way, and that is no reason to send it again.
    case resolve(SYNCHRONIZE_USER_ACTIVITIES): {
      const { toCreate: _, ...serverCopy } = action.payload;
      return replace(state, action.originalData, serverCopy);
    }

    case reject(SYNCHRONIZE_USER_ACTIVITIES):
      return state.status === 'loading-error' ? state : { ...state, status: 'loading-error' };

    case resolve(FETCH_USER_ACTIVITIES): {
      const fetched = indexBy(action.payload[0]?.activities, '_id');
      return isEmpty(fetched) ? state : { ...state, userActivities: { ...activities, ...fetched } };
    }

    case resolve(ACTIVITY_SYNCED_ON_SERVER):
      return replace(state, action.originalData, action.payload);

    case USER_ACTIVITY_LMS_SYNC_DONE:
      return change(state, action.activity, { lmsSync: true });

    case MARK_USER_ACTIVITY_UNANSWERED:
      return change(state, action.activity, { isUnanswered: action.isUnanswered });

    case REHYDRATE: {
      const stored = action.payload.userActivity;
      return stored ? { ...stored, userActivities: withoutServerCopies(stored.userActivities ?? {}) } : state;
    }

    case LOGOUT:
      return initialState;

    default:
      return state;
  }
}

const keyOf = (activity: UserActivity) => activity._id ?? activity.cid ?? '';

const withoutServerCopies = (activities: ById<UserActivity>) =>
  filterMap(activities, (activity) => activity.toCreate || isRunning(activity));

const withActivities = (state: UserActivityState, userActivities: ById<UserActivity>) =>
  userActivities === state.userActivities ? state : { ...state, userActivities };

function change(state: UserActivityState, activity: UserActivity, changes: Partial<UserActivity>) {
  const key = keyOf(activity);
  const current = state.userActivities[key];
  return current ? withActivities(state, { ...state.userActivities, [key]: { ...current, ...changes } }) : state;
}

const replace = (state: UserActivityState, sent: UserActivity, serverCopy: ServerCopy) =>
  withActivities(state, { ...omitKeys(state.userActivities, [keyOf(sent)]), [serverCopy._id]: serverCopy });
