/*
 * Checks the content pages by rendering them as the app does, one notion at a time, and by calling
 * the helpers behind them directly. Before each test a fresh app is signed in to a test server;
 * `show` then renders a notion against its store. Tests drive the page by pressing buttons, firing
 * layout events and acting on the mock views in `videoViews` and `webViews`, then read the screen,
 * the store or the mock disk. The mock views are looked up anew after each step, because a retry
 * or a second view changes those lists.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Dimensions, Linking } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getFullScreenOpen } from '#/models/app-context/screenSelectors';
import type { Notion } from '#/models/chapters/chapter';
import { DEFAULT_DESIGN } from '#/models/design/design';
import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { getPlainAppParams } from '#/models/launch/selectors';
import { getActiveLesson } from '#/models/progress/selectors';
import { arrangeTasks } from '#/models/progress/todoTasks';
import { getTodoListTasksTracking } from '#/models/progress/trackings';
import { screen as deviceScreen, type ScreenOrientation } from '#/platform/system/screen';
import { createActiveLesson } from '#/services/active-lessons/progressActions';
import { computeWindowBreakPoint } from '#/services/app-context/actions';
import { buildTextTrack } from '#/services/content/addresses';
import { saveAppParams } from '#/services/launch/actions';
import { attempt } from '#test/fixtures/progress';
import { finishDownloads } from '#test/offlineFiles';
import { disk } from '#test/platform/fileSystem';
import { videoViews } from '#test/platform/videoView';
import { webViews } from '#test/platform/webView';
import { renderWithStore } from '#test/renderWithStore';
import { said } from '#test/said';
import { startSignedInApp } from '#test/testApp';
import { ContentPageRenderer } from '../ContentPageRenderer';
import { LinkViewer } from '../web/LinkViewer';
import { getInfographicSize } from './infographic/infographicSize';
import { PanZoom } from './infographic/panZoom';
import { getClearedPercent, scratch, UNSCRATCHED } from './scratch-card/scratches';

/**
 * Replaced before each test, so helpers read it when they are called and don't keep its store or
 * token.
 */
let app: Awaited<ReturnType<typeof startSignedInApp>>;
/**
 * Set once a rendered component listens for the orientation. The last listener wins, so call it
 * only after rendering something that subscribes.
 */
let turnDevice: (orientation: ScreenOrientation) => void;
const onNext = jest.fn();
const token = () => app.store.getState().userProfile.token;
const isFullScreen = () => getFullScreenOpen(app.store.getState());
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Renders one notion and lets the effects and promises it has started settle, so that a test can
 * query at once. `fields` may replace the default id and name, and `props`, spread last, may
 * replace the rest, even `isActive`.
 */
async function show(fields: Partial<Notion>, props?: Partial<ComponentProps<typeof ContentPageRenderer>>) {
  const notion = { _id: 'page', name: 'Name', ...fields };
  renderWithStore(<ContentPageRenderer isActive notion={notion} design={DEFAULT_DESIGN} onNext={onNext} {...props} />);
  await act(async () => {});
}

beforeEach(async () => {
  // Fixed before the app starts and before the break point is computed below, so both find a
  // window of 390 by 844.
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 1, fontScale: 1 });
  jest.spyOn(deviceScreen, 'onOrientationChange').mockImplementation((listener) => {
    // The listener sets state outside of React's own events, hence `act`.
    turnDevice = (orientation) => act(() => listener(orientation));
    return () => {};
  });
  // The mock is shared by the whole file: without this, the calls of an earlier test would count
  // in the next.
  onNext.mockClear();
  app = await startSignedInApp();
  app.store.dispatch(computeWindowBreakPoint());
});

