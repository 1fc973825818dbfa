import { waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import { commentsToCreate, selectDiscussion } from '#/models/discussions/selectors';
import { getActiveLesson } from '#/models/progress/selectors';
import { ARCHIVE_ACTIVE_LESSON } from '#/store/ActionTypes';
import { REHYDRATE } from '#/store/rehydrate';
import type { AppDispatch, AppStore, Thunk } from '#/store/types';
import { seedId } from '#dev-server/kit/ids';
import type { Fault } from '#dev-server/kit/trouble';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { choiceQuestion } from '#test/fixtures/progress';
import { crashReports } from '#test/platform/crashReporter';
import { startSignedInApp } from '#test/testApp';
import { finishLesson, startLesson } from '../active-lessons/attemptActions';
import { fetchDiscussionsForLesson } from '../discussions/actions';
import { createComment } from '../discussions/localActions';
import { createLessonSuggestion } from '../lesson-suggestions/actions';
import { fetchUser } from '../user/actions';
import { sendAllWithPage } from './sendAllWithPage';
import { getLastSyncError, startSynchronisation, stopSynchronisation, syncTempData } from './synchronisation';

const runPass = (store: AppStore) => lastValueFrom(store.dispatch(syncTempData()), { defaultValue: undefined });

function archive(store: AppStore, lesson: string, clientId: string) {
  const activeLesson = { _lessonId: lessonIdOf(lesson), clientId, cid: clientId, achieved: 100 };
  store.dispatch({ type: ARCHIVE_ACTIVE_LESSON, activeLesson, timestamp: Date.now() });
}

const archivePending = (store: AppStore) => Object.keys(store.getState().lessonsActive.lessonsActiveArchiveTemp);
const suggest = (store: AppStore, title?: string) =>
  store.dispatch(createLessonSuggestion(choiceQuestion('why', { title }), { _id: lessonIdOf('welcome') }));
const suggestionsPending = (store: AppStore) => Object.keys(store.getState().lessonsSuggestion.lessonsSuggestionTemp);

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const ALL_WAIT = ['first', 'same-lesson', 'other-lesson'];
const SAME_LESSON_WAITS = ['first', 'same-lesson'];

it.each<[Fault, string[]]>([
  [{ drop: 'request' }, ALL_WAIT],
  [{ status: 401 }, ALL_WAIT],
  [{ status: 429 }, ALL_WAIT],
  [{ status: 502 }, ALL_WAIT],
  [{ status: 503 }, ALL_WAIT],
  [{ status: 504 }, ALL_WAIT],
  [{ status: 400 }, SAME_LESSON_WAITS],
  [{ status: 422 }, SAME_LESSON_WAITS],
  [{ status: 500 }, SAME_LESSON_WAITS],
])('after %j leaves %j for the next pass, and other kinds unharmed', async (fault, waiting) => {
  const { store, server } = await startSignedInApp();
  archive(store, 'welcome', 'first');
  archive(store, 'welcome', 'same-lesson');
  archive(store, 'listening', 'other-lesson');
  suggest(store);
  server.trouble.on('archive', { ...fault, times: 1 });

  await runPass(store);
  expect([archivePending(store), suggestionsPending(store)]).toEqual([waiting, []]);
  expect(getLastSyncError()).toMatchObject({ isNetworkError: true });

  await runPass(store);
  expect([archivePending(store), crashReports]).toEqual([[], []]);
});

it('holds nothing else back for a kind whose stored records are damaged', async () => {
  const { store } = await startSignedInApp();
  const video = [{ coverImageUrl: 'cover', videoMetaData: { assets: [null], timeline: [{}] } }];
  const damaged = {
    cid: 'damaged',
    tipsType: 'tips',
    _canBePublished: true,
    notion: { name: 'a', content: 'b', video },
  };
  store.dispatch({ type: REHYDRATE, payload: { memberTips: { tempTips: { damaged } } } } as never);
  archive(store, 'welcome', 'first');
  suggest(store);

  await runPass(store);
  expect([archivePending(store), suggestionsPending(store)]).toEqual([[], []]);
  expect(crashReports).toContainEqual(expect.any(TypeError));
});

it('lets no reply overtake a comment that is refused', async () => {
  const { store, server } = await startSignedInApp();
  await lastValueFrom(store.dispatch(fetchDiscussionsForLesson(lessonIdOf('welcome'))));
  const discussion = selectDiscussion(store.getState(), seedId('discussion:ines'))!;
  for (const text of ['First', 'Second']) store.dispatch(createComment(DEMO_USER_ID, discussion, text));
  server.trouble.on('POST', { status: 500, times: 1 });

  await runPass(store);
  expect(commentsToCreate(store.getState())).toMatchObject([{ body: 'First' }, { body: 'Second' }]);
});

it('reports an exception in a pass, and goes on with the next', async () => {
  const { store } = await startSignedInApp();
  jest.useFakeTimers();
  const requests = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('Offline'));
  const bug = new Error('bug');
  const getState = jest.fn(store.getState).mockImplementationOnce(() => {
    throw bug;
  });
  const dispatch = ((action: Thunk) =>
    typeof action === 'function' ? action(dispatch, getState) : store.dispatch(action)) as AppDispatch;
  suggest(store);

  dispatch(startSynchronisation());
  await jest.advanceTimersByTimeAsync(3001);
  dispatch(stopSynchronisation());
  expect(crashReports).toContain(bug);
  expect(requests).toHaveBeenCalledTimes(1);
});

