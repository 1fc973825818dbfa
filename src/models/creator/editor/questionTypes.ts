/*
 * Turns a question into one of another type and keeps its other fields. `becomes` builds a
 * converter for each type, `BY_TYPE` holds them, and `withQuestionType` picks one from that table.
 * Only the simple, multiple and order types carry the former choices over; the others replace
 * them.
 */
import {
  createDefaultChoices,
  createDefaultChoicesSatisfaction,
  createDefaultGapFill,
  createFreeNumberChoice,
  createFreeTextChoice,
  createSwipeCardsChoice,
  createTrueFalseChoice,
} from '#/models/authoring/questionFactories';
import { toList } from '#/models/helpers/collections';
import type { Choice, Question, QuestionType } from '#/models/quizz/question';
import { resetChoices } from './guards';

type Names = readonly string[];

// Each gives the question as one of another type. What only the former type used stays on it.

export const selectSimpleChoice = becomes('simple', ({ choices }) => ({ choices: atLeastFour(choices) }));
/**
 * The choices come back with none marked right, even from a simple question, so the good answers
 * must be set again.
 */
export const selectMultipleChoice = becomes('multiple', ({ choices }) => ({ choices: atLeastFour(choices) }));
export const selectOrder = becomes('order', ({ choices }) => ({ choices: atLeastFour(choices) }));
export const selectTrueFalse = becomes('truefalse', () => ({ choices: createTrueFalseChoice() }));
export const selectImageMap = becomes('image-map', () => ({ choices: [] }));
export const selectSwipeCards = becomes('swipecards', () => ({ choices: [], swipeCards: createSwipeCardsChoice() }));
export const selectFreeNumber = becomes('free-number', () => ({ choices: [], freeNumber: createFreeNumberChoice() }));
export const selectFreeText = becomes('free-text', () => ({ choices: [], freeText: createFreeTextChoice() }));
export const selectGapFill = becomes('gap-fill', () => ({ choices: [], gapFill: createDefaultGapFill() }));
export const selectEvaluation = becomes('evaluation', asScale);
export const selectSatisfaction = becomes('satisfaction', asScale);

/**
 * The `Record` over `QuestionType` makes the compiler ask for an entry when a type is added. The
 * table reads the converters as the module loads, so it must stay below them.
 */
const BY_TYPE: Readonly<Record<QuestionType, ReturnType<typeof becomes>>> = {
  simple: selectSimpleChoice,
  multiple: selectMultipleChoice,
  order: selectOrder,
  truefalse: selectTrueFalse,
  'image-map': selectImageMap,
  swipecards: selectSwipeCards,
  'free-number': selectFreeNumber,
  'free-text': selectFreeText,
  'gap-fill': selectGapFill,
  evaluation: selectEvaluation,
  satisfaction: selectSatisfaction,
};

/** `names` are the steps of a scale. A type that is not known changes nothing. */
export const withQuestionType = (question: Question, type: QuestionType, names?: Names) =>
  Object.hasOwn(BY_TYPE, type) ? BY_TYPE[type](question, names) : question;

/**
 * Only missing names give the four blank steps; an empty list is passed on as it is.
 */
export const createScale = (names: Names = ['', '', '', '']) => createDefaultChoicesSatisfaction(names);

/** A `value` that none of the choices has. */
export const getNextValue = (choices: readonly Choice[] | undefined) =>
  Math.max(-1, ...toList(choices).map(({ value }) => value ?? -1)) + 1;

/**
 * This has to be a hoisted declaration, since the constants above call it while the module loads;
 * a `const` here would not be ready yet.
 */
function becomes(type: QuestionType, getFields: (question: Question, names?: Names) => Partial<Question>) {
  return (question: Question, names?: Names): Question => ({ ...question, type, ...getFields(question, names) });
}

function asScale(_: Question, names?: Names): Partial<Question> {
  return { choicesOrderType: 'ordered', choices: createScale(names) };
}

/** The first four are numbered by their position. A later one keeps its value, unless one of them has taken it. */
function atLeastFour(former: readonly Choice[] | undefined) {
  const reset = resetChoices(former);
  // With two former choices, the third and fourth hold nothing but their value, as spreading
  // undefined adds no field.
  const firstFour = createDefaultChoices().map(({ value }) => ({ ...reset[value], value }));
  // The later choices are counted too, so that a new number cannot equal one that they keep.
  let nextValue = getNextValue([...firstFour, ...reset]);
  // With the values 0, 1, 2, 3, 2, 5, the fifth choice's 2 is taken and the highest is 5, so it
  // becomes 6, while the sixth keeps its 5.
  const later = reset.slice(4).map((choice) => (choice.value < 4 ? { ...choice, value: nextValue++ } : choice));
  return [...firstFour, ...later];
}
