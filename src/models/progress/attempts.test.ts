import type { Answer } from '#/models/quizz/answer';
import { attempt, choiceQuestion, finalAnswer, right, shown, wrong } from '#test/fixtures/progress';
import { expectJoinLaws } from '#test/joinLaws';
import type { Random } from '#test/storm/random';
import { hasWorkOf, joinAttempts } from './attempts';
import type { LessonActive } from './lessonActive';

/** Few values, so that copies often agree and often clash. */
function makeCopy(random: Random): LessonActive {
  const maybe = <T>(make: () => T) => (random.chance(0.7) ? make() : undefined);
  const time = () => maybe(() => random.below(3));
  const some = <T>(make: (key: string) => T) => maybe(() => ['c', 'a', 'b'].filter(() => random.chance(0.6)).map(make));
  const answer = (_questionId: string) => ({
    _questionId,
    results: random.chance(0.3) ? [] : [{ type: 'number' as const, value: random.below(3) - 1 }],
    startTimeStamp: time(),
    endTimeStamp: time(),
  });
  const tracking = (_chapterId: string) => ({
    _chapterId,
    clientUpdateDate: time(),
    suspend_data: random.pick(['page 9', 'page 10']),
    completion: random.pick([undefined, 'not attempted', 'incomplete', 'completed']),
    score: { raw: random.pick([1, '1', '20']) },
  });

  // Where an evaluation has ended, each of its questions has a last answer, if only an empty one.
  const examEnd = random.pick([undefined, 12, 14]);
  const exam = { ...answer('exam'), endTimeStamp: 10 + random.below(examEnd ? examEnd - 9 : 6) };

  const clientId = random.pick(['one tab', 'the other']);
  return {
    clientId,
    cid: clientId,
    drawQuestions: [clientId],
    ...(random.chance(0.5) && { _id: `id of ${clientId}` }),
    _lessonId: 'lesson',
    _lessonSessionId: 'session',
    answers: [...(some(answer) ?? []), exam],
    archivedAnswers: maybe(() => [answer('a'), answer('a'), answer('a')]),
    evaluations: [{ _quizzId: 'exam', startTimeStamp: 10, endTimeStamp: examEnd }],
    viewedContent: some((_chapterId) => ({ _chapterId, viewed: true })),
    scormTrackings: some(tracking),
    todoListTrackings: some((_chapterId) => ({
      _chapterId,
      _contentPageId: 'page',
      tasksTracking: some((guid) => ({ guid, done: random.chance(0.5), clientCheckDate: time() })) ?? [],
    })),
    timeSpent: time(),
    achieved: random.pick([undefined, 50, 100]),
    stats: maybe(() => ({ success: random.chance(0.5), progressInPercent: random.below(100) })),
    signature: maybe(() => ({ signatureBase64: random.pick(['a', 'b']) })),
  };
}

test('two copies of an attempt become one, whatever the order', () => {
  expectJoinLaws(joinAttempts, makeCopy);
});

const [a, b] = [choiceQuestion('a'), choiceQuestion('b')];
const exam = (endTimeStamp: number) => ({ _quizzId: 'exam', startTimeStamp: 1000, endTimeStamp });
const tick = (done: boolean, clientCheckDate: number) => [
  { _chapterId: 'chapter', _contentPageId: 'page', tasksTracking: [{ guid: 'task', done, clientCheckDate }] },
];
const bookmark = (suspend_data: string, clientUpdateDate: number, completion = 'incomplete') => [
  { _chapterId: 'page', suspend_data, clientUpdateDate, completion },
];

test.each<[string, onPhone: Partial<LessonActive>, onComputer: Partial<LessonActive>, joined: Partial<LessonActive>]>([
  ['the finish', { achieved: 100, stats: { success: true } }, {}, { achieved: 100, stats: { success: true } }],
  ['both answers', { answers: [right(a)] }, { answers: [right(b)] }, { answers: [right(a), right(b)] }],
  [
    'an answer that the other only saw asked',
    { answers: [wrong(a)] },
    { answers: [shown(a)] },
    { answers: [wrong(a)] },
  ],
  [
    'an answer that was given before the time ran out on the other',
    { answers: [right(a)] },
    { answers: [finalAnswer(a, -1, 90_000)] },
    { answers: [right(a)] },
  ],
  [
    'what was answered by the first end of an evaluation',
    { answers: [finalAnswer(a, 0, 2000), finalAnswer(b, 1, 7000)], evaluations: [exam(5000)] },
    { answers: [finalAnswer(a, 1, 6000), shown(b)], evaluations: [exam(8000)] },
    { answers: [finalAnswer(a, 0, 2000), finalAnswer(b, 1, 7000)], evaluations: [exam(5000)] },
  ],
  [
    'each lost life',
    { archivedAnswers: [wrong(a), wrong(a)] },
    { archivedAnswers: [wrong(a)] },
    { archivedAnswers: [wrong(a), wrong(a)] },
  ],
  [
    'a lost life once, also where the server has given it an id',
    { archivedAnswers: [{ ...wrong(a), _id: 'given' } as Answer] },
    { archivedAnswers: [wrong(a)], timeSpent: 1 },
    { archivedAnswers: [{ ...wrong(a), _id: 'given' } as Answer] },
  ],
  [
    'the later tick',
    { todoListTrackings: tick(true, 1) },
    { todoListTrackings: tick(false, 2) },
    { todoListTrackings: tick(false, 2) },
  ],
  [
    'the later bookmark',
    { scormTrackings: bookmark('9', 2) },
    { scormTrackings: bookmark('10', 1) },
    { scormTrackings: bookmark('9', 2) },
  ],
  [
    'a package completed, whatever was opened later',
    { scormTrackings: bookmark('100', 1, 'completed') },
    { scormTrackings: bookmark('1', 2) },
    { scormTrackings: bookmark('1', 2, 'completed') },
  ],
  ['the longer time', { timeSpent: 10 }, { timeSpent: 9 }, { timeSpent: 10 }],
])('a joined attempt has %s', (_name, onPhone, onComputer, joined) => {
  const copies = [attempt(onPhone), attempt(onComputer)] as const;
  expect(joinAttempts(...copies)).toMatchObject(joined);
  expect(copies.map((copy) => hasWorkOf(joinAttempts(...copies), copy))).toEqual([true, true]);
  expect(copies.every((copy) => hasWorkOf(copy, joinAttempts(...copies)))).toBe(false);
});
