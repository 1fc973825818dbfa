/*
 * Puts a lesson through a long run of random edits and checks that its history can rebuild it. The
 * edits go through a back office's store while a subscription records them. The whole history is
 * then undone, redone and sent to a fake platform, from which a second, empty store must arrive at
 * the same lesson.
 */
import { firstValueFrom, isObservable } from 'rxjs';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import type { ILessonHistoryEntry, LessonChange } from '#/models/creator/history/historyEntry';
import * as selectors from '#/models/creator/history/historySelectors';
import { sendCreateLessonHistory, sendUpdateLessonHistory } from '#/services/creator/history/actions';
import { initLessonHistorySubscription } from '#/services/creator/history/recording';
import { applyLessonHistoriesToLocalLesson } from '#/services/creator/history/replay';
import { redoLastChange, undoLastChange } from '#/services/creator/history/undo';
import type { DevServer } from '#dev-server/startDevServer';
import { crashReports } from '#test/platform/crashReporter';
import { startApp } from '#test/testApp';
import { createBackOffice, deepFreeze } from './backOffice';
import { type Draw, drawEdit, listEditNames } from './randomEdits';

/**
 * The test's title shows the seed, so a failing run can be repeated by setting EDITING_SEED to it.
 */
const SEED = Number(process.env.EDITING_SEED ?? Math.floor(Math.random() * 1e9));
const EDIT_COUNT = 200;

const lessonId = 'lesson';
const three = <Item>(make: (value: number) => Item) => [0, 1, 2].map(make);

/**
 * Frozen, so an edit that writes to it instead of copying throws, and it can still serve as the
 * expected result at the end.
 */
const FIRST: CreatorLesson = deepFreeze({
  _id: lessonId,
  version: 2,
  chapters: three((chapter) => ({
    _id: `chapter ${chapter}`,
    type: 'standard',
    contentPages: three((page) => ({ _id: `page ${chapter}.${page}`, flashCards: [{}, {}], slideshow: [{}, {}] })),
    quizz: {
      questions: three((question) => ({
        _id: `question ${chapter}.${question}`,
        choices: three((value) => ({ value })),
      })),
    },
  })),
});

// Needed when the test fails before it restores the clock itself.
afterEach(() => jest.useRealTimers());

it(`undoes, redoes and replays ${EDIT_COUNT} random edits (EDITING_SEED=${SEED})`, async () => {
  const { server } = await startApp();
  const { dispatch, getState } = createBackOffice({ memberLesson: { lessons: { [lessonId]: FIRST } } });
  const lesson = () => getState().memberLesson!.lessons[lessonId]!;
  const asSent = (value: unknown) => JSON.parse(JSON.stringify(value));
  const draw = createDraw(SEED);

  // The clock is faked before recording starts, so that the advances in the loop drive its delays
  // too.
  jest.useFakeTimers();
  const recording = initLessonHistorySubscription(dispatch);

  // Every kind of edit once, and some again: in bursts, with now and then a change of mind.
  const all = listEditNames(FIRST);
  // A copy, since the loop empties `names` while `all` must stay whole to draw from.
  const names = [...all];
  while (names.length < EDIT_COUNT) names.push(all[draw(all.length)]!);
  while (names.length > 0) {
    const [name] = names.splice(draw(names.length), 1);
    // Arguments are drawn from the lesson as it is now, because earlier edits may have moved or
    // removed its parts.
    const result = dispatch(drawEdit(name!, lesson(), draw));
    if (isObservable(result)) result.subscribe();
    // About one edit in three is followed by a full second, the others by 50 ms, which makes the
    // bursts.
    jest.advanceTimersByTime(draw(3) === 0 ? 1000 : 50);
    // About one time in fifteen, two changes are undone and one is redone.
    if (draw(15) > 0) continue;
    for (const step of [undoLastChange, undoLastChange, redoLastChange]) dispatch(step({ lessonId }));
  }
  // Lets pending timers fire before the recording stops.
  jest.runAllTimers();
  recording.unsubscribe();
  jest.useRealTimers();
  const last = asSent(lesson());
  const depth = selectors.selectAutoSaveHistory(getState(), lesson()).length;
  // With next to no history, the loops below would prove nothing.
  expect(depth).toBeGreaterThan(10);

  for (let step = 0; step < depth; step++) dispatch(undoLastChange({ lessonId }));
  expect(lesson()).toEqual(FIRST);
  for (let step = 0; step < depth; step++) dispatch(redoLastChange({ lessonId }));
  expect(lesson()).toEqual(last);

  keepHistory(server);
  // Sent one at a time, so that the platform stores the entries in the order of their making.
  // Updates follow, once their entries exist there.
  for (const entry of selectors.selectUnsynchronizedHistories(getState(), lessonId)) {
    await firstValueFrom(dispatch(sendCreateLessonHistory(entry)));
  }
  for (const entry of selectors.selectUpdatedUnsynchronizeHistories(getState(), lessonId)) {
    await firstValueFrom(dispatch(sendUpdateLessonHistory(entry)));
  }
  expect(selectors.remainingSynchronizeOperations(getState(), lessonId)).toBe(0);

  // This store starts without the lesson, so what it ends with comes from the platform.
  const colleague = createBackOffice();
  await firstValueFrom(colleague.dispatch(applyLessonHistoriesToLocalLesson(lessonId)));
  expect(colleague.getState().memberLesson?.lessons[lessonId]).toEqual(last);
  expect(crashReports).toEqual([]);
});

/** Plays the part of the platform, which has the lesson as it was first, and gives its history back newest first. */
function keepHistory({ trouble }: DevServer) {
  // Setting a key that a Map already has keeps its place, so an updated entry doesn't become the
  // newest.
  const entries = new Map<string, ILessonHistoryEntry>();
  trouble.decide(({ method, path, body }) => {
    if (method === 'GET')
      return { status: 200, body: path.endsWith('/changes') ? [...entries.values()].reverse() : FIRST };
    const { _id, change, changes } = body as { _id: string; change: LessonChange; changes?: LessonChange };
    // A body with `changes` replaces the stored change whole; otherwise `change` takes the id sent
    // beside it.
    const stored = changes ?? { ...change, _id };
    entries.set(stored._id, { _lessonId: lessonId, changes: stored });
    return { status: 200 };
  });
}

function createDraw(seed: number): Draw {
  let state = seed;
  return (limit) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    // Scales the unsigned 32-bit state to the limit: from seed 0 the state becomes 1013904223,
    // about 0.236 of 2 ** 32, so a limit of 10 gives 2.
    return Math.floor((state / 2 ** 32) * limit);
  };
}
