import 'react-native-gesture-handler/jestSetup';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import { getGroupUsers } from '#/models/manager/selectors';
import { goToTeamManagement, goToTeamUserStats } from '#/navigation/actions/people';
import { fetchManagedUserGroups } from '#/services/groups/actions';
import { initI18n } from '#/services/language/initI18n';
import { createUserAndFetchUserData, decideOnRegistration } from '#/services/manager/actions';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { sessionsToApprove } from '#dev-server/seed/team';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import { renderScreen } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import { TeamManagerStackNavigator } from './TeamManagerStackNavigator';

const { sales, customerCare } = GROUP_IDS;

async function start() {
  const app = await startSignedInApp();
  await lastValueFrom(initI18n());
  await lastValueFrom(app.store.dispatch(fetchManagedUserGroups()));
  return app;
}

const open = (params?: object) => renderScreen('TeamManagement', TeamManagerStackNavigator, params);
const see = (text: string | RegExp) => screen.findAllByText(text);

it('goes to the group that it is sent to, and drops the late answer about the former one', async () => {
  const { server, store } = await start();
  server.trouble.on(/manager\/users$/, { answerDelayMs: 500, times: 1 });
  open();
  await waitFor(() => expect(server.trouble.requests.some(({ path }) => path.endsWith('/users'))).toBe(true));

  act(() => store.dispatch(goToTeamManagement({ groupId: customerCare })));
  await see('Priya Nair');
  await act(() => new Promise((done) => setTimeout(done, 700)));
  expect(Object.keys(store.getState().manager.usersByGroup)).toEqual([customerCare]);
});

it('does not call a team empty whose list could not be fetched', async () => {
  const { server } = await start();
  server.trouble.on(/manager\/users$/, { status: 500, times: 1 });
  open();
  await see('Retry');
  expect(screen.queryByText(/No users/)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await see('Hugo Lefort');
});

it("never shows one person's results under another's name", async () => {
  const { server, store } = await start();
  open({ screen: 'TeamManagementUserStats', params: { groupId: sales, userId: userIdOf('hugo') } });
  await see('Safe at work');

  server.trouble.on(/\/stats$/, { status: 500 });
  act(() => store.dispatch(goToTeamUserStats({ groupId: sales, userId: userIdOf('ines') })));
  await see('Inès Moreau');
  await see('Retry');
  expect(screen.queryByText('Safe at work')).toBeNull();
});

it.each([
  ['that user', /manager\/user\//, 'Ada Byron'],
  ['anybody', /GET .*manager\/user/, undefined],
])('counts a user as created although %s cannot be fetched afterwards', async (_, failing, listed) => {
  const { server, store } = await start();
  server.trouble.on(failing, { status: 500 });
  const fields = { firstname: 'Ada', lastname: 'Byron', email: 'ada@dornel.example', contract: 'permanent' };
  await lastValueFrom(store.dispatch(createUserAndFetchUserData({ userGroupId: sales, fields })), {
    defaultValue: null,
  });
  expect(Object.values(getGroupUsers(store.getState(), sales) ?? {}).at(-1)?.userName).toBe(listed);
});

it('saves decisions on registrations beside those that were saved elsewhere meanwhile', async () => {
  const { server, store } = await start();
  open({ screen: 'TeamManagementRegistrations', params: { groupId: sales } });
  await see(/^Holding your price/);

  const sessions = sessionsToApprove(server.db);
  const [sessionId, session] = [...sessions].find(([, { title }]) => title?.startsWith('Holding'))!;
  const managers = [{ _managerId: DEMO_USER_ID, status: 'rejected' as const }];
  const registrations = session.registrations?.map((registration) =>
    registration._userId === userIdOf('hugo') ? { ...registration, validations: { managers } } : registration,
  );
  sessions.set(sessionId, { ...session, registrations });

  const decision = { managerId: DEMO_USER_ID, status: 'confirmed' as const };
  act(() => store.dispatch(decideOnRegistration({ ...decision, sessionId, userId: userIdOf('liam') })));
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));

  const savedFor = (person: 'hugo' | 'liam') =>
    sessions.get(sessionId)?.registrations?.find(({ _userId }) => _userId === userIdOf(person))?.validations?.managers;
  await waitFor(() => expect(savedFor('liam')).toMatchObject([{ status: 'confirmed' }]));
  expect(savedFor('hugo')).toEqual(managers);
});
