/*
 * Holds the lesson sessions that the app knows, and apart from them those of the learner's own
 * profile. Answers to requests pass through `withLatestStatus` on their way into `lessonSessions`,
 * so that a late one does not undo newer progress, while direct updates are stored as they come.
 * The list of live sessions also clears out live ones that it no longer names. Registering,
 * unregistering and signing write to both maps, and a restore drops outdated sessions from both.
 */
import { filterMap, indexBy } from '#/models/helpers/collections';
import { toTime } from '#/models/helpers/dates';
import { isSessionOutdated } from '#/models/sessions/isSessionOutdated';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { takesPartInSession } from '#/models/sessions/participation';
import { isSessionVisibleByCodeOnly } from '#/models/sessions/sessionFields';
import type { ById, Id, LoadingStatus } from '#/models/types';
import {
  CHANGE_OWNER_MEMBER_ID,
  CREATE_LESSON_SESSION,
  FETCH_LESSON_SESSION,
  FETCH_LESSON_SESSIONS,
  FETCH_LESSON_SESSIONS_FOR_LESSON,
  LOGOUT,
  ProfilesActionTypes,
  REGISTER_LESSON_SESSION_USER,
  SIGN_LESSON_SESSION_USER,
  STORE_CONTENT,
  UNREGISTER_LESSON_SESSION_USER,
  UPDATE_LESSON_SESSION,
} from '#/store/ActionTypes';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';
import { putRecord, putRecords, restoreStatus } from '../records';
import type { LeaveOrganisationAction, StoreContentAction } from './sharedActions';

export type LessonSessionState = {
  readonly lessonSessions: ById<LessonSession>;
  /** The sessions of the learner's own profile. */
  readonly registeredSessions: ById<LessonSession>;
  /**
   * Set by a success only, so a lesson whose fetch failed has no entry here.
   */
  readonly hasFetchByLessonId: ById<boolean>;
  readonly status: LoadingStatus;
  /** Of the list of live sessions alone. */
  readonly liveListStatus: LoadingStatus;
};

type Sessions = readonly LessonSession[];

type Action =
  | RequestActions<typeof FETCH_LESSON_SESSIONS, Sessions, { userId: Id | undefined }>
  | RequestActions<typeof FETCH_LESSON_SESSIONS_FOR_LESSON, Sessions, { lessonId: Id }>
  | RequestActions<typeof FETCH_LESSON_SESSION, LessonSession>
  | RequestActions<typeof CREATE_LESSON_SESSION, LessonSession>
  | RequestActions<typeof REGISTER_LESSON_SESSION_USER, LessonSession>
  | RequestActions<typeof UNREGISTER_LESSON_SESSION_USER, LessonSession>
  | SuccessAction<typeof SIGN_LESSON_SESSION_USER, LessonSession>
  | SuccessAction<typeof ProfilesActionTypes.FETCH_LESSON_SESSIONS, Sessions, unknown>
  | { type: typeof UPDATE_LESSON_SESSION; payload: LessonSession }
  | StoreContentAction
  | RehydrateAction<'lessonSession', LessonSessionState>
  | LeaveOrganisationAction;

const initialState: LessonSessionState = {
  lessonSessions: {},
  registeredSessions: {},
  hasFetchByLessonId: {},
  status: null,
  liveListStatus: null,
};

