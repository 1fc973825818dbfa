import { lastValueFrom } from 'rxjs';
import { logout } from '#/services/app-context/logout';
import { createLessonSuggestion } from '#/services/lesson-suggestions/actions';
import { fetchUserTracks } from '#/services/tracks/actions';
import { issueToken } from '#dev-server/kit/tokens';
import { OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import { choiceQuestion } from '#test/fixtures/progress';
import { launch } from '#test/launch';
import { signIn, startServer } from '#test/testApp';
import { LOGOUT, SET_OWNER_MEMBER_ID } from './ActionTypes';
import type { AppStore } from './types';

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
  expect((await launch(server)).getState().unsentWork).toBeNull();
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

it('is dropped when somebody else signs in', async () => {
  const { server, store, expireToken } = await withUnsentWork();
  await expireToken();

  signIn(store, server, userIdOf('hugo'));
  expect(pending(store)).toEqual([]);
  store.dispatch({ type: LOGOUT });
  signIn(store, server);
  expect(pending(store)).toEqual([]);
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
