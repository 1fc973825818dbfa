import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { DEFAULT_DESIGN } from '#/models/design/design';
import type { Question } from '#/models/quizz/question';
import { getQuestionChoices } from '#/models/quizz/rules/choices';
import { initStore } from '#/store/initStore';
import { answerWith, questionWith } from '#test/fixtures/questions';
import { renderWithStore } from '#test/renderWithStore';
import { ChoiceResultRow } from './live/ChoiceResultRow';
import { CorrectAnswerStatistics } from './live/CorrectAnswerStatistics';
import { ResultRow } from './live/ResultRow';
import { QuestionFeedback, type QuestionFeedbackProps } from './QuestionFeedback';

const simple = questionWith('simple', ['*Iron', 'Wood', 'Wool']);
const multiple = questionWith('multiple', ['*Iron', 'Wood', '*Zinc']);
const trueFalse = questionWith('truefalse', ['', '*']);
const survey = (question: Question) => ({ ...question, survey: true });
const numberOf = (label: string) => questionWith('free-number', [], { freeNumber: { label } });
const CORRECTION = 'The correct answer was';

const show = (question: Question, props?: Partial<QuestionFeedbackProps>) =>
  renderWithStore(<QuestionFeedback question={question} design={DEFAULT_DESIGN} {...props} />);
const textsOf = (view: Pick<typeof screen, 'queryAllByText'>) =>
  view.queryAllByText(/./).map(({ children }) => children.join(''));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  initStore();
});

it.each([
  ['a right choice', simple, [0], ['Iron', 'Correct answer']],
  ['a wrong choice', simple, [1], [CORRECTION, 'Iron', 'Wrong answer']],
  ['a time that ran out', simple, [-1], [CORRECTION, 'Iron', 'Wrong answer']],
  ['an opinion', survey(simple), [1], ['Wood', 'You answered']],
  ['all the right choices', multiple, [2, 0], ['Iron', 'Zinc', 'Correct answer']],
  ['some of the right choices', multiple, [0], ['Iron', 'Zinc', 'Wrong answer']],
  ['several opinions', survey(multiple), [1, 2], ['Wood', 'Zinc', 'You answered']],
  ['the right side', trueFalse, [1], ['False', 'Correct answer']],
  ['the wrong side', trueFalse, [0], [CORRECTION, 'False', 'Wrong answer']],
  ['a side that is an opinion', survey(trueFalse), [0], ['True', 'You answered']],
  ['no side, where it is an opinion', survey(trueFalse), [-1], ['You answered']],
  ['a step of a scale', questionWith('evaluation', ['Never', 'Often']), [1], ['Often', 'You answered']],
  ['a number that is an opinion', survey(numberOf('years')), [7], ['7', 'years', 'You answered']],
  ['a text that is an opinion', survey(questionWith('free-text', [])), [7], ['7', 'You answered']],
])('comments on %s', (_, question, values, texts) => {
  show(question, { answer: answerWith(...values) });
  expect(textsOf(screen)).toEqual(['Which are metals?', ...texts, 'Next']);
});

it.each([
  ['before an answer', {}],
  ['for a question that has only been shown', { answer: answerWith() }],
  ['in an exam', { answer: answerWith(0), hideFeedback: true }],
])('shows nothing %s', (_, props) => {
  show(simple, props);
  expect(screen.toJSON()).toBeNull();
});

it('lists the right choices in the order in which the learner saw them', () => {
  const question = questionWith('multiple', ['*A', '*B', '*C', '*D', '*E'], { choicesOrderType: 'random' });
  show(question, { answer: answerWith(0), randomSeed: 7 });
  const seen = getQuestionChoices(question, 7).map(({ name }) => name);
  expect(seen).not.toEqual(['A', 'B', 'C', 'D', 'E']);
  expect(textsOf(screen).slice(1, 6)).toEqual(seen);
});

