import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Dimensions } from 'react-native';
import { Provider } from 'react-redux';
import { getFullScreenOpen } from '#/models/app-context/screenSelectors';
import { isUsingMedia } from '#/models/app-context/selectors';
import { getDesign } from '#/models/design/selectors';
import type { Tip } from '#/models/tips/tip';
import type { TipOverlay, TipVideoMetaData } from '#/models/tips/video/tipVideo';
import { screen as deviceScreen } from '#/platform/system/screen';
import { initStore } from '#/store/initStore';
import { getStore } from '#/store/store';
import { isScreenKeptAwake } from '#test/platform/keepAwake';
import { videoViews } from '#test/platform/videoView';
import { renderWithStore } from '#test/renderWithStore';
import { ContentVideoPlayer } from './ContentVideoPlayer';
import { TimedVideoOverlays } from './overlays/TimedVideoOverlays';
import { VideoOverlayByLayoutModel } from './overlays/VideoOverlayByLayoutModel';
import { ContentTimelineVideoPlayer } from './timeline/ContentTimelineVideoPlayer';
import { TipsVideoPlayer } from './timeline/TipsVideoPlayer';
import { VideoPlayer } from './VideoPlayer';

const source = { uri: 'https://media.test/film.mp4' };
/**
 * Asked for anew at each use, because a retry or another file can bring a new view. A view kept in
 * a variable stays the old one.
 */
const view = () => videoViews.at(-1)!;
const state = () => getStore().getState();
const design = () => getDesign(state());
/**
 * Takes the last button of that name, and throws when there is none.
 */
const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
/**
 * The void makes the callback return nothing, so act stays synchronous and the updates are done
 * when wait returns.
 */
const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));
/**
 * Needs the Provider around the element again, as rerender replaces the whole tree that was drawn.
 */
const redraw = (element: ReactElement) => screen.rerender(<Provider store={getStore()}>{element}</Provider>);

beforeEach(() => {
  jest.useFakeTimers();
  // A new store for each test, so that flags for media use or full screen do not carry over.
  initStore();
});
afterEach(() => jest.useRealTimers());

describe('a stretch of a file', () => {
  it('starts at its start, counts from there, ends once, and plays again', () => {
    const onEnd = jest.fn();
    renderWithStore(<ContentVideoPlayer source={source} startTime={2000} endTime={5000} autoplay onEnd={onEnd} />);
    view().load();
    // The start of 2000 ms becomes a seek to second 2.
    expect(view().seeks).toEqual([2]);
    view().playTo(3);
    // Second 3 of the file is second 1 of the stretch, whose length is 5 - 2 = 3. getByText throws
    // when the text is missing, so this line is a check in itself.
    screen.getByText('00:01 / 00:03');
    expect([isUsingMedia(state()), isScreenKeptAwake()]).toEqual([true, true]);

    // Just 0.02 s before the end of the stretch, followed by the end of the file. Both can count
    // as the end, yet onEnd may be called once.
    view().playTo(4.98);
    view().end();
    expect(onEnd).toHaveBeenCalledTimes(1);
    expect([isUsingMedia(state()), isScreenKeptAwake()]).toEqual([false, false]);

    press('Play again');
    expect(view().seeks).toEqual([2, 2]);
    expect(view().props.paused).toBe(false);
  });

  it('skips within the file, and shows the subtitle of the moment', () => {
    renderWithStore(<ContentVideoPlayer source={source} autoplay subtitles={'54.0 --> 56.0\nLift slowly'} />);
    // The file is 60 s long, which sets the upper limit for the skips below.
    view().load(60);
    view().playTo(55);
    screen.getByText('Lift slowly');
    press('Forward 10 seconds');
    view().playTo(4);
    press('Back 10 seconds');
    // Loading seeks to 0. Forward from 55 would be 65 and is held just short of the end at 59.999;
    // back from 4 would be -6 and is held at 0.
    expect(view().seeks).toEqual([0, 59.999, 0]);
    expect(screen.queryByText('Lift slowly')).toBeNull();
  });

  it('goes on where it failed after a retry', () => {
    renderWithStore(<ContentVideoPlayer source={source} autoplay />);
    view().load();
    view().playTo(12);
    view().fail();
    // The failed view is gone and media use is given up while the player waits for a retry.
    expect([videoViews.length, isUsingMedia(state())]).toEqual([0, false]);
    press('Retry');
    view().load();
    // The retry makes a new view with an empty list of seeks, so 12 is its first and only one.
    expect(view().seeks).toEqual([12]);
  });

  it.each([
    [16 / 9, 'lockToLandscape'],
    [1, 'lockToPortrait'],
  ] as const)('of ratio %d fills a phone by %s, until the player goes', (ratio, lock) => {
    const turn = jest.spyOn(deviceScreen, lock).mockClear();
    // The window of a phone held upright, on which full screen turns the device.
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 1, fontScale: 1 });
    renderWithStore(<ContentVideoPlayer source={source} videoRatio={ratio} />);
    view().load();
    // Forgets the locks made while drawing and loading, so that the count below belongs to the
    // press.
    turn.mockClear();
    press('Full Screen');
    expect([getFullScreenOpen(state()), turn.mock.calls.length]).toEqual([true, 1]);
    // The player goes while it still fills the screen, and must take its flag out of the store
    // itself.
    screen.unmount();
    expect(getFullScreenOpen(state())).toBe(false);
  });
});

