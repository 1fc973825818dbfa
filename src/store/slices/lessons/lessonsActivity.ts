/*
 * Holds the learner's activity by `_id`. The full fetch replaces the map and drives `status`,
 * while the answer for a single lesson is put into the map without touching the progress of the
 * full one. A restart brings the stored activity back but not the flag, so it counts as not yet
 * fetched in this run.
 */
import { indexBy } from '#/models/helpers/collections';
import type { LessonActivity } from '#/models/lessons/lesson';
import type { ById, LoadingStatus } from '#/models/types';
import {
  CHANGE_OWNER_MEMBER_ID,
  FETCH_LESSONS_ACTIVITY,
  FETCH_SINGLE_LESSON_ACTIVITY,
  LOGOUT,
} from '#/store/ActionTypes';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';
import { putRecord } from '../records';
import type { LeaveOrganisationAction } from './sharedActions';

export type LessonsActivityState = {
  readonly lessonsActivity: ById<LessonActivity>;
  readonly hasFetchLessonsActivity: boolean;
  /** Back to `null` after a success. */
  readonly status: Exclude<LoadingStatus, 'loading-success'>;
};

type Action =
  | RequestActions<typeof FETCH_LESSONS_ACTIVITY, readonly LessonActivity[] | undefined>
  | SuccessAction<typeof FETCH_SINGLE_LESSON_ACTIVITY, LessonActivity>
  | RehydrateAction<'lessonsActivity', LessonsActivityState>
  | LeaveOrganisationAction;

const initialState: LessonsActivityState = { lessonsActivity: {}, hasFetchLessonsActivity: false, status: null };

export function lessonsActivityReducer(state = initialState, action: Action): LessonsActivityState {
  switch (action.type) {
    case FETCH_LESSONS_ACTIVITY:
      return { ...state, status: 'loading' };
    case resolve(FETCH_LESSONS_ACTIVITY):
      // Without a payload there is nothing to index, so the stored activity is left alone. An
      // empty list does pass this check and empties the map.
      if (!action.payload) return state;
      return { lessonsActivity: indexBy(action.payload, '_id'), hasFetchLessonsActivity: true, status: null };
    case reject(FETCH_LESSONS_ACTIVITY):
      // The stored activity remains after a failure, and the flag is set because the attempt is
      // over.
      return { ...state, hasFetchLessonsActivity: true, status: 'loading-error' };
    case resolve(FETCH_SINGLE_LESSON_ACTIVITY):
      return { ...state, lessonsActivity: putRecord(state.lessonsActivity, action.payload) };
    case REHYDRATE: {
      const restored = action.payload.lessonsActivity;
      // The resets stand after the saved fields, otherwise a saved 'loading' or a flag from the
      // last run would win.
      return restored ? { ...initialState, ...restored, hasFetchLessonsActivity: false, status: null } : state;
    }
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}
