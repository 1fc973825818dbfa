import { attempt } from '#test/fixtures/progress';
import { getDiagnosticAllQuizzGraphData, getDiagnosticGraphData, getDiagnosticMaximaGraph } from './diagnosticGraph';
import type { Question } from './question';
import type { Quizz } from './quizz';

/** Its choices give 2 and 5 points. */
const ask = (_id: string, type: Question['type'], _axisId = 'now', _themeId = 'care'): Question => ({
  _id,
  type,
  choices: [2, 5].map((points, value) => ({ value, diagnosticInfos: [{ _axisId, _themeId, points }] })),
});

const quizzOf = (...questions: Question[]): Quizz => ({
  type: 'diagnostic',
  questions,
  diagnostic: { axes: [{ _id: 'now' }, { _id: 'goal' }], themes: [{ _id: 'care' }, { _id: 'pace' }] },
});

const answer = (_questionId: string, ...values: number[]) => ({
  _questionId,
  results: values.map((value) => ({ type: 'choice-ref', value }) as const),
});

const shares = (data: ReturnType<typeof getDiagnosticGraphData>) =>
  data.map(({ axeId, axeData }) => [axeId, ...axeData.map(({ y }) => y)]);

test.each([
  ['the best choice of a single one', [ask('a', 'simple')], 5],
  ['all the choices of a multiple one', [ask('a', 'multiple')], 7],
  ['the sum over the questions', [ask('a', 'simple'), ask('b', 'multiple')], 12],
  ['the best of the axes', [ask('a', 'simple'), ask('b', 'multiple', 'goal')], 7],
])("a theme's maximum is %s", (_, questions, maximum) => {
  expect(getDiagnosticMaximaGraph(quizzOf(...questions), undefined).get('care')).toBe(maximum);
});

test('each axis is a series of shares, from the answers to either quiz of a chapter', () => {
  const quizz = quizzOf(ask('a', 'simple'), ask('b', 'simple'), ask('c', 'multiple', 'goal'));
  const record = attempt({ entryQuizzAnswers: [answer('a', 1)], answers: [answer('b', -1), answer('c', 0, 1)] });
  expect(shares(getDiagnosticGraphData(quizz, record))).toEqual([
    ['now', 0.5, 0],
    ['goal', 0.7, 0],
  ]);
});

test('only the drawn questions count, and a theme that the quiz does not declare has its own point', () => {
  const quizz = {
    ...quizzOf(ask('a', 'simple'), ask('b', 'simple'), ask('c', 'simple', 'now', 'stray')),
    random: true,
    questionNumber: 2,
  };
  const record = attempt({ drawQuestions: ['a', 'c'], answers: [answer('a', 1), answer('b', 0), answer('c', 0)] });
  expect(shares(getDiagnosticGraphData(quizz, record))[0]).toEqual(['now', 1, 0, 0.4]);
});

test('several quizzes make one series, from the first axis of each', () => {
  const quizzes = [quizzOf(ask('a', 'simple')), {}, quizzOf(ask('b', 'simple', 'now', 'pace'))];
  const record = attempt({ answers: [answer('a', 1), answer('b', 0)] });
  expect(shares(getDiagnosticAllQuizzGraphData(quizzes, record))).toEqual([['now', 1, 0, 0, 0.4]]);
  expect(getDiagnosticAllQuizzGraphData([], record)).toEqual([]);
});
