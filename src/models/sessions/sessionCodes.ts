import { getAllLessonCodes } from '#/models/lessons/accessCodes';
import type { Lesson } from '#/models/lessons/lesson';
import type { ById } from '#/models/types';
import type { LessonSession } from './lessonSession';

type Sessions = readonly LessonSession[] | undefined;

/** By a code of the session itself, else by one of its lesson. */
export const searchLiveSessionByCode = (
  sessions: Sessions,
  lessonsById: ById<Lesson> | undefined,
  code: string | undefined,
  options?: { isTyped?: boolean },
) => getSessionByAccessCode(sessions, code, options) ?? getSessionByLessonQRCode(sessions, lessonsById, code);

/** Letter case counts only for the session's main `code`, and not even there when somebody has typed it. */
export function getSessionByAccessCode(sessions: Sessions, code: string | undefined, { isTyped = false } = {}) {
  if (!code) return undefined;
  const isLike = (value: string | undefined) => value?.toUpperCase() === code.toUpperCase();
  return sessions?.find(
    (session) =>
      (isTyped ? isLike(session.code) : session.code === code) || session.codes?.some((entry) => isLike(entry?.value)),
  );
}

/** The beginning of a lesson's code is enough, in either letter case. */
export function getSessionByLessonQRCode(
  sessions: Sessions,
  lessonsById: ById<Lesson> | undefined,
  code: string | undefined,
) {
  if (!code) return undefined;
  return sessions?.find(({ _lessonId = '' }) =>
    getAllLessonCodes(lessonsById?.[_lessonId]).some((entry) =>
      entry?.value?.toUpperCase().startsWith(code.toUpperCase()),
    ),
  );
}
