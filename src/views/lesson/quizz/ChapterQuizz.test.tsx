import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform, type View } from 'react-native';
import type { Question } from '#/models/quizz/question';
import type { Quizz } from '#/models/quizz/quizz';
import { getCurrentRouteName, goBack } from '#/navigation/navigationService';
import { FETCH_ACTIVE_LESSONS, LOGIN, LOGOUT } from '#/store/ActionTypes';
import { resolve } from '#/store/requestActions';
import type { AppStore } from '#/store/types';
import { attempt, choiceQuestion, right, SECOND_ATTEMPT, wrong } from '#test/fixtures/progress';
import { button, openLesson, press, wait } from '#test/openLesson';
import { said } from '#test/said';

const ask = (title: string, fields?: Partial<Question>) =>
  choiceQuestion(title, {
    title,
    choices: [
      { value: 0, name: 'Bad' },
      { value: 1, name: 'Good', good: true },
    ],
    ...fields,
  });
const [one, two, three] = [ask('One'), ask('Two'), ask('Three')];

function openQuizz(quizz: Quizz, options?: Parameters<typeof openLesson>[1]) {
  const { store, record } = openLesson([{ _id: 'chapter', quizz: { _id: 'quiz', ...quizz } }], options);
  return {
    store,
    record,
    values: () => record().answers?.map(({ results }) => results?.[0]?.value),
    points: () => store.getState().userProfile.points ?? 0,
  };
}

function answer(choice: string) {
  press(choice);
  press('Confirm');
}

const expectQuestion = (title: string) => expect(screen.getAllByText(title).length).toBeGreaterThan(0);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('resumes at the first drawn question without an answer, and records it after the verdict', () => {
  const { values, points } = openQuizz(
    { questions: [one, two, three], random: true, questionNumber: 2 },
    { progress: { drawQuestions: [three._id, one._id], answers: [right(one)] } },
  );
  expectQuestion('Three');
  expect(screen.getByText('2 / 2')).toBeOnTheScreen();
  expect(button('Confirm')).toBeDisabled();

  answer('Good');
  expect(values()).toEqual([1, undefined]);
  wait(1375);
  expect([values(), points()]).toEqual([[1, 1], 10]);
});

test('an answer is recorded when its screen is left during the verdict', () => {
  const { values, points } = openQuizz({ questions: [one, two] });
  answer('Good');
  act(goBack);
  wait(5000);
  expect([getCurrentRouteName(), values(), points()]).toEqual(['Home', [1], 10]);
});

test('an answer whose verdict shows when the token expires waits for its own learner', () => {
  const signIn = (store: AppStore, _id: string) =>
    store.dispatch({ type: resolve(LOGIN), payload: { _id, token: _id } });
  const { store, record, values, points } = openQuizz(
    { questions: [one, two] },
    { prepare: (app) => signIn(app, 'ana') },
  );
  answer('Good');
  act(() => store.dispatch({ type: LOGOUT, logoutConfig: { fromAuthError: true } }));
  screen.unmount();

  signIn(store, 'ben');
  expect([record(), points()]).toEqual([undefined, 0]);
  store.dispatch({ type: LOGOUT });
  signIn(store, 'ana');
  expect(values()).toEqual([1]);
});

test('a true or false is recorded when its screen is left while the button still grows', () => {
  const { values, points } = openQuizz({ questions: [ask('Statement', { type: 'truefalse' }), two] });
  fireEvent.press(button('False'));
  screen.unmount();
  wait(5000);
  expect([values(), points()]).toEqual([[1], 10]);
});

describe('a retry that comes from another device', () => {
  const retry = (store: AppStore) => {
    const results = [attempt({ clientId: SECOND_ATTEMPT, answers: [] })];
    act(() => store.dispatch({ type: resolve(FETCH_ACTIVE_LESSONS), payload: { results } }));
  };

  it('asks an answered question afresh, so that it takes the same answer', () => {
    const { store, values } = openQuizz({ questions: [ask('Statement', { type: 'truefalse' }), two] });
    const giveAnswer = () => {
      press('False');
      wait(450);
      wait(1375);
    };
    giveAnswer();
    retry(store);
    expect(values()).not.toEqual([1]);
    giveAnswer();
    expect(values()).toEqual([1]);
  });

  it('leaves alone what is being typed, also where it gives lives back', () => {
    const city = ask('City?', { type: 'free-text', freeText: { acceptedAnswers: [{ value: 'Paris' }] } });
    const progress = { archivedAnswers: [wrong(two)] };
    const { store, values } = openQuizz({ questions: [city, two], lifeNumber: 2 }, { progress });
    fireEvent.changeText(screen.getByPlaceholderText(/^Enter/), 'Paris');
    retry(store);
    press('Confirm');
    wait(1375);
    expect(values()).toEqual(['Paris']);
  });
});

