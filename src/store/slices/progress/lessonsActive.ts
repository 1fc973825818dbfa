import { indexBy, toList } from '#/models/helpers/collections';
import { getAttemptKey } from '#/models/progress/attempts';
import { upgradeAnswerLists } from '#/models/progress/legacyAnswers';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { ById, Id, IsoDate } from '#/models/types';
import {
  ARCHIVE_ACTIVE_LESSON,
  CHANGE_OWNER_MEMBER_ID,
  CREATE_ACTIVE_LESSON,
  FETCH_ACTIVE_LESSONS,
  FETCH_ACTIVE_LESSONS_HISTORY,
  FETCH_EXTERNAL_TRACKING_UPDATE,
  FETCH_SESSIONS_ACTIVE_LESSONS,
  FINISH_ACTIVE_LESSON,
  LOGOUT,
  RESET_ACTIVE_LESSON,
  SEND_ARCHIVE_LESSON,
  SEND_UPDATE_ACTIVE_LESSON,
  UPDATE_ACTIVE_LESSON,
} from '#/store/ActionTypes';
import { assign } from '#/store/assign';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import {
  ALONE,
  archive,
  begin,
  confirm,
  IN_SESSION,
  mergePage,
  put,
  type RecordMap,
  removeIfUnchanged,
  sideOf,
  takeReported,
  writeLocally,
} from './attemptCopies';

/** Progress made alone and progress made in a training session are two sides, each with one record for a lesson. */
export type LessonsActiveState = {
  /** The server's copies, by lesson id. */
  readonly lessonsActive: ById<LessonActive>;
  readonly lessonsActiveSessions: ById<LessonActive>;
  /** Changed on the device and not yet confirmed, by lesson id. They win over the server's copies. */
  readonly lessonsActiveTemp: ById<LessonActive>;
  readonly lessonsActiveTempSessions: ById<LessonActive>;
  /** Attempts given up for a retry and not yet sent, by client id: a lesson may have several. */
  readonly lessonsActiveArchiveTemp: ById<LessonActive>;
  /** By lesson id, then by the attempt's `_id`. */
  readonly lessonsActiveHistory: ById<ById<LessonActive>>;
  readonly since: IsoDate | null;
  readonly sinceSessions: IsoDate | null;
  /** Until it is done, a lesson without a record here may well have one on the server. */
  readonly firstFetch: 'due' | 'running' | 'failed' | 'done';
};

type Page = { results: readonly LessonActive[] };

type Action =
  | RequestActions<typeof FETCH_ACTIVE_LESSONS, Page>
  | RequestActions<typeof FETCH_SESSIONS_ACTIVE_LESSONS, Page>
  | RequestActions<typeof FETCH_EXTERNAL_TRACKING_UPDATE, Page>
  | RequestActions<typeof FETCH_ACTIVE_LESSONS_HISTORY, readonly LessonActive[], { _id: Id }>
  | RequestActions<typeof SEND_UPDATE_ACTIVE_LESSON, LessonActive, LessonActive>
  | RequestActions<typeof SEND_ARCHIVE_LESSON, unknown, LessonActive>
  | { type: typeof CREATE_ACTIVE_LESSON; payload: LessonActive; timestamp: number }
  | { type: typeof UPDATE_ACTIVE_LESSON; payload: LessonActive; timestamp: number }
  | { type: typeof FINISH_ACTIVE_LESSON; payload: LessonActive; lessonActiveSuccess: boolean; timestamp: number }
  | { type: typeof RESET_ACTIVE_LESSON; activeLesson: LessonActive; oldActiveLesson?: LessonActive; timestamp: number }
  | { type: typeof ARCHIVE_ACTIVE_LESSON; activeLesson: LessonActive; timestamp: number }
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | RehydrateAction<'lessonsActive', LessonsActiveState>
  | LogoutAction;

