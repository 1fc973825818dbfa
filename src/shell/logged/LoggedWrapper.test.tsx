import { setTimeout as sleep } from 'node:timers/promises';
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { mustPickParentMember } from '#/models/app-context/selectors';
import type { UrlLaunchParams } from '#/models/launch/appCreationParams';
import { getDiscussionSocket } from '#/services/discussions/socket';
import { CHANGE_OWNER_MEMBER_ID, SET_OWNER_MEMBER_ID } from '#/store/ActionTypes';
import { getDispatch } from '#/store/store';
import { configs } from '#dev-server/seed/config';
import { groups, groupsOf } from '#dev-server/seed/groups';
import { MEMBER_CONFIG_ID, OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { devicePushes, resetPushes } from '#test/platform/pushMessages';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import LoggedWrapper from './LoggedWrapper';

const NO_ACCESS = 'It seems that you do not have access';

beforeEach(resetPushes);
afterEach(() => getDispatch()(getDiscussionSocket()).disconnect());

const mount = () =>
  renderWithStore(
    <PortalProvider>
      <LoggedWrapper>
        <Text>drawer</Text>
      </LoggedWrapper>
    </PortalProvider>,
  );

async function startWithoutGroups(urlLaunchParams?: UrlLaunchParams) {
  const app = await startSignedInApp({ urlLaunchParams });
  const { db } = app.server;
  for (const group of groupsOf(db, DEMO_USER_ID)) groups(db).delete(group._id);
  return app;
}

const requestsTo = ({ trouble }: DevServer, path: RegExp) =>
  trouble.requests.filter((request) => path.test(request.path));
const GROUPS = /\/user-groups(\/\d+\/\d+)?$/;
const ACTIVITIES = /activit/;
const sentActivities = (server: DevServer) => requestsTo(server, ACTIVITIES).filter(({ method }) => method === 'POST');

test('a first login shows the loader, then the drawer, and sends the launch', async () => {
  const { server } = await startSignedInApp();
  mount();
  expect(screen.getByLabelText(/loading/i)).toBeTruthy();
  expect(screen.queryByText('drawer')).toBeNull();

  await screen.findByText('drawer');
  await waitFor(() => expect(sentActivities(server)).toMatchObject([{ body: { type: 'launch' } }]));
});

test('leaving before the synchronisation has started cancels it', async () => {
  const { server } = await startSignedInApp();
  mount().unmount();
  await sleep(1000);
  expect(sentActivities(server)).toEqual([]);
});

test('the full load runs again for another organisation, and only then', async () => {
  const { store, server } = await startSignedInApp();
  mount();
  await screen.findByText('drawer');
  expect(requestsTo(server, GROUPS)).toHaveLength(1);

  act(() => void store.dispatch({ type: CHANGE_OWNER_MEMBER_ID, _ownerMemberId: `${OWNER_MEMBER_ID.slice(0, -1)}f` }));
  await waitFor(() => expect(requestsTo(server, GROUPS)).toHaveLength(2));
});

test('a learner without a group joins the demo group, and then gets the drawer and pushes', async () => {
  devicePushes.token = 'key';
  await startWithoutGroups();
  mount();
  fireEvent.press(await screen.findByRole('button', { name: 'Access demo account' }));
  expect(devicePushes.prompts).toBe(0);
  await screen.findByText('drawer');
  await waitFor(() => expect(devicePushes.prompts).toBe(1));
});

test.each([
  ['a bare list', [{ _id: 'visitors' }], true],
  ['an empty list', [], false],
  ['nothing', null, false],
])('the demo groups may come as %s', async (_, body, isOffered) => {
  const { server, store } = await startWithoutGroups();
  server.trouble.on('/user-groups/demo', { status: 200, body });
  mount();
  await waitFor(() => expect(store.getState().userGroups.demoStatus).toBe('loading-success'));
  await screen.findByRole('button', { name: 'Back to login screen' });
  expect(screen.queryAllByRole('button', { name: 'Access demo account' })).toHaveLength(isOffered ? 1 : 0);
});

test('a failed configuration request does not leave that learner on the loader', async () => {
  const { server } = await startWithoutGroups();
  server.trouble.on(/config/, { status: 500 });
  mount();
  await screen.findByText(NO_ACCESS);
});

test('without an organisation, those to choose from are asked for, and again after a failure', async () => {
  const { store, server } = await startSignedInApp();
  store.dispatch({ type: SET_OWNER_MEMBER_ID, _ownerMemberId: null });
  server.trouble.on(/config/, { status: 500, times: 1 });
  mount();
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await waitFor(() => expect(mustPickParentMember(store.getState())).toBe(true));
  expect(requestsTo(server, GROUPS)).toEqual([]);
});

test.each([
  ['no answer', { drop: 'request' }],
  ['an answer without groups', { status: 200, body: {} }],
] as const)('%s is no sign of having none', async (_, trouble) => {
  const { server } = await startSignedInApp();
  server.trouble.on(GROUPS, { ...trouble, times: 1 });
  mount();
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByText('drawer');
});

test.each([
  ['sco-lesson', 'drawer'],
  ['lms', NO_ACCESS],
] as const)('launched as "%s" without a group: %s', async (integrationType, shown) => {
  await startWithoutGroups({ integrationType });
  mount();
  await screen.findByText(shown);
});

test.each([
  [{ name: 'site' }, "Let's set up your account"],
  [{ name: 'site', userInput: '' }, 'drawer'],
])('the compulsory field %j leads to: %s', async (field, shown) => {
  const { store, server } = await startSignedInApp();
  Object.assign(configs(server.db).get(MEMBER_CONFIG_ID)!, { compulsoryFieldsInfos: [field] });
  mount();
  await waitFor(() => expect(Object.keys(store.getState().memberDesign.allDesigns)).toHaveLength(1));
  await screen.findByText(shown);
  await waitFor(() => expect(store.getState().appContextNatif['global-loading']).toBe(false));
});
