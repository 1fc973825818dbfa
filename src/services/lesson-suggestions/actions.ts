/*
 * Keeps a learner's question in the store as a pending suggestion, and sends it in a separate
 * step. createLessonSuggestion builds and stores it at once; sendLessonSuggestion later makes the
 * request and passes the same suggestion along with the action, so that its outcome can be matched
 * to the pending one.
 */
import { createClientId } from '#/models/ids';
import type { Lesson, LessonSuggestion } from '#/models/lessons/lesson';
import { CREATE_LESSON_SUGGESTION, SEND_CREATE_LESSON_SUGGESTION } from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import * as requests from './requests';

/** Sends nothing: the suggestion waits in the store for the synchronisation loop. */
export const createLessonSuggestion =
  (question: LessonSuggestion['question'], lesson?: Lesson): Thunk<LessonSuggestion> =>
  (dispatch) => {
    // Without a lesson, the spread adds neither _lessonId nor _ownerMemberId. With one, the
    // creator is preferred, and the owner steps in when there is no creator.
    const lessonSuggestion = {
      clientId: createClientId(),
      question,
      ...(lesson && { _lessonId: lesson._id, _ownerMemberId: lesson._creatorId || lesson._ownerId }),
    };
    dispatch({ type: CREATE_LESSON_SUGGESTION, lessonSuggestion });
    return lessonSuggestion;
  };

export const sendLessonSuggestion =
  (suggestion: LessonSuggestion): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(
      dispatch,
      getState,
      requests.sendLessonSuggestion(suggestion),
      SEND_CREATE_LESSON_SUGGESTION,
      suggestion,
    );