const initialState: LessonsActiveState = {
  lessonsActive: {},
  lessonsActiveSessions: {},
  lessonsActiveTemp: {},
  lessonsActiveTempSessions: {},
  lessonsActiveArchiveTemp: {},
  lessonsActiveHistory: {},
  since: null,
  sinceSessions: null,
  firstFetch: 'due',
};

export function lessonsActiveReducer(state = initialState, action: Action): LessonsActiveState {
  switch (action.type) {
    case FETCH_ACTIVE_LESSONS:
      return state.firstFetch === 'done' ? state : assign(state, { firstFetch: 'running' });
    case reject(FETCH_ACTIVE_LESSONS):
      return state.firstFetch === 'running' ? { ...state, firstFetch: 'failed' } : state;
    case resolve(FETCH_ACTIVE_LESSONS):
      return assign(mergePage(state, ALONE, action.payload.results), { firstFetch: 'done' });
    case resolve(FETCH_SESSIONS_ACTIVE_LESSONS):
      return mergePage(state, IN_SESSION, action.payload.results);
    case resolve(FETCH_EXTERNAL_TRACKING_UPDATE):
      return action.payload.results.reduce((next, fetched) => takeReported(next, fetched, 'lessonsActive'), state);
    case resolve(FETCH_ACTIVE_LESSONS_HISTORY): {
      const attempts = indexBy(action.payload, '_id');
      return { ...state, lessonsActiveHistory: { ...state.lessonsActiveHistory, [action.originalData._id]: attempts } };
    }

    case CREATE_ACTIVE_LESSON:
      return begin(state, { ...action.payload, updateTimeStamp: action.timestamp });
    case UPDATE_ACTIVE_LESSON:
      return writeLocally(state, action.payload, action.timestamp);
    case FINISH_ACTIVE_LESSON: {
      const stats = { ...action.payload.stats, success: action.lessonActiveSuccess };
      return writeLocally(state, { ...action.payload, achieved: 100, stats }, action.timestamp);
    }
    case RESET_ACTIVE_LESSON: {
      const record = { ...action.activeLesson, updateTimeStamp: action.timestamp };
      const { confirmed, pending } = sideOf(record);
      return put(put(state, confirmed, record), pending, record);
    }
    case ARCHIVE_ACTIVE_LESSON: {
      return archive(state, { ...action.activeLesson, updateTimeStamp: action.timestamp });
    }

    case resolve(SEND_UPDATE_ACTIVE_LESSON):
      return confirm(state, action.originalData, action.payload);
    case resolve(SEND_ARCHIVE_LESSON):
      return removeIfUnchanged(
        state,
        'lessonsActiveArchiveTemp',
        action.originalData,
        getAttemptKey(action.originalData),
      );

    case REHYDRATE:
      return action.payload.lessonsActive ? restore(action.payload.lessonsActive) : state;
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}

function restore(stored: Partial<LessonsActiveState>): LessonsActiveState {
  const upgrade = (map: RecordMap) => toList(stored[map]).map(upgradeAnswerLists);
  const byLesson = (records: readonly LessonActive[]) => indexBy(records, '_lessonId');
  const madeAlone = (record: LessonActive) => sideOf(record) === ALONE;
  return {
    ...initialState,
    ...stored,
    firstFetch: stored.firstFetch === 'done' ? 'done' : 'due',
    lessonsActive: byLesson(upgrade('lessonsActive').filter(madeAlone)),
    lessonsActiveTemp: byLesson(upgrade('lessonsActiveTemp').filter(madeAlone)),
    lessonsActiveSessions: byLesson(upgrade('lessonsActiveSessions')),
    lessonsActiveTempSessions: byLesson(upgrade('lessonsActiveTempSessions')),
    lessonsActiveArchiveTemp: Object.fromEntries(
      upgrade('lessonsActiveArchiveTemp').map((record) => [getAttemptKey(record), record]),
    ),
  };
}
