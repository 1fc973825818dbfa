import { QUESTION_TYPES, type QuestionType } from './question';
import { QUIZZ_TYPES, type QuizzType } from './quizz';

type ByQuizzType = Readonly<Record<QuizzType, readonly QuestionType[]>>;

const SCALES = [QUESTION_TYPES.SATISFACTION, QUESTION_TYPES.EVALUATION];

const NEED_A_SOLUTION = [
  QUESTION_TYPES.SWIPECARDS,
  QUESTION_TYPES.ORDER,
  QUESTION_TYPES.IMAGE_MAP,
  QUESTION_TYPES.GAP_FILL,
];

export const NOT_ALLOWED_QUESTIONS_IN_QUIZZES: ByQuizzType = {
  [QUIZZ_TYPES.QUESTION_LIST]: SCALES,
  [QUIZZ_TYPES.EVALUATION]: [QUESTION_TYPES.SWIPECARDS, ...SCALES],
  [QUIZZ_TYPES.LIFE]: SCALES,
  [QUIZZ_TYPES.SURVEY]: NEED_A_SOLUTION,
  [QUIZZ_TYPES.DIAGNOSTIC]: NEED_A_SOLUTION,
};

export const ALLOWED_QUESTIONS_IN_QUIZZES: ByQuizzType = {
  [QUIZZ_TYPES.QUESTION_LIST]: allowedIn(QUIZZ_TYPES.QUESTION_LIST),
  [QUIZZ_TYPES.EVALUATION]: allowedIn(QUIZZ_TYPES.EVALUATION),
  [QUIZZ_TYPES.LIFE]: allowedIn(QUIZZ_TYPES.LIFE),
  [QUIZZ_TYPES.SURVEY]: allowedIn(QUIZZ_TYPES.SURVEY),
  [QUIZZ_TYPES.DIAGNOSTIC]: allowedIn(QUIZZ_TYPES.DIAGNOSTIC),
};

/** The questions that a quiz keeps when its author turns it into a survey. */
export const ALLOWED_SURVEY_QUESTIONS: readonly QuestionType[] = [
  QUESTION_TYPES.SIMPLE,
  QUESTION_TYPES.MULTIPLE,
  QUESTION_TYPES.TRUEFALSE,
];

function allowedIn(quizzType: QuizzType) {
  return Object.values(QUESTION_TYPES).filter((type) => !NOT_ALLOWED_QUESTIONS_IN_QUIZZES[quizzType].includes(type));
}
