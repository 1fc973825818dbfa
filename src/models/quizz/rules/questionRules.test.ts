/*
 * Checks the question rules together on one sample question per type. In the main table a
 * selection is built into recorded results, passed through JSON, judged, and read back into the
 * values a view would show. Other blocks run the same edge cases over every type, or cover
 * spelling, points, feedback, choice order, gap fills and image maps. The samples are shared by
 * all tests, so a test that needs a variant spreads a sample into a new object.
 */
import { seedId } from '#dev-server/kit/ids';
import { type Answer, type AnswerResult, BAD_POINT_VALUE } from '../answer';
import { QUESTION_TYPES, type Question, type QuestionType } from '../question';
import { isAnswerValid, isQuestionAnswered, isQuestionNeutral } from './answerChecks';
import { buildAnswersResultsArray, buildTimeoutResults, type SelectedChoice } from './answerResults';
import {
  getChoicesFromSelectedAnswers,
  getCorrectChoiceSimple,
  getCorrectChoicesMultiple,
  getCorrectChoiceTrueFalse,
  getQuestionChoices,
} from './choices';
import { isAnswerValueInAcceptedAnswers } from './freeAnswers';
import {
  getConvertedGapFillAnswers,
  getGapFillAnswerMap,
  getGapFillGoodAnswerMap,
  getNextGapTag,
  getOrderedGapsTag,
  randomizeGapFillChoices,
} from './gapFill';
import {
  getAcceptedAnswersPoints,
  getAllPoints,
  isAnswerValidAtPoint,
  isPointAtClickPosition,
  normalizePoint,
  selectDenormalizedPoints,
} from './imageMap';
import {
  createAcceptedAnswerPointsFromAnswer,
  createErrorPointsFromAnswer,
  createSuccessPointsFromAnswer,
} from './imageMapAnswers';
import { getQuestionOrderChoices } from './order';
import { getPoints } from './questionPoints';
import { getQuestionHashFromLessonActive } from './randomSeed';

const _id = seedId('question');
/**
 * Each value is the index of its flag, so choices(false, true, false) has values 0, 1 and 2, of
 * which 1 is good.
 */
const choices = (...good: boolean[]) => good.map((isGood, value) => ({ value, good: isGood }));
/**
 * No choice has a good flag here, since any step of a neutral question is right.
 */
const scale = [1, 2, 3, 4].map((value) => ({ value }));
/**
 * Fractions of the canvas. On a side of 333 the zone spans about 33 to 133 across and 233 to 266
 * down.
 */
const valve = { top: 0.7, left: 0.1, width: 0.3, height: 0.1 };

/**
 * The satisfies clause demands an entry for each question type and still keeps the precise type of
 * every sample. Some samples are irregular on purpose of the tests below: the order question is
 * right as stored (2, 0, 1), not by ascending value. The gap fill lists its gaps in another order
 * than its sentence, has a tag in the text without a gap (stray) and a gap without a tag in the
 * text (deleted).
 */
const QUESTIONS = {
  simple: { _id, type: 'simple', choices: choices(false, true, false) },
  multiple: { _id, type: 'multiple', choices: choices(true, false, true) },
  truefalse: { _id, type: 'truefalse', choices: choices(true, false) },
  swipecards: { _id, type: 'swipecards', swipeCards: { cards: [{ choice: 0 }, { choice: 1 }, { choice: 1 }] } },
  order: { _id, type: 'order', choices: [{ value: 2 }, { value: 0 }, { value: 1 }] },
  'image-map': {
    _id,
    type: 'image-map',
    choices: [
      { value: 1, good: true, position: { top: 0.1, left: 0.1, width: 0.2, height: 0.2 } },
      { value: 2, position: { top: 0.1, left: 0.5, width: 0.2, height: 0.2 } },
    ],
    freeText: { acceptedAnswers: ['Valve', 'Tap'].map((value) => ({ value, position: { ...valve } })) },
  },
  'gap-fill': {
    _id,
    type: 'gap-fill',
    gapFill: {
      text: 'Water $[gap-start](verb)[gap-end] at a $[gap-start](number)[gap-end] $[gap-start](stray)[gap-end].',
      gaps: [
        { tag: 'number', type: 'free-text', freeText: { acceptedAnswers: [{ value: 'hundred' }] } },
        { tag: 'verb', type: 'text', choices: choices(true, false, false, false) },
        { tag: 'deleted', type: 'wordset', choices: choices(true) },
      ],
    },
  },
  satisfaction: { _id, type: 'satisfaction', choices: scale },
  evaluation: { _id, type: 'evaluation', choices: scale },
  'free-number': { _id, type: 'free-number', freeNumber: { value: 1, validationRange: 0.1 } },
  'free-text': { _id, type: 'free-text', freeText: { acceptedAnswers: [{ value: "L'été indien" }, { value: '' }] } },
} satisfies Record<QuestionType, Question>;

