import type { Chapter } from '#/models/chapters/chapter';
import { findQuestion } from '#/models/chapters/chapterQuizzes';
import type { Quizz, QuizzName } from '#/models/quizz/quizz';
import { nbLife } from '#/models/quizz/quizzQuestions';
import type { Maybe } from '#/models/types';
import type { LessonActive } from './lessonActive';
import { getArchivedAnswers } from './recordedAnswers';

/** Lives belong to a quiz, not to its questions. Two devices may each have lost the last one. */
export const nbLifeLeft = (
  lesson: unknown,
  chapter: Maybe<Chapter>,
  quizzName: QuizzName,
  record: Maybe<LessonActive>,
) => Math.max(0, nbLife(chapter?.[quizzName]) - nbAttempt(lesson, chapter, chapter?.[quizzName], quizzName, record));

export const hasLifeLeft = (...args: Parameters<typeof nbLifeLeft>) => nbLifeLeft(...args) > 0;

/** The wrong answers that this quiz has forgiven. */
export const nbAttempt = (
  _lesson: unknown,
  _chapter: unknown,
  quizz: Maybe<Quizz>,
  quizzName: QuizzName,
  record: Maybe<LessonActive>,
) => getArchivedAnswers(record, quizzName).filter(({ _questionId }) => findQuestion(quizz, _questionId)).length;
