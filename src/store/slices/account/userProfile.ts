import { filterMap } from '#/models/helpers/collections';
import { isDeepEqual, mergeDeep } from '#/models/helpers/mergeDeep';
import type { ById, Id, LoadingStatus } from '#/models/types';
import type { Period, TimeSpentStats } from '#/models/user/timeSpent';
import type { SignedInUser, TosAcceptance, UserProfile } from '#/models/user/userProfile';
import type { RequestError } from '#/services/request/types';
import * as Types from '#/store/ActionTypes';
import { assign } from '#/store/assign';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type StartAction, type SuccessAction } from '#/store/requestActions';

/** The signed-in user. The app counts as signed in for as long as there is a `token`. */
export type UserProfileState = Partial<SignedInUser> & LocalFields;

type LocalFields = {
  /** A login, the creation of an account or a fetch of the profile is under way. */
  readonly loading: boolean;
  readonly status: LoadingStatus;
  /** Why the last login or creation of an account failed. */
  readonly error?: RequestError;
  readonly acceptedTosVersionsLocal: readonly TosAcceptance[];
  /** By organisation, the acceptance that the server doesn't have yet. */
  readonly acceptancesToSend: ById<TosAcceptance>;
  /** The offer to merge could not be taken up. It waits for the next start. */
  readonly isMergePutOff: boolean;
  readonly timeSpentStats: TimeSpentStats;
  readonly timeSpentFilters: Period;
  readonly timeSpentStatsLoadingStatus: LoadingStatus;
  /** What the server last agreed to, for each field whose change is under way. */
  readonly formerValues?: Partial<UserProfile>;
  /** Changed since the profile was asked for, so that the answer may not know of it. */
  readonly changedMeanwhile?: readonly (keyof UserProfile)[];
};

type Action =
  | RequestActions<typeof Types.LOGIN | typeof Types.CREATE_USER, SignedInUser | undefined>
  | RequestActions<typeof Types.FETCH_USER_PROFILE, UserProfile>
  | RequestActions<typeof Types.UPDATE_USER_PROFILE, unknown, Partial<UserProfile> | undefined>
  | RequestActions<typeof Types.FETCH_PROFILE_USER_TIME_SPENT_STATS, TimeSpentStats, Period>
  | StartAction<typeof Types.ACCEPT_TOS_VERSION, TosAcceptance>
  | SuccessAction<typeof Types.ACCEPT_TOS_VERSION, unknown, TosAcceptance>
  | StartAction<typeof Types.UPDATE_MERGE_ACCOUNT_SEEN_DATA, { seen: boolean; ownerMemberId: Id | undefined }>
  | { type: typeof Types.PUT_OFF_MERGE }
  | { type: typeof Types.INIT_USER_FROM_TOKEN; token: string }
  | { type: typeof Types.UPDATE_EMAIL; email: string }
  | { type: typeof Types.ADD_POINTS_FOR_CORRECT_ANSWER | typeof Types.ADD_POINTS_SUCCESS_LESSON; points: number }
  | { type: typeof Types.FINISH_REVISION_SESSION; pointsWon?: number }
  | { type: typeof Types.CHANGE_PROFILE_USER_STATS_FILTERS; filters: Period }
  | RehydrateAction<'userProfile', UserProfileState>
  | LogoutAction;

const initialState: UserProfileState = {
  loading: false,
  status: null,
  acceptedTosVersionsLocal: [],
  acceptancesToSend: {},
  isMergePutOff: false,
  timeSpentStats: {},
  timeSpentFilters: {},
  timeSpentStatsLoadingStatus: null,
};

