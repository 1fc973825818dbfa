import dayjs from 'dayjs';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { ById, Maybe } from '#/models/types';
import type { LessonSession } from './lessonSession';
import { SessionLiveVisibilityCondition } from './sessionEnums';

type Session = Maybe<LessonSession>;

export const isLiveLessonSession = (session: Session) => Boolean(session?.hasLive);

/** A session that was made in the app has no start date. */
export const getSessionDate = (session: LessonSession) => session.startDate ?? session.creationDate;

/** In the current language. The hour of a creation says nothing, and is left out. */
export function formatSessionDate({ startDate, creationDate }: LessonSession) {
  if (startDate) return dayjs(startDate).format('LLL');
  return creationDate ? dayjs(creationDate).format('LL') : undefined;
}

/** None for a remote session. */
export const getSessionRoom = ({ location }: LessonSession) => location?.name || location?.room || undefined;

export const getNbrOfPresenters = (session: Session) => session?.presenters?.length ?? 0;

export const getFirstPresenterInSession = (session: Session) => session?.presentersData?.[0];

export const isSessionVisibleByCodeOnly = (session: Session) =>
  Boolean(session?.visibilityModes?.includes(SessionLiveVisibilityCondition.CODE));

export const getLiveSesssionCodeByType = (session: Session, type: Maybe<'qr' | 'access'>) =>
  type ? session?.codes?.find((code) => code.type === type)?.value : undefined;

/** The learner's progress in its lesson is being made in this session. */
export const isLiveSessionActive = (session: Session, activeLessons: Maybe<ById<LessonActive>>) =>
  Boolean(session?._lessonId && activeLessons?.[session._lessonId]?._lessonSessionId === session._id);
