import type { Maybe } from '#/models/types';
import { type AnswerResult, type AnswerResultType, NO_ANSWER_VALUE, QUIZZ_ANSWER_TYPES } from '../answer';
import { type Position, QUESTION_TYPES, type Question } from '../question';

/** One entry of what an answer view reports: a choice, a card's side, a gap's word, a pin, a typed value. */
export type SelectedChoice = { readonly value: number | string; readonly position?: Position };

/** What is recorded for a selection. An empty list is no answer. */
export function buildAnswersResultsArray({
  selectedChoices,
  question,
}: {
  readonly selectedChoices: Maybe<readonly SelectedChoice[]>;
  readonly question: Question;
}): AnswerResult[] {
  const keepsPositions = question.type === QUESTION_TYPES.IMAGE_MAP;
  return (selectedChoices ?? []).map(({ value, position }) => ({
    ...buildAnswerResult({ question, value }),
    ...(keepsPositions && position && { position }),
  }));
}

export function buildAnswerResult({ question, value }: { question: Question; value: number | string }): AnswerResult {
  return { type: getResultType(question, value), value };
}

/** What is recorded when the time runs out and nothing is selected. */
export const buildTimeoutResults = (question: Question) => [buildAnswerResult({ question, value: NO_ANSWER_VALUE })];

function getResultType({ type }: Question, value: number | string): AnswerResultType {
  if (type === QUESTION_TYPES.FREE_NUMBER) return QUIZZ_ANSWER_TYPES.NUMBER;
  // Gap fills and image maps mix picked choices with typed texts.
  if (type === QUESTION_TYPES.FREE_TEXT || typeof value === 'string') return QUIZZ_ANSWER_TYPES.TEXT;
  return QUIZZ_ANSWER_TYPES.CHOICE_REF;
}