const pick = (...values: (number | string)[]) => values.map((value) => ({ value }));
const refs = (...values: number[]) => values.map((value): AnswerResult => ({ type: 'choice-ref', value }));
const text = (value: string): AnswerResult => ({ type: 'text', value });
const number = (value: number): AnswerResult => ({ type: 'number', value });
const answerOf = (results: readonly AnswerResult[]): Answer => ({ _questionId: _id, results });
/**
 * Results come from the same builder that the rules use, so a change in the recorded format shows
 * up in the table.
 */
const record = (question: Question, selectedChoices: readonly SelectedChoice[]) =>
  answerOf(buildAnswersResultsArray({ question, selectedChoices }));

/**
 * Answers are keyed by tag, while the selection follows the gaps as stored: number, verb, deleted.
 * Thus fill(0, ' Hundred') is recorded as the text, then 0, then -1 for the gap that got no
 * answer.
 */
const fill = (verb?: number, typed?: string) =>
  getConvertedGapFillAnswers(QUESTIONS['gap-fill'], { verb: { value: verb }, number: { value: typed } });

const canvas = { question: QUESTIONS['image-map'], canvasWidth: 333, canvasHeight: 333 };
/**
 * Zones in pixels of the 333 canvas, in the order of the choices: the good one first, then the
 * wrong one.
 */
const zones = selectDenormalizedPoints(canvas.question.choices, 333, 333);
const [goodZone, wrongZone] = [zones[0]!, zones[1]!];
/**
 * In pixels, and outside all three zones: the choices end at about 100 down, and the named zone at
 * about 133 across.
 */
const miss = { value: BAD_POINT_VALUE, position: { top: 300, left: 300 } };
/**
 * Takes the place of the named zone, swaps in the typed value and turns the pixels back into
 * fractions, as getImageMapSelection does when names are reported.
 */
const typeOnZone = (value: string) =>
  normalizePoint({ ...canvas, point: { ...getAcceptedAnswersPoints(canvas)[0]!, value } });
/**
 * The expected results for pins: a string becomes a text and a number a choice reference, each
 * with its position.
 */
const pins = (...points: SelectedChoice[]) =>
  points.map(({ value, position }) => ({ ...(typeof value === 'string' ? text(value) : refs(value)[0]!), position }));

/** The values that the type's view shows again for a recorded answer. */
function restore(question: Question, answer: Answer): unknown[] {
  // Keeps only the values, as positions and labels are not compared after restoring.
  const values = (entries: readonly { value?: unknown }[]) => entries.map(({ value }) => value);
  switch (question.type) {
    // Values follow the answer map. The expected lists hold the typed number before the verb, and
    // no entry for a gap recorded as -1.
    case 'gap-fill':
      return values(Object.values(getGapFillAnswerMap(question, answer)));
    case 'image-map':
      // Found zones come first, then misses, then names, whatever their order in the answer. The
      // names are laid out on a side of 517, not the 333 they were placed on, so restoring can't
      // depend on the original canvas.
      return values([
        ...createSuccessPointsFromAnswer(answer),
        ...createErrorPointsFromAnswer(answer),
        ...createAcceptedAnswerPointsFromAnswer({ answer, question, containerSize: 517 }),
      ]);
    // The swipe card, free number and free text samples have no choices to look up, so an empty
    // list is expected for them.
    default:
      return values(getChoicesFromSelectedAnswers(question.choices, answer));
  }
}

/**
 * After the type and the label come what the learner selected, the results it must be recorded as,
 * whether it is right, and the values it must restore to.
 */
type Case = [QuestionType, string, selection: SelectedChoice[], AnswerResult[], isRight: boolean, restored: unknown[]];

