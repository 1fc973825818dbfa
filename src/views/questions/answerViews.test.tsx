import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { choiceQuestion } from '#dev-server/seed/content/builders';
import {
  gapFillQuestion,
  orderQuestion,
  scaleQuestion,
  swipeCardsQuestion,
} from '#dev-server/seed/content/questionBuilders';
import { answerWith } from '#test/fixtures/questions';
import { said } from '#test/said';
import { showQuestion } from '#test/showQuestion';

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const typed = (type: 'text' | 'number', value: string | number): Answer => ({
  _questionId: 'question',
  results: [{ type, value }],
});

type Element = ReturnType<typeof screen.getByText>;

/** A touch goes to its responder directly: the testing library keeps to presses. */
const touch = (target: Element, phase: 'Grant' | 'Move' | 'Release', nativeEvent: object) =>
  act(() => void target.props[`onResponder${phase}`]({ nativeEvent: { pageX: 0, ...nativeEvent } }));

const nudge = (slider: Element, actionName: 'increment' | 'decrement') =>
  act(() => slider.props.onAccessibilityAction({ nativeEvent: { actionName } }));

beforeEach(() => jest.useFakeTimers());

describe('swipe cards', () => {
  const question = swipeCardsQuestion({ Metal: ['Iron', 'Zinc'], Wood: ['Oak', 'Elm'] }, '');
  const topCard = () => ['Iron', 'Zinc', 'Oak', 'Elm'].find((name) => screen.queryByText(name));
  const pulseColor = () => StyleSheet.flatten(screen.getByTestId('pulse').props.style).backgroundColor;

  it("reports once, after the last card, in the question's order whatever the order shown", () => {
    const { onReport, reported } = showQuestion(question, { randomSeed: 7 });
    const shown = [0, 1, 2, 3].map(() => {
      const card = topCard();
      press(card === 'Elm' ? 'Wood' : 'Metal');
      return card;
    });
    press('Metal');

    expect(shown).not.toEqual(['Iron', 'Zinc', 'Oak', 'Elm']);
    expect(reported()).toEqual([[0, 0, 0, 1]]);
    expect(onReport).toHaveBeenCalledWith(expect.anything(), { withValidation: true });
  });

  it.each([
    ['far up', -100, 900, 'Zinc', '#65df5f'],
    ['down with a flick', 40, 100, 'Zinc', '#f25234'],
    ['a little, slowly', 40, 900, 'Iron', expect.not.stringMatching(/#65df5f|#f25234/)],
  ])('a card that is dragged %s', (_, distance, duration, next, color) => {
    showQuestion(question);
    const card = screen.getByTestId('top-card');
    touch(card, 'Grant', { pageY: 300, timestamp: 0 });
    touch(card, 'Release', { pageY: 300 + distance, timestamp: duration });
    expect([topCard(), pulseColor()]).toEqual([next, color]);
  });

  it('says what each throw has led to', () => {
    showQuestion(question);
    press('Metal');
    expect(said()).toEqual(['Right answer', 'Zinc']);
    press('Wood');
    expect(said()).toEqual(['Wrong answer', 'Oak']);
  });

  it('gives nothing away in an evaluation, and starts afresh when the learner comes back', () => {
    const { change } = showQuestion(question, { isEvaluation: true });
    press('Metal');
    expect([pulseColor(), said()]).toEqual(['#C9C9C9', ['Zinc']]);
    change({ isActiveIndex: false });
    change({ isActiveIndex: true });
    expect(topCard()).toBe('Iron');
  });

  it('teaches the gesture until it is dismissed', () => {
    showQuestion(question);
    press(/How to use/);
    expect(screen.queryByText(/How to use/)).toBeNull();
  });
});

describe('order', () => {
  const question = orderQuestion('Count', ['One', 'Two', 'Three'], '');
  const rows = () => screen.getAllByRole('slider');
  const shownValues = () =>
    rows().map(({ props }) => ['One', 'Two', 'Three'].indexOf(props['aria-label'] ?? props.accessibilityLabel));

  const tap = (place: number) => {
    const row = rows()[place]!;
    touch(row, 'Grant', { pageY: 100 });
    touch(row, 'Release', { pageY: 100 });
  };

  it('reports the order that it starts in, which is never the right one, once it is seen', () => {
    const { reported, change } = showQuestion(question, { isActiveIndex: false, isEvaluation: true });
    expect(reported()).toEqual([]);
    change({ isActiveIndex: true });
    expect(reported()).toEqual([shownValues()]);
    expect(shownValues()).not.toEqual([0, 1, 2]);
  });

  it.each([
    ['held first', 80, [[0, 1, 2]]],
    ['swiped at once, to scroll', 20, []],
  ])('a row that is %s', (_, heldMs, reports) => {
    const { reported } = showQuestion(question, {
      answer: answerWith(2, 0, 1),
      questionIsAnswered: true,
      isEvaluation: true,
    });
    const row = rows()[0]!;
    touch(row, 'Grant', { pageY: 100 });
    wait(heldMs);
    touch(row, 'Move', { pageY: 900 });
    wait(100);
    touch(row, 'Release', { pageY: 900 });
    expect(reported()).toEqual(reports);
  });

  it('takes a sideways swipe for no tap', () => {
    const { reported } = showQuestion(question, { answer: answerWith(2, 0, 1), isEvaluation: true });
    for (const row of [rows()[0]!, rows()[2]!]) {
      touch(row, 'Grant', { pageY: 100 });
      touch(row, 'Move', { pageX: 80, pageY: 100 });
      touch(row, 'Release', { pageX: 80, pageY: 100 });
    }
    expect(reported()).not.toContainEqual([0, 1, 2]);
  });

  it('takes a row to the place of the next one that is tapped', () => {
    const { reported } = showQuestion(question, { answer: answerWith(2, 0, 1), isEvaluation: true });
    tap(0);
    tap(2);
    expect(reported().at(-1)).toEqual([0, 1, 2]);
  });

  it('holds no row for a learner who has left the question', () => {
    const { reported, change } = showQuestion(question, { answer: answerWith(2, 0, 1), isEvaluation: true });
    tap(0);
    change({ isActiveIndex: false });
    change({ isActiveIndex: true });
    tap(2);
    expect(reported()).not.toContainEqual([0, 1, 2]);
  });

  it('keeps a final answer as it was given', () => {
    const { reported } = showQuestion(question, { answer: answerWith(2, 0, 1), questionIsAnswered: true });
    nudge(rows()[0]!, 'decrement');
    expect([shownValues(), reported()]).toEqual([[2, 0, 1], []]);
  });
});

describe('when the lesson arrives anew in the middle of a question', () => {
  const names = ['One', 'Two', 'Three', 'Four', 'Five'];
  const anew = (question: object, randomSeed = 99) => ({
    question: { _id: 'question', ...structuredClone(question) },
    randomSeed,
  });
  const shownNames = () => screen.getAllByText(/^(One|Two|Three|Four|Five)$/).map(({ props }) => props.children);

  it.each([
    ['rows', orderQuestion('Count', names, ''), 'slider'],
    ['choices', choiceQuestion('Which?', names), 'button'],
  ] as const)('its %s stay where they are', (_, question, role) => {
    const { change } = showQuestion({ ...question, choicesOrderType: 'random' }, { randomSeed: 7 });
    if (role === 'slider') nudge(screen.getAllByRole(role)[0]!, 'increment');
    const before = shownNames();
    change(anew(question));
    expect(shownNames()).toEqual(before);
  });

  it('its cards stay on the piles where they lie', () => {
    const question = swipeCardsQuestion({ Odd: ['One', 'Three', 'Five'], Even: ['Two', 'Four'] }, '');
    const { change, reported } = showQuestion(question, { randomSeed: 7 });
    for (const randomSeed of [1, 2, 3, 4, 5]) {
      press(screen.queryByText(/^(Two|Four)$/) ? 'Even' : 'Odd');
      change(anew(question, randomSeed));
    }
    expect(reported()).toEqual([[0, 0, 0, 1, 1]]);
  });
});

describe('gap fill', () => {
  const question = gapFillQuestion('A [red|blue] sky at {night}, a [good|bad] day.', '');

  it('moves from gap to gap, reporting all of them each time, and stays on the last', () => {
    const { reported } = showQuestion(question);
    expect(reported()).toEqual([]);
    press('blue');
    fireEvent.changeText(screen.getByLabelText('word value 2'), 'night');
    expect(reported().at(-1)).toEqual([1, 'night', -1]);
    fireEvent(screen.getByLabelText('word value 2'), 'submitEditing');
    press('bad');
    press('good');
    press('Word 1: blue');
    press('red');
    expect(reported().at(-1)).toEqual([0, 'night', 0]);
  });

  it.each([
    [false, []],
    [true, [[1, -1, 0]]],
  ])('shows a recorded answer, which goes on being filled only in an evaluation (%s)', (isEvaluation, reports) => {
    const { reported } = showQuestion(question, {
      isEvaluation,
      questionIsAnswered: true,
      answer: answerWith(1, -1, -1),
    });
    expect(screen.getByRole('button', { name: 'Word 1: blue' })).toBeOnTheScreen();
    press('Word 3');
    for (const word of screen.queryAllByRole('button', { name: 'good' })) fireEvent.press(word);
    expect(reported()).toEqual(reports);
  });
});

describe('typed answers', () => {
  const number = { type: 'free-number', freeNumber: { value: 0 } } as const;
  const field = () => screen.getByPlaceholderText(/^Enter/);

  it.each([
    ['free-number', '12,5', '12.5', [12.5]],
    ['free-number', '1.2.3', '1.23', [1.23]],
    ['free-number', ',5', '5', [5]],
    ['free-number', '-4 kg', '4', [4]],
    ['free-number', 'a.', '.', [7]],
    ['free-number', '', '', []],
    ['free-text', '-4 kg', '-4 kg', ['-4 kg']],
    ['free-text', '', '', []],
  ] as const)(
    '%s: after 7, "%s" shows "%s" and selects %j without the field being left',
    (type, text, shown, values) => {
      const { reported } = showQuestion({ type });
      fireEvent.changeText(field(), '7');
      fireEvent.changeText(field(), text);
      expect([field().props.value, reported().at(-1)]).toEqual([shown, values]);
    },
  );

  it("goes on from an evaluation's answer", () => {
    const { reported } = showQuestion(number, {
      isEvaluation: true,
      questionIsAnswered: true,
      answer: typed('number', 0),
    });
    expect(field().props.value).toBe('0');
    fireEvent.changeText(field(), '03');
    expect(reported()).toEqual([[3]]);
  });

  it('shows no -1 for a time that ran out', () => {
    showQuestion(number, { questionIsAnswered: true, answer: typed('number', -1) });
    expect(field().props).toMatchObject({ value: '', editable: false });
  });
});

describe.each(['evaluation', 'satisfaction'] as const)('the %s scale', (type) => {
  const question = scaleQuestion(type, 'How?', ['Bad', 'Fair', 'Good']);

  it('reports each step that the knob passes, the first too', () => {
    const { reported } = showQuestion(question);
    const slider = screen.getByRole('slider');
    expect(reported()).toEqual([]);
    touch(slider, 'Grant', { pageX: 60, locationX: 10 });
    for (const pageX of [70, 190, 900]) touch(slider, 'Move', { pageX });
    touch(slider, 'Release', {});
    expect(reported()).toEqual([[1], [2], [3]]);
    expect(screen.getByText('Good')).toBeOnTheScreen();
  });

  it.each([
    [2, 'Fair'],
    [9, 'Bad'],
  ])('opens at the recorded step %i, and stays there', (value, name) => {
    const { reported } = showQuestion(question, { questionIsAnswered: true, answeredChoices: [{ value }] });
    nudge(screen.getByRole('slider'), 'increment');
    expect(screen.getByText(name)).toBeOnTheScreen();
    expect(reported()).toEqual([]);
  });
});

const icons = [{ type: 'site', url: '/map.png' }];
const zone = (left: number) => [{ value: 0, good: true, position: { left, top: 0, width: 0.2, height: 0.2 } }];

it.each<[string, Omit<Question, '_id'>]>([
  ['a single choice without choices', { type: 'simple' }],
  ['an order without items', { type: 'order', choices: [] }],
  ['a scale without steps', { type: 'satisfaction' }],
  ['piles without cards', swipeCardsQuestion({ Up: [], Down: [] }, '')],
  ['a sentence without a gap', gapFillQuestion('Nothing is missing.', '')],
  [
    'a gap without words',
    { type: 'gap-fill', gapFill: { text: '$[gap-start](a)[gap-end]', gaps: [{ tag: 'a', type: 'text' }] } },
  ],
  ['an image map without a picture', { type: 'image-map', choices: zone(0) }],
  ['an image map with a zone outside its picture', { type: 'image-map', icons, choices: zone(1.5) }],
])('%s can be skipped', (_, question) => {
  const { onReport } = showQuestion(question);
  press('Skip this question');
  expect(onReport.mock.calls).toEqual([[[{ value: -1 }], { withValidation: true }]]);
});
