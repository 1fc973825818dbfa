import { tidyText } from '#/models/helpers/search';
import type { Maybe } from '#/models/types';
import { NO_ANSWER_VALUE } from '../answer';
import type { AcceptedAnswer, Question } from '../question';

/** The bounds of the margin count as right. */
export function isAnswerValueValidFreeNumber(question: Maybe<Question>, value: unknown): boolean {
  const expected = question?.freeNumber?.value;
  if (typeof expected !== 'number' || typeof value !== 'number' || value === NO_ANSWER_VALUE) return false;
  return Math.abs(value - expected) <= (question?.freeNumber?.validationRange ?? 0) + ROUNDING_ERROR;
}

/** Letter case, spare blanks and the keyboard's kind of apostrophe make no difference. Accents do. */
export function isAnswerValueInAcceptedAnswers({
  acceptedAnswers,
  answerValue,
}: {
  readonly acceptedAnswers: Maybe<readonly AcceptedAnswer[]>;
  readonly answerValue: unknown;
}): boolean {
  const typed = comparable(answerValue);
  return typed !== '' && Boolean(acceptedAnswers?.some(({ value }) => isSameText(comparable(value), typed)));
}

/** What a number field keeps of a text: digits, and one decimal point that doesn't come first. No sign. */
export function cleanNumberText(text: string): string {
  const [whole = '', ...decimals] = text
    .replace(/^[.,]/, '')
    .replace(/[^\d.,]/g, '')
    .split(/[.,]/);
  return decimals.length > 0 ? `${whole}.${decimals.join('')}` : whole;
}

/** 1.1 - 1 is a little more than 0.1. */
const ROUNDING_ERROR = 1e-9;

const comparable = (text: unknown) => tidyText(text).replace(/[‘’]/g, "'");

/**
 * A small letter stands for itself only, a capital for all that share it, as the language of an answer is unknown: "I" for
 * "i" and "ı", "SS" for "ß", the bare Greek ones also for those with an accent.
 */
function isSameText(a: string, b: string) {
  const [letters, others] = [toLetters(a), toLetters(b)];
  return (
    letters.length === others.length &&
    letters.every(({ capital, small }, index) => {
      const other = others[index];
      return capital === other?.capital && (!small || !other.small || small === other.small);
    })
  );
}

const toLetters = (text: string) =>
  [...text.replace(/İ/g, 'i').replace(/ẞ/g, 'ß')].flatMap((letter) => {
    const small = letter === letter.toLowerCase() ? letter : undefined;
    const bare = GREEK.test(letter) ? letter.normalize('NFD').charAt(0) : letter;
    return [...bare.toUpperCase()].map((capital) => ({ capital, small }));
  });

const GREEK = /[\u0370-\u03FF]/;
