import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform, View } from 'react-native';
import { Provider } from 'react-redux';
import { isUsingMedia } from '#/models/app-context/selectors';
import type { Notion } from '#/models/chapters/chapter';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { INIT_DESIGN } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { getStore } from '#/store/store';
import { fromServer } from '#test/catalogueFixtures';
import { finishDownloads } from '#test/offlineFiles';
import { audioPlayers } from '#test/platform/audio';
import { crashReports } from '#test/platform/crashReporter';
import { webViews } from '#test/platform/webView';
import { renderScreen } from '#test/renderScreen';
import { renderWithStore } from '#test/renderWithStore';
import { configOf } from '#test/stateAfter';
import { ContentPageRenderer } from './ContentPageRenderer';

const onMediaEnd = jest.fn();
/**
 * The `fields` are spread last, so a case can replace the default id and name as well as add its
 * own type and content.
 */
const page = (fields: object, isActive = true) => (
  <ContentPageRenderer
    notion={fromServer<Notion>({ _id: 'p', name: 'Name', ...fields })}
    design={DEFAULT_DESIGN}
    isActive={isActive}
    lesson={{ _id: 'lesson' }}
    onMediaEnd={onMediaEnd}
  />
);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  initStore();
  onMediaEnd.mockClear();
});

// Also puts back `Platform.OS`, which one test replaces, so that later tests do not run as ios.
afterEach(() => jest.restoreAllMocks());

// After the fields come the results off display and on display. Web content outlives its display
// only with external tracking, and a SCORM page without `scormContent` stays empty even on
// display.
it.each([
  [{ type: 'slideshow' }, false, true],
  [{ type: 'web-content' }, false, true],
  [{ type: 'web-content', webContentMetadata: { hasExternalTrackingData: true, source: 'talentsoft' } }, true, true],
  [{ type: 'scorm-offline' }, false, false],
  [{ type: 'scorm-offline', scormContent: {} }, false, true],
  [{ type: 'video' }, true, true],
])('%j exists off display: %s, on display: %s', (fields, ...expected) => {
  const exists = (isActive: boolean) => {
    renderScreen('Lesson', () => <View testID="place">{page(fields, isActive)}</View>);
    // Host elements have a string as their type. The `place` view is one itself and is found too,
    // so only a count above 1 shows that the page drew something.
    return screen.getByTestId('place').findAll(({ type }) => typeof type === 'string').length > 1;
  };
  expect([false, true].map(exists)).toEqual(expected);
});

// The unknown type `hologram` takes the default branch and so becomes a text page. The cover is
// recognised by its zoom button, which `iconsDisabled` removes together with the picture.
it.each([
  [{ type: 'standard' }, true],
  [{ type: 'hologram' }, true],
  [{ type: 'external-wbt', iconsDisabled: true }, false],
])('%j is a text page, with a cover: %s', (fields, hasCover) => {
  renderWithStore(page({ content: 'Words', icons: [{ type: 'original', url: '/cover.png' }], ...fields }));
  expect(screen.getByText('Words')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Enlarge the picture' }) !== null).toBe(hasCover);
});

it.each([
  ['shared', true],
  ['personal', false],
] as const)('on a %s device with ios, a web page has its cookies from the app: %s', (type, isFromApp) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const design = configOf('own', { design: { ...DEFAULT_DESIGN, devices: { type } } });
  getStore().dispatch({ type: INIT_DESIGN, design });
  renderWithStore(page({ type: 'web-content', webContentUrl: 'https://intranet.example' }));
  // The two settings are opposites: a shared device gives `sharedCookiesEnabled` true and
  // `cacheEnabled` false, a personal one the reverse.
  expect(webViews.at(-1)!.props).toMatchObject({ sharedCookiesEnabled: isFromApp, cacheEnabled: !isFromApp });
});