// Typed answers are read back from their result and swipe cards start anew, so those restore no choice.
const CASES: Case[] = [
  ['simple', 'the good choice', pick(1), refs(1), true, [1]],
  ['simple', 'another choice', pick(0), refs(0), false, [0]],
  ['multiple', 'all good choices, in any order', pick(2, 0), refs(2, 0), true, [2, 0]],
  ['multiple', 'one too few', pick(0), refs(0), false, [0]],
  ['multiple', 'one too many', pick(0, 1, 2), refs(0, 1, 2), false, [0, 1, 2]],
  ['truefalse', 'True, whose value is 0', pick(0), refs(0), true, [0]],
  ['truefalse', 'False', pick(1), refs(1), false, [1]],
  ['swipecards', 'every card on its side', pick(0, 1, 1), refs(0, 1, 1), true, []],
  ['swipecards', 'two cards swapped', pick(1, 0, 1), refs(1, 0, 1), false, []],
  ['swipecards', 'a card left', pick(0, 1), refs(0, 1), false, []],
  ['order', 'the stored order', pick(2, 0, 1), refs(2, 0, 1), true, [2, 0, 1]],
  ['order', 'the order of the values', pick(0, 1, 2), refs(0, 1, 2), false, [0, 1, 2]],
  ['gap-fill', 'both gaps', fill(0, ' Hundred'), [text(' Hundred'), ...refs(0, -1)], true, [' Hundred', 0]],
  ['gap-fill', 'a wrong word', fill(2, 'hundred'), [text('hundred'), ...refs(2, -1)], false, ['hundred', 2]],
  ['gap-fill', 'the first gap left empty', fill(0, ''), refs(-1, 0, -1), false, [0]],
  ['image-map', 'every zone', [goodZone, typeOnZone('tap')], pins(goodZone, typeOnZone('tap')), true, [1, 'tap']],
  [
    'image-map',
    'a name right at the second try',
    [goodZone, typeOnZone('pipe'), typeOnZone('valve')],
    pins(goodZone, typeOnZone('pipe'), typeOnZone('valve')),
    true,
    [1, 'pipe', 'valve'],
  ],
  ['image-map', 'a zone left unnamed', [goodZone], pins(goodZone), false, [1]],
  [
    'image-map',
    'the wrong zone',
    [wrongZone, typeOnZone('tap')],
    pins(wrongZone, typeOnZone('tap')),
    false,
    [2, 'tap'],
  ],
  ['image-map', 'a miss', [miss], pins(miss), false, [BAD_POINT_VALUE]],
  ['satisfaction', 'any face', pick(1), refs(1), true, [1]],
  ['evaluation', 'any step', pick(4), refs(4), true, [4]],
  ['free-number', 'the edge of the margin', pick(1.1), [number(1.1)], true, []],
  ['free-number', 'just outside it', pick(0.89), [number(0.89)], false, []],
  ['free-text', 'another case, blanks, apostrophe', pick(' l’ÉTÉ  indien'), [text(' l’ÉTÉ  indien')], true, []],
  ['free-text', 'a part of it', pick('indien'), [text('indien')], false, []],
  ['free-text', 'only blanks', pick(' '), [text(' ')], false, []],
];

test.each(CASES)('%s: %s', (type, _name, selection, results, isRight, restored) => {
  const question = QUESTIONS[type];
  // The trip through JSON leaves plain data, so judging and restoring can't lean on shared objects
  // or on undefined fields.
  const answer: Answer = JSON.parse(JSON.stringify(record(question, selection)));

  expect(answer.results).toEqual(results);
  expect(isAnswerValid(question, answer)).toBe(isRight);
  // The order counts as well: the order question answered 0, 1, 2 must come back in that order,
  // though it is wrong.
  expect(restore(question, answer)).toEqual(restored);
});

test.each([
  ['İlk yardım', 'ilk yardım', true],
  ['yangın', 'YANGIN', true],
  ['ışık', 'Işık', true],
  ['İYİ', 'iyi', true],
  ['wifi', 'WIFI', true],
  ['sınır', 'sinir', false],
  ['Straße', 'STRASSE', true],
  ['Maße', 'Masse', false],
  ['Messe', 'MESSE', true],
  ['große Klasse', 'GROSSE KLASSE', true],
  ['Straße', 'STRAẞE', true],
  ['ısı birimi', 'ISI BIRIMI', true],
  ['Οδός', 'ΟΔΌΣ', true],
  ['Φωνή', 'ΦΩΝΗ', true],
  ['Οδός', 'Οδος', false],
])('where "%s" is asked for, "%s" is right: %s', (value, typed, isRight) => {
  expect(isAnswerValueInAcceptedAnswers({ acceptedAnswers: [{ value }], answerValue: typed })).toBe(isRight);
});

