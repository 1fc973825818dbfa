/*
 * Builds the starting values of questions and of their kinds of answers. Choices are told apart by
 * a numeric `value`, which the factories number from 0, except for satisfaction choices and zones
 * on an image, which start at 1.
 */
import { createObjectId } from '#/models/ids';
import {
  type Choice,
  type FreeNumber,
  type FreeText,
  type Gap,
  type GapChoice,
  type GapFill,
  QUESTION_TYPES,
  type Question,
  type SwipeCards,
} from '#/models/quizz/question';
import { QUIZZ_TYPES, type Quizz } from '#/models/quizz/quizz';

/**
 * Without a quiz, `survey` is false. Type and choices are left for the caller to set.
 */
export const createDefaultQuestion = (quizz?: Quizz): Question => ({
  _id: createObjectId(),
  survey: quizz?.type === QUIZZ_TYPES.SURVEY || quizz?.type === QUIZZ_TYPES.DIAGNOSTIC,
});

export const createDefaultQuestionWithoutId = (): Omit<Question, '_id'> => ({
  type: QUESTION_TYPES.SIMPLE,
  choices: createDefaultChoices(),
});

export const createEmptyQuestion = (): Omit<Question, '_id'> => ({ choices: [] });

export const createDefaultChoices = (): readonly Choice[] => [0, 1, 2, 3].map((value) => ({ value }));

/**
 * Two names get the values 1 and 2, in the order given.
 */
export const createDefaultChoicesSatisfaction = (names: readonly string[] = []): readonly Choice[] =>
  names.map((name, position) => ({ name, value: position + 1 }));

export const createTrueFalseChoice = (): readonly Choice[] => [
  { value: 0, label: 'True' },
  { value: 1, label: 'False' },
];

/** Makes a right answer of a zone that was drawn on an image map. */
export const createChoiceFromVirtualPoint = ({
  question,
  virtualPoint: { _id, label, position },
}: {
  question: Pick<Question, 'choices'>;
  virtualPoint: Pick<Choice, '_id' | 'label' | 'position'>;
}): Choice => {
  // A choice without a value counts as 0.
  const values = question.choices?.map(({ value }) => value ?? 0) ?? [];
  // One above the highest value avoids a duplicate even after a deletion: 0, 1 and 3 give 4. The
  // leading 0 covers an empty list, where `Math.max` alone would give -Infinity; the first zone
  // gets 1.
  return { value: Math.max(0, ...values) + 1, _id, label, position, good: true };
};

/**
 * The card's `choice` is 0, the value of the first of the two choices.
 */
export const createSwipeCardsChoice = (): SwipeCards => ({
  choices: [0, 1].map((value) => ({ value, label: '' })),
  cards: [{ name: '', choice: 0 }],
});

export const createDefaultGapFill = (): GapFill => ({ text: '', gaps: [] });

export const createDefaultGapChoice = ({
  label = '',
  value = 0,
  good = false,
}: Partial<GapChoice> = {}): GapChoice => ({
  label,
  value,
  good,
});

type NewGap = Pick<Gap, 'tag' | 'type'> & { readonly goodAnswerText?: string };

/**
 * The right answer has the default value 0 and comes first, followed by three empty wrong ones
 * with the values 1 to 3.
 */
export const createWordsetGap = ({ tag, type, goodAnswerText }: NewGap): Gap => ({
  tag,
  type,
  choices: [
    createDefaultGapChoice({ label: goodAnswerText, good: true }),
    ...[1, 2, 3].map((value) => createDefaultGapChoice({ value })),
  ],
});

/**
 * Without a given answer, the list still holds one accepted answer, an empty text.
 */
export const createFreeTextGap = ({ tag, type, goodAnswerText = '' }: NewGap): Gap => ({
  tag,
  type,
  choices: [],
  freeText: { acceptedAnswers: [{ value: goodAnswerText }] },
});

export const createFreeNumberChoice = (): FreeNumber => ({ label: '', value: 0, validationRange: 0 });

export const createFreeTextChoice = (): FreeText => ({ acceptedAnswers: [] });
