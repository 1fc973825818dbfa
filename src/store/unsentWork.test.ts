import { lastValueFrom } from 'rxjs';
import { userActivitiesToCreate } from '#/models/activities/selectors';
import { PULSE_INTERVAL_MS } from '#/models/activities/userActivity';
import { getAllLessonActiveTempList } from '#/models/progress/selectors';
import { createNewTip } from '#/models/tips/tipFactories';
import type { Id } from '#/models/types';
import { createActiveLesson } from '#/services/active-lessons/progressActions';
import { startUserActivity } from '#/services/activities/actions';
import { logout } from '#/services/app-context/logout';
import { changeOwnerMemberId, clearSelectedParentConfig } from '#/services/auth/sessionActions';
import { createLessonSuggestion } from '#/services/lesson-suggestions/actions';
import { createLocalTip } from '#/services/tips/editing/localActions';
import { fetchUserTracks } from '#/services/tracks/actions';
import { issueToken } from '#dev-server/kit/tokens';
import { OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import { attempt, choiceQuestion } from '#test/fixtures/progress';
import { launch } from '#test/launch';
import { configFor, signIn, startServer } from '#test/testApp';
import { CREATE_TIP_FILE_UPLOAD, LOGOUT, SET_OWNER_MEMBER_ID } from './ActionTypes';
import { getStore } from './store';
import type { AppStore, Thunk } from './types';

const pending = (store: AppStore) => Object.values(store.getState().lessonsSuggestion.lessonsSuggestionTemp);

async function withUnsentWork() {
  const server = await startServer();
  const store = await launch(server);
  signIn(store, server);
  const suggestion = store.dispatch(createLessonSuggestion(choiceQuestion('why')));
  const expireToken = async () => {
    server.expireTokens();
    await expect(lastValueFrom(store.dispatch(fetchUserTracks()))).rejects.toMatchObject({ status: 401 });
  };
  return { server, store, suggestion, expireToken };
}

it('outlasts an expired token, restarts and further logouts, until its learner is back', async () => {
  const { server, store, suggestion, expireToken } = await withUnsentWork();
  await expireToken();
  expect([store.getState().userProfile.token, pending(store)]).toEqual([undefined, []]);

  (await launch(server)).dispatch({ type: LOGOUT });
  const restarted = await launch(server);
  signIn(restarted, server);

  expect(pending(restarted)).toEqual([suggestion]);
  expect((await launch(server)).getState().unsentWork).toEqual([]);
});

it('waits for its own organisation, and then joins what was made in another', async () => {
  const { server, store, suggestion, expireToken } = await withUnsentWork();
  await expireToken();

  store.dispatch({ type: SET_OWNER_MEMBER_ID, _ownerMemberId: 'another' });
  signIn(store, server);
  const later = store.dispatch(createLessonSuggestion(choiceQuestion('how')));
  expect(pending(store)).toEqual([later]);

  store.dispatch({ type: SET_OWNER_MEMBER_ID, _ownerMemberId: OWNER_MEMBER_ID });
  expect(pending(store)).toEqual([suggestion, later]);
});

it('is kept for each learner and organisation, whoever comes and goes', async () => {
  const { server, store, suggestion, expireToken } = await withUnsentWork();
  await expireToken();
  const workAs = async (userId: Id, _ownerMemberId: Id) => {
    store.dispatch({ type: SET_OWNER_MEMBER_ID, _ownerMemberId });
    signIn(store, server, userId);
    const made = store.dispatch(createLessonSuggestion(choiceQuestion('how')));
    const waiting = pending(store).filter((record) => record !== made);
    await expireToken();
    return { made, waiting };
  };

  const elsewhere = await workAs(DEMO_USER_ID, 'another');
  const hugos = await workAs(userIdOf('hugo'), OWNER_MEMBER_ID);
  expect([elsewhere.waiting, hugos.waiting]).toEqual([[], []]);
  signIn(store, server, userIdOf('ines'));
  store.dispatch(logout());

  expect((await workAs(DEMO_USER_ID, OWNER_MEMBER_ID)).waiting).toEqual([suggestion]);
  expect((await workAs(DEMO_USER_ID, 'another')).waiting).toEqual([elsewhere.made]);
  expect((await workAs(userIdOf('hugo'), OWNER_MEMBER_ID)).waiting).toEqual([hugos.made]);
});

it("outlasts a shared device's logout, with a tip and its uploads", async () => {
  const { server, store, suggestion } = await withUnsentWork();
  const tip = createNewTip({ tipsType: 'question' });
  store.dispatch(createLocalTip(tip));
  store.dispatch({
    type: CREATE_TIP_FILE_UPLOAD,
    data: { sourceFilePath: 'cover.png', tipCid: tip.cid, type: 'video-asset' },
  });
  const { memberTips } = store.getState();

  store.dispatch(logout({ fromSharedDevice: true }));
  signIn(store, server);

  expect([pending(store), store.getState().memberTips]).toEqual([[suggestion], memberTips]);
});

const moveOn = changeOwnerMemberId('another');

test.each([
  ['a change of organisation', [moveOn]],
  ['the choice between organisations', [clearSelectedParentConfig()]],
  ['a choice that falls on another', [clearSelectedParentConfig(), moveOn]],
])('outlasts %s, and waits for its own', async (_, steps) => {
  const { server, store } = await withUnsentWork();
  store.dispatch(createActiveLesson(attempt()));
  const waiting = () => getAllLessonActiveTempList(getStore().getState());

  for (const step of steps) store.dispatch(step as Thunk);
  expect(waiting()).toEqual([]);
  await launch(server, { appConfig: { ...configFor(server), _ownerMemberId: undefined } });
  expect(waiting()).toEqual([]);

  getStore().dispatch(changeOwnerMemberId(OWNER_MEMBER_ID));
  expect(waiting()).toMatchObject([attempt()]);
});

it('takes nothing in between two learners', async () => {
  const { server, store, expireToken } = await withUnsentWork();
  await expireToken();

  store.dispatch(createLessonSuggestion(choiceQuestion('late')));
  signIn(store, server, userIdOf('hugo'));
  expect(pending(store)).toEqual([]);
});

it('does not count the time until its learner is back as learning', async () => {
  const { server, store, expireToken } = await withUnsentWork();
  store.dispatch(createActiveLesson(attempt()));
  store.dispatch(startUserActivity(attempt()._lessonId, 'learn', attempt()));
  await expireToken();

  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3 * 24 * 3600_000);
  signIn(store, server);
  clock.mockRestore();
  expect(userActivitiesToCreate(store.getState())).toMatchObject([{ duration: PULSE_INTERVAL_MS }]);
  expect(getAllLessonActiveTempList(store.getState())).toMatchObject([{ timeSpent: PULSE_INTERVAL_MS }]);
});

it("is dropped by the learner's own logout", async () => {
  const { server, store } = await withUnsentWork();
  store.dispatch(logout());
  signIn(store, server);
  expect(pending(store)).toEqual([]);
});

it('outlasts a launch that signs the same learner in with a token', async () => {
  const { server, suggestion } = await withUnsentWork();

  const refused = await launch(server, { urlLaunchParams: { token: 'unknown' } });
  expect(refused.getState().userProfile.token).toBeUndefined();

  const store = await launch(server, { urlLaunchParams: { token: issueToken(server.db, DEMO_USER_ID) } });
  expect(pending(store)).toEqual([suggestion]);
});