it('a tip of one file rewinds at its end, and pauses out of sight', () => {
  const onEnd = jest.fn();
  const player = <VideoPlayer videoUrl={source.uri} design={design()} autoplay onEnd={onEnd} />;
  renderWithStore(player);
  view().load();
  view().end();
  // onEnd gets one empty object. The second seek to 0 is the rewind, after which the video stays
  // paused.
  expect([onEnd.mock.calls, view().seeks, view().props.paused]).toEqual([[[{}]], [0, 0], true]);
  press('Play');
  // A copy of the element with one prop changed keeps its type, so React updates the mounted
  // player instead of starting a new one.
  redraw({ ...player, props: { ...player.props, isFocused: false } });
  expect(view().props.paused).toBe(true);
});

describe('a timeline', () => {
  // Three parts on one clock: file a from 1 s to 3 s fills 0 to 2000, its frame at 3 s is held
  // until 2500, and file b runs until 6500. The held frame has equal start and end, so its length
  // comes from duration alone.
  const videoMetaData: TipVideoMetaData = {
    assets: ['a', 'b'].map((cid) => ({ cid, type: 'video-generic', url: `https://media.test/${cid}.mp4` })),
    timeline: [
      { cid: '1', assetId: 'a', startPos: 1000, endPos: 3000, duration: 2000 },
      { cid: '2', assetId: 'a', startPos: 3000, endPos: 3000, duration: 500 },
      { cid: '3', assetId: 'b', startPos: 0, endPos: 4000, duration: 4000 },
    ],
  };
  const tips = { cid: 'tip', notion: { video: [{ videoMetaData }] } } as Tip;
  // The view is loaded after the wait, so tests begin with a player that is ready.
  function start(element: ReactElement) {
    renderWithStore(element);
    wait(600);
    view().load();
  }

  it('runs on one clock through a part, a held frame and another file', () => {
    const [onChange, onEnd] = [jest.fn(), jest.fn()];
    start(<TipsVideoPlayer tips={tips} design={design()} autoplay onChange={onChange} onEnd={onEnd} />);
    const first = view();
    first.playTo(2);
    first.playTo(3.1);
    // At 3.1 s the first part is over. The held frame is of the same file, so the view stays, goes
    // back to 3 and pauses there.
    expect([view(), first.seeks, first.props.paused]).toEqual([first, [1, 3], true]);
    // A paused view reports no time, so the clock runs on timers here. The third tick would reach
    // 2600 and is cut to 2500, where the part ends.
    for (let tick = 0; tick < 3; tick++) wait(200);

    expect(view().props.source.uri).toMatch(/b\.mp4/);
    view().load();
    view().playTo(1);
    view().end();
    // Second 2 of file a is 1000 on the clock, and second 1 of file b is 2500 + 1000 = 3500. The
    // end of the last file gives the full 6500.
    expect(onChange.mock.calls.flat()).toEqual([1000, 2000, 2200, 2400, 2500, 3500, 6500]);
    expect(onEnd).toHaveBeenCalledTimes(1);

    press('Play again');
    view().load();
    // Playing again returns to file a, in a new view that starts at second 1.
    expect([view().seeks, view().props.paused]).toEqual([[1], false]);
  });

  // 1500 lies in the first part, at 1000 + 1500 = 2500 ms of file a. 2200 falls in the held frame.
  // 2500 is a border and belongs to the part that begins there.
  it.each([
    [1500, 'a', 2.5],
    [2200, 'a', 3],
    [2500, 'b', 0],
  ])('at %d shows file %s at %d s', (requestedTime, file, seconds) => {
    start(<TipsVideoPlayer tips={tips} design={design()} requestedTime={requestedTime} />);
    expect([view().props.source.uri, view().seeks]).toEqual([`https://media.test/${file}.mp4`, [seconds]]);
  });

  it('pauses at the first touch where it is asked to, once the controls have hidden', () => {
    start(<TipsVideoPlayer tips={tips} design={design()} pauseOnFirstTouch hideVideoControlsBar />);
    press('Play');
    // As long as the controls wait before they hide. A touch any earlier would find them shown and
    // hide them instead of pausing.
    wait(2000);
    press('Show or hide the controls');
    expect(view().props.paused).toBe(true);
  });

  it('ends at a seek past its parts, whatever length it states', () => {
    const onEnd = jest.fn();
    // The parts add up to 6500 ms, far less than the stated 60 000. A skip to 10 000 lies within
    // the stated length but past the parts, and it is the parts that count.
    const video = { videoMetaData: { ...videoMetaData, duration: 60_000 } };
    start(<ContentTimelineVideoPlayer video={video} design={design()} onEnd={onEnd} />);
    press('Forward 10 seconds');
    expect(onEnd).toHaveBeenCalledTimes(1);
  });

  it('offers a retry for a file that fails', () => {
    start(<TipsVideoPlayer tips={tips} design={design()} autoplay />);
    view().playTo(2);
    view().fail();
    press('Retry');
    view().load();
    // The new view goes on at second 2 of the file, not at the start of the part.
    expect(view().seeks).toEqual([2]);
  });
});

