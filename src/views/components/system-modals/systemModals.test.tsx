/*
 * Presses the buttons of the system modals by their visible names and checks what is left in the
 * store. The modals are rendered on their own, next to a real store, so the tests cover the whole
 * way from a press through the closing animation to the dispatched actions. Timers are real here,
 * which is why each press is followed by a wait.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { onBeforeMove } from '#/navigation/farewells';
import { showPermissionModal, toggleIdentityCheckModal } from '#/services/app-context/actions';
import { initStore } from '#/store/initStore';
import { devicePermissions } from '#test/platform/permissions';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { ChooseDeviceTypeModal } from './ChooseDeviceTypeModal';
import { IdentityCheckModal } from './IdentityCheckModal';
import { NeedLoginModal } from './NeedLoginModal';
import { PermissionModal } from './PermissionModal';

/** Presses, and waits out what follows. */
async function choose(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  // Long enough for the closing animation and for callbacks put off with `setTimeout`. The `act`
  // around it lets React apply the updates that come in meanwhile.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
}

// Button, modal, and whether the session outlives the press. Only "It's me" keeps the token.
test.each([
  ["It's me", IdentityCheckModal, true],
  ['Log in to another account', IdentityCheckModal, false],
  ['Log in to my account', NeedLoginModal, false],
])('"%s" on a shared device', async (name, Modal, staysSignedIn) => {
  const { store } = await startSignedInApp();
  // Set in each row, so that the last expectation has a raised flag to see cleared.
  store.dispatch(toggleIdentityCheckModal(true));
  renderWithStore(<Modal />);
  await choose(name);
  expect(Boolean(store.getState().userProfile.token)).toBe(staysSignedIn);
  expect(store.getState().appContextNatif.showIdentityCheckModal).toBeFalsy();
});

test('leaving a shared device waits for the page below to save its work', async () => {
  const { store } = await startSignedInApp();
  // Replaced by the promise's own `resolve` once the farewell is called, so the test decides when
  // the saving ends.
  let finishSaving = () => {};
  const forget = onBeforeMove(() => new Promise<void>((resolve) => (finishSaving = resolve)));
  renderWithStore(<NeedLoginModal />);
  await choose('Log in to my account');
  // The modal has been answered, but the farewell is still pending, so the logout must not have
  // happened yet.
  expect(store.getState().userProfile.token).toBeTruthy();
  await act(async () => finishSaving());
  expect(store.getState().userProfile.token).toBeFalsy();
  // Takes the farewell away again, or it would hold up later moves in this file with a promise
  // that nobody resolves.
  forget();
});

test.each([
  ['My own device', false],
  ['A shared device', true],
])('"%s" is remembered', async (name, isShared) => {
  const store = initStore();
  renderWithStore(<ChooseDeviceTypeModal />);
  await choose(name);
  expect(store.getState().appContextNatif.isSharedDevice).toBe(isShared);
});

test('a refused permission can be asked for again, and a blocked one leads to the settings', async () => {
  const store = initStore();
  const callbacks = { onValidate: jest.fn(), onCancel: jest.fn() };
  // Starts as denied rather than blocked, so the button that asks is there at first.
  store.dispatch(showPermissionModal({ permissions: ['camera'], permissionsStatus: 'denied', ...callbacks }));
  renderWithStore(<PermissionModal />);

  // A plain refusal leaves the card open with the same button, which the next press relies on. The
  // second answer is blocked, and the settings button appears.
  devicePermissions.answers = { camera: 'denied' };
  await choose('Validate permissions');
  devicePermissions.answers = { camera: 'blocked' };
  await choose('Validate permissions');
  expect(screen.getByRole('button', { name: 'Open settings' })).toBeOnTheScreen();

  await choose('Not now');
  expect(store.getState().appContextNatif.showPermissionModal).toBeFalsy();
  // Two refusals came before, yet only "Not now" reports a cancel, and it does so once.
  expect(callbacks.onCancel).toHaveBeenCalledTimes(1);
  expect(callbacks.onValidate).not.toHaveBeenCalled();
});
