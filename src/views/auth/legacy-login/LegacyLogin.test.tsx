import { setTimeout as sleep } from 'node:timers/promises';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { lastValueFrom } from 'rxjs';
import type { LoginConfig } from '#/models/launch/appCreationParams';
import { raisedToasts } from '#/services/toasts/toast';
import { DEMO_ACCOUNT } from '#dev-server/seed/organisation';
import { userIdOf } from '#dev-server/seed/users';
import { renderWithStore } from '#test/renderWithStore';
import { startApp } from '#test/testApp';
import { createLegacyLogin } from './createLegacyLogin';
import { buildLoginRequest } from './flow/buildLoginRequest';

async function showLogin(config: LoginConfig = {}) {
  const app = await startApp();
  const LegacyLogin = createLegacyLogin('1.2.3', config, undefined);
  const toasts: unknown[] = [];
  raisedToasts.subscribe(({ text }) => toasts.push(text));
  renderWithStore(<LegacyLogin />);
  const sentTo = (path: string) => app.server.trouble.requests.filter((request) => request.path.includes(path));
  return { ...app, toasts, sentTo };
}

const type = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const pressBackButton = async () => {
  await screen.findByRole('button', { name: 'Back' });
  act(() => void DeviceEventEmitter.emit('hardwareBackPress'));
};
const shows = (text: string | RegExp) => screen.findByText(text);

async function enterEmail(email: string) {
  await type('Enter your email', email);
  await press('Confirm');
}

it('creates one account, in lower case, however often the button is pressed', async () => {
  const { sentTo, store } = await showLogin();
  await enterEmail('  Ana.Lima@Dornel.example ');

  await type('Choose a password', 'onlyletters');
  await press('Create an account');
  await shows(/must have at least 8 characters and contain at least 2/);

  await type('Choose a password', '  letters-and-1');
  await press('Create an account');
  await press('Create an account');

  await waitFor(() => expect(store.getState().appContext.hasFetchConfigs).toBe(true));
  expect(sentTo('/public/users')).toMatchObject([
    { body: { login: 'ana.lima@dornel.example', password: 'letters-and-1' } },
  ]);
});

it.each([
  [{ status: 500 }, 'Authentication Failed. Please try again'],
  [{ status: 400 }, 'Invalid login / password'],
  [{ drop: 'request' }, 'Network unavailable'],
] as const)('tells of a creation that meets %j, and takes the next try', async (fault, message) => {
  const { server, toasts } = await showLogin();
  await enterEmail('ana@dornel.example');
  await type('Choose a password', 'letters-and-1');

  const end = server.trouble.on('/public/users', fault);
  await press('Create an account');
  await waitFor(() => expect(toasts).toEqual([message]));

  end();
  server.trouble.on('/public/users', { status: 409 });
  await press('Create an account');
  await shows('An account with this email already exists');
});

it.each([
  ['its arrow', () => press('Back')],
  ["the phone's back button", pressBackButton],
])('goes back by %s to the first step with what was typed', async (_way, goBack) => {
  await showLogin();
  await enterEmail(DEMO_ACCOUNT.email);
  await type('Enter your password', ' kept');

  await goBack();
  expect(await screen.findByLabelText('Enter your email')).toHaveDisplayValue(DEMO_ACCOUNT.email);

  await press('Confirm');
  expect((await screen.findByLabelText('Enter your password')).props.value).toBe(' kept');
});

it('opens no session for a login that was abandoned', async () => {
  const { server, store } = await showLogin();
  server.trouble.on('POST /v1/login', { answerDelayMs: 1000, times: 1 });
  const logIn = async (email: string) => {
    await enterEmail(email);
    await type('Enter your password', DEMO_ACCOUNT.password);
    await press('Login');
  };
  await logIn(DEMO_ACCOUNT.email);
  await waitFor(() => expect(server.trouble.requests.at(-1)?.path).toBe('/v1/login'));
  await press('Back');

  await logIn('hugo.lefort@dornel.example');
  await waitFor(() => expect(store.getState().appContext.hasFetchConfigs).toBe(true));
  await sleep(1500);
  expect(store.getState().userProfile._id).toBe(userIdOf('hugo'));
});

it("sends a parent account's credentials, and says when they are refused", async () => {
  const { server, sentTo, toasts } = await showLogin({ type: 'zeft' });
  server.trouble.on('/login-zeft', { status: 400, body: { code: 'USER_PARENT_PASSWORD_INVALID' } });
  await enterEmail('ana@dornel.example');

  await type('Choose a password', 'letters-and-1');
  await type('Store login', 'lyon');
  await type('Store password', 'wrong');
  await press('Create an account');

  await shows(/The store login or password is incorrect/);
  expect(sentTo('/login-zeft')).toMatchObject([{ body: { parentLogin: 'lyon', parentPassword: 'wrong' } }]);
  expect(toasts).toEqual([]);
});

describe("an organisation's own login", () => {
  it('is offered alone, unless outsiders may sign in', async () => {
    await showLogin({ type: 'saml' });
    expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual(['I am a collaborator']);
  });

  it('gives way to the e-mail step for an outsider, and comes back', async () => {
    await showLogin({ type: 'saml', allowOutsiderLogin: true });

    await press('I am not a collaborator');
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeOnTheScreen();

    await press('Back');
    expect(screen.queryByLabelText('Enter your email')).toBeNull();
  });

  it('creates an anonymous account, and offers to again after a failure', async () => {
    const { server, store } = await showLogin({ type: 'anonymous' });
    server.trouble.on('/public/users', { status: 409, times: 1 });

    await press('I am a collaborator');
    await press('I am a collaborator');

    await waitFor(() => expect(store.getState().appContext.hasFetchConfigs).toBe(true));
  });

  const typed = { login: 'ana@x.fr', password: 'typed' };
  it.each([
    [
      { configuredType: 'wbt-soap', ldapLogin: 'ana', ldapPassword: 'ldap' },
      '/login-wbt',
      { login: 'ana', password: 'ldap' },
    ],
    [{ configuredType: 'wbt-soap', outsiderLoginSelected: true }, '/login', typed],
    [{ configuredType: 'ext-data', currentLoginType: 'cross-kn' }, '/login-cross-kn', typed],
    [{ configuredType: 'cross-kn' }, '/login', typed],
    [{ configuredType: 'zeft' }, '/login-zeft', typed],
    [{ currentLoginType: 'ext-data', identifier: '42' }, '/login-against-ext-data', { identifier: '42' }],
  ])('with %j signs in at %s', async (inputs, path, body) => {
    const { server, store } = await startApp();
    server.trouble.on('/login', { status: 204 });

    await lastValueFrom(store.dispatch(buildLoginRequest({ email: typed.login, password: typed.password, ...inputs })));

    expect(server.trouble.requests.map((request) => [request.path, request.body])).toEqual([[`/v1${path}`, body]]);
  });
});
