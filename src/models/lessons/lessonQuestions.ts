import type { Chapter } from '#/models/chapters/chapter';
import * as ofChapter from '#/models/chapters/chapterQuizzes';
import { compact, EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Answer } from '#/models/quizz/answer';
import type { Choice, Question } from '#/models/quizz/question';
import type { DiagnosticTheme, Quizz, QuizzName } from '#/models/quizz/quizz';
import { isAnswerValid as isRightAnswer } from '#/models/quizz/rules/answerChecks';
import type { Id, Maybe } from '#/models/types';
import type { Lesson } from './lesson';
import { getChapter, getChapters } from './lessonChapters';

const gather = <T>(getFromChapter: (chapter: Chapter) => readonly T[]) =>
  memo((lesson: Maybe<Lesson>): readonly T[] => getChapters(lesson).flatMap((chapter) => getFromChapter(chapter)));

// Whole pools, chapter after chapter: no random draw is applied.
export const getQuestions = gather(ofChapter.getQuestions);
export const getLiveQuestions = getQuestions;
export const getEntryQuizzQuestions = gather(ofChapter.getEntryQuizzQuestions);
export const getEndQuizzQuestions = gather(ofChapter.getEndQuizzQuestions);

export const nbQuestions = (lesson: Maybe<Lesson>) => getQuestions(lesson).length;
export const nbEntryQuizzQuestions = (lesson: Maybe<Lesson>) => getEntryQuizzQuestions(lesson).length;
export const nbEndQuizzQuestions = (lesson: Maybe<Lesson>) => getEndQuizzQuestions(lesson).length;

export const getNbChapterWithQuizz = (lesson: Maybe<Lesson>) =>
  getChapters(lesson).filter((chapter) => ofChapter.nbQuestions(chapter) > 0).length;

export const randomQuizzes = gather(({ entryQuizz, quizz }) =>
  compact([entryQuizz, quizz]).filter(({ random, questionNumber }) => random && questionNumber),
);

export function getQuestionById(lesson: Maybe<Lesson>, questionId: Maybe<Id>): Question | undefined {
  for (const chapter of getChapters(lesson)) {
    const question = ofChapter.getQuestionById(chapter, questionId);
    if (question) return question;
  }
  return undefined;
}

export const getFirstQuizzQuestion = (quizz: Maybe<Quizz>) => quizz?.questions?.[0];

export const getQuestionChoices = (question: Maybe<Question>): readonly Choice[] => question?.choices ?? EMPTY_LIST;

/** `questionIndex` counts in the quiz's whole pool, not among the questions that were drawn. */
type AtQuestion = [lesson: Maybe<Lesson>, record: Maybe<LessonActive>, chapterIndex: number, questionIndex?: number];

const answerIn =
  (quizzName: QuizzName, list: 'entryQuizzAnswers' | 'answers') =>
  (...[lesson, record, chapterIndex, questionIndex]: AtQuestion) => {
    const question = getChapter(lesson, chapterIndex)?.[quizzName]?.questions?.[questionIndex ?? 0];
    return question && record?.[list]?.find(({ _questionId }) => _questionId === question._id);
  };

export const getEntryQuizAnswer = answerIn('entryQuizz', 'entryQuizzAnswers');
export const getEndQuizAnswer = answerIn('quizz', 'answers');

export const isAnswerValid = (lesson: Maybe<Lesson>, answer: Maybe<Answer>) =>
  isRightAnswer(getQuestionById(lesson, answer?._questionId), answer);

export const isEntryQuizzAnswerValid = (...at: AtQuestion) => isAnswerValid(at[0], getEntryQuizAnswer(...at));
export const isEndQuizzAnswerValid = (...at: AtQuestion) => isAnswerValid(at[0], getEndQuizAnswer(...at));

// Diagnostics

/** A radar chart needs that many. */
const MIN_THEMES = 3;

export const getLessonDiagnosticsQuizz = gather(ofChapter.getChapterDiagnosticQuizz);

export const hasAnyDiagnosticQuizz = (lesson: Maybe<Lesson>) => getLessonDiagnosticsQuizz(lesson).length > 0;

export const selectQuizzThemes = (lesson: Maybe<Lesson>, chapterIndex: number, quizzName: QuizzName) =>
  getChapter(lesson, chapterIndex)?.[quizzName]?.diagnostic?.themes;

export const selectAxes = (lesson: Maybe<Lesson>, chapterIndex: number, quizzName: QuizzName) =>
  getChapter(lesson, chapterIndex)?.[quizzName]?.diagnostic?.axes;

export const isValidThemesObject = (themes: Maybe<readonly DiagnosticTheme[]>) =>
  Boolean(themes && themes.length >= MIN_THEMES && themes.every((theme) => theme?.name));

export const hasAnyDiagnosticConfig = (lesson: Maybe<Lesson>, chapterIndex: number, quizzName: QuizzName) =>
  isValidThemesObject(selectQuizzThemes(lesson, chapterIndex, quizzName));

export const hasValidQuizzData = (quizz: Maybe<Quizz>) =>
  quizz?.type !== 'diagnostic' || isValidThemesObject(quizz.diagnostic?.themes);

export const isDiagnosticInfosDefined = (question: Maybe<Question>) =>
  getQuestionChoices(question).some((choice) => choice?.diagnosticInfos?.length);