export function lessonSessionReducer(state = initialState, action: Action): LessonSessionState {
  switch (action.type) {
    case FETCH_LESSON_SESSIONS:
      // Only this request moves both statuses. The others share `status` and leave the live list's
      // own alone, so loading one session does not make the list look busy.
      return { ...state, status: 'loading', liveListStatus: 'loading' };
    case CREATE_LESSON_SESSION:
    case FETCH_LESSON_SESSION:
    case FETCH_LESSON_SESSIONS_FOR_LESSON:
    case REGISTER_LESSON_SESSION_USER:
    case UNREGISTER_LESSON_SESSION_USER:
      return { ...state, status: 'loading' };
    case reject(FETCH_LESSON_SESSIONS):
      return { ...state, status: 'loading-error', liveListStatus: 'loading-error' };
    case reject(CREATE_LESSON_SESSION):
    case reject(FETCH_LESSON_SESSION):
    case reject(FETCH_LESSON_SESSIONS_FOR_LESSON):
    case reject(REGISTER_LESSON_SESSION_USER):
    case reject(UNREGISTER_LESSON_SESSION_USER):
      return { ...state, status: 'loading-error' };
    case resolve(FETCH_LESSON_SESSIONS): {
      // A live session that the list lacks is over, unless a code opens it, or brought the learner in.
      const { userId } = action.originalData;
      // Sessions without `hasLive` are kept, since their absence from the list says nothing about
      // them. A live one that is removed here comes back in the next step if the answer names it.
      const kept = filterMap(
        state.lessonSessions,
        (session) => !session.hasLive || isSessionVisibleByCodeOnly(session) || takesPartInSession(session, userId),
      );
      // The status is compared against the full `state` and not against `kept`: a live session
      // that was just filtered out but is listed again must still be measured against its stored
      // progress.
      return {
        ...state,
        lessonSessions: putRecords(kept, action.payload.map(withLatestStatus(state))),
        status: 'loading-success',
        liveListStatus: 'loading-success',
      };
    }
    case resolve(FETCH_LESSON_SESSIONS_FOR_LESSON):
      return {
        ...state,
        lessonSessions: putRecords(state.lessonSessions, action.payload.map(withLatestStatus(state))),
        hasFetchByLessonId: { ...state.hasFetchByLessonId, [action.originalData.lessonId]: true },
        status: 'loading-success',
      };
    case resolve(FETCH_LESSON_SESSION):
    case resolve(CREATE_LESSON_SESSION):
      // `status` is written after the spread, which would otherwise bring back the 'loading' set
      // by the request.
      return { ...withSession(state, withLatestStatus(state)(action.payload)), status: 'loading-success' };
    case resolve(REGISTER_LESSON_SESSION_USER):
    case resolve(UNREGISTER_LESSON_SESSION_USER):
      return { ...withOwnSession(state, action.payload), status: 'loading-success' };
    case resolve(SIGN_LESSON_SESSION_USER):
      // Signing has no loading or failing case in this reducer, so `status` is left to the
      // requests that do.
      return withOwnSession(state, action.payload);
    case resolve(ProfilesActionTypes.FETCH_LESSON_SESSIONS):
      // The profile's answer replaces the whole map, so a session that it no longer names
      // disappears from it. `lessonSessions` is not touched.
      return { ...state, registeredSessions: indexBy(action.payload, '_id') };
    case UPDATE_LESSON_SESSION:
      // Stored without `withLatestStatus`: here the payload wins whatever its `updateTime` is.
      return withSession(state, action.payload);
    case STORE_CONTENT:
      return action.subType === 'lessonSession' && action.payload ? withSession(state, action.payload) : state;
    case REHYDRATE: {
      const restored = action.payload.lessonSession;
      if (!restored) return state;
      // Fields that the saved state lacks come from the initial one. Both statuses go through
      // `restoreStatus`, which turns a saved 'loading' into null, as that request ended with the
      // earlier run.
      return {
        ...initialState,
        ...restored,
        lessonSessions: withoutOutdated(restored.lessonSessions),
        registeredSessions: withoutOutdated(restored.registeredSessions),
        status: restoreStatus(restored.status),
        liveListStatus: restoreStatus(restored.liveListStatus),
      };
    }
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}

const withSession = (state: LessonSessionState, session: LessonSession) => ({
  ...state,
  lessonSessions: putRecord(state.lessonSessions, session),
});

/**
 * The session goes into both maps, so that the learner's own list and the general one learn of a
 * registration at the same time.
 */
const withOwnSession = (state: LessonSessionState, session: LessonSession) => ({
  ...withSession(state, withLatestStatus(state)(session)),
  registeredSessions: putRecord(state.registeredSessions, session),
});

/** A slow answer to a request must not take a learner back to a screen that the socket has moved them on from. */
const withLatestStatus = (state: LessonSessionState) => (answered: LessonSession) => {
  const stored = state.lessonSessions[answered._id];
  // With a stored time of 500 and an answer that has none, `|| 0` makes this 500 > 0 and the
  // stored progress wins; a comparison with NaN would be false. Equal times let the answer through
  // unchanged.
  const isOvertaken = toTime(stored?.statusData?.updateTime) > (toTime(answered.statusData?.updateTime) || 0);
  // Status and results move together, since they describe the same moment of the session. The
  // other fields, such as the registrations, come from the answer.
  return isOvertaken ? { ...answered, statusData: stored?.statusData, resultData: stored?.resultData } : answered;
};

/**
 * A missing map counts as empty, so a saved state without one can be restored. The outcome depends
 * on the clock at the time of the restore.
 */
const withoutOutdated = (sessions: ById<LessonSession> | undefined) =>
  filterMap(sessions ?? {}, (session) => !isSessionOutdated(session, Date.now()));
