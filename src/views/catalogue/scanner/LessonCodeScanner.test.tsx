/*
 * Tests `LessonCodeScanner` in a signed-in app that talks to the development server, with camera
 * reads and typing simulated. `openScanner` has to come first in each test: it empties the toasts,
 * sets the device's permissions and mounts the scanner. The tests then check what the learner
 * sees, and count the requests to `/content/` to show which codes were looked up.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { selectAllActiveLessons } from '#/models/progress/selectors';
import type { PermissionResult } from '#/platform/system/permissions';
import { raisedToasts } from '#/services/toasts/toast';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { WORKSHOP_CODE } from '#dev-server/seed/content/lessons/workshop';
import { TRACK_IDS } from '#dev-server/seed/tracks';
import { devicePermissions } from '#test/platform/permissions';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { LessonCodeScanner } from './LessonCodeScanner';

const INVALID = 'Oops! It seems that the code is invalid';

let toasts: (string | undefined)[] = [];
// Subscribed once for the whole run. The callback reads the variable anew each time, so it fills
// the fresh array that `openScanner` assigns.
raisedToasts.subscribe(({ text }) => toasts.push(text));

async function openScanner(camera: PermissionResult = 'granted') {
  toasts = [];
  // Set before the app starts and the scanner mounts, so that both meet the permission under test.
  devicePermissions.held = { camera, microphone: 'granted' };
  const app = await startSignedInApp();
  const onClose = jest.fn();
  renderWithStore(<LessonCodeScanner onClose={onClose} />);
  if (camera === 'granted') await screen.findByTestId('camera');
  // Counts anew at each call, so a test can compare the number before and after a step.
  const countLookups = () => app.server.trouble.requests.filter(({ path }) => path.includes('/content/')).length;
  return { ...app, onClose, countLookups };
}

/**
 * Hidden elements are included so that a read can still be sent while a card covers the camera.
 */
const read = (data: string) =>
  fireEvent(screen.getByTestId('camera', { includeHiddenElements: true }), 'barCodeRead', { data });
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Insert the capsule code here'), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const card = (name: string) => screen.queryByRole('heading', { name });
const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

/** The camera reports a code for as long as it sees it. */
const holdUntil = (data: string, look: () => unknown) =>
  waitFor(() => {
    // `waitFor` runs this again on every try, so the code is read repeatedly until the expected
    // sign appears.
    read(data);
    expect(look()).toBeTruthy();
  });

test('a scanned code unlocks its lesson once; after Cancel it is ignored, and a link is not', async () => {
  const { store, onClose, countLookups } = await openScanner();
  await holdUntil(WORKSHOP_CODE, () => card('Inside the Lyon workshop'));
  expect(selectAllActiveLessons(store.getState())).toHaveProperty(lessonIdOf('workshop'));

  await pause(800);
  read('while the card shows');
  press('Cancel');
  read(WORKSHOP_CODE);
  expect(card('Inside the Lyon workshop')).toBeNull();

  await holdUntil(`https://learn.example/logged/home/tracks/${TRACK_IDS.safety}`, () => card('Safe at work'));
  press('Start');
  expect(onClose).toHaveBeenCalled();
  // At least four reads were sent, yet there are two lookups in all and no toast: neither the text
  // read behind the card nor the cancelled code may add one.
  expect([countLookups(), toasts]).toEqual([2, []]);
});

// The wait of over two seconds shows that nothing left over from the miss takes the later card
// away.
test('a result that follows a miss stays', async () => {
  await openScanner();
  await holdUntil('nothing', () => toasts.includes(INVALID));
  await holdUntil('SAFETY', () => card('Safe at work'));
  await pause(2100);
  expect(card('Safe at work')).toBeOnTheScreen();
});

test('without a network a code is not called invalid, and passes again', async () => {
  const { server } = await openScanner();
  // Only the first request is dropped. The camera goes on reporting the same code, so the card can
  // appear only if a failed code may be tried again.
  server.trouble.on('/content/', { drop: 'request', times: 1 });
  await holdUntil('SAFETY', () => card('Safe at work'));
  expect(toasts).toEqual(['An error occurred, please try again later']);
});

test('with the camera refused, the learner is asked, and can type', async () => {
  const { store, server, countLookups } = await openScanner('blocked');
  await waitFor(() =>
    expect(JSON.stringify(store.getState().appContextNatif)).toContain('"permissionsStatus":"blocked"'),
  );
  expect(screen.queryByTestId('camera')).toBeNull();

  type('wrong');
  type('wrong1');
  await screen.findByRole('alert');
  // Five characters ask nothing and six do, hence one lookup for two inputs. A wrong typed code
  // raises the alert, not a toast.
  expect([countLookups(), toasts]).toEqual([1, []]);

  // The answer for `wrong2` is held back for 200 ms while the text changes to `safet`. After 400
  // ms it has arrived, and must not mark the newer text as wrong.
  server.trouble.on('/content/', { answerDelayMs: 200, times: 1 });
  type('wrong2');
  await waitFor(() => expect(countLookups()).toBe(2));
  type('safet');
  await pause(400);
  expect(screen.queryByRole('alert')).toBeNull();

  type('safety');
  await waitFor(() => expect(card('Safe at work')).toBeOnTheScreen());
});
