import { POINTS_SUCCESS_LESSON } from '#/models/activities/points';
import { sumBy } from '#/models/helpers/numbers';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getBasePointsForQuestion } from '#/models/progress/points';
import type { Quizz } from '#/models/quizz/quizz';
import { isEvaluationCompleted } from '#/models/quizz/quizzProgress';
import { getQuestionPool } from '#/models/quizz/quizzQuestions';
import type { Id } from '#/models/types';
import type { Database } from '../../kit/database';
import { updateUser, users } from '../../seed/users';

/** Pays what the attempt has earned since its last copy, so a copy that comes twice pays once. */
export function payProgress(
  db: Database,
  userId: Id,
  lesson: Lesson,
  before: LessonActive | undefined,
  after: LessonActive,
) {
  payPoints(db, userId, getProfilePoints(lesson, after) - getProfilePoints(lesson, before));
}

export function payPoints(db: Database, userId: Id, points: number) {
  if (points !== 0) updateUser(db, userId, { points: (users(db).get(userId)?.points ?? 0) + points });
}

/** What the app adds to the profile as the learner plays: right answers and the finish, without any bonus. */
function getProfilePoints(lesson: Lesson, attempt: LessonActive | undefined) {
  const getQuizzPoints = (quizz: Quizz | undefined, isEntryQuizz: boolean) => {
    // Until an evaluation is confirmed, its answers may still change.
    if (quizz?.type === 'evaluation' && !isEvaluationCompleted({ quizz, lessonActive: attempt })) return 0;
    return sumBy(getQuestionPool(quizz), (question) => getBasePointsForQuestion(question, attempt, isEntryQuizz));
  };
  const answerPoints = sumBy(
    lesson.chapters,
    ({ entryQuizz, quizz }) => getQuizzPoints(entryQuizz, true) + getQuizzPoints(quizz, false),
  );
  const isFinishPaid = attempt?.achieved === 100 && !attempt._lessonSessionId && !lesson.useExternalResults;
  return answerPoints + (isFinishPaid ? POINTS_SUCCESS_LESSON : 0);
}
