import { sortListRandomSeed } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Maybe } from '#/models/types';
import { type Answer, type AnswerResult, NO_ANSWER_VALUE } from '../answer';
import { FREE_VALUE_GAP_TYPES, type Gap, type GapType, IGapType, type Question } from '../question';
import type { SelectedChoice } from './answerResults';
import { isAnswerValueInAcceptedAnswers } from './freeAnswers';

/** The value of the picked word, or the typed text. */
export type GapAnswer = { readonly value?: number | string; readonly type?: GapType };

/** By the gap's tag. */
export type GapAnswers = Readonly<Record<string, GapAnswer>>;

export const getGapFillText = (question: Question) => question.gapFill?.text ?? '';

export const getGapFromTag = (question: Question, tag: Maybe<string>) =>
  getGaps(question).find((gap) => gap.tag === tag);

/** In the order of the sentence. A marker without a gap is a plain word. */
export const getOrderedGapsTag = memo((question: Question): readonly string[] => {
  const marked = Array.from(getGapFillText(question).matchAll(GAP_MARKER), ([, tag = '']) => tag);
  return [...new Set(marked)].filter((tag) => getGapFromTag(question, tag));
});

export type SentencePiece = { readonly text: string; readonly gap?: Gap };

/** The sentence's words, each as its pieces: a gap and the comma behind it make one word, and stay on one line. */
export function splitGapFillText(question: Question): SentencePiece[][] {
  const words: SentencePiece[][] = [[]];
  for (const [place, stretch] of getGapFillText(question).split(GAP_MARKER).entries()) {
    // Cutting at the markers leaves their tags at the odd places.
    const isTag = place % 2 === 1;
    for (const [index, text] of (isTag ? [stretch] : stretch.split(/\s+/)).entries()) {
      if (index > 0) words.push([]);
      if (text) words.at(-1)?.push({ text, gap: isTag ? getGapFromTag(question, text) : undefined });
    }
  }
  return words.filter((pieces) => pieces.length > 0);
}

/** What stands in a gap: the typed text, or the picked word. */
export function getGapLabel(gap: Gap, answer: Maybe<GapAnswer>): string {
  if (FREE_VALUE_GAP_TYPES.has(gap.type)) return String(answer?.value ?? '');
  return gap.choices?.find(({ value }) => value === answer?.value)?.label ?? '';
}

export const getFirstGapTag = (question: Question): string | undefined => getOrderedGapsTag(question)[0];

export const isFirstGap = (question: Question, tag: string) => getFirstGapTag(question) === tag;

/** After the last gap comes the last gap again. */
export function getNextGapTag(question: Question, tag: string): string {
  const tags = getOrderedGapsTag(question);
  return tags[tags.indexOf(tag) + 1] ?? tag;
}

export const randomizeGapFillChoices = memo((question: Question, seed: Maybe<number>): Question => {
  if (!seed) return question;
  // One seed for all gaps would put the right word at the same place in each.
  const gaps = getGaps(question).map((gap, index) => ({
    ...gap,
    choices: sortListRandomSeed(gap.choices, seed + index),
  }));
  return { ...question, gapFill: { ...question.gapFill, gaps } };
});

/**
 * The selection to report: an entry for every gap, in the order of `gaps`, which no translation changes. It is empty
 * until one gap is filled.
 */
export function getConvertedGapFillAnswers(question: Question, answers: GapAnswers): SelectedChoice[] {
  const values = getGaps(question).map(({ tag }) => answers[tag]?.value);
  if (!values.some(isFilled)) return [];
  return values.map((value) => ({ value: isFilled(value) ? value : NO_ANSWER_VALUE }));
}

/** The words that a recorded answer gave. */
export const getGapFillAnswerMap = (question: Question, answer: Maybe<Answer>) =>
  mapGaps(question, (_gap, index) => answer?.results?.[index]?.value);

export const getGapFillGoodAnswerMap = (question: Question) =>
  mapGaps(question, (gap) =>
    FREE_VALUE_GAP_TYPES.has(gap.type)
      ? (gap.freeNumber?.value ?? gap.freeText?.acceptedAnswers?.[0]?.value)
      : gap.choices?.find(({ good }) => good)?.value,
  );

/** Only what the learner can fill is judged: not a gap outside the sentence, nor a number, which has no field. */
export function areAllGapsRight(question: Question, results: readonly AnswerResult[]): boolean {
  const shownTags = getOrderedGapsTag(question);
  const isJudged = ({ tag, type }: Gap) => shownTags.includes(tag) && type !== IGapType.FREE_NUMBER;
  const gaps = getGaps(question);
  return gaps.some(isJudged) && gaps.every((gap, index) => !isJudged(gap) || isGapRight(gap, results[index]?.value));
}

export const GAP_MARKER = /\$\[gap-start\]\((.*?)\)\[gap-end\]/g;

const getGaps = (question: Question) => question.gapFill?.gaps ?? [];

const isFilled = (value: GapAnswer['value']): value is number | string =>
  typeof value === 'string' ? value.trim() !== '' : typeof value === 'number' && value !== NO_ANSWER_VALUE;

function isGapRight(gap: Gap, answerValue: GapAnswer['value']) {
  if (gap.type !== IGapType.FREE_TEXT) return gap.choices?.some(({ value, good }) => good && value === answerValue);
  return isAnswerValueInAcceptedAnswers({ acceptedAnswers: gap.freeText?.acceptedAnswers, answerValue });
}

function mapGaps(question: Question, getValue: (gap: Gap, index: number) => GapAnswer['value']): GapAnswers {
  const answers: Record<string, GapAnswer> = {};
  getGaps(question).forEach((gap, index) => {
    const value = getValue(gap, index);
    if (isFilled(value)) answers[gap.tag] = FREE_VALUE_GAP_TYPES.has(gap.type) ? { value, type: gap.type } : { value };
  });
  return answers;
}
