import type { Chapter } from '#/models/chapters/chapter';
import { chapterSuccessPoints } from '#/models/chapters/chapterPoints';
import { isChapterSuccess } from '#/models/chapters/chapterProgress';
import { chapterHasEndQuizz, chapterHasEntryQuizz } from '#/models/chapters/chapterQuizzes';
import { getScaledScoreInPercent, isScorm } from '#/models/chapters/scorm';
import { memo } from '#/models/helpers/memo';
import { sumBy } from '#/models/helpers/numbers';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapters } from '#/models/lessons/lessonChapters';
import { pointsForCompletingLesson } from '#/models/lessons/lessonFields';
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import type { Quizz } from '#/models/quizz/quizz';
import { baseQuizzPoints } from '#/models/quizz/quizzPoints';
import { isQuizzValid } from '#/models/quizz/quizzProgress';
import { getQuestionPool, selectedQuestions } from '#/models/quizz/quizzQuestions';
import { getPoints as getQuestionPoints } from '#/models/quizz/rules/questionPoints';
import type { Maybe } from '#/models/types';
import type { LessonActive } from './lessonActive';
import { isQuestionAnswerValid } from './recordedAnswers';
import { getBonusForQuestion } from './speedBonus';

/**
 * What an attempt has earned, in whole points, though a SCORM package may score a third. With `leaveOutSuccessPoints`,
 * which is how an LMS is told, only the quizzes count: not the chapters' success, their SCORM packages or the finish.
 */
export function pointsWon(lesson: Maybe<Lesson>, record: Maybe<LessonActive>, leaveOutSuccessPoints?: boolean): number {
  if (!lesson || !record) return 0;
  if (lesson.useExternalResults) return Math.round(record.score ?? 0);
  const finishPoints = !leaveOutSuccessPoints && record.achieved === 100 ? pointsForCompletingLesson(lesson) : 0;
  return Math.round(getChaptersPoints(lesson, record, leaveOutSuccessPoints) + finishPoints);
}

/**
 * The points to show while the lesson is played. An evaluation's answers can be changed until its end, so until then
 * they count for nothing: the figure would tell right from wrong.
 */
export const getPointsInPlay = (lesson: Maybe<Lesson>, record: Maybe<LessonActive>) =>
  pointsWon(lesson, withoutOpenEvaluations(lesson, record));

export const getChaptersPoints = (
  lesson: Maybe<Lesson>,
  record: Maybe<LessonActive>,
  leaveOutSuccessPoints?: boolean,
) => sumBy(lesson?.chapters, (chapter) => getChapterPoints(chapter, record, leaveOutSuccessPoints));

export const getChapterPoints = (
  chapter: Maybe<Chapter>,
  record: Maybe<LessonActive>,
  leaveOutSuccessPoints?: boolean,
) =>
  (leaveOutSuccessPoints ? 0 : getSuccessPoints(chapter, record)) +
  (chapterHasEntryQuizz(chapter) ? getPointsForQuizz(chapter?.entryQuizz, record, true) : 0) +
  (chapterHasEndQuizz(chapter) ? getPointsForQuizz(chapter?.quizz, record, false) : 0);

export const getPointsForQuizz = (quizz: Maybe<Quizz>, record: Maybe<LessonActive>, isEntryQuiz?: boolean) =>
  (isQuizzValid(quizz, record) ? baseQuizzPoints(quizz) : 0) +
  sumBy(selectedQuestions(quizz, record), (question) => getPointsForQuestion(question, record, isEntryQuiz));

export const getPointsForQuestion = memo(
  (question: Question, record: Maybe<LessonActive>, isEntryQuiz?: boolean): number => {
    const basePoints = getBasePointsForQuestion(question, record, isEntryQuiz);
    return basePoints === 0 ? 0 : basePoints + getBonusForQuestion(question, record, isEntryQuiz);
  },
);

export const getBasePointsForQuestion = (question: Question, record: Maybe<LessonActive>, isEntryQuiz?: boolean) =>
  isQuestionAnswerValid(question, record) ? getQuestionPoints(question, isEntryQuiz) : 0;

const withoutOpenEvaluations = memo((lesson: Maybe<Lesson>, record: Maybe<LessonActive>) => {
  const open = record?.evaluations?.filter(({ endTimeStamp }) => !endTimeStamp).map(({ _quizzId }) => _quizzId);
  if (!record || !open?.length || record.achieved === 100) return record;
  const quizzes = getChapters(lesson).flatMap(({ entryQuizz, quizz }) => [entryQuizz, quizz]);
  const withheld = quizzes.filter((quizz) => quizz?._id && open.includes(quizz._id)).flatMap(getQuestionPool);
  const isShown = ({ _questionId }: Answer) => !withheld.some(({ _id }) => _id === _questionId);
  return {
    ...record,
    entryQuizzAnswers: record.entryQuizzAnswers?.filter(isShown),
    answers: record.answers?.filter(isShown),
  };
});

/** All or nothing, but a SCORM package earns the share that it scored. */
function getSuccessPoints(chapter: Maybe<Chapter>, record: Maybe<LessonActive>) {
  if (isScorm(chapter)) return (chapterSuccessPoints(chapter) * getScaledScoreInPercent(record, chapter)) / 100;
  return isChapterSuccess(chapter, record) ? chapterSuccessPoints(chapter) : 0;
}
