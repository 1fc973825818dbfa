import type { LessonActive, ScormTracking } from '#/models/progress/lessonActive';
import { getActiveLesson, getAllLessonActiveTempList, getLessonsActiveHistory } from '#/models/progress/selectors';
import { updateScormContent } from '#/models/progress/trackings';
import {
  ARCHIVE_ACTIVE_LESSON,
  CREATE_ACTIVE_LESSON,
  FETCH_ACTIVE_LESSONS,
  FETCH_ACTIVE_LESSONS_HISTORY,
  FETCH_SESSIONS_ACTIVE_LESSONS,
  RESET_ACTIVE_LESSON,
  SEND_ARCHIVE_LESSON,
  SEND_UPDATE_ACTIVE_LESSON,
  UPDATE_ACTIVE_LESSON,
} from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { REHYDRATE } from '#/store/rehydrate';
import { resolve } from '#/store/requestActions';
import { seedId } from '#dev-server/kit/ids';
import { attempt, BEGUN_TWICE, choiceQuestion, FIRST_ATTEMPT, right, SECOND_ATTEMPT } from '#test/fixtures/progress';
import { joinUnsentAttempts } from './attemptCopies';

const { _lessonId } = attempt();
const _id = seedId('stored');
const [a, b] = [right(choiceQuestion('a')), right(choiceQuestion('b'))];
const day = (number: number) => `2026-03-0${number}T10:00:00.000Z`;

function setUp() {
  const { dispatch, getState } = initStore();
  return {
    dispatch,
    getState,
    slice: () => getState().lessonsActive,
    current: () => getActiveLesson(getState(), _lessonId),
    pending: () => getAllLessonActiveTempList(getState()),
    fetch: (...results: LessonActive[]) => dispatch({ type: resolve(FETCH_ACTIVE_LESSONS), payload: { results } }),
    // The clock stands still: two changes within a millisecond must be told apart.
    write: (payload: LessonActive) => dispatch({ type: UPDATE_ACTIVE_LESSON, payload, timestamp: 1 }),
    confirm: (sent: LessonActive) =>
      dispatch({ type: resolve(SEND_UPDATE_ACTIVE_LESSON), payload: { ...sent, _id }, originalData: sent }),
  };
}

describe('a fetch', () => {
  test('merges into the stored attempt, replaces its lists and moves the mark forward only', () => {
    const { fetch, current, slice } = setUp();
    fetch(attempt({ answers: [a], stats: { success: true }, lastDate: day(2) }));
    fetch(attempt({ answers: [a, b], stats: { isPerfectScore: true }, lastDate: day(3) }));
    fetch(attempt({ _lessonId: seedId('other'), lastDate: day(1) }));

    expect(current()).toMatchObject({ answers: [a, b], stats: { success: true, isPerfectScore: true } });
    expect(slice().since).toBe(day(3));
  });

  test('changes nothing when it brings nothing new, or something older', () => {
    const { fetch, slice } = setUp();
    fetch(attempt({ answers: [a, b], lastDate: day(2) }));
    const before = slice();
    fetch();
    fetch(attempt({ answers: [a, b], lastDate: day(2) }));
    fetch(attempt({ answers: [a], lastDate: day(1) }));

    expect(slice()).toBe(before);
  });

  test.each<[string, Partial<LessonActive>]>([
    ['the finish', { answers: [a, b], stats: { success: false } }],
    ['an answer', { answers: [a, { ...b, results: [], endTimeStamp: undefined }], achieved: 100 }],
  ])('that lacks %s, after a delayed change, leaves the work and has it sent again', (_name, onServer) => {
    const { fetch, current, pending } = setUp();
    const whole = { _id, answers: [a, b], achieved: 100, stats: { success: true } };
    fetch(attempt({ ...whole, lastDate: day(1) }));
    fetch(attempt({ ...onServer, _id, lastDate: day(2) }));

    expect([current(), ...pending()]).toMatchObject([whole, whole]);
  });

  test('brings a result that was corrected on the server, but takes none back that is still to be sent', () => {
    const { fetch, write, current } = setUp();
    const finish = (success: boolean) => attempt({ _id, achieved: 100, stats: { success } });
    fetch({ ...finish(true), lastDate: day(1) });
    fetch({ ...finish(false), lastDate: day(2) });
    expect(current()!.stats).toEqual({ success: false });

    write(finish(true));
    fetch({ ...finish(false), lastDate: day(3) });
    expect(current()!.stats).toEqual({ success: true });
  });

  test.each<[string, object]>([
    ['null for an empty list', { entryQuizzAnswers: null, answers: [{ ...a, results: null }] }],
    ['nothing for an empty list', { entryQuizzAnswers: undefined, answers: [{ ...a, results: undefined }] }],
    ['ids of its own', { answers: [{ ...a, results: [], _id: 'another' }] }],
  ])('sends nothing again where the server has %s', (_name, fields) => {
    const { fetch, write, confirm, pending } = setUp();
    write(attempt({ _id, answers: [{ ...a, results: [], ...{ _id: 'given' } }] }));
    confirm(pending()[0]!);
    fetch(attempt({ ...fields, _id, lastDate: day(1) }));

    expect(pending()).toEqual([]);
  });

  test.each([
    [SECOND_ATTEMPT, 'the finish', { achieved: 100, stats: { success: true } }],
    ['of an earlier version', 'the finish', { achieved: 100, stats: { success: true } }],
    ['of an earlier version', 'the answers of an attempt that was finished elsewhere', { answers: [a] }],
  ])('does not let a retry (%s) inherit %s', (clientId, _name, fields) => {
    const { fetch, current } = setUp();
    const retry = attempt({ clientId, startDate: day(3) });
    fetch(attempt({ ...fields, startDate: day(1), lastDate: day(2) }), retry);

    expect(current()).toEqual(retry);
  });
});