export function userProfileReducer(state = initialState, action: Action): UserProfileState {
  switch (action.type) {
    case Types.LOGIN:
    case Types.CREATE_USER:
      return assign(state, { loading: true, error: undefined });
    case Types.FETCH_USER_PROFILE:
      return assign(state, { loading: true, changedMeanwhile: fieldsOf(state.formerValues ?? {}) });
    case resolve(Types.LOGIN):
    case resolve(Types.CREATE_USER):
      return { ...state, ...action.payload, loading: false };
    case resolve(Types.FETCH_USER_PROFILE):
      return { ...state, ...action.payload, ...pick(state, state.changedMeanwhile ?? []), loading: false };
    case reject(Types.LOGIN):
    case reject(Types.CREATE_USER):
      return { ...state, loading: false, error: action.payload };
    case reject(Types.FETCH_USER_PROFILE):
      return assign(state, { loading: false, status: 'loading-error' });
    case Types.INIT_USER_FROM_TOKEN:
      return assign(state, { token: action.token });

    case Types.UPDATE_USER_PROFILE:
      return action.payload ? startUpdate(state, action.payload) : state;
    case resolve(Types.UPDATE_USER_PROFILE):
      return endUpdate(state, action.originalData, { isAccepted: true });
    case reject(Types.UPDATE_USER_PROFILE):
      return endUpdate(state, action.originalData, { isAccepted: false });
    case Types.UPDATE_EMAIL:
      return assign(state, { email: action.email, error: undefined });
    case Types.ACCEPT_TOS_VERSION:
      return acceptTerms(state, action.payload);
    case resolve(Types.ACCEPT_TOS_VERSION): {
      const isSent = (acceptance: TosAcceptance) => acceptance === action.originalData;
      return { ...state, acceptancesToSend: filterMap(state.acceptancesToSend, (acceptance) => !isSent(acceptance)) };
    }
    case Types.UPDATE_MERGE_ACCOUNT_SEEN_DATA: {
      if (!state.accountsMerge?.length) return state;
      const { seen, ownerMemberId } = action.payload;
      const accountsMerge = state.accountsMerge.map((merge) =>
        merge._ownerId === ownerMemberId ? { ...merge, seen } : merge,
      );
      return { ...state, accountsMerge };
    }

    case Types.PUT_OFF_MERGE:
      return assign(state, { isMergePutOff: true });

    case Types.ADD_POINTS_FOR_CORRECT_ANSWER:
    case Types.ADD_POINTS_SUCCESS_LESSON:
      return addPoints(state, action.points);
    case Types.FINISH_REVISION_SESSION:
      return addPoints(state, action.pointsWon);

    case Types.FETCH_PROFILE_USER_TIME_SPENT_STATS:
      return assign(state, { timeSpentStatsLoadingStatus: 'loading' });
    case resolve(Types.FETCH_PROFILE_USER_TIME_SPENT_STATS): {
      const { startDate, endDate } = action.originalData;
      const timeSpentStats = { ...action.payload, startDate, endDate };
      return { ...state, timeSpentStats, timeSpentStatsLoadingStatus: 'loading-success' };
    }
    case reject(Types.FETCH_PROFILE_USER_TIME_SPENT_STATS):
      return assign(state, { timeSpentStatsLoadingStatus: 'loading-error' });
    case Types.CHANGE_PROFILE_USER_STATS_FILTERS:
      return { ...state, timeSpentFilters: action.filters };

    case REHYDRATE: {
      const stored = action.payload.userProfile;
      return stored ? { ...mergeDeep(initialState, stored), ...NOT_RESTORED } : state;
    }
    case Types.LOGOUT:
      return initialState;
    default:
      return state;
  }
}

const NOT_RESTORED = { loading: false, formerValues: undefined, changedMeanwhile: undefined, isMergePutOff: false };

/** The user's record without the token and without what only this slice keeps: fit to be copied. */
export function toUserRecord(profile: Partial<UserProfileState>): Partial<UserProfile> {
  return Object.fromEntries(Object.entries(profile).filter(([field]) => !PRIVATE_FIELDS.includes(field)));
}

const PRIVATE_FIELDS = ['token', 'error', 'formerValues', 'changedMeanwhile', ...Object.keys(initialState)];

function acceptTerms(state: UserProfileState, acceptance: TosAcceptance): UserProfileState {
  const ownerId = acceptance._ownerMemberId ?? '';
  // One that is being sent again.
  if (state.acceptancesToSend[ownerId] === acceptance) return state;
  return {
    ...state,
    acceptedTosVersionsLocal: [...state.acceptedTosVersionsLocal, acceptance],
    acceptancesToSend: { ...state.acceptancesToSend, [ownerId]: acceptance },
  };
}

const addPoints = (state: UserProfileState, points: number | undefined) =>
  points ? { ...state, points: (state.points ?? 0) + points } : state;

/** A change shows at once. Its former value is kept until the server has answered. */
function startUpdate(state: UserProfileState, sent: Partial<UserProfile>): UserProfileState {
  const changed = fieldsOf(sent).filter((field) => !isDeepEqual(state[field], sent[field]));
  if (changed.length === 0) return state;
  return {
    ...state,
    ...pick(sent, changed),
    formerValues: { ...pick(state, changed), ...state.formerValues },
    changedMeanwhile: [...(state.changedMeanwhile ?? []), ...changed],
  };
}

/** A field that has been changed again meanwhile is left to the answer of that later update. */
function endUpdate(state: UserProfileState, sent: Partial<UserProfile> = {}, { isAccepted }: { isAccepted: boolean }) {
  const { formerValues = {} } = state;
  const awaited = fieldsOf(formerValues);
  const answered = awaited.filter((field) => field in sent);
  if (answered.length === 0) return state;

  const settled = answered.filter((field) => isDeepEqual(state[field], sent[field]));
  const stillAwaited = awaited.filter((field) => !settled.includes(field));
  const agreed = isAccepted ? { ...formerValues, ...pick(sent, answered) } : formerValues;
  return { ...state, ...pick(agreed, settled), formerValues: pick(agreed, stillAwaited) };
}

const fieldsOf = (profile: Partial<UserProfile>) => Object.keys(profile) as (keyof UserProfile)[];

const pick = (profile: Partial<UserProfile>, fields: readonly (keyof UserProfile)[]): Partial<UserProfile> =>
  Object.fromEntries(fields.map((field) => [field, profile[field]]));
