/*
 * Checks when a device left alone asks for an identity check or a new login, using a fake clock.
 * Both timers are mounted together on a store whose design makes the device shared or personal.
 * Time passes in two ways: pass runs the timers as it advances, while goAway moves only the clock,
 * like a background in which timers are held back.
 */
import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { changeAppState, changeUserActiveState, toggleIdentityCheckModal } from '#/services/app-context/actions';
import { LOGIN, OVERRIDE_DEFAULT_DESIGN } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { getCurrentState, getDispatch } from '#/store/store';
import { renderWithStore } from '#test/renderWithStore';
import { IdentityCheckTimer, NeedLoginTimer } from './timers';

const MINUTE = 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * A new store for each call, so no flag or stored time is carried over from an earlier test.
 */
const start = (type: 'shared' | 'personal' = 'shared') =>
  initStore().dispatch({ type: OVERRIDE_DEFAULT_DESIGN, overrideDesign: { ...DEFAULT_DESIGN, devices: { type } } });

const mount = () =>
  renderWithStore(
    <>
      <IdentityCheckTimer />
      <NeedLoginTimer />
    </>,
  );

const pass = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * MINUTE));

function raised() {
  const { showIdentityCheckModal, showNeedLoginModal } = getCurrentState().appContextNatif;
  // The login comes first because after a long absence both flags can be up.
  return showNeedLoginModal ? 'login' : showIdentityCheckModal ? 'check' : 'nothing';
}

function goAway(minutes: number) {
  act(() => void getDispatch()(changeAppState('background')));
  jest.setSystemTime(Date.now() + minutes * MINUTE);
}

test('in front, the time counts from the last touch', () => {
  start();
  mount();
  pass(9);
  act(() => void getDispatch()(changeUserActiveState(true)));
  act(() => void getDispatch()(changeUserActiveState(false)));
  // The 9 minutes before the touch do not count, as a new timeout starts when the user turns
  // inactive. It runs for the duration less the time that turning inactive takes, which here lies
  // between 9.4 and 9.5 minutes.
  pass(9.4);
  expect(raised()).toBe('nothing');
  pass(0.1);
  expect(raised()).toBe('check');
  pass(50);
  expect(raised()).toBe('login');
});

test.each([
  ['shared', 9, 'nothing'],
  ['shared', 11, 'check'],
  ['shared', 61, 'login'],
  ['personal', 61, 'nothing'],
] as const)('a %s device that comes back after %i minutes raises %s', (type, minutes, outcome) => {
  start(type);
  // Cleared before the mount, so the recorded calls hold just the listeners that this mount adds.
  const listeners = jest.mocked(AppState.addEventListener).mockClear();
  mount();
  goAway(minutes);
  // A state that is already held is ignored, so background is told first to make active count as a
  // return.
  for (const state of ['background', 'active'] as const)
    for (const [, tell] of listeners.mock.calls) act(() => tell(state));
  expect(raised()).toBe(outcome);
});

test.each([
  ['counts at the next start', () => {}, 'login'],
  [
    'is forgotten at a login',
    () => getDispatch()({ type: resolve(LOGIN), payload: { _id: 'a', token: 't' } }),
    'nothing',
  ],
  ['is forgotten at a confirmed identity', () => getDispatch()(toggleIdentityCheckModal(false)), 'nothing'],
])('time away %s', (_, meanwhile, outcome) => {
  // The time away lies before the mount, so no timeout or return can notice it: only the check at
  // the start does, unless the action in between has reset the stored time.
  start();
  goAway(90);
  meanwhile();
  mount();
  expect(raised()).toBe(outcome);
});