test('a retry is not its own successor where the server gives its date in another form', () => {
  const { fetch, write, pending, slice } = setUp();
  const retry = attempt({ _id, clientId: SECOND_ATTEMPT, startDate: day(1), lastDate: day(1) });
  write({ ...retry, answers: [a] });
  fetch({ ...retry, startDate: day(1).replace('.000', ''), lastDate: day(2) });

  expect(pending()).toMatchObject([{ answers: [a] }]);
  expect(slice().lessonsActiveArchiveTemp).toEqual({});
});

test('the result of another platform belongs to the attempt here, whichever comes first', () => {
  const lacking = { clientId: null, answers: [], timeSpent: null };
  const result = { ...attempt({ score: 5, startDate: day(2) }), ...lacking } as object as LessonActive;
  const own = attempt({ answers: [a], timeSpent: 10, startDate: day(1) });
  for (const order of [
    [result, own],
    [own, result],
  ]) {
    const { fetch, current } = setUp();
    for (const [index, record] of order.entries()) fetch({ ...record, lastDate: day(index + 3) });
    expect(current()).toMatchObject({ answers: [a], timeSpent: 10, score: 5 });
  }
});

describe('work from elsewhere', () => {
  const finished = { _id, answers: [a], achieved: 100, lastDate: day(2) };

  test('joins the unsent change of an attempt that was finished on another device', () => {
    const { fetch, write, pending } = setUp();
    fetch(attempt({ _id, lastDate: day(1) }));
    write(attempt({ _id, answers: [b] }));
    fetch(attempt(finished));

    expect(pending()).toMatchObject([{ _id, achieved: 100, answers: expect.arrayContaining([a, b]) }]);
  });

  test('joins a lesson that was begun before it arrived, also for a screen that still holds the beginning', () => {
    const { dispatch, fetch, write, pending } = setUp();
    const begun = attempt({ clientId: BEGUN_TWICE });
    dispatch({ type: CREATE_ACTIVE_LESSON, payload: begun, timestamp: 1 });
    fetch(attempt(finished));
    write({ ...begun, answers: [b] });

    const { clientId } = attempt();
    expect(pending()).toMatchObject([{ _id, clientId, achieved: 100, answers: expect.arrayContaining([a, b]) }]);
  });

  test('joins what two tabs have made of one training session', () => {
    const { getState, dispatch, write, pending } = setUp();
    const inSession = (fields: Partial<LessonActive>) => attempt({ _lessonSessionId: seedId('session'), ...fields });
    write(inSession({ clientId: BEGUN_TWICE, answers: [a] }));
    const results = [inSession({ _id, answers: [b] })];
    dispatch({ type: resolve(FETCH_SESSIONS_ACTIVE_LESSONS), payload: { results } });

    expect(pending()).toMatchObject([{ _id, clientId: FIRST_ATTEMPT, answers: expect.arrayContaining([a, b]) }]);
    expect(Object.keys(getState().lessonsActive.lessonsActiveArchiveTemp)).toEqual([]);
  });

  test('names the attempt whose first answer was lost, so that two devices choose the same of two beginnings', () => {
    const { fetch, write, pending } = setUp();
    write(attempt({ answers: [a] }));
    fetch(attempt({ _id, answers: [a], lastDate: day(1) }));

    expect(pending()).toMatchObject([{ _id, answers: [a] }]);
  });

  test('is still to be sent where a fetch has joined it with the copy of the server', () => {
    const { fetch, write, slice } = setUp();
    const known = attempt({ _id, answers: [a], lastDate: day(1) });
    fetch(known);
    write({ ...known, answers: [a, b] });
    fetch(known);

    const { lessonsActiveTemp, ...shared } = slice();
    const restored = joinUnsentAttempts({ ...shared, lessonsActiveTemp: {} }, { lessonsActiveTemp });
    expect(restored.lessonsActiveTemp).toEqual(lessonsActiveTemp);
  });

  test('that is a retry replaces the attempt, whose unsent change goes to the archive', () => {
    const { fetch, write, current, pending, slice } = setUp();
    fetch(attempt({ _id, lastDate: day(1) }));
    const outdated = current()!;
    write({ ...outdated, answers: [a] });
    const retry = attempt({ clientId: SECOND_ATTEMPT, _id: seedId('retry'), lastDate: day(2) });
    fetch(retry);
    write({ ...outdated, answers: [b] });

    expect([current(), pending()]).toEqual([retry, []]);
    expect(slice().lessonsActiveArchiveTemp).toMatchObject({
      [FIRST_ATTEMPT]: { _id, answers: expect.arrayContaining([a, b]) },
    });
  });

  test('does not bring back an attempt that was retried here', () => {
    const { dispatch, fetch, current } = setUp();
    fetch(attempt(finished));
    const activeLesson = attempt({ clientId: SECOND_ATTEMPT });
    dispatch({ type: RESET_ACTIVE_LESSON, activeLesson, timestamp: 1 });
    fetch(attempt({ ...finished, lastDate: day(3) }));

    expect(current()).toMatchObject(activeLesson);
  });
});

