import 'react-native-gesture-handler/jestSetup';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { isUserLogged } from '#/models/user/selectors';
import { showPermissionModal } from '#/services/app-context/actions';
import { createLessonSuggestion } from '#/services/lesson-suggestions/actions';
import { FETCH_USER_CONFIG } from '#/store/ActionTypes';
import { resolve } from '#/store/requestActions';
import type { PermissionModalProps } from '#/store/slices/account/appContextNatif';
import type { AppStore } from '#/store/types';
import { OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import { DEMO_USER_ID, updateUser } from '#dev-server/seed/users';
import { choiceQuestion } from '#test/fixtures/progress';
import { renderWithStore } from '#test/renderWithStore';
import { signIn, startApp, startSignedInApp } from '#test/testApp';
import { NoGroupAccess } from '../logged/no-group/NoGroupAccess';
import { ProfileOnboarding } from '../logged/onboarding/ProfileOnboarding';
import { AppModalsHost } from './AppModalsHost';
import { DueAccountValidation } from './DueAccountValidation';
import { DueTerms } from './termsOverlays';

// Of the code that only a signed-in learner needs, the part that is asked for here: the whole takes long to load.
jest.mock('../root/signedInBundle', () => ({
  useSignedInBundle: () => ({ code: jest.requireActual('./SignedInOverlay') }),
}));

test.each<[string, string, ReactElement]>([
  ['new terms', 'Reject', <DueTerms key="" />],
  ['the securing', 'Previous', <DueAccountValidation key="" />],
  ['a new field of the profile', 'Cancel', <ProfileOnboarding key="" compulsoryFieldsInfo={[{ name: 'site' }]} />],
  ['having no group', 'Back to login screen', <NoGroupAccess key="" design={DEFAULT_DESIGN} />],
])('turning back from %s keeps what is not sent yet', async (_, name, gate) => {
  const { server, store } = await startSignedInApp();
  const suggestion = store.dispatch(createLessonSuggestion(choiceQuestion('why')));
  const { unmount } = renderWithStore(gate);

  fireEvent.press(await screen.findByRole('button', { name }));
  await waitFor(() => expect(store.getState().userProfile.token).toBeUndefined());
  unmount();

  signIn(store, server);
  expect(Object.values(store.getState().lessonsSuggestion.lessonsSuggestionTemp)).toEqual([suggestion]);
});

test('new terms warn who would never get back to an anonymous account', async () => {
  const { server, store } = await startApp();
  updateUser(server.db, DEMO_USER_ID, {
    email: undefined,
    login: undefined,
    alias: undefined,
    acceptedTosVersions: [],
  });
  signIn(store, server);
  raiseNewTerms(store);
  renderWithStore(<AppModalsHost />);

  fireEvent.press(await screen.findByRole('button', { name: 'Reject' }));
  await screen.findByText(/you can never come back/);
  expect(isUserLogged(store.getState())).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Log out' }));
  await waitFor(() => expect(isUserLogged(store.getState())).toBe(false));
});

test('a system question that throws lets nobody past new terms', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { store } = await startSignedInApp();
  raiseNewTerms(store);
  store.dispatch(showPermissionModal({} as PermissionModalProps));
  renderWithStore(<AppModalsHost />);
  await screen.findByRole('button', { name: 'Reject' });
});

function raiseNewTerms(store: AppStore) {
  const config = { _id: 'config', _memberId: OWNER_MEMBER_ID, tosVersion: 2 };
  store.dispatch({ type: resolve(FETCH_USER_CONFIG), payload: { allConfigs: [config], currentConfig: config } });
}
