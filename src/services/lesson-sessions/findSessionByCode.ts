import { map, type Observable, of } from 'rxjs';
import { toCodeCase } from '#/models/helpers/letterCase';
import type { Lesson } from '#/models/lessons/lesson';
import { lessonFromSession } from '#/models/lessons/mergedLessons';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getAllLiveSessions } from '#/models/sessions/selectors';
import { getSessionByAccessCode } from '#/models/sessions/sessionCodes';
import type { Thunk } from '#/store/types';
import { fetchLessonSessionByCode } from './actions';

type Found = { readonly session: LessonSession; readonly lesson: Lesson };

/** In the store, else on the server. It gives nothing for a session whose lesson the learner cannot play. */
export const findSessionByCode =
  (typed: string): Thunk<Observable<Found | undefined>> =>
  (dispatch, getState) => {
    const code = toCodeCase(typed.trim()).toLowerCase();
    const findInStore = () => {
      const session = getSessionByAccessCode(Object.values(getAllLiveSessions(getState())), code, { isTyped: true });
      const lesson = lessonFromSession(getState(), session);
      return session && lesson && { session, lesson };
    };
    const stored = findInStore();
    return stored || !code ? of(stored) : dispatch(fetchLessonSessionByCode(code)).pipe(map(findInStore));
  };