describe('a video', () => {
  const URL = 'https://media.test/film.mp4';
  // Nothing is measured in a test, so the layout event stands in for it and gives the player its
  // size.
  async function showVideo() {
    await show({ type: 'video', video: [{ type: 'generic', value: URL }] });
    fireEvent(screen.getByLabelText('Name'), 'layout', { nativeEvent: { layout: { width: 390, height: 700 } } });
  }

  // The copy is on disk before the page renders, so playing starts from a `file:` address. After
  // the failure the source becomes the remote address and the disk is empty: a broken copy is
  // deleted and can't be picked again.
  it('plays its offline copy, and streams once that has turned out broken', async () => {
    finishDownloads(app.store, [{ fileUrl: URL }]);
    await showVideo();
    expect(videoViews[0]!.props.source.uri).toMatch(/^file:/);
    videoViews[0]!.fail();
    await waitFor(() => expect(videoViews[0]?.props.source.uri).toBe(URL));
    expect(disk.size).toBe(0);
  });

  // The opposite order: the stream has loaded before the copy exists. Changing the source then
  // would interrupt a film that is already playing.
  it('streams on when its copy arrives', async () => {
    await showVideo();
    videoViews[0]!.load();
    act(() => finishDownloads(app.store, [{ fileUrl: URL }]));
    expect(videoViews[0]!.props.source.uri).toBe(URL);
  });

  const SITE = 'https://learn.dornel.example';
  // The player is HTML written by the app, so `baseUrl` is what gives it an origin. It has to be
  // the domain of the member's configuration, and a move to that same address has to be let
  // through.
  it.each(['youtube', 'vimeo'] as const)('of %s plays in a page of the app that names its site', async (type) => {
    const memberConfig = { _id: 'c', _memberId: 'm', domain: SITE };
    app.store.dispatch(
      saveAppParams({ ...getPlainAppParams(app.store.getState()), memberConfig } as AppCreationParams),
    );
    await show({ type: 'video', video: [{ type, value: 'abc123' }] });
    fireEvent(screen.getByLabelText('Name'), 'layout', { nativeEvent: { layout: { width: 390, height: 700 } } });
    expect(webViews[0]!.source).toEqual({ html: expect.stringContaining('abc123'), baseUrl: SITE });
    expect(webViews[0]!.navigate(`${SITE}/`)).toBe(true);
  });

  // Without subtitles there is no track at all. With them, the integration type becomes part of
  // the path, and the page index goes in as it is, 2 staying 2.
  it('has its subtitles in the scope of the launch', () => {
    const place = { lessonId: 'L', notionId: 'C', contentPageIndex: 2, accessToken: 'T', locale: 'fr' };
    expect(buildTextTrack(place)).toBeNull();
    expect(buildTextTrack({ ...place, subtitles: 'WEBVTT', integrationType: 'preview' })![0]!.uri).toBe(
      `${app.server.url}/api/v1/preview/lessons/L/chapters/C/contentPage/2/subtitles.vtt?access_token=T&locale=fr`,
    );
  });
});

