import { writeFileSync } from 'node:fs';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getDesign } from '#/models/design/selectors';
import type { TipNotion } from '#/models/tips/tip';
import { createNewTip } from '#/models/tips/tipFactories';
import { getTipVideoAssets } from '#/models/tips/video/videoData';
import { getCurrentRouteName } from '#/navigation/navigationService';
import { fileSystem } from '#/platform/storage/fileSystem';
import { createLocalTip } from '#/services/tips/editing/localActions';
import { getStore } from '#/store/store';
import { makeClip } from '#test/makeClip';
import { devicePermissions } from '#test/platform/permissions';
import { takes } from '#test/platform/videoCamera';
import { deviceVideos } from '#test/platform/videoPicker';
import { renderScreen, toasts } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import { TipsEditionRouteContext } from '../TipsEditionRouteContext';
import { AddVideoTimeline } from './AddVideoTimeline';
import { Recorder } from './VideoRecorder';

// Replaces storage with a version on disk, so that files written directly by the tests can be
// found by the code under test.
jest.mock('#/platform/storage/fileSystem', () => require('#test/platform/diskFileSystem'));

const { cacheFolder } = fileSystem;
const START = 'Press the button to start recording a new video sequence';
const ADD = 'Press the button to add a new video sequence';
const STOP = 'Click to stop the current video sequence.';
const IMPORT = 'Import a video from the library';
const ERROR = 'An error occurred, please try again later';

/**
 * Retries until an enabled button of that name exists. A disabled one doesn't match, so a press
 * can't land while the screen is still busy.
 */
const press = (name: string) => waitFor(() => fireEvent.press(screen.getByRole('button', { name, disabled: false })));
const see = (name: string) => waitFor(() => screen.getByRole('button', { name, disabled: false }));

/** The camera opens in a frame whose size is known. */
function layOut() {
  // A string type marks a host element. Composite components that merely pass onLayout on are left
  // out, so their handlers aren't called twice.
  const views = screen.UNSAFE_root.findAll(({ type, props }) => typeof type === 'string' && props.onLayout);
  act(() => {
    for (const { props } of views) props.onLayout({ nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 390 } } });
  });
}

/**
 * The tip must be in the store before the screen renders, since the context refers to it by id.
 * The result reads the store anew at each call, so it reflects later changes.
 */
async function openRecorder(notion?: TipNotion) {
  devicePermissions.held = { camera: 'granted', microphone: 'granted' };
  const { store } = await startSignedInApp();
  const tip = createNewTip({ notion });
  store.dispatch(createLocalTip(tip));
  renderScreen('AddVideoTimeline', ({ route }: Parameters<typeof AddVideoTimeline>[0]) => (
    <TipsEditionRouteContext value={{ tipsCid: tip.cid }}>
      <AddVideoTimeline route={route} />
    </TipsEditionRouteContext>
  ));
  // The start button has to be there before the layout is sent, as the views receiving it must be
  // mounted.
  await see(START);
  layOut();
  return { tipsOfMember: () => Object.values(store.getState().memberTips.tempTips) };
}

test('what cannot be filmed or imported is said, and costs nothing else', async () => {
  await openRecorder();
  const broken = `${cacheFolder}/broken.mp4`;
  writeFileSync(broken, 'no video');

  // No take is queued yet, so starting to record fails and the start button comes back.
  await press(START);
  await waitFor(() => expect(toasts).toEqual([ERROR]));
  await see(START);

  // This time recording works but delivers a file that isn't a video, so the error follows the
  // stop.
  takes.push(broken);
  await press(START);
  await press(STOP);
  await waitFor(() => expect(toasts).toEqual([ERROR, ERROR]));
  await see(START);

  deviceVideos.library = { path: broken, duration: 4000 };
  await press(IMPORT);
  await waitFor(() => expect(toasts).toHaveLength(3));
  expect(toasts[2]).toMatch('could not be processed');

  // Stands for a user who picks nothing: the count of toasts stays at three.
  deviceVideos.library = undefined;
  await press(IMPORT);
  await see(START);
  expect(toasts).toHaveLength(3);
  expect(screen.getByRole('button', { name: 'Validate' })).toBeDisabled();
});

test('recordings outlast a failed build, and leaving without them has to be confirmed', async () => {
  const { tipsOfMember } = await openRecorder();
  const take = makeClip(`${cacheFolder}/take.mp4`);
  takes.push(take);
  await press(START);
  await press(STOP);
  await see(ADD);

  // Fails the first move alone; later calls reach the real implementation. This lets the second
  // validation below succeed with the same recording.
  const move = jest.spyOn(fileSystem, 'move').mockRejectedValueOnce(new Error('The disk is full'));
  await press('Validate');
  await waitFor(() => expect(toasts).toEqual([ERROR]));
  await see(ADD);
  // A failed build must leave no partial video in the tip, while the take stays available on the
  // screen.
  expect(tipsOfMember().flatMap((tip) => getTipVideoAssets(tip))).toEqual([]);

  await press('Close');
  await waitFor(() => screen.getByText(/you will lose all the videos/));
  // Cancelling keeps the recording, as the validation that follows shows.
  await press('Cancel');
  await press('Validate');
  await waitFor(() =>
    expect(tipsOfMember().flatMap((tip) => getTipVideoAssets(tip))).toMatchObject([{ duration: 2000 }]),
  );
  // One failed move and one successful move, so a single clip isn't moved again.
  expect(move).toHaveBeenCalledTimes(2);
  expect(getCurrentRouteName()).toBe('AddVideoTimeline');
});

// The last column is the number of tips left after quitting: none for an empty tip, one for a tip
// that has a name.
test.each([
  ['a tip that was only begun', undefined, 0],
  ['but not one that has a text', { name: 'How to wrap a lamp' }, 1],
])('leaving without a video deletes %s', async (_tip, notion, left) => {
  const { tipsOfMember } = await openRecorder(notion);
  takes.push(makeClip(`${cacheFolder}/take.mp4`));
  await press(START);
  await press(STOP);
  await see(ADD);
  await press('Close');
  await press('Quit');
  // Waits in real time before counting. Without the pause, a late deletion could go unnoticed in
  // the case where the tip must survive.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  expect(tipsOfMember()).toHaveLength(left);
});

// Renders the recorder directly, because the test needs to switch isFocused itself.
test('a take that another screen covers is ended and kept', async () => {
  const { store } = await startSignedInApp();
  const url = makeClip(`${cacheFolder}/covered.mp4`);
  const onVideoUrlChange = jest.fn();
  const draw = (isFocused: boolean) => (
    <Provider store={getStore()}>
      <Recorder
        design={getDesign(store.getState())}
        videoList={[]}
        isFocused={isFocused}
        onVideoUrlChange={onVideoUrlChange}
        onRemoveVideo={() => {}}
      />
    </Provider>
  );
  const { rerender } = render(draw(true));
  layOut();
  takes.push(url);
  await press(START);
  // Loses focus in the middle of the take, with no press on stop. The recorder must still report
  // the file and its duration, then take the camera away.
  rerender(draw(false));
  await waitFor(() => expect(onVideoUrlChange).toHaveBeenCalledWith(url, 2000));
  await waitFor(() => expect(screen.queryByTestId('video-camera')).toBeNull());
});