it('runs one loop, 3 s from the end of a pass to the next, until it is stopped', async () => {
  const { store } = await startSignedInApp();
  jest.useFakeTimers();
  const slowFailure = () => new Promise<Response>((_resolve, reject) => setTimeout(reject, 5000));
  const requests = jest.spyOn(globalThis, 'fetch').mockImplementation(slowFailure);
  const requestsAfter = async (ms: number) => {
    await jest.advanceTimersByTimeAsync(ms);
    return requests.mock.calls.length;
  };
  suggest(store);

  store.dispatch(startSynchronisation());
  store.dispatch(startSynchronisation());
  expect([await requestsAfter(7999), await requestsAfter(2)]).toEqual([1, 2]);
  store.dispatch(stopSynchronisation());
  expect(await requestsAfter(60_000)).toBe(2);
});

it('brings back the points of what was still waiting when the profile was fetched, also after a start without a network', async () => {
  const { store, server } = await startSignedInApp();
  const { dispatch, getState } = store;
  const lesson = { _id: lessonIdOf('welcome') };
  const getPoints = () => getState().userProfile.points!;
  dispatch(startLesson({ _id: DEMO_USER_ID }, lesson));
  dispatch(finishLesson({ lesson, lessonActive: getActiveLesson(getState(), lesson._id)! }));
  const earned = getPoints();
  await lastValueFrom(dispatch(fetchUser()));
  expect(getPoints()).toBeLessThan(earned);

  server.trouble.on(/active-lessons/, { drop: 'request', times: 1 });
  dispatch(startSynchronisation());
  await waitFor(() => expect(getPoints()).toBe(earned));
  dispatch(stopSynchronisation());
});

it('sends what waits each time the page is left, and asks the browser to keep no more alive than it would', async () => {
  const { store, server } = await startSignedInApp();
  const requests = jest.spyOn(globalThis, 'fetch');
  for (let count = 0; count < 4; count++) suggest(store, 'é'.repeat(10_000));
  const leave = async () => {
    requests.mockClear();
    store.dispatch(sendAllWithPage());
    store.dispatch(sendAllWithPage());
    await Promise.all(requests.mock.results.map(({ value }) => value));
    return requests.mock.calls.map(([, options]) => options?.keepalive);
  };

  server.trouble.on('POST', { status: 503, times: 4 });
  expect(await leave()).toEqual([true, true, true, false]);
  await waitFor(async () => {
    await leave();
    expect(suggestionsPending(store)).toEqual([]);
  });
});
