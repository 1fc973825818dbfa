import type { Lesson } from '#/models/lessons/lesson';
import { nbLifeLeft } from '#/models/progress/lives';
import { getAnswer } from '#/models/progress/recordedAnswers';
import type { Question } from '#/models/quizz/question';
import type { Quizz, QuizzName } from '#/models/quizz/quizz';
import { initStore } from '#/store/initStore';
import { attempt, choiceQuestion } from '#test/fixtures/progress';
import { confirmEvaluation, replyQuizz, updateQuestionStartTimeStamp } from './answerActions';
import { createActiveLesson, getCurrentLessonActive, startQuizzEvaluation } from './progressActions';

const first = choiceQuestion('first');
const second = choiceQuestion('second');
const [WRONG, RIGHT, TIMEOUT] = [0, 1, undefined];

/** Every call is given the record as it was at the start, like a screen that has not been drawn since. */
function play(fields: Partial<Quizz> = {}, quizzType: QuizzName = 'quizz') {
  const store = initStore();
  const lessonActive = attempt();
  const quizz = { _id: 'quiz', questions: [first, second], ...fields };
  const chapter = { _id: 'chapter', [quizzType]: quizz };
  const lesson: Lesson = { _id: lessonActive._lessonId, chapters: [chapter] };
  store.dispatch(createActiveLesson(lessonActive));
  const record = () => store.dispatch(getCurrentLessonActive(lessonActive));

  return {
    show: ({ _id }: Question) =>
      store.dispatch(updateQuestionStartTimeStamp({ lessonActive, questionId: _id, quizzType })),
    reply(question: Question, value: number | undefined, isLiveSession = false) {
      const answerResults = value === undefined ? undefined : [{ type: 'choice-ref', value } as const];
      store.dispatch(replyQuizz({ lesson, lessonActive, chapter, question, answerResults, quizzType, isLiveSession }));
    },
    start: () => store.dispatch(startQuizzEvaluation({ lessonActive, quizzId: quizz._id })),
    confirm: () => store.dispatch(confirmEvaluation({ lessonActive, quizz, quizzType })),
    answerTo: ({ _id }: Question) => getAnswer(record(), _id),
    values: () => [first, second].map(({ _id }) => getAnswer(record(), _id)?.results?.[0]?.value),
    lives: () => nbLifeLeft(lesson, chapter, quizzType, record()),
    points: () => store.getState().userProfile.points ?? 0,
  };
}

afterEach(() => jest.useRealTimers());

test('an answer keeps the time at which its question was first shown', () => {
  jest.useFakeTimers({ now: 1000 });
  const quiz = play();
  quiz.show(first);
  jest.setSystemTime(5000);
  quiz.show(first);
  quiz.reply(first, RIGHT);
  quiz.show(first);
  expect(quiz.answerTo(first)).toMatchObject({ startTimeStamp: 1000, endTimeStamp: 5000, results: [{ value: RIGHT }] });
});

test('a changed answer is the later one, also by a clock that was ahead before', () => {
  jest.useFakeTimers({ now: 5000 });
  const quiz = play({ type: 'evaluation' });
  quiz.start();
  quiz.reply(first, WRONG);
  jest.setSystemTime(1000);
  quiz.reply(first, RIGHT);
  expect(quiz.answerTo(first)!.endTimeStamp).toBeGreaterThan(5000);
});

test.each([
  ['entryQuizz', 5],
  ['quizz', 10],
] as const)('in the %s the first answer is final, and a right one pays %i points once', (name, points) => {
  const quiz = play({}, name);
  quiz.reply(first, RIGHT);
  quiz.reply(second, WRONG);
  quiz.reply(first, RIGHT);
  quiz.reply(first, TIMEOUT);
  quiz.reply(second, RIGHT);
  expect(quiz.values()).toEqual([RIGHT, WRONG]);
  expect(quiz.points()).toBe(points);
});

test('three lives forgive three wrong answers across the quiz, and the fourth is final', () => {
  const quiz = play({ lifeNumber: 3 });
  quiz.reply(first, WRONG);
  quiz.reply(first, TIMEOUT);
  expect([quiz.lives(), quiz.values()]).toEqual([1, [undefined, undefined]]);
  quiz.reply(first, RIGHT);
  quiz.reply(second, WRONG);
  quiz.reply(second, TIMEOUT);
  expect([quiz.lives(), quiz.values(), quiz.points()]).toEqual([0, [RIGHT, -1], 10]);
});

test.each<Partial<Quizz>>([{ type: 'survey' }, { questions: [{ ...first, survey: true }] }])(
  'a question that has no wrong answer costs no life when its time runs out: %#',
  (fields) => {
    const quiz = play({ ...fields, lifeNumber: 3 });
    quiz.reply(fields.questions?.[0] ?? first, TIMEOUT);
    expect([quiz.lives(), quiz.values()[0]]).toEqual([3, -1]);
  },
);

test('a live session knows no lives', () => {
  const quiz = play({ lifeNumber: 3 });
  quiz.reply(first, WRONG, true);
  expect([quiz.lives(), quiz.values()[0]]).toEqual([3, WRONG]);
});

test('an evaluation lets answers change until it is confirmed, and pays then, once', () => {
  const quiz = play({ type: 'evaluation' });
  quiz.start();
  for (const value of [RIGHT, WRONG, RIGHT, TIMEOUT]) quiz.reply(first, value);
  for (const value of [RIGHT, WRONG]) quiz.reply(second, value);
  expect(quiz.points()).toBe(0);

  quiz.confirm();
  quiz.confirm();
  quiz.reply(second, RIGHT);
  expect([quiz.values(), quiz.points()]).toEqual([[RIGHT, WRONG], 10]);
});
