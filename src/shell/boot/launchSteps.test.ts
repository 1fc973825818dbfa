import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { isUserLogged } from '#/models/user/selectors';
import { hostPage } from '#/platform/browser/hostPage';
import { launch } from '#test/launch';
import { configFor, signIn, startServer } from '#test/testApp';

const standalone = { urlLaunchParams: { integrationType: 'sco-track-standalone' } } as const;

it.each<[string, Partial<AppCreationParams>, string, boolean]>([
  ['the plain address', {}, '/', true],
  ['the login', {}, '/login', false],
  ["another organisation's page", { urlLaunchParams: { userId: 'another' } }, '/', false],
  ['a standalone lesson', standalone, '/', true],
])('in an edition without an organisation, %s leaves who is signed in: %#', async (_name, extra, path, stays) => {
  const server = await startServer();
  const edition = { appConfig: { ...configFor(server), _ownerMemberId: undefined }, memberConfig: undefined };
  const store = await launch(server, edition);
  signIn(store, server);
  store.dispatch({ type: 'SET_OWNER_MEMBER_ID', _ownerMemberId: 'chosen' });
  const { token } = store.getState().userProfile;

  jest.spyOn(hostPage, 'getPath').mockReturnValue(path);
  await launch(server, { ...edition, ...extra });
  const next = await launch(server, edition);
  expect(next.getState().userProfile.token).toBe(stays ? token : undefined);
});

it('a standalone launch that nobody was signed in for signs nobody in', async () => {
  const server = await startServer();
  expect(isUserLogged((await launch(server, standalone)).getState())).toBe(true);
  expect(isUserLogged((await launch(server)).getState())).toBe(false);
});

it('the host hears from a launch whose login is refused', async () => {
  const post = jest.spyOn(hostPage, 'postToParent').mockReturnValue();
  const server = await startServer();
  await launch(server, {
    appConfig: { ...configFor(server), hostOrigin: 'https://lms.test' },
    urlLaunchParams: { integrationType: 'lms', token: 'refused' },
  });
  expect(post.mock.calls.map(([message]) => message)).toEqual([
    { type: 'UPDATE_USER_POINTS', raw: 0, min: 0, max: 0 },
    { type: 'UPDATE_SESSION_TIME', time: 0 },
    { type: 'UPDATE_STATUS', status: 'incomplete' },
  ]);
});