test('a lost life brings the question back with nothing selected', () => {
  const { record, values } = openQuizz({ questions: [one, two], lifeNumber: 2 });
  answer('Bad');
  wait(1375);
  expectQuestion('One');
  expect(screen.getByText('Life left')).toBeOnTheScreen();
  expect(button('Confirm')).toBeDisabled();
  expect([values(), record().archivedAnswers?.length]).toEqual([[undefined], 1]);
});

test.each(['android', 'ios'] as const)('on %s a screen reader says each verdict once', (os) => {
  jest.replaceProperty(Platform, 'OS', os);
  const sendEvent = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mockClear();
  openQuizz({ questions: [one, two], lifeNumber: 2 });
  const heard = () => {
    wait(1375);
    wait(0);
    const focused = sendEvent.mock.calls.splice(0).map(([view]) => (view as unknown as View).props['aria-label']);
    // Ios passes over the names of areas.
    return [...said(), ...(os === 'ios' ? [] : focused)].filter((text) => /answer/.test(text ?? ''));
  };
  answer('Bad');
  expect(heard()).toEqual(['Wrong answer, 1 Life left']);
  answer('Good');
  expect(heard()).toEqual(['Correct answer']);
});

test.each([
  ['nothing selected', undefined, -1],
  ['a selection that was not confirmed', 'Good', 1],
])('when the time runs out with %s', (_case, choice, recorded) => {
  const { values } = openQuizz({ questions: [ask('Timed', { maxDelay: 5000 }), two] });
  if (choice) press(choice);
  wait(4800);
  expect(screen.queryByLabelText(/answer$/)).toBeNull();
  wait(200);
  wait(1375);
  expect(values()).toEqual([recorded]);
});

test('a time limit ends with its screen', () => {
  const { values } = openQuizz({ questions: [ask('Timed', { maxDelay: 5000 })] });
  act(goBack);
  wait(10_000);
  wait(10_000);
  expect(values()).toEqual([undefined]);
});

test('in an evaluation, a time limit that runs again leaves the saved answer alone', () => {
  const timed = ask('Timed', { maxDelay: 5000 });
  const { values, points } = openQuizz(
    { type: 'evaluation', questions: [timed] },
    { progress: { answers: [right(timed)], evaluations: [{ _quizzId: 'quiz', startTimeStamp: 1 }] } },
  );
  wait(10_000);
  expect(values()).toEqual([1]);
  press('Bad');
  expect([values(), points()]).toEqual([[0], 0]);
});

test('a survey moves on at once, without a verdict or a feedback', () => {
  const { values } = openQuizz({ type: 'survey', questions: [one, two] });
  answer('Bad');
  expectQuestion('Two');
  expect(values()).toEqual([0, undefined]);
});

test('a completed chapter can be entered again through the survey that opens it', () => {
  const entryQuizz: Quizz = { _id: 'quiz', type: 'survey', questions: [one, two] };
  const progress = { entryQuizzAnswers: [right(one), right(two)], viewedContent: [{ _chapterId: 'chapter' }] };
  const text = { type: 'standard', content: 'Text' } as const;
  openLesson(
    [
      { _id: 'chapter', name: 'First', ...text, entryQuizz },
      { _id: 'other', ...text },
    ],
    { progress },
  );
  press(/First/);
  wait(2000);
  press('Next');
  wait(2000);
  expect(getCurrentRouteName()).toBe('LessonContent');
});

test('a review walks through the answered questions, and changes nothing', () => {
  const answers = [right(one), right(two)];
  const { record, points } = openQuizz({ questions: [one, two] }, { progress: { answers, achieved: 100 } });
  for (const title of ['One', 'Two']) {
    wait(2000);
    expectQuestion(title);
    press('Next');
    wait(2000);
  }
  expect([getCurrentRouteName(), record().answers, points()]).toEqual(['Home', answers, 0]);
});

test.each<[string, Quizz, string[]]>([
  ['a question', { questions: [one, two] }, ['Bad', 'Confirm', 'Next']],
  ['a question with lives', { questions: [one, two], lifeNumber: 2 }, ['Bad', 'Confirm', 'Next']],
  ['an evaluation', { questions: [one, two], type: 'evaluation' }, ['Close']],
])('a review leads past %s that the finished attempt has no answer to, and changes nothing', (_name, quizz, steps) => {
  const { record, points } = openQuizz(quizz, { progress: { answers: [right(one)], achieved: 100 } });
  for (const step of steps) {
    press(step);
    wait(2000);
  }
  const { answers, archivedAnswers, evaluations } = record();
  expect([getCurrentRouteName(), answers, archivedAnswers, evaluations, points()]).toEqual([
    'Home',
    [right(one)],
    undefined,
    undefined,
    0,
  ]);
});
