import { createDefaultQuizz } from '#/models/authoring/lessonFactories';
import {
  createDefaultChoices,
  createDefaultQuestion,
  createSwipeCardsChoice,
} from '#/models/authoring/questionFactories';
import type { Choice, DiagnosticInfo, Question, SwipeCards } from '#/models/quizz/question';
import type { Diagnostic, DiagnosticTheme, Quizz } from '#/models/quizz/quizz';
import type { Maybe } from '#/models/types';

// An edit may reach for something that the lesson does not have yet. Each of these gives it, or a new one.

export const ensureQuizzExists = (quizz: Maybe<Quizz>) => quizz ?? createDefaultQuizz();
export const ensureQuestionExist = (question: Maybe<Question>, quizz?: Quizz) =>
  question ?? createDefaultQuestion(quizz);
export const ensureSwipeCardsExist = (swipeCards: Maybe<SwipeCards>) => swipeCards ?? createSwipeCardsChoice();
export const ensureChoiceExist = (choice: Maybe<Choice>): Partial<Choice> => choice ?? {};
export const ensureDiagInfos = (infos: Maybe<readonly DiagnosticInfo[]>) => infos ?? [];
export const ensureDiagnostic = (diagnostic: Maybe<Diagnostic>): Diagnostic => diagnostic ?? {};
export const ensureThemesExists = (themes: Maybe<readonly DiagnosticTheme[]>) => themes ?? [];

/** The choices, or four new ones, with none of them right. */
export const resetChoices = (choices: Maybe<readonly Choice[]>): readonly Choice[] =>
  (choices?.length ? choices : createDefaultChoices()).map((choice) => ({ ...choice, good: false }));
