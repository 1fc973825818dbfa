import type { AppConfig, UrlLaunchParams } from '#/models/launch/appCreationParams';
import type { Id } from '#/models/types';
import { init } from '#/services/api';
import { saveAppParams } from '#/services/launch/actions';
import { LOGIN, SET_OWNER_MEMBER_ID } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import type { AppStore } from '#/store/types';
import { issueToken } from '#dev-server/kit/tokens';
import { OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import { DEMO_USER_ID, users } from '#dev-server/seed/users';
import { type DevServer, type DevServerOptions, startDevServer } from '#dev-server/startDevServer';

type Options = DevServerOptions & { readonly urlLaunchParams?: UrlLaunchParams };

/** The real store, signed in as the demo learner at a development server of its own, which stops with the test. */
export async function startSignedInApp(options?: Options) {
  const app = await startApp(options);
  signIn(app.store, app.server);
  return app;
}

export async function startApp({ urlLaunchParams, ...serverOptions }: Options = {}) {
  const server = await startServer(serverOptions);
  return { server, store: openApp(server, urlLaunchParams) };
}

/** Another device at the same server. */
export function startSignedInDevice(server: DevServer) {
  const store = openApp(server);
  signIn(store, server);
  return store;
}

function openApp(server: DevServer, urlLaunchParams?: UrlLaunchParams) {
  const appConfig = configFor(server);
  init(urlLaunchParams, appConfig);
  const store = initStore();
  store.dispatch(saveAppParams({ appConfig, urlLaunchParams, overrides: {} }));
  store.dispatch({ type: SET_OWNER_MEMBER_ID, _ownerMemberId: OWNER_MEMBER_ID });
  return store;
}

export async function startServer(options?: DevServerOptions) {
  const server = await startDevServer(options);
  runningServers.push(server);
  return server;
}

export function signIn(store: AppStore, { db }: DevServer, userId: Id = DEMO_USER_ID) {
  store.dispatch({ type: resolve(LOGIN), payload: { ...users(db).get(userId)!, token: issueToken(db, userId) } });
}

export const configFor = ({ url }: DevServer): AppConfig => ({
  _ownerMemberId: OWNER_MEMBER_ID,
  apiUrl: `${url}/api/v`,
  websocketUrl: url,
  appName: 'kelvora-training',
  appFlavour: 'kelvora-tavrello',
  appVersion: '1.2.3',
  environment: 'test',
});

const runningServers: DevServer[] = [];

afterEach(() => Promise.all(runningServers.splice(0).map((server) => server.close())));