describe('a text over a video', () => {
  const overlay = (layoutModel: string): TipOverlay =>
    ({ cid: layoutModel, startPos: 1000, endPos: 3000, content: { layoutModel, value: 'Careful' } }) as TipOverlay;

  // With the margin of 0.01 used twice at the start, a text from 1000 holds from about 999.98:
  // 999.9 is too early and 999.99 is not. At the end it goes at 2999.99, so 3000 is too late.
  it.each([
    [999.9, 0],
    [999.99, 2],
    [2999.9, 2],
    [3000, 0],
  ])('at %d shows %d times', (time, count) => {
    // Three overlays but at most two texts: 'constructor' is no model, though every object
    // inherits that name, and nothing may be drawn for it.
    const overlays = ['simple-top', 'constructor', 'surrounded-text'].map(overlay);
    renderWithStore(<TimedVideoOverlays overlays={overlays} time={time} />);
    expect(screen.queryAllByText('Careful')).toHaveLength(count);
  });

  it('is a field in the editor, which takes turns with its words', () => {
    const onEditTextChange = jest.fn();
    renderWithStore(
      <VideoOverlayByLayoutModel
        overlay={overlay('surrounded-text')}
        design={design()}
        onEditTextChange={onEditTextChange}
      />,
    );
    // Leaving the field turns it into words, which are then a button named after the text.
    // Pressing it brings the field back for the change.
    fireEvent(screen.getByDisplayValue('Careful'), 'blur');
    press('Careful');
    fireEvent.changeText(screen.getByDisplayValue('Careful'), 'Careful!');
    // The mock does not store the text, so the call is checked and not what the field shows.
    expect(onEditTextChange).toHaveBeenCalledWith('Careful!');
  });
});
