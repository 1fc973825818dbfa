import { defer, EMPTY, repeat } from 'rxjs';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isLessonSucceeded } from '#/models/progress/lessonSuccess';
import { selectStoredAttempt } from '#/models/progress/selectors';
import {
  FETCH_ACTIVE_LESSONS,
  FETCH_EXTERNAL_TRACKING_UPDATE,
  FETCH_SESSIONS_ACTIVE_LESSONS,
  SEND_ARCHIVE_LESSON,
  SEND_UPDATE_ACTIVE_LESSON,
} from '#/store/ActionTypes';
import type { RequestThunk, RootState } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { MaxRefresh } from '../request/throttles';
import {
  archiveLessonActiveUrl,
  getExternalTrackingUpdate,
  getLessonsActiveUrl,
  type LessonsActivePage,
  updateLessonActiveUrl,
} from './requests';

const POLL_PAUSE_MS = 3000;

const refreshGate = MaxRefresh(30);

export const fetchLessonsActive = (): RequestThunk<LessonsActivePage> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, getLessonsActiveUrl(getState().lessonsActive.since), FETCH_ACTIVE_LESSONS);

export const refreshActiveLessons = (): RequestThunk<LessonsActivePage> => (dispatch) =>
  refreshGate(() => dispatch(fetchLessonsActive()));

export const fetchSessionsLessonsActive = (): RequestThunk<LessonsActivePage> => (dispatch, getState) => {
  const request = getLessonsActiveUrl(getState().lessonsActive.sinceSessions, true);
  return fsaRequest(dispatch, getState, request, FETCH_SESSIONS_ACTIVE_LESSONS);
};

/** The results that other learning platforms have reported. */
export const fetchExternalTrackingUpdate = (): RequestThunk<LessonsActivePage> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, getExternalTrackingUpdate(), FETCH_EXTERNAL_TRACKING_UPDATE);

/** Pass the store's own object: the success compares it with what is pending by then. */
export const updateActiveLessonAndSendRequest =
  (record: LessonActive): RequestThunk<LessonActive> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, updateLessonActiveUrl(judge(getState(), record)), SEND_UPDATE_ACTIVE_LESSON, record);

/** Two copies that have become one may pass together where each had failed by its part of the answers. */
function judge(state: RootState, record: LessonActive): LessonActive {
  if (record.achieved !== 100 || record.stats?.success || record._lessonSessionId) return record;
  const lesson = getLessonFromId(state, record._lessonId);
  if (!lesson) return record;
  return { ...record, stats: { ...record.stats, success: isLessonSucceeded(record, lesson) } };
}

export const archiveActiveLesson =
  (record: LessonActive): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, archiveLessonActiveUrl(record), SEND_ARCHIVE_LESSON, record);

/**
 * Sends the attempt, as it stands each time, for as long as the caller listens: the answers bring in what an external
 * content reports to the server. A failure ends it.
 */
export const pollOnLessonActive =
  (record: LessonActive): RequestThunk<LessonActive> =>
  (dispatch, getState) =>
    defer(() => {
      const current = selectStoredAttempt(getState(), record);
      return current ? dispatch(updateActiveLessonAndSendRequest(current)) : EMPTY;
    }).pipe(repeat({ delay: POLL_PAUSE_MS }));