test("what a package writes while its last change is on its way is newer than the server's copy, which has no date", () => {
  const { dispatch, write, fetch, current, pending } = setUp();
  const report = (text: string) => write(updateScormContent(current()!, { _id: 'page' }, ['suspend_data'], text));
  write(attempt({ scormTrackings: [{ _chapterId: 'page', ...{ _id: 'given' } }] }));
  report('page 1');
  const [sent] = pending();
  report('page 2');
  const scormTrackings = [{ _chapterId: 'page', suspend_data: 'page 1', _id: 'given anew' }];
  const answer = { ...sent!, _id, scormTrackings, lastDate: new Date(Date.now() + 1000).toISOString() };
  dispatch({ type: resolve(SEND_UPDATE_ACTIVE_LESSON), payload: answer, originalData: sent! });
  fetch(answer);

  expect(current()!.scormTrackings).toMatchObject([{ suspend_data: 'page 2' }]);
});

test('what a package has reported elsewhere, and the server without a date, is newer than what is stored', () => {
  const { fetch, current } = setUp();
  const report = (suspend_data: string, clientUpdateDate: number | null) =>
    attempt({ _id, scormTrackings: [{ _chapterId: 'page', suspend_data, clientUpdateDate } as ScormTracking] });
  fetch({ ...report('page 2', Date.parse(day(1))), lastDate: day(1) });
  fetch({ ...report('page 1', null), lastDate: day(2) });

  expect(current()!.scormTrackings).toMatchObject([{ suspend_data: 'page 1' }]);
});