describe('outside content, on android', () => {
  // It has a query of its own on purpose: a reader must get it encoded (`b%3D1`), while parameters
  // added directly must follow with `&` and not with a second `?`.
  const webContentUrl = 'https://site.test/a?b=1';
  const tracked = { hasExternalTrackingData: true, source: 'talentsoft' };

  // Plain web content and documents go through the reader, which gets the whole address as one
  // encoded parameter. In an `external-wbt` lesson, and for h5p, the address is loaded itself with
  // parameters added. The closing `$` of each pattern makes sure that nothing more is sent along.
  it.each([
    [
      { type: 'web-content', webContentUrl },
      undefined,
      /\/api\/v1\/user\/docs-reader\?docUrl=https%3A.*b%3D1&access_token=TOKEN$/,
    ],
    [
      { type: 'web-content', webContentUrl },
      'external-wbt',
      /^https:\/\/site\.test\/a\?b=1&rawLogin=\d*&access_token=TOKEN&parentMemberId=\w+$/,
    ],
    [
      { type: 'h5p', h5pData: { contentPlayerUrl: webContentUrl } },
      undefined,
      /^https:\/\/site\.test\/a\?b=1&access_token=TOKEN$/,
    ],
    [
      { type: 'document', documentContent: { type: 'ppt', file: { url: webContentUrl } } },
      undefined,
      /\/docs-reader\?docUrl=https%3A.*b%3D1&access_token=TOKEN$/,
    ],
  ] as const)('%j in a lesson of type %s loads %s', async (fields, type, address) => {
    await show(fields, { lesson: { _id: 'lesson', type } as never });
    // The table above is built before any app is signed in, so it can't hold the real token; a
    // fixed word takes its place before the match.
    expect(webViews[0]!.source.uri!.replace(token()!, 'TOKEN')).toMatch(address);
  });

  // The first page is tracked and would otherwise have a token added, yet the default address must
  // come out bare. The second is in an `external-wbt` lesson and must go through the reader
  // instead of being loaded directly.
  it('without an address is the default page, whose owner gets no token', async () => {
    const appConfig = { content: { defaultPageUrl: 'https://home.test' } };
    app.store.dispatch(saveAppParams({ ...getPlainAppParams(app.store.getState()), appConfig } as AppCreationParams));
    await show({ type: 'web-content', webContentMetadata: tracked });
    expect(webViews[0]!.source.uri).toBe('https://home.test');
    screen.unmount();
    await show({ type: 'web-content' }, { lesson: { _id: 'lesson', type: 'external-wbt' } as never });
    expect(webViews[0]!.source.uri).toMatch(/\/docs-reader\?docUrl=https%3A%2F%2Fhome\.test&/);
  });

  // The spy may still hold calls from before, hence `mockClear`. One call with the unchanged
  // address and no web view at all is the expected outcome.
  it('opens in the browser where its author wants that', async () => {
    const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
    await show({ type: 'web-content', webContentUrl, webContentMetadata: { forceExternalBrowser: true } });
    screen.getByText('Your link has opened in another window');
    expect([openURL.mock.calls, webViews]).toEqual([[[webContentUrl]], []]);
  });

  // Retrying must leave one view, not two. Full screen is kept in the store, which outlives the
  // page, so unmounting has to reset it or the app would stay without its frame.
  it('can be tried again after a failure, and ends its full screen when it goes', async () => {
    await show({ type: 'web-content', webContentUrl });
    webViews[0]!.fail();
    press('Retry');
    press('Full Screen');
    expect([webViews.length, isFullScreen(), screen.queryByText('Name')]).toEqual([1, true, null]);
    screen.unmount();
    expect(isFullScreen()).toBe(false);
  });

  it.each<Partial<Notion>>([
    { type: 'web-content', webContentUrl },
    { type: 'model3d', model3dConfig: {} },
    { type: 'video', video: [{ type: 'youtube', value: 'a' }] },
    { type: 'video', video: [{ type: 'vimeo', value: 'a' }] },
  ])('%j can be loaded again when the system has ended its page', async (fields) => {
    await show(fields);
    // A video waits for its layout before it makes a web view; the other pages need none.
    if (fields.video) fireEvent(screen.getByLabelText('Name'), 'layout', { nativeEvent: { layout: { width: 390 } } });
    const [page] = webViews;
    page!.end();
    press('Retry');
    // Still one view, but another object: the ended one is replaced, not reloaded.
    expect([webViews.length, webViews[0] === page]).toEqual([1, false]);
  });

  it('keeps a PDF for the next time, and nothing of one that is missing', async () => {
    const pdf = (name: string): Partial<Notion> => ({
      type: 'document',
      documentContent: { type: 'pdf', file: { url: `${app.server.url}/media/repairs/${name}.pdf` } },
    });
    // The viewer appears only when the file has been fetched, so it is polled for. It has no text
    // or role to find it by, hence the lookup by type.
    const findViewer = () => waitFor(() => screen.UNSAFE_getByType('PdfView' as never));
    await show(pdf('lost'));
    await screen.findByRole('button', { name: 'Retry' });
    // A failed download must leave nothing behind, or the next visit would take it for a kept
    // copy.
    expect(disk.size).toBe(0);

    await show(pdf('repair-sheet'));
    await findViewer();
    // With the server gone, the second display can succeed only from the disk. The one file there
    // must be the one the viewer is given.
    await app.server.close();
    await show(pdf('repair-sheet'));
    expect([...disk]).toEqual([(await findViewer()).props.path]);
  });

  // Follows a course through its views: the bootstrap address is held back and a script is
  // injected that marks it; the marked address is held back too and opens the second view; a
  // further move there is reloaded with `embedded=true`. Back then closes the second view before
  // it touches the history of the first.
  it('opens the activity of a tracked course in a second view, over the first', async () => {
    await show({ type: 'web-content', webContentUrl: 'https://lms.test/launch', webContentMetadata: tracked });
    const main = webViews[0]!;
    expect(main.source.uri).toBe(`https://lms.test/launch?access_token=${token()}`);

    // The quotes in the id check the escaping: put unescaped into the injected script, they would
    // end its string.
    expect(main.navigate('https://lms.test/iframebootstrap?id="1"')).toBe(false);
    expect(main.injectedScripts[0]).toContain('iframebootstrap?id=\\"1\\"&embedded=-trigger-scorm-');
    expect(main.navigate('https://lms.test/play?id=1-trigger-scorm-')).toBe(false);
    expect(webViews[1]!.navigate('https://lms.test/next?id=2')).toBe(false);
    expect(webViews[1]!.source.uri).toBe('https://lms.test/next?id=2&embedded=true');
    press('Back');
    // Only the first view is left, and it hasn't gone back: closing the second one used up the
    // press.
    expect([webViews, main.backCount]).toEqual([[main], 0]);

    // With no second view open, a PDF in the main view makes Back step through that view's own
    // history.
    main.navigate('https://lms.test/guide.pdf');
    press('Back');
    expect(main.backCount).toBe(1);
  });

  // `closeLink` is a mock that closes nothing, so the viewer is still there after the press and
  // can be turned. In landscape the address goes, to leave the room to the page.
  it('a pressed link goes through the reader, whose address is never shown', async () => {
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
    const closeLink = jest.fn();
    renderWithStore(
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <LinkViewer link={webContentUrl} closeLink={closeLink} />
      </SafeAreaInsetsContext>,
    );
    await screen.findByText(webContentUrl);
    expect(webViews[0]!.source.uri).toContain('/docs-reader?');
    press('Close');
    expect(closeLink).toHaveBeenCalled();
    turnDevice('LANDSCAPE');
    expect(screen.queryByText(webContentUrl)).toBeNull();
  });
});