describe('a podcast', () => {
  const URL = 'https://media.test/talk.mp3';
  const podcast = { type: 'podcast', audio: [{ value: URL, duration: 60_000 }] };
  // Looked up at each call, because a retry adds another player to the list and the old one no
  // longer counts.
  const player = () => audioPlayers.at(-1)!;

  it('waits for the learner, follows the lock screen, and stops with its page', () => {
    renderWithStore(page(podcast));
    expect(player().playing).toBe(false);
    press('Play');
    expect(player()).toMatchObject({ playing: true, lockScreen: { title: 'Name' } });

    // This pause comes from the player and not from the page's button, yet the button has to read
    // Play again for the next press to work.
    act(() => player().report({ playing: false, currentTime: 12 }));
    expect(screen.getByText('00:12')).toBeOnTheScreen();
    press('Play');
    // A download that ends during playback must not swap the source: the player keeps the address
    // and plays on.
    act(() => finishDownloads(getStore(), [{ fileUrl: URL }]));
    expect(player()).toMatchObject({ uri: URL, playing: true });

    // A rerender replaces the root element, so the provider has to be given again with the same
    // store.
    screen.rerender(<Provider store={getStore()}>{page(podcast, false)}</Provider>);
    expect(player()).toMatchObject({ isReleased: true, lockScreen: undefined });
    expect(isUsingMedia(getStore().getState())).toBe(false);
  });

  // A jump stays inside the sound: 4 - 10 becomes 0, and 55 + 10 stops at the 60 s of the
  // duration. Without a duration there is no upper limit, so 20 + 10 gives 30.
  it.each([
    ['Back 10 seconds', 4, 60_000, 0],
    ['Forward 10 seconds', 55, 60_000, 60],
    ['Forward 10 seconds', 20, undefined, 30],
  ])('%s at %d s of %s ms leads to %d s', (button, currentTime, duration, expected) => {
    renderWithStore(page({ ...podcast, audio: [{ value: URL, duration }] }));
    act(() => player().report({ currentTime }));
    press(button);
    expect(player().currentTime).toBe(expected);
  });

  it('reports its end once, and waits at its start', () => {
    renderWithStore(page(podcast));
    press('Play');
    act(() => player().report({ didJustFinish: true }));
    // The same end reported twice must not reach `onMediaEnd` twice.
    act(() => player().report({ didJustFinish: true }));
    expect(onMediaEnd).toHaveBeenCalledTimes(1);
    expect(player()).toMatchObject({ playing: false, currentTime: 0 });
  });

  it('says when it has failed, and can be tried again', () => {
    renderWithStore(page(podcast));
    act(() => player().report({ error: 'unreachable' }));
    expect(crashReports).toHaveLength(1);
    press('Retry');
    press('Play');
    // The retry releases the failed player and makes a second one, which waits for its own press
    // on Play.
    expect(audioPlayers.map(({ isReleased, playing }) => [isReleased, playing])).toEqual([
      [true, false],
      [false, true],
    ]);
  });

  it('keeps an offline copy that has failed, and tries it and the address in turn', () => {
    finishDownloads(getStore(), [{ fileUrl: URL }]);
    renderWithStore(page(podcast));
    // In the first round the copy fails and the retry takes the address. In the second the address
    // fails and the retry returns to the copy, which makes three players in all.
    for (const _ of [1, 2]) {
      act(() => player().report({ error: 'interrupted' }));
      press('Retry');
    }
    const copy = expect.stringContaining('/offline/');
    expect(audioPlayers.map(({ uri }) => uri)).toEqual([copy, URL, copy]);
  });

  it('plays on after a seek that is refused', async () => {
    renderWithStore(page(podcast));
    press('Play');
    jest.spyOn(player(), 'seekTo').mockRejectedValueOnce(new Error('Not seekable'));
    // The asynchronous `act` lets the refused seek settle before the player is checked.
    await act(async () => press('Forward 10 seconds'));
    expect(player()).toMatchObject({ playing: true, isReleased: false });
  });

  it('says when it has no sound', () => {
    renderWithStore(page({ type: 'podcast' }));
    expect(screen.getByText(/no audio file/)).toBeOnTheScreen();
    expect(screen.queryByRole('button')).toBeNull();
  });
});
