import type { Chapter } from '#/models/chapters/chapter';
import type { WithChapters } from '#/models/chapters/chapterPages';
import { toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Question } from '#/models/quizz/question';
import type { Quizz, QuizzName } from '#/models/quizz/quizz';
import type { Maybe } from '#/models/types';

type MaybeQuestion = Maybe<Partial<Question>>;

// As the author wrote them: the functions of the player mark those of a survey.
export const getQuizzQuestions = (chapter: Maybe<Chapter>) => toList(chapter?.quizz?.questions);

export const getEntryQuizzQuestions = (chapter: Maybe<Chapter>) => toList(chapter?.entryQuizz?.questions);

/** Two places for each chapter, the entry quiz's and the end quiz's, also where there is none. */
export const getAllQuizzFromLessonAsList = memo((lesson: Maybe<WithChapters>): readonly (Quizz | undefined)[] =>
  toList(lesson?.chapters).flatMap(({ entryQuizz, quizz }) => [entryQuizz, quizz]),
);

export const getQuizzDiagnosticThemes = (chapter: Maybe<Chapter>, quizzKey: QuizzName) =>
  toList(chapter?.[quizzKey]?.diagnostic?.themes);

export const getQuizzDiagnosticAxes = (chapter: Maybe<Chapter>, quizzKey: QuizzName) =>
  toList(chapter?.[quizzKey]?.diagnostic?.axes);

/** The first question, when it has choices. */
export const quizzQuestion = (quizz: Maybe<Quizz>) => (quizzChoices(quizz) ? quizz?.questions?.[0] : undefined);

export const quizzChoices = (quizz: Maybe<Quizz>) => questionChoices(quizz?.questions?.[0]);

export const questionChoices = (question: MaybeQuestion) => question?.choices;

export const getSwipeCardsChoices = (question: MaybeQuestion) => toList(question?.swipeCards?.choices);

export const getSwipeCardsCards = (question: MaybeQuestion) => toList(question?.swipeCards?.cards);

export const selectAcceptedAnswersForLessonQuestion = (
  lesson: Maybe<WithChapters>,
  chapterIndex: number,
  quizzKey: QuizzName,
  questionIndex: number,
) => toList(lesson?.chapters?.[chapterIndex]?.[quizzKey]?.questions?.[questionIndex]?.freeText?.acceptedAnswers);