it('a 3D model gets its labels once it has loaded, and shows the one that is tapped', async () => {
  const labels = [
    { x: 0, y: 0, z: 0, text: 'Shade' },
    { x: 1, y: 0, z: 0 },
  ];
  // The address holds a closing script tag. Written as it is into the page's inline script, it
  // would end that script early.
  await show({ type: 'model3d', model3dConfig: { labels, model3dRemoteUrl: 'https://media.test/</script>.glb' } });
  const page = webViews[0]!;
  // No script may run before the model reports that it has loaded.
  expect([page.source.html!.includes('media.test/</script>'), page.injectedScripts]).toEqual([false, []]);

  page.post('{"message":"object has been loaded"}');
  // Takes the first setter named in each script, which checks both which ones are called and their
  // order.
  expect(page.injectedScripts.map((script) => /set\w+/.exec(script)![0])).toEqual([
    'setLabels',
    'setLightColor',
    'setBackgroundColor',
  ]);
  page.post('{"message":"displayLabel","labelIndex":1}');
  // A message that can't be parsed must be ignored: no error, and the label stays on display.
  page.post('not JSON');
  expect([screen.getByText('2'), screen.getByText('...')]).toHaveLength(2);
});

// Card one is turned by hand, and turned back, so the button goes straight on to card two. That
// one hasn't been turned: the first press on Next shows its back, and only the second calls
// `onNext`.
it('the button of a deck turns each card before it goes on, unless the learner has', async () => {
  const card = (text: string) => ({ frontContent: { text }, backContent: { text: `${text} answered` } });
  await show({ type: 'flashCards', flashCards: [card('One'), card('Two')] });
  press('Touch the card to turn it over');
  press('Touch the card again to turn it over');
  press('Next card');
  expect([screen.queryByText('Two'), screen.queryByText('Two answered')]).toEqual([expect.anything(), null]);
  press('Next');
  screen.getByText('Two answered');
  expect(onNext).not.toHaveBeenCalled();
  press('Next');
  expect(onNext).toHaveBeenCalledTimes(1);
});

