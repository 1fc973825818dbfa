import { indexBy, omitKeys, toList } from '#/models/helpers/collections';
import { mergeDeep } from '#/models/helpers/mergeDeep';
import { getAttemptKey, isSameAttempt, withWorkOf } from '#/models/progress/attempts';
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
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import { latestDate } from './latestDate';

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
      return state.firstFetch === 'done' ? state : set(state, 'firstFetch', 'running');
    case reject(FETCH_ACTIVE_LESSONS):
      return state.firstFetch === 'running' ? { ...state, firstFetch: 'failed' } : state;
    case resolve(FETCH_ACTIVE_LESSONS):
      return set(mergePage(state, ALONE, action.payload.results), 'firstFetch', 'done');
    case resolve(FETCH_SESSIONS_ACTIVE_LESSONS):
      return mergePage(state, IN_SESSION, action.payload.results);
    case resolve(FETCH_EXTERNAL_TRACKING_UPDATE):
      return set(state, 'lessonsActive', mergeFetched(state.lessonsActive, action.payload.results));
    case resolve(FETCH_ACTIVE_LESSONS_HISTORY): {
      const attempts = indexBy(action.payload, '_id');
      return { ...state, lessonsActiveHistory: { ...state.lessonsActiveHistory, [action.originalData._id]: attempts } };
    }

    case CREATE_ACTIVE_LESSON:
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
      const record = { ...action.activeLesson, updateTimeStamp: action.timestamp };
      return put(state, 'lessonsActiveArchiveTemp', record, getAttemptKey(record));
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

type Unsent = Partial<Pick<LessonsActiveState, Side['pending'] | 'lessonsActiveArchiveTemp'>>;

/**
 * Takes in unsent attempts that were kept elsewhere. Two copies of one attempt become one. Of two attempts at one
 * lesson the one that was changed last goes on, and the other is archived, as after a retry.
 */
export function joinUnsentAttempts(state: LessonsActiveState, kept: Unsent): LessonsActiveState {
  const archived = { ...kept.lessonsActiveArchiveTemp, ...state.lessonsActiveArchiveTemp };
  return [...toList(kept.lessonsActiveTemp), ...toList(kept.lessonsActiveTempSessions)]
    .map(upgradeAnswerLists)
    .reduce(joinAttempt, { ...state, lessonsActiveArchiveTemp: archived });
}

function joinAttempt(state: LessonsActiveState, kept: LessonActive): LessonsActiveState {
  const { pending } = sideOf(kept);
  const present = state[pending][kept._lessonId];
  if (!present) {
    const confirmed = currentOf(state, kept);
    return put(state, pending, confirmed && isSameAttempt(confirmed, kept) ? withWorkOf(kept, confirmed) : kept);
  }

  const [older, newer] =
    (kept.updateTimeStamp ?? 0) > (present.updateTimeStamp ?? 0) ? [present, kept] : [kept, present];
  if (isSameAttempt(older, newer)) return put(state, pending, withWorkOf(newer, older));
  return put(put(state, pending, newer), 'lessonsActiveArchiveTemp', older, getAttemptKey(older));
}

const ALONE = { confirmed: 'lessonsActive', pending: 'lessonsActiveTemp', mark: 'since' } as const;
const IN_SESSION = {
  confirmed: 'lessonsActiveSessions',
  pending: 'lessonsActiveTempSessions',
  mark: 'sinceSessions',
} as const;

type Side = typeof ALONE | typeof IN_SESSION;
type RecordMap = Side['confirmed'] | Side['pending'] | 'lessonsActiveArchiveTemp';

const sideOf = (record: LessonActive): Side => (record._lessonSessionId ? IN_SESSION : ALONE);

function mergePage(state: LessonsActiveState, { confirmed, pending, mark }: Side, page: readonly LessonActive[]) {
  let next = set(set(state, confirmed, mergeFetched(state[confirmed], page)), mark, latestDate(state[mark], page));

  // A change that was delayed on its way can arrive after later ones, and take back on the server what they brought.
  for (const fetched of page) {
    const stored = state[confirmed][fetched._lessonId];
    const merged = next[confirmed][fetched._lessonId];
    if (!stored?.clientId || !merged || merged === stored || !isSameAttempt(stored, merged)) continue;
    const onServer = { ...merged, achieved: fetched.achieved };
    const whole = withWorkOf(onServer, stored);
    if (whole !== onServer && !next[pending][fetched._lessonId]) next = put(next, pending, whole);
  }
  return next;
}

function mergeFetched(records: ById<LessonActive>, page: readonly LessonActive[]) {
  let merged: Record<Id, LessonActive> | undefined;
  for (const fetched of toList(indexBy(page, '_lessonId'))) {
    const stored = records[fetched._lessonId];
    const next = stored ? mergeRecord(stored, fetched) : fetched;
    if (next === stored) continue;
    merged ??= { ...records };
    merged[fetched._lessonId] = next;
  }
  return merged ?? records;
}

function mergeRecord(stored: LessonActive, fetched: LessonActive): LessonActive {
  // A slow fetch can be overtaken by the answer to a later change.
  if (stored.lastDate && fetched.lastDate && fetched.lastDate < stored.lastDate) return stored;
  // A retry on another device must not inherit the finish or the draw of the attempt before it.
  const isOtherAttempt = stored.clientId && fetched.clientId && stored.clientId !== fetched.clientId;
  return isOtherAttempt ? fetched : mergeDeep(stored, fetched);
}

function writeLocally(state: LessonsActiveState, record: LessonActive, updateTimeStamp: number) {
  const current = currentOf(state, record);
  // The writer's copy may date from before the server's first answer.
  const _id = record._id ?? (current && isSameAttempt(current, record) ? current._id : undefined);
  return put(state, sideOf(record).pending, { ...record, ...(_id && { _id }), updateTimeStamp });
}

function confirm(state: LessonsActiveState, sent: LessonActive, serverCopy: LessonActive) {
  const current = currentOf(state, sent);
  const wasRetriedMeanwhile = current && !isSameAttempt(current, sent);
  if (wasRetriedMeanwhile) {
    const key = getAttemptKey(sent);
    const archived = state.lessonsActiveArchiveTemp[key];
    if (!archived || archived._id) return state;
    return put(state, 'lessonsActiveArchiveTemp', { ...archived, _id: serverCopy._id }, key);
  }

  const { confirmed, pending } = sideOf(sent);
  const next = removeIfUnchanged(put(state, confirmed, serverCopy), pending, sent);
  const newer = next[pending][sent._lessonId];
  return newer && !newer._id ? put(next, pending, { ...newer, _id: serverCopy._id }) : next;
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

function currentOf(state: LessonsActiveState, record: LessonActive) {
  const { confirmed, pending } = sideOf(record);
  return state[pending][record._lessonId] ?? state[confirmed][record._lessonId];
}

function put(state: LessonsActiveState, map: RecordMap, record: LessonActive, key = record._lessonId) {
  return set(state, map, { ...state[map], [key]: record });
}

function removeIfUnchanged(state: LessonsActiveState, map: RecordMap, sent: LessonActive, key = sent._lessonId) {
  return state[map][key] === sent ? set(state, map, omitKeys(state[map], [key])) : state;
}

function set<Field extends keyof LessonsActiveState>(
  state: LessonsActiveState,
  field: Field,
  value: LessonsActiveState[Field],
): LessonsActiveState {
  return state[field] === value ? state : { ...state, [field]: value };
}
