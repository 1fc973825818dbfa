/*
 * Works the player of a sound inside a text through its buttons and slider, and acts for the
 * platform by calling `report` on the newest player. Before each test the app is made active and a
 * player is rendered, but no sound is loaded yet. The tests follow the sound from its first press
 * to its release, including the way from a broken offline copy to the address.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { isUsingMedia } from '#/models/app-context/selectors';
import { changeAppState } from '#/services/app-context/actions';
import { initStore } from '#/store/initStore';
import { getStore } from '#/store/store';
import { finishDownloads, pathOnDisk } from '#test/offlineFiles';
import { audioPlayers } from '#test/platform/audio';
import { crashReports } from '#test/platform/crashReporter';
import { disk } from '#test/platform/fileSystem';
import { renderWithStore } from '#test/renderWithStore';
import { AudioPlayer } from './AudioPlayer';

const URI = 'https://media.test/intro.mp3';
const player = () => audioPlayers.at(-1)!;
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const leavePage = () =>
  screen.rerender(
    <Provider store={getStore()}>
      <AudioPlayer uri={URI} isActive={false} />
    </Provider>,
  );

beforeEach(() => {
  // Playback is given up while the app is not active, so this state has to be set first.
  initStore().dispatch(changeAppState('active'));
  renderWithStore(<AudioPlayer uri={URI} isActive />);
});

/**
 * The press only starts the loading. The first report delivers the sound, which then plays by
 * itself.
 */
function play() {
  press('Play');
  act(() => player().report());
}

it('loads at the first press, plays, and rewinds at the end', async () => {
  expect(audioPlayers).toEqual([]);
  play();
  // Nothing is reported here: the new time is found by the regular reading of the clock, so the
  // test has to wait for the text.
  player().currentTime = 7;
  await screen.findByText('00:07 / 01:00');
  expect(isUsingMedia(getStore().getState())).toBe(true);
  press('Mute');
  expect(player()).toMatchObject({ playing: true, volume: 0 });

  act(() => player().report({ didJustFinish: true }));
  expect(screen.getByText('00:00 / 01:00')).toBeOnTheScreen();
  expect(player()).toMatchObject({ playing: false, currentTime: 0 });
  expect(isUsingMedia(getStore().getState())).toBe(false);
});

it.each([true, false])('holds during a drag, and then goes on as before (playing: %s)', (playing) => {
  play();
  if (!playing) press('Pause');
  const slider = screen.getByRole('slider');
  // The finger moves 42.5 to the right on a slider 85 long. That is half of it, and half of 60 s
  // is 30 s.
  act(() => void slider.props.onResponderGrant({ nativeEvent: { pageX: 100, locationX: 0 } }));
  act(() => slider.props.onResponderMove({ nativeEvent: { pageX: 142.5 } }));
  expect(player()).toMatchObject({ playing: false, currentTime: 30 });
  act(() => slider.props.onResponderRelease());
  expect(player().playing).toBe(playing);
});

it('pauses when the app leaves the screen, and stays paused', () => {
  play();
  act(() => void getStore().dispatch(changeAppState('background')));
  // Leaving the screen cleared the wish to play, so coming back does not resume the sound.
  act(() => void getStore().dispatch(changeAppState('active')));
  expect(player().playing).toBe(false);
});

it.each([
  ['playing', play],
  ['still loading', () => press('Play')],
])('releases a sound that is %s when its page leaves the display', (_, begin) => {
  begin();
  leavePage();
  // A report that arrives after the page has left must not start the sound again.
  act(() => player().report());
  expect(player()).toMatchObject({ isReleased: true, playing: false });
  expect(isUsingMedia(getStore().getState())).toBe(false);
});

it('erases a broken copy, tries the address, and offers another try when that fails too', async () => {
  // The copy has to be there before the press, because the choice between copy and address is made
  // when the loading starts.
  act(() => finishDownloads(getStore(), [{ fileUrl: URI }]));
  press('Play');
  expect(player().uri).toContain(pathOnDisk(URI));
  act(() => player().report({ error: 'broken' }));
  // Erasing the copy is asynchronous and comes before the second load, so the player for the
  // address appears later.
  await waitFor(() => expect(player().uri).toBe(URI));
  expect(disk.has(pathOnDisk(URI))).toBe(false);

  act(() => player().report({ error: 'unreachable' }));
  // The copy and the address have each failed once, and each failure is reported.
  expect(crashReports).toHaveLength(2);
  press(/try again/);
  act(() => player().report());
  // In order: the copy, the address, and the second try of the address, which alone plays.
  expect(audioPlayers.map(({ playing }) => playing)).toEqual([false, false, true]);
});