describe('a slideshow', () => {
  // Both slides are the same object with the same picture, so anything keyed by the address would
  // mix them up. Two presses on Next pass the second slide and reach the closing page, so Previous
  // must land on slide 2.
  it('tells slides of one picture apart, and leaves full screen before it hands over', async () => {
    const slide = { icons: [{ type: 'site', url: 'https://media.test/same.png' }] };
    await show({ type: 'slideshow', slideshow: [slide, slide] });
    turnDevice('LANDSCAPE');
    expect([isFullScreen(), screen.queryByText('Name')]).toEqual([true, null]);
    press('Next');
    press('Next');
    press('Previous');
    screen.getByLabelText('Slide 2 of 2');

    press('Next');
    press('Continue');
    // Full screen is over at once, while `onNext` has yet to be called; it follows a moment later,
    // and once.
    expect([isFullScreen(), onNext.mock.calls.length]).toEqual([false, 0]);
    await waitFor(() => expect(onNext).toHaveBeenCalledTimes(1));
  });

  it('without slides is no dead end', async () => {
    await show({ type: 'slideshow' });
    press('Continue');
    expect(onNext).toHaveBeenCalled();
  });
});

// Parentheses mark a locked task. Without a sequence, done tasks move to the end. With one, the
// order stays and a task is locked while the one right before it is open: with only b done, b
// itself is locked because a is open, and c is free because b is done.
it.each([
  [false, 'a', 'b c a'],
  [true, '', 'a (b) (c)'],
  [true, 'a', 'a b (c)'],
  [true, 'b', 'a (b) c'],
])('tasks in sequence: %s, with "%s" done, stand as %s', (previousTaskMustBeDone, done, expected) => {
  const tasks = [...'abc'].map((guid) => ({ guid }));
  const lines = arrangeTasks({ tasks, previousTaskMustBeDone }, { [done]: { guid: done, done: true } });
  expect(lines.map(({ task, isLocked }) => (isLocked ? `(${task.guid})` : task.guid)).join(' ')).toBe(expected);
});

test('a tick that is taken back is the later one, also after a device whose clock is ahead', async () => {
  // One hour ahead of this device, in milliseconds. Stamped with the local time, the new tick
  // would look older than the recorded one and lose to it.
  const clientCheckDate = Date.now() + 3_600_000;
  const tasksTracking = [{ guid: 'badge', done: true, clientCheckDate }];
  const lessonActive = attempt({
    todoListTrackings: [{ _chapterId: 'chapter', _contentPageId: 'page', tasksTracking }],
  });
  const lesson = { _id: lessonActive._lessonId, chapters: [{ _id: 'chapter' }] };
  // The attempt is given to the store as well as to the page, since the press is recorded there
  // and read back below.
  app.store.dispatch(createActiveLesson(lessonActive));
  const todoList = { tasks: [{ guid: 'badge', label: 'Badge' }] };
  await show({ type: 'todo-list', todoList }, { lesson, lessonActive, chapterIdx: 0 });

  fireEvent.press(screen.getByRole('checkbox', { name: 'Badge' }));
  const record = getActiveLesson(app.store.getState(), lesson._id);
  const [tick] = getTodoListTasksTracking(record, 'chapter', 'page', false);
  // One millisecond past the recorded date is enough to be the later one.
  expect(tick).toMatchObject({ done: false, clientCheckDate: clientCheckDate + 1 });
});

