import type { Id, Translations } from '#/models/types';
import type { Question } from './question';

export const QUIZZ_TYPES = {
  QUESTION_LIST: 'question-list',
  EVALUATION: 'evaluation',
  LIFE: 'life',
  SURVEY: 'survey',
  DIAGNOSTIC: 'diagnostic',
} as const;

export type QuizzType = (typeof QUIZZ_TYPES)[keyof typeof QUIZZ_TYPES];

/** The chapter's fields for the quiz before its pages and the one after them. */
export const QUIZZ_NAMES = { BEFORE: 'entryQuizz', AFTER: 'quizz' } as const;

export type QuizzName = (typeof QUIZZ_NAMES)[keyof typeof QUIZZ_NAMES];

export const LIFE_QUIZZ_DEFAULT_LIFE = 3;

export const RANDOM_MOD_MIN_QUESTIONS = 3;

/** The spreadsheet from which questions are imported, on the platform's host. */
export const QUESTION_XLSX_IMPORT_TEMPLATE_URL = '/templates/questions-import.xlsx';

export type Quizz = {
  /** Absent until the server knows the quiz. */
  readonly _id?: Id;
  readonly type?: QuizzType;
  /** The whole pool, in the author's order. `selectedQuestions` gives those that count for one learner. */
  readonly questions?: readonly Question[];
  readonly random?: boolean;
  /** The size of the random draw. */
  readonly questionNumber?: number;
  /** Earned on top of the questions' points when every answer is right. */
  readonly points?: number;
  readonly lifeNumber?: number;
  /** An evaluation's time limit, in seconds. */
  readonly maxDelay?: number;
  readonly diagnostic?: Diagnostic;
  readonly isPositioningQuiz?: boolean;
};

export type Diagnostic = {
  readonly themes?: readonly DiagnosticTheme[];
  readonly axes?: readonly DiagnosticAxis[];
};

export type DiagnosticTheme = {
  readonly _id?: Id;
  readonly name?: string;
  readonly name_i18n?: Translations;
  readonly description?: string;
  readonly description_i18n?: Translations;
};

export type DiagnosticAxis = { readonly _id?: Id; readonly name?: string };