describe("the server's answer", () => {
  test('to a change that was slower than a later one has the whole sent again', () => {
    const { write, confirm, pending } = setUp();
    write(attempt({ _id, answers: [a] }));
    const [slow] = pending();
    write(attempt({ _id, answers: [a, b], achieved: 100 }));
    confirm(pending()[0]!);
    expect(pending()).toEqual([]);
    confirm(slow!);

    expect(pending()).toMatchObject([{ answers: [a, b], achieved: 100 }]);
    confirm(pending()[0]!);
    expect(pending()).toEqual([]);
  });

  test('replaces the record that was sent, on its own side', () => {
    const { write, confirm, pending, slice } = setUp();
    write(attempt());
    write(attempt({ clientId: 'in-session', _lessonSessionId: seedId('session') }));
    confirm(pending()[1]!);

    expect(pending()).toMatchObject([{ clientId: FIRST_ATTEMPT }]);
    expect(slice()).toMatchObject({ lessonsActive: {}, lessonsActiveSessions: { [_lessonId]: { _id } } });
  });

  test('leaves a newer change pending, and gives it and later ones the id', () => {
    const { write, confirm, pending } = setUp();
    write(attempt({ answers: [a] }));
    const [sent] = pending();
    write(attempt({ answers: [a, b] }));
    confirm(sent!);
    expect(pending()).toMatchObject([{ _id, answers: [a, b] }]);

    write(attempt({ answers: [a, b], timeSpent: 5 }));
    expect(pending()).toMatchObject([{ _id, timeSpent: 5 }]);
  });

  test('gives the id to an attempt that has been archived meanwhile', () => {
    const { dispatch, write, confirm, pending, slice } = setUp();
    write(attempt());
    const [sent] = pending();
    dispatch({ type: ARCHIVE_ACTIVE_LESSON, activeLesson: sent!, timestamp: 1 });
    dispatch({ type: RESET_ACTIVE_LESSON, activeLesson: attempt({ clientId: SECOND_ATTEMPT }), timestamp: 1 });
    confirm(sent!);

    expect(Object.values(slice().lessonsActiveArchiveTemp)).toMatchObject([{ _id, clientId: FIRST_ATTEMPT }]);
    expect(pending()).toMatchObject([{ clientId: SECOND_ATTEMPT }]);
  });
});

test.each<[string, Partial<LessonActive>, goesOn: Partial<LessonActive>, archived: string[]]>([
  ['the same attempt', { answers: [b], achieved: 100 }, { answers: [a, b], achieved: 100 }, []],
  ['another beginning', { clientId: 'other', answers: [b] }, { answers: [a, b] }, []],
  ['its retry', { clientId: SECOND_ATTEMPT }, { clientId: SECOND_ATTEMPT, answers: [] }, [FIRST_ATTEMPT]],
])('unsent work from another tab on %s is not lost', (_name, fields, goesOn, archived) => {
  const { write, slice } = setUp();
  write(attempt({ answers: [a] }));
  const joined = joinUnsentAttempts(slice(), { lessonsActiveTemp: { [_lessonId]: attempt(fields) } });

  expect(joined.lessonsActiveTemp[_lessonId]).toMatchObject(goesOn);
  expect(Object.keys(joined.lessonsActiveArchiveTemp)).toEqual(archived);
});

test('an attempt that two tabs have archived keeps the answers of both', () => {
  const { dispatch, slice } = setUp();
  dispatch({ type: ARCHIVE_ACTIVE_LESSON, activeLesson: attempt({ answers: [a] }), timestamp: 1 });
  const kept = { lessonsActiveArchiveTemp: { [FIRST_ATTEMPT]: attempt({ answers: [b] }) } };

  expect(joinUnsentAttempts(slice(), kept).lessonsActiveArchiveTemp).toMatchObject({
    [FIRST_ATTEMPT]: { answers: expect.arrayContaining([a, b]) },
  });
});

