import { waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import { isUserLogged } from '#/models/user/selectors';
import { saveMergeToken } from '#/services/app-context/actions';
import { createLessonSuggestion } from '#/services/lesson-suggestions/actions';
import type { RequestThunk } from '#/store/types';
import { issueToken, tokens } from '#dev-server/kit/tokens';
import { DEMO_ACCOUNT } from '#dev-server/seed/organisation';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import { choiceQuestion } from '#test/fixtures/progress';
import { launch } from '#test/launch';
import { signIn, startApp, startServer, startSignedInApp } from '#test/testApp';
import { createUser, fetchHiddenEmailForLmsLearnerId, passRecoveryEmail } from './accountActions';
import { doLoginExtData, doLoginMobile, doLoginWithToken } from './actions';
import { logInBehindLoader } from './logInBehindLoader';
import { loginWithToken } from './loginWithToken';
import { loginMobile } from './requests';
import { logout, tentativelyDisplayQuizzHelp } from './sessionActions';

const FORM = 'application/x-www-form-urlencoded';
const JSON_BODY = 'application/json';

it.each<[string, RequestThunk, object, string | undefined]>([
  ['/login', doLoginMobile('a+b@x.fr', 'p&ss =é'), { body: { login: 'a+b@x.fr', password: 'p&ss =é' } }, FORM],
  [
    '/login-against-ext-data',
    doLoginExtData({ ownerId: 'owner', identifier: '42', fields: { birthdate: '1990-01-02' } }),
    { query: { parentMemberId: 'owner' }, body: { identifier: '42', fields: { birthdate: '1990-01-02' } } },
    FORM,
  ],
  [
    '/public/mobile/change-password',
    passRecoveryEmail('a+b@x.fr', 'new'),
    { query: { email: 'a+b@x.fr' }, body: { password: 'new' } },
    FORM,
  ],
  ['/public/users/', createUser(null, null), { body: { login: null, password: null } }, JSON_BODY],
  ['/public/users/infos/a%2Fb/email', fetchHiddenEmailForLmsLearnerId('a/b'), { method: 'GET' }, undefined],
])('%s arrives intact, and without the token of whoever is signed in', async (path, action, expected, contentType) => {
  const { server, store } = await startSignedInApp();
  server.trouble.on(path, { status: 204 });

  await lastValueFrom(store.dispatch(action));

  const [request] = server.trouble.requests;
  expect(request).toMatchObject({ path: `/v1${path}`, ...expected });
  expect(request!.headers['content-type']).toBe(contentType);
  expect(request!.headers.authorization).toBeUndefined();
});

it.each([
  ['an accepted', doLoginMobile(DEMO_ACCOUNT.email, DEMO_ACCOUNT.password), DEMO_ACCOUNT.password],
  ['a refused', doLoginMobile(DEMO_ACCOUNT.email, 'wrong-secret'), 'wrong-secret'],
  ['a chosen', createUser('new@dornel.example', 'chosen-secret'), 'chosen-secret'],
])('%s password reaches no action and no slice', async (_name, action, password) => {
  const { store } = await startApp();
  const dispatch = jest.fn().mockImplementation(store.dispatch);

  await lastValueFrom(action(dispatch, store.getState)).catch(() => {});

  expect(dispatch).toHaveBeenCalledTimes(2);
  expect(JSON.stringify([dispatch.mock.calls, store.getState()])).not.toContain(password);
});

describe('logout', () => {
  it('forgets the user at once, and ends the session on the server', async () => {
    const { server, store } = await startSignedInApp();
    const { token } = store.getState().userProfile;

    store.dispatch(logout(null, 'owner', 'push-key'));

    expect(store.getState().userProfile.token).toBeUndefined();
    await waitFor(() => expect(tokens(server.db).size).toBe(0));
    expect(server.trouble.requests).toMatchObject([{ body: { access_token: token, fcmKey: 'push-key' } }]);
    expect(server.trouble.requests[0]!.headers.authorization).toBeUndefined();
  });

  it('sends nothing without a token', async () => {
    const { store } = await startApp();
    const dispatch = jest.fn();

    logout()(dispatch, store.getState);

    expect(dispatch.mock.calls).toEqual([[{ type: 'LOGOUT' }]]);
  });
});

describe('a login token', () => {
  const hugo = userIdOf('hugo');

  it('opens its session', async () => {
    const { server, store } = await startApp();

    expect(await lastValueFrom(store.dispatch(loginWithToken({ token: issueToken(server.db, hugo) })))).toBeNull();

    expect(store.getState().userProfile._id).toBe(hugo);
    expect(server.trouble.requests[0]!.query).toEqual({});
  });

  it('fails on an answer that opens none', async () => {
    const { server, store } = await startApp();
    server.trouble.on('login-with-token', { status: 200 });
    await expect(lastValueFrom(store.dispatch(loginWithToken({ token: 'any' })))).rejects.toMatchObject({
      status: 200,
    });
  });

  it('goes to the preview in a preview context', async () => {
    const { server, store } = await startApp({ urlLaunchParams: { previewContext: 'lesson' } });

    await lastValueFrom(store.dispatch(doLoginWithToken({ token: issueToken(server.db, hugo), mergeToken: 'a&b' })));

    expect(server.trouble.requests).toMatchObject([
      { path: '/v1/preview/login-with-token', query: { mergeToken: 'a&b' } },
    ]);
  });

  it('during a merge swaps the accounts without a moment signed out, then loads everything', async () => {
    const { server, store } = await startSignedInApp();
    const usersSeen = new Set();
    store.subscribe(() => usersSeen.add(store.getState().userProfile._id));

    const tokens = { token: issueToken(server.db, hugo), mergeToken: 'merge' };
    await lastValueFrom(store.dispatch(loginWithToken(tokens)), { defaultValue: null });

    expect([...usersSeen]).toEqual([DEMO_USER_ID, hugo]);
    expect(store.getState().appContext.hasFetchConfigs).toBe(true);
  });

  it('of a merge brings what was still unsent into the merged account', async () => {
    const { server, store } = await startSignedInApp();
    const suggestion = store.dispatch(createLessonSuggestion(choiceQuestion('why')));

    const tokens = { token: issueToken(server.db, hugo), mergeToken: 'merge' };
    await lastValueFrom(store.dispatch(loginWithToken(tokens)), { defaultValue: null });

    expect(Object.values(store.getState().lessonsSuggestion.lessonsSuggestionTemp)).toEqual([suggestion]);
  });

  it('that is refused during a merge changes nothing', async () => {
    const { store } = await startSignedInApp();
    const before = store.getState();

    const login = lastValueFrom(store.dispatch(loginWithToken({ token: 'stale', mergeToken: 'merge' })));
    await expect(login).rejects.toMatchObject({ status: 401 });

    expect(store.getState()).toEqual(before);
  });

  it.each([
    ['from a link spends no merge that was pending', undefined, {}],
    ['from the single sign-on of a merge completes it', 'merge', { mergeToken: 'merge' }],
  ])('%s', async (_name, mergeToken, query) => {
    const server = await startServer();
    const former = await launch(server);
    signIn(former, server);
    former.dispatch(saveMergeToken('merge'));

    const suggestion = former.dispatch(createLessonSuggestion(choiceQuestion('why')));

    const store = await launch(server, { urlLaunchParams: { token: issueToken(server.db, hugo), mergeToken } });

    expect(store.getState().appContextNatif.mergeToken).toBeNull();
    const unsent = Object.values(store.getState().lessonsSuggestion.lessonsSuggestionTemp);
    expect(unsent).toEqual(mergeToken ? [suggestion] : []);
    const logins = server.trouble.requests.filter(({ path }) => path === '/v1/login-with-token');
    expect(logins.map((login) => login.query)).toEqual([query]);
  });
});

it('shows the lesson tutorial once in a run, and only to a learner without points', async () => {
  const withPoints = (await startSignedInApp()).store;
  const withoutPoints = (await startApp()).store;
  const dispatch = jest.fn();

  tentativelyDisplayQuizzHelp()(dispatch, withPoints.getState);
  expect(dispatch).not.toHaveBeenCalled();

  tentativelyDisplayQuizzHelp()(dispatch, withoutPoints.getState);
  tentativelyDisplayQuizzHelp()(dispatch, withoutPoints.getState);
  expect(dispatch.mock.calls).toEqual([[{ type: 'DISPLAY_QUIZZ_HELP' }]]);
});

test('behind its loader, a session opens no sooner than it is told, and a refusal is heard at once', async () => {
  const { dispatch, getState } = (await startApp()).store;
  const start = Date.now();
  const logIn = (password: string, leastMs: number) =>
    lastValueFrom(dispatch(logInBehindLoader(loginMobile(DEMO_ACCOUNT.email, password), leastMs)));

  await expect(logIn('wrong-secret', 600_000)).rejects.toMatchObject({ status: 401 });
  await logIn(DEMO_ACCOUNT.password, 1500);
  expect(Date.now() - start).toBeGreaterThanOrEqual(1500);
  expect(isUserLogged(getState())).toBe(true);
});