// Runs over QUESTION_TYPES, so a new type gets these checks as soon as it has a sample.
describe.each(Object.values(QUESTION_TYPES))('every type: %s', (type) => {
  const question: Question = QUESTIONS[type];

  test('an empty selection is no answer', () => {
    expect(isQuestionAnswered(record(question, []))).toBe(false);
    // This holds for neutral types too: any answer to them is right, but there must be one.
    expect(isAnswerValid(question, record(question, []))).toBe(false);
    expect(isAnswerValid(question, undefined)).toBe(false);
  });

  test('a timeout is an answer that is never right and restores to nothing', () => {
    const timeout = answerOf(buildTimeoutResults(question));
    // The wide margin around 0 makes sure that a timeout on a free number is refused for being a
    // timeout, not because its recorded value falls outside the range. Types without a free number
    // just carry an extra field.
    const lenient = { ...question, freeNumber: { value: 0, validationRange: 5 } };

    expect(isQuestionAnswered(timeout)).toBe(true);
    expect(isAnswerValid(lenient, timeout)).toBe(false);
    expect(restore(question, timeout)).toEqual([]);
  });

  test('a question without its content has no right answer, unless it is neutral', () => {
    const bare = { _id, type };
    // The expected value comes from isQuestionNeutral, so neutral types give true and the others
    // false. Without choices, a check that all good ones were picked could pass on an empty list,
    // which this rules out.
    expect(isAnswerValid(bare, answerOf(refs(0)))).toBe(isQuestionNeutral(bare));
  });
});

test('any answer to a survey is valid and worth nothing', () => {
  // The survey flag alone makes the question neutral: choice 0 is wrong for the plain sample,
  // whose good choice is 1.
  const survey = { ...QUESTIONS.simple, survey: true };

  expect(isAnswerValid(survey, answerOf(refs(0)))).toBe(true);
  // The arrow function passes the question only. Given directly to map, getPoints would receive
  // the index as isEntryQuiz, and the third question would earn 5, not 10.
  expect([survey, QUESTIONS.satisfaction, QUESTIONS.simple].map((question) => getPoints(question))).toEqual([0, 0, 10]);
  expect(getPoints(QUESTIONS.simple, true)).toBe(5);
});

test('the feedback shows the right choices, or the chosen ones of a neutral question', () => {
  const chose = (...values: number[]) => answerOf(refs(...values));

  // Choice 2 was picked: normally the good choice 1 is shown, for a neutral question the picked
  // one.
  expect(getCorrectChoiceSimple(QUESTIONS.simple.choices, chose(2), false)?.value).toBe(1);
  expect(getCorrectChoiceSimple(QUESTIONS.simple.choices, chose(2), true)?.value).toBe(2);
  // A partial match, because the choices found also carry their good flag.
  expect(getCorrectChoicesMultiple(QUESTIONS.multiple.choices, chose(1), false)).toMatchObject(pick(0, 2));
  // The result is the side to show, not a verdict. False was picked, yet true comes back because
  // True is the good choice.
  expect(getCorrectChoiceTrueFalse(QUESTIONS.truefalse.choices, chose(1), false)).toBe(true);
  expect(getCorrectChoiceTrueFalse(QUESTIONS.truefalse.choices, chose(1), true)).toBe(false);
});