test('what an earlier version stored is brought up to date', () => {
  const { dispatch, slice } = setUp();
  const legacy = attempt({ answers: [{ _questionId: a._questionId, results: [], values: [2, 0] }] });
  const inSession = attempt({ _lessonSessionId: seedId('session') });
  const stored = {
    lessonsActive: { [_lessonId]: inSession },
    lessonsActiveTempSessions: { [_lessonId]: inSession },
    lessonsActiveArchiveTemp: { [_lessonId]: legacy },
    since: day(1),
  };
  dispatch({ type: REHYDRATE, payload: { lessonsActive: stored } });

  expect(slice().lessonsActive).toEqual({});
  expect(slice()).toMatchObject({ lessonsActiveTempSessions: stored.lessonsActiveTempSessions, since: day(1) });
  expect(slice().lessonsActiveArchiveTemp[FIRST_ATTEMPT]?.answers?.[0]?.results).toEqual([
    { type: 'choice-ref', value: 2 },
    { type: 'choice-ref', value: 0 },
  ]);
});

test.each([
  ['its store', true],
  ['the work that an expired token had set aside', false],
])('a retry that an earlier version left in %s stays apart from what it replaced', (_name, isStored) => {
  const { dispatch, getState, fetch, pending, slice } = setUp();
  // Its ids are random.
  const replaced = attempt({ clientId: 'f8a1d5a0-62c7-4b0e-9a54-77e0c1d2b3a4', _id, answers: [a], achieved: 100 });
  const retry = attempt({ clientId: '0be4c9d2-1f53-4c68-8d17-c3a95e7f6b01', answers: [b] });
  const unsent = {
    lessonsActiveTemp: { [_lessonId]: retry },
    lessonsActiveArchiveTemp: { [replaced.clientId!]: replaced },
  };
  if (!isStored) fetch(replaced);
  const lessonsActive = isStored
    ? { ...unsent, lessonsActive: { [_lessonId]: retry } }
    : joinUnsentAttempts(getState().lessonsActive, unsent);
  dispatch({ type: REHYDRATE, payload: { lessonsActive } });
  fetch({ ...replaced, timeSpent: 5 });

  expect(pending()).toEqual([retry]);
  expect(slice().lessonsActiveArchiveTemp).toEqual({ [replaced.clientId!]: { ...replaced, timeSpent: 5 } });
});

test('the history lists the current attempt once, an unsent one first, then the newest', () => {
  const { dispatch, getState, write } = setUp();
  const payload = [1, 3, 2].map((number) =>
    attempt({ _id: seedId(`${number}`), clientId: `day ${number}`, lastDate: day(number) }),
  );
  dispatch({ type: resolve(FETCH_ACTIVE_LESSONS_HISTORY), payload, originalData: { _id: _lessonId } });
  const history = (limit?: number) =>
    getLessonsActiveHistory(getState(), _lessonId, limit).map(({ clientId }) => clientId);

  write(attempt({ clientId: 'day 3' }));
  expect(history()).toEqual(['day 3', 'day 2', 'day 1']);
  write(attempt({ clientId: 'today' }));
  expect(history(3)).toEqual(['today', 'day 3', 'day 2']);
});

test('a retry that was kept through a sign-in is not joined to what it replaced', () => {
  const { dispatch, getState } = initStore();
  const [replaced, retry] = [attempt({ _id, answers: [a], achieved: 100 }), attempt({ clientId: SECOND_ATTEMPT })];
  const kept = { lessonsActiveTemp: { [_lessonId]: retry }, lessonsActiveArchiveTemp: { [FIRST_ATTEMPT]: replaced } };
  const lessonsActive = joinUnsentAttempts(getState().lessonsActive, kept);
  dispatch({ type: REHYDRATE, payload: { lessonsActive } });
  const originalData = getState().lessonsActive.lessonsActiveArchiveTemp[FIRST_ATTEMPT]!;
  dispatch({ type: resolve(SEND_ARCHIVE_LESSON), payload: replaced, originalData });
  // Asked for before the archive had arrived.
  dispatch({ type: resolve(FETCH_ACTIVE_LESSONS), payload: { results: [replaced] } });

  expect(getAllLessonActiveTempList(getState())).toEqual([retry]);
});