describe('Next', () => {
  const explained = { ...simple, explanation: 'It rusts.' };
  const isExplaining = () => screen.queryByText('It rusts.') !== null;

  it.each([
    ['an optional explanation', explained],
    ['a compulsory explanation that is empty', { ...simple, explanation: '', explanationIsCompulsory: true }],
  ])('goes on once on a double press, past %s', (_, question) => {
    const onNext = jest.fn();
    show(question, { answer: answerWith(0), onNext });
    press('Next');
    press('Next');
    expect(onNext).toHaveBeenCalledTimes(1);
  });

  it('leaves the verdict in view on a double press on Confirm, which lies below it', () => {
    const onNext = jest.fn();
    show(simple, { answer: answerWith(0), onNext });
    const touch = () => fireEvent.press(screen.getByRole('button', { name: 'Next' }), { nativeEvent: {} });
    touch();
    expect(onNext).not.toHaveBeenCalled();

    wait(700);
    touch();
    expect(onNext).toHaveBeenCalledTimes(1);
  });

  it('goes on only from a compulsory explanation, which a double press does not skip', () => {
    const onNext = jest.fn();
    show({ ...explained, explanationIsCompulsory: true }, { answer: answerWith(0), onNext });
    expect(isExplaining()).toBe(false);

    press('Next');
    press('Next');
    expect(isExplaining()).toBe(true);
    press('Back');
    expect(isExplaining()).toBe(false);
    wait(700);
    press('Next');
    expect(isExplaining()).toBe(true);
    expect(onNext).not.toHaveBeenCalled();

    wait(700);
    press('Next');
    expect(onNext).toHaveBeenCalledTimes(1);
  });
});

describe('in a live session', () => {
  const OWN = 'Your selected answer';
  const questionStats = {
    _questionId: 'question',
    nbParticipants: 8,
    nbCorrectAnswers: 5,
    nbIncorrectAnswers: 1,
    values: [
      { val: 0, nb: 5 },
      { val: 1, nb: 1 },
    ],
  };
  const live = { isLive: true, questionStats };
  const rows = () => screen.UNSAFE_getAllByType(ChoiceResultRow).map((row) => textsOf(within(row)).join(' '));
  const borders = () => screen.UNSAFE_getAllByType(ResultRow).map(({ props }) => props.markColor);

  it("shows each choice's share, and marks the learner's own", () => {
    show(simple, { ...live, answer: answerWith(1) });
    expect(rows()).toEqual(['Correct answer Iron 63 %', `Wrong answer ${OWN} Wood 13 %`, 'Wrong answer Wool 0 %']);
    expect(borders()).toEqual([undefined, '#ea212e', undefined]);
  });

  it('judges no choice of a neutral question', () => {
    show(survey(trueFalse), { ...live, answer: answerWith(0), isNeutralQuestion: true });
    expect(rows()).toEqual([`True ${OWN} 63 %`, 'False 13 %']);
    expect(borders()).toEqual(['#1E3145', undefined]);
  });

  it('tells the presenter of no answer of their own', () => {
    show(simple, { ...live, answer: answerWith(0), isPresenter: true });
    expect(screen.queryByText(OWN)).toBeNull();
  });

  it.each([simple, trueFalse, questionWith('satisfaction', ['Poor', 'Fine'])])(
    'shows a question of type $type without an answer or statistics, and no way on',
    (question) => {
      show(question, { isLive: true, hideFeedbackNextButton: false });
      expect(textsOf(screen).at(-1)).toBe('You did not answer');
      expect(rows().every((row) => row.endsWith(' 0 %'))).toBe(true);
    },
  );

  it.each([
    [answerWith(0), ['Correct answers', OWN, '63 %', 'Wrong answers', '13 %']],
    [answerWith(1), ['Correct answers', '63 %', 'Wrong answers', OWN, '13 %']],
    [answerWith(), ['Correct answers', '63 %', 'Wrong answers', '13 %']],
  ])('sums up right and wrong answers (%#)', (answer, texts) => {
    renderWithStore(<CorrectAnswerStatistics question={simple} answer={answer} questionStats={questionStats} />);
    expect(textsOf(screen)).toEqual(['Correct answers statistics', ...texts]);
  });
});