describe('the order of choices', () => {
  // The seed depends on the client id of the attempt and the id of the question, so a new client
  // id stands for a new attempt.
  const seedOf = (clientId: string) =>
    getQuestionHashFromLessonActive({ lessonActive: { _lessonId: _id, clientId }, question: QUESTIONS.simple });
  const seeds = Array.from({ length: 60 }, (_, index) => seedOf(`attempt-${index}`));

  test('is shuffled only at the wish of the author, alike within an attempt and differently between attempts', () => {
    const question: Question = { ...QUESTIONS.simple, choicesOrderType: 'random' };
    const orders = seeds.map((seed) =>
      getQuestionChoices(question, seed)
        .map(({ value }) => value)
        .join(),
    );

    // Three choices have 3 × 2 × 1 = 6 orders, and the 60 seeds must reach all of them. The seeds
    // are fixed, so the outcome doesn't vary between runs.
    expect(new Set(orders).size).toBe(6);
    // toBe asks for the very same array, not an equal one, so a repeated call must not build a new
    // list.
    expect(getQuestionChoices(question, seedOf('a'))).toBe(getQuestionChoices(question, seedOf('a')));
    // Without the random order type a seed changes nothing, and the stored list itself is
    // returned.
    expect(getQuestionChoices(QUESTIONS.simple, seeds[0])).toBe(QUESTIONS.simple.choices);
  });

  test('never gives an order question away, not even after a timeout', () => {
    const { order } = QUESTIONS;
    const starts = seeds.map((seed) => getQuestionOrderChoices(order, undefined, seed));
    // A timeout counts as answered but holds no rows to restore. Without a seed the rows are then
    // shuffled by a hash of the question, and that start must not be the solution either.
    starts.push(getQuestionOrderChoices(order, answerOf(buildTimeoutResults(order))));

    // Keeps the faulty starts, those that lost or gained a row or are already right, so a failure
    // prints the lists at fault.
    expect(starts.filter((rows) => rows.length !== 3 || isAnswerValid(order, record(order, rows)))).toEqual([]);
  });

  test('of an order question holds while it is being sorted, and is that of the answer afterwards', () => {
    const { order } = QUESTIONS;

    // With a seed the answer is not looked at, and memoisation gives the same array for the same
    // choices and seed. Rows therefore don't jump while they are being sorted.
    expect(getQuestionOrderChoices(order, answerOf([]), 7)).toBe(getQuestionOrderChoices(order, undefined, 7));
    // Without a seed the rows stand as answered, even though 1, 2, 0 is not the right order.
    expect(getQuestionOrderChoices(order, answerOf(refs(1, 2, 0)))).toEqual(pick(1, 2, 0));
  });
});

describe('a gap fill', () => {
  const question = QUESTIONS['gap-fill'];

  test('is walked in the order of its sentence, and stays on the last gap', () => {
    // The sentence decides, not the list of gaps, which starts with number. The stray tag and the
    // deleted gap are both left out.
    expect(getOrderedGapsTag(question)).toEqual(['verb', 'number']);
    expect(['verb', 'number'].map((tag) => getNextGapTag(question, tag))).toEqual(['number', 'number']);
  });

  test('reports nothing while every gap is empty', () => {
    // Blanks count as empty, and the selection is then an empty list, not one -1 per gap, so the
    // question stays unanswered.
    expect(fill(undefined, '  ')).toEqual([]);
  });

  test('is solved by its own good answers, also when its words are shuffled', () => {
    const shuffled = randomizeGapFillChoices(question, 1);
    const selection = getConvertedGapFillAnswers(shuffled, getGapFillGoodAnswerMap(shuffled));

    // Guards the test itself: if seed 1 left the four verbs in place, the next check would prove
    // nothing about shuffling.
    expect(shuffled.gapFill?.gaps?.[1]?.choices).not.toEqual(question.gapFill.gaps[1]?.choices);
    // The selection from the shuffled copy is judged by the unshuffled question, so it must report
    // the values of choices, not their places.
    expect(isAnswerValid(question, record(question, selection))).toBe(true);
  });
});

describe('an image map', () => {
  test('makes one zone of the names that share a place, and finds the zone under a tap', () => {
    // Gives the index of the first zone under the tap, or -1 where there is none.
    const under = (clickX: number, clickY: number) =>
      getAllPoints(canvas).findIndex((point) => isPointAtClickPosition({ point, clickX, clickY }));

    // Valve and Tap have equal positions and so share one free-text zone. The choice with value 2
    // is dropped by onlyGood.
    expect(getAllPoints({ ...canvas, onlyGood: true }).map(({ type }) => type)).toEqual(['choice-ref', 'free-text']);
    // The taps land on the good choice, the wrong choice and the named zone. The last one, at 200
    // down, is above the named zone, which starts at about 233.
    expect([under(60, 60), under(200, 60), under(60, 250), under(60, 200)]).toEqual([0, 1, 2, -1]);
  });

  test('accepts a name only on its own zone', () => {
    const { question } = canvas;
    const isValidAtValve = (position: typeof valve) =>
      isAnswerValidAtPoint({
        question,
        normalizedPoint: typeOnZone(''),
        answer: answerOf([{ ...text('tap'), position }]),
      });

    expect(isValidAtValve(valve)).toBe(true);
    // The same right name, with its left edge moved from 0.1 to 0.6, no longer counts for the
    // zone.
    expect(isValidAtValve({ ...valve, left: 0.6 })).toBe(false);
  });
});
