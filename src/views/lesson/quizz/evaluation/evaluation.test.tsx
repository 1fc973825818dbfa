import { act, fireEvent, screen } from '@testing-library/react-native';
import { POINTS_SUCCESS_LESSON } from '#/models/activities/points';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Question } from '#/models/quizz/question';
import { getCurrentRouteName } from '#/navigation/navigationService';
import { changeAppState } from '#/services/app-context/actions';
import { saveAppParams } from '#/services/launch/actions';
import { gapFillQuestion } from '#dev-server/seed/content/questionBuilders';
import { choiceQuestion, right } from '#test/fixtures/progress';
import { button, openLesson, press, wait } from '#test/openLesson';

const choices = [
  { value: 0, name: 'Bad' },
  { value: 1, name: 'Good', good: true },
];
const questions = ['One', 'Two', 'Three'].map((title) => choiceQuestion(title, { title, choices }));

function openEvaluation(maxDelay?: number, progress?: Partial<LessonActive>) {
  const quizz = { _id: 'quiz', type: 'evaluation', maxDelay, questions } as const;
  const { store, record } = openLesson([{ _id: 'exam', quizz }], { progress });
  return {
    store,
    isEnded: () => Boolean(record().evaluations?.[0]?.endTimeStamp),
    points: () => store.getState().userProfile.points ?? 0,
  };
}

const startedAgo = (seconds: number) => ({
  evaluations: [{ _quizzId: 'quiz', startTimeStamp: Date.now() - seconds * 1000 }],
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('answers are changed at will, and paid once, when the end is confirmed', () => {
  const { isEnded, points } = openEvaluation();
  expect(screen.getByText('There will be 3 questions')).toBeOnTheScreen();
  expect(screen.queryByText(/to complete this quiz/)).toBeNull();
  for (const name of ['Start evaluation', 'Bad', 'Terminate']) press(name);
  expect(screen.getByText(/have not answered 2 questions/)).toBeOnTheScreen();
  press('Cancel');
  wait(1000);

  for (const name of ['Next', 'Good', 'Next', 'Bad']) press(name);
  for (const name of ['Back', 'Back']) press(name);
  for (const name of ['Good', 'Terminate']) press(name);
  expect(screen.getByText(/double-check/)).toBeOnTheScreen();
  expect([isEnded(), points()]).toEqual([false, 0]);
  press('Confirm');
  expect([isEnded(), points()]).toEqual([true, 20 + POINTS_SUCCESS_LESSON]);
});

test.each<[string, Omit<Question, '_id'>, string, unknown[]]>([
  ['a text', { type: 'free-text', title: 'City?' }, 'Par', ['Par']],
  ['a number', { type: 'free-number', title: 'Year?' }, '20', [20]],
  ['one gap of two', gapFillQuestion('A {dark} sky at {night}.', ''), 'dar', ['dar', -1]],
])('%s is the answer as it is being typed, and none once it is deleted', (_, question, typed, values) => {
  const quizz = { _id: 'quiz', type: 'evaluation', questions: [{ ...question, _id: 'typed' }] } as const;
  const { record } = openLesson([{ _id: 'exam', quizz }], { progress: startedAgo(0) });
  const field = () => screen.getAllByLabelText(/^Enter|word value/)[0]!;
  const recorded = () => record().answers?.[0]?.results.map(({ value }) => value);

  fireEvent.changeText(field(), typed);
  expect(recorded()).toEqual(values);
  fireEvent.changeText(field(), '');
  expect(recorded()).toEqual([]);
  press('Terminate');
  expect(screen.getByText(/have not answered 1 question /)).toBeOnTheScreen();
});

test.each([
  ['while the learner was away', 700, 0],
  ['from its start, not from the return to it', 590, 10_000],
])('the time runs out %s, and leaves one way on', (_, secondsAgo, msLeft) => {
  const { isEnded, points } = openEvaluation(600, { ...startedAgo(secondsAgo), answers: [right(questions[0]!)] });
  expect(screen.queryAllByText(/has expired/)).toHaveLength(msLeft ? 0 : 1);
  wait(msLeft);
  expect(screen.getByText(/has expired/)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Cancel|Dismiss/ })).toBeNull();
  press('Validate');
  expect([isEnded(), points()]).toEqual([true, 10 + POINTS_SUCCESS_LESSON]);
});

test('the time that the device spends asleep counts', () => {
  const { store } = openEvaluation(600, startedAgo(0));
  act(() => store.dispatch(changeAppState('background')));
  jest.setSystemTime(Date.now() + 590_000);
  act(() => store.dispatch(changeAppState('active')));
  wait(9000);
  expect(screen.queryByText(/has expired/)).toBeNull();
  wait(1000);
  expect(screen.getByText(/has expired/)).toBeOnTheScreen();
});

test('a preview has neither a welcome page nor a clock, and reaches the end', () => {
  const { store, isEnded } = openEvaluation(600);
  act(() => store.dispatch(saveAppParams({ urlLaunchParams: { integrationType: 'preview' }, overrides: {} })));
  wait(700_000);
  for (const name of ['Good', 'Terminate', 'Confirm']) press(name);
  expect(isEnded()).toBe(true);
  expect(getCurrentRouteName()).toBe('LessonFinish');
});

test('in a preview of a finished lesson, answers are changed at will', () => {
  const progress = {
    achieved: 100,
    answers: [right(questions[0]!)],
    evaluations: [{ _quizzId: 'quiz', endTimeStamp: 1 }],
  };
  const { store } = openEvaluation(undefined, progress);
  act(() => store.dispatch(saveAppParams({ urlLaunchParams: { integrationType: 'preview' }, overrides: {} })));
  for (const name of ['Bad', 'Good', 'Bad']) {
    press(name);
    expect(button(name).props.accessibilityState.checked).toBe(true);
  }
});