describe('an infographic', () => {
  const size = (width: number, height: number) => ({ width, height });

  // Upright, the width is filled and the height may exceed the area: 3000 × 360 / 1000 = 1080.
  // Otherwise the picture fits inside: 640 / 3 is rounded to 213, and a square is held to the
  // height of 360. A large one takes the whole area.
  it.each([
    [size(1000, 3000), size(360, 640), true, false, size(360, 1080)],
    [size(3000, 1000), size(640, 360), false, false, size(640, 213)],
    [size(1000, 1000), size(640, 360), false, false, size(360, 360)],
    [size(3000, 1000), size(1000, 700), false, true, size(1000, 700)],
  ])('of %j in %j (upright %s, large %s) is drawn %j', (image, area, isPortrait, isLarge, expected) =>
    expect(getInfographicSize(image, area, isPortrait, isLarge)).toEqual(expected),
  );

  it('grows around the fingers, and is never dragged past its edge', () => {
    const zoom = new PanZoom();
    // Turning the animated values into JSON and back leaves plain numbers to compare.
    const place = () => JSON.parse(JSON.stringify(zoom.animated));
    const at = (pageX: number, pageY = 100) => ({ pageX, pageY });
    zoom.resize(size(400, 600), size(400, 1200));
    zoom.grab({ x: 0, y: 0 }, [at(150), at(250)]);
    zoom.follow([at(100), at(300)]);
    // The fingers go from 100 to 200 apart, so the scale is 2, around their middle at (200, 100):
    // 200 - 2 × 200 = -200 and 100 - 2 × 100 = -100.
    expect(place()).toEqual({ x: -200, y: -100, scale: 2 });
    // One finger has been lifted. This step gives the drag a new starting point, so the picture
    // doesn't jump.
    zoom.follow([at(100)]);
    zoom.follow([at(900, -5000)]);
    // Dragged far beyond both edges: x stops at 0, and y at 600 - 2 × 1200 = -1800, where the
    // lower edge meets the area.
    expect(place()).toEqual({ x: 0, y: -1800, scale: 2 });
  });

  it('grows where one finger taps twice, and shrinks back', () => {
    const zoom = new PanZoom();
    zoom.resize(size(400, 600), size(400, 1200));
    // One touch from grab to last move. The area starts 50 down the page, so a finger at page
    // height 150 is at 100 within it.
    const touch = (pageX: number, movesTo = pageX) => {
      zoom.grab({ x: 0, y: 50 }, [{ pageX, pageY: 150 }]);
      zoom.follow([{ pageX: movesTo, pageY: 150 }]);
      return JSON.parse(JSON.stringify(zoom.animated));
    };
    // The second tap doubles the scale around (300, 100): 300 - 600 = -300 and 100 - 200 = -100.
    expect([touch(300), touch(300)]).toEqual([expect.anything(), { x: -300, y: -100, scale: 2 }]);
    // Two strokes in a row are no taps.
    expect([touch(300, 200), touch(200, 300)]).toEqual([
      { x: -400, y: -100, scale: 2 },
      { x: -300, y: -100, scale: 2 },
    ]);
    touch(100);
    expect(touch(100)).toEqual({ x: 0, y: 0, scale: 1 });
  });
});

// A picture has no words of its own, so a general one is announced in its place.
describe.each([
  ['a text', { text: 'Copper' }, 'Copper'],
  ['a picture', { images: [{ type: 'site', url: 'https://media.test/copper.png' }] }, 'Picture'],
])('a screen reader hears of %s', (_, backContent, expected) => {
  it('on the back of a flashcard that is turned', async () => {
    await show({ type: 'flashCards', flashCards: [{ backContent }] });
    press('Touch the card to turn it over');
    expect(said()).toEqual([expected]);
  });

  it('on the front of the next flashcard', async () => {
    await show({ type: 'flashCards', flashCards: [{}, { frontContent: backContent }] });
    press('Next card');
    // Drops what the first press, which only turned the empty card, has announced, so that the
    // list below is about the next card alone.
    said();
    press('Next card');
    expect(said()).toEqual([expected]);
  });

  it('under a scratch card that is lifted', async () => {
    await show({ type: 'scratch-card', flashCards: [{ backContent }] });
    fireEvent(screen.getByTestId('scratch-area'), 'layout', { nativeEvent: { layout: { width: 300, height: 300 } } });
    const cover = screen.getByRole('button', { name: 'Scratch the card' });
    // A screen reader can't scratch, so its activate action has to lift the whole cover.
    fireEvent(cover, 'accessibilityAction', { nativeEvent: { actionName: 'activate' } });
    expect(said()).toEqual([expected]);
  });
});

// Half-way down, a stroke 0.2 thick across the full width clears 0.2 × 1, or 20 percent. With the
// last argument true a new stroke begins, and only the spots at both ends count. `start` is used
// twice, so `scratch` must leave its input unchanged.
it('a scratch card counts what a stroke has passed, and not the way between two strokes', () => {
  const start = scratch(UNSCRATCHED, { x: 0, y: 0.5 }, 0.2, true);
  expect(getClearedPercent(scratch(start, { x: 1, y: 0.5 }, 0.2, false))).toBe(20);
  expect(getClearedPercent(scratch(start, { x: 1, y: 0.5 }, 0.2, true))).toBeLessThan(5);
});
