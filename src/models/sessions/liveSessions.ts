/*
 * Selects the live sessions that the current user may see, by matching the stored sessions with
 * the lessons available live. The check for whether there are any and the selection by lesson both
 * build on that one list.
 */
import { createSelector } from '#/models/helpers/createSelector';
import { isSessionLesson } from '#/models/lessons/lessonFields';
import { getAllLiveAvailableLessons, indexLessons } from '#/models/lessons/mergedLessons';
import { getUserId } from '#/models/user/selectors';
import type { RootState } from '#/store/types';
import { takesPartInSession } from './participation';
import { getAllLiveSessions, ofLesson } from './selectors';
import { isSessionVisibleByCodeOnly } from './sessionFields';

/** The live sessions that the learner may see. */
export const currentLiveSessions = createSelector(
  [getAllLiveSessions, getAllLiveAvailableLessons, getUserId],
  (sessions, lessons, userId) =>
    Object.values(sessions).filter((session) => {
      // A session that is not live, names no lesson or belongs to a lesson that is not available
      // live is left out.
      const lesson = session.hasLive && session._lessonId ? indexLessons(lessons)[session._lessonId] : undefined;
      if (!lesson) return false;
      // Presenters and registered learners see it in any case; others do not if its lesson works
      // by sessions or it is visible by code only.
      return (!isSessionLesson(lesson) && !isSessionVisibleByCodeOnly(session)) || takesPartInSession(session, userId);
    }),
);

export const hasAvailablesLiveSessions = (state: RootState) => currentLiveSessions(state).length > 0;

export const selectLiveSessionsForLesson = ofLesson(currentLiveSessions);
