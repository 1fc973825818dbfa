import { createSelector } from '#/models/helpers/createSelector';
import { isPastDate } from '#/models/helpers/dates';
import { isSessionLesson } from '#/models/lessons/lessonFields';
import { getAllLiveAvailableLessons, indexLessons } from '#/models/lessons/mergedLessons';
import { getUserId } from '#/models/user/selectors';
import type { RootState } from '#/store/types';
import { getDoesUserHaveRegistration, isCurrentUserPresenterOnSession } from './participation';

/** The live sessions that the learner may see. */
export const currentLiveSessions = createSelector(
  [(state: RootState) => state.lessonSession.lessonSessions, getAllLiveAvailableLessons, getUserId],
  (sessions, lessons, userId) =>
    Object.values(sessions).filter((session) => {
      const lesson = session.hasLive && session._lessonId ? indexLessons(lessons)[session._lessonId] : undefined;
      if (!lesson) return false;
      const isByCodeOnly = session.visibilityModes?.length === 1 && session.visibilityModes[0] === 'code';
      if (!isSessionLesson(lesson) && !isByCodeOnly) return true;
      return isCurrentUserPresenterOnSession(session, userId)
        ? isPastDate(session.startDate)
        : getDoesUserHaveRegistration({ session, user: { _id: userId } });
    }),
);

export const hasAvailablesLiveSessions = (state: RootState) => currentLiveSessions(state).length > 0;
