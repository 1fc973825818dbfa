import { setTimeout as sleep } from 'node:timers/promises';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter } from 'react-native';
import { isUserLogged } from '#/models/user/selectors';
import { googleSignIn } from '#/platform/sign-in/googleSignIn';
import { saveMergeToken } from '#/services/app-context/actions';
import { saveAppParams } from '#/services/launch/actions';
import { issueToken } from '#dev-server/kit/tokens';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import { webViews } from '#test/platform/webView';
import { renderWithStore } from '#test/renderWithStore';
import { configFor, signIn, startApp } from '#test/testApp';
import { ExtdataLogin } from './ext-data/ExtdataLogin';
import { GoogleLogin } from './legacy-login/company/forms/GoogleLogin';
import { createLegacyLogin } from './legacy-login/createLegacyLogin';
import { Login } from './login/Login';
import { RecoverIdLink } from './recovery/RecoverIdLink';
import { SsoLoginModal } from './sso/SsoLoginModal';

const APP = 'https://learn.example';
const SSO = { type: 'saml', samlLoginUrl: 'https://id.example/saml', webAppUrl: APP, allowOutsiderLogin: true };

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const webView = () => waitFor(() => webViews[0] ?? Promise.reject(new Error('No web view')));

test('a single sign-on spends its token once, and keeps the web app from loading', async () => {
  const { server, store } = await startApp();
  renderWithStore(<Login customLoginConfig={SSO} />);
  await press('I am a collaborator');
  const page = await webView();

  expect(page.navigate('https://id.example/step?token=theirs')).toBe(true);
  const end = `${APP}/?token=${issueToken(server.db, DEMO_USER_ID)}`;
  expect([page.navigate(end), page.navigate(end)]).toEqual([false, false]);

  await waitFor(() => expect(store.getState().appContext.hasFetchConfigs).toBe(true));
  expect(server.trouble.requests.filter(({ path }) => path === '/v1/login-with-token')).toHaveLength(1);
});

test("the phone's back button leaves a step, and only then the app", async () => {
  await startApp();
  renderWithStore(<Login customLoginConfig={SSO} />);
  const isHandled = () => {
    const leave = jest.spyOn(BackHandler, 'exitApp').mockClear();
    act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
    return leave.mock.calls.length === 0;
  };
  await press('I am not a collaborator');
  expect(isHandled()).toBe(true);
  await screen.findByRole('button', { name: 'I am a collaborator' });
  expect(isHandled()).toBe(false);
});

test('a sign-on that is left while its answer is under way opens no session', async () => {
  const { server, store } = await startApp();
  server.trouble.on('/login-with-token', { answerDelayMs: 1000 });
  renderWithStore(<Login customLoginConfig={SSO} />);
  await press('I am a collaborator');
  (await webView()).navigate(`${APP}/?token=${issueToken(server.db, DEMO_USER_ID)}`);
  await waitFor(() => expect(server.trouble.requests).toHaveLength(1));

  act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
  await sleep(1500);
  expect(isUserLogged(store.getState())).toBe(false);
});

test('a merge survives a refused sign-on, and changes the account without a moment signed out', async () => {
  const { server, store } = await startApp();
  store.dispatch(saveAppParams({ appConfig: configFor(server), overrides: { loginConfig: SSO } }));
  signIn(store, server);
  store.dispatch(saveMergeToken('merge-1'));
  const seen = new Set<boolean>();
  store.subscribe(() => seen.add(isUserLogged(store.getState())));
  renderWithStore(<SsoLoginModal />);

  (await webView()).navigate(`${APP}/?token=refused`);
  await press('Retry');
  (await webView()).navigate(`${APP}/?token=${issueToken(server.db, userIdOf('hugo'))}`);

  await waitFor(() => expect(store.getState().userProfile._id).toBe(userIdOf('hugo')));
  await waitFor(() => expect(store.getState().appContextNatif['global-loading']).toBe(false));
  expect([...seen]).toEqual([true]);
});

test("only the recovery page's own origin can give an identifier", async () => {
  await startApp();
  const onSetLogin = jest.fn();
  renderWithStore(<RecoverIdLink recoverLinkUrl={`${APP}/recover-login`} onSetLogin={onSetLogin} />);
  await press('Recover my identifier >>');
  const page = await webView();

  page.navigate('https://evil.example/');
  page.post('{"login":"intruder"}', 'https://evil.example/');
  page.post('no JSON');
  page.post('{"login":"D2040"}');
  expect(onSetLogin.mock.calls).toEqual([['D2040']]);
});

test('a Google account that the server refuses ends the waiting', async () => {
  const { server } = await startApp();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.mocked(googleSignIn!).mockResolvedValue({ id: 'g-1', accessToken: 'from-google' });
  const goToContent = jest.fn();
  renderWithStore(<GoogleLogin loginConfig={{}} goToContent={goToContent} />);

  await screen.findByRole('alert');
  expect(server.trouble.requests).toMatchObject([
    { path: '/v1/login-google-token', body: { userData: { id: 'g-1' } } },
  ]);
  expect(goToContent).not.toHaveBeenCalled();
});

const LegacyLogin = createLegacyLogin('1.2.3', {}, undefined);
const ExtDataLogin = () => <ExtdataLogin mainColor="black" onGoBack={() => {}} />;

test.each([
  ['the new login', Login, 'Enter your email address', 'Validate'],
  ['the older login', LegacyLogin, 'Enter your email', 'Confirm'],
  ['the login by employee number', ExtDataLogin, 'Employee number', 'Validate'],
])('in %s, the answer for what has been corrected meanwhile leads nowhere', async (_name, Flow, field, button) => {
  const { server } = await startApp();
  server.trouble.on('/check-login', { delayMs: 500, status: 404, times: 1 });
  server.trouble.on('/check-login', { status: 403, body: { message: 'MUST_ASK_PASSWORD' } });
  renderWithStore(<Flow />);
  for (const text of ['anna@dornel.example', 'ana@dornel.example']) {
    fireEvent.changeText(await screen.findByLabelText(field), text);
    await press(button);
  }
  await act(() => sleep(1000));
  expect(screen.getByLabelText('Enter your password')).toBeOnTheScreen();
});
