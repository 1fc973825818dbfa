import 'react-native-gesture-handler/jestSetup';
import '#test/platform/audio';
// A phone has all code at hand. Compiled only once a test has logged in, it would outlast that test's requests.
import '#/shell/logged/signedIn';
import { format, stripVTControlCharacters } from 'node:util';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState, DeviceEventEmitter, Dimensions } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import type { Subscription } from 'rxjs';
import { navigationRef } from '#/navigation/navigationService';
import { getDiscussionSocket } from '#/services/discussions/socket';
import { raisedToasts } from '#/services/toasts/toast';
import { buildMainAppComponent } from '#/shell/boot/buildMainAppComponent';
import { fastUpdatePersitedData } from '#/store/persistence/persistence';
import { getDispatch } from '#/store/store';
import type { DevServer } from '#dev-server/startDevServer';
import { configFor } from '#test/testApp';
import { buildAppCreationParams } from '../../app/buildAppCreationParams';
import { editionConfig } from '../../app/editionConfig';
import { failedRequests } from './network';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 24, right: 0, bottom: 16, left: 0 },
  },
}));

const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
const PATIENCE_MS = 200_000;

const EXPECTED_COMPLAINTS = [
  // The app runs by its own clock and network, as on a phone, and not from one `act` to the next.
  'not wrapped in act(',
  // No native view is linked in Node.
  "Screen native module hasn't been linked",
  // The drawer's library still uses it.
  'InteractionManager has been deprecated',
];

/** What React and the libraries have complained of. */
export const complaints: string[] = [];

let timeTakenMs = 0;

beforeEach(() => {
  jest.spyOn(performance, 'now').mockImplementation(() => Date.now() + timeTakenMs);
  Dimensions.set({ window: WINDOW, screen: WINDOW });
  complaints.length = 0;
  for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation(noteComplaint);
});

afterEach(() => {
  getDispatch()(getDiscussionSocket()).close();
  toastsHeard?.unsubscribe();
  toastsHeard = undefined;
  toasts.length = 0;
});

// Requests that fail as the server stops still change the store, which starts the persister's timer.
afterAll(async () => {
  await new Promise(requestAnimationFrame);
  await fastUpdatePersitedData();
});

export function openApp(server: DevServer) {
  const App = buildMainAppComponent(buildAppCreationParams(configFor(server), editionConfig));
  render(<App />);
}

/** The learner leaves the app, and the system ends it. */
export async function closeApp() {
  act(() => {
    for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (event === 'change') listener('background');
    }
  });
  await screen.unmountAsync();
  // Nothing of this run may be written during the next.
  await fastUpdatePersitedData();
}

/** A learner takes a moment between two taps, and buttons ignore what comes sooner. */
export function tap(view: ReactTestInstance) {
  timeTakenMs += 1000;
  fireEvent.press(view);
}

export const pressBackButton = () => act(() => void DeviceEventEmitter.emit('hardwareBackPress'));

/** Shows the keyboard over the foot of the window, as android reports it. Returns what hides it. */
export function showKeyboard() {
  const report = (event: string, endCoordinates: object) =>
    act(() => void DeviceEventEmitter.emit(event, { duration: 0, endCoordinates }));
  const { width, height } = WINDOW;
  report('keyboardDidShow', { screenX: 0, screenY: height - 300, width, height: 300 });
  return () => report('keyboardDidHide', { screenX: 0, screenY: height, width, height: 0 });
}

/** Waits until `look` no longer throws. */
export async function eventually<Seen>(look: () => Seen) {
  const lookAgain = () => {
    layOutNewViews();
    return look();
  };
  const seen = await waitFor(lookAgain, { timeout: PATIENCE_MS, interval: 100, onTimeout: tellWhereTheAppIs });
  toastsHeard ??= raisedToasts.subscribe(({ text }) => toasts.push(text));
  return seen;
}

const toasts: (string | undefined)[] = [];
/** Begins once something was seen: toasts of the boot go to whoever listens first, and that must be the app. */
let toastsHeard: Subscription | undefined;

/** In the place of the library's print of every view. */
function tellWhereTheAppIs(error: Error) {
  const { message } = error;
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  error.message = [
    stripVTControlCharacters(message).split('\n\n<')[0],
    `Route: ${name} ${JSON.stringify(params)}`,
    `Toasts: ${toasts.join(' | ')}`,
    `Failed requests: ${failedRequests().slice(-10).join('\n  ')}`,
  ].join('\n');
  error.stack = error.stack?.replace(message, () => error.message);
  return error;
}

const laidOut = new WeakSet<ReactTestInstance>();

/** Nothing measures views here, and many draw nothing until they know their size. Each is given the window's. */
function layOutNewViews() {
  const layout = { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height };
  for (const view of screen.UNSAFE_root.findAll(({ type, props }) => typeof type === 'string' && props.onLayout)) {
    if (laidOut.has(view)) continue;
    laidOut.add(view);
    view.props.onLayout({ nativeEvent: { layout }, persist() {} });
  }
}

function noteComplaint(...parts: unknown[]) {
  const text = format(...parts);
  if (!EXPECTED_COMPLAINTS.some((expected) => text.includes(expected))) complaints.push(text);
}
