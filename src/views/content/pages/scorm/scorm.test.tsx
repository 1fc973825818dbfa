import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getFullScreenOpen } from '#/models/app-context/screenSelectors';
import type { Notion } from '#/models/chapters/chapter';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { getActiveLesson } from '#/models/progress/selectors';
import { getScormData } from '#/models/progress/trackings';
import { ScormDriver } from '#/models/scorm/ScormDriver';
import { moveAfterFarewells } from '#/navigation/farewells';
import { fileSystem } from '#/platform/storage/fileSystem';
import { createActiveLesson, finishActiveLesson } from '#/services/active-lessons/progressActions';
import { useAppSelector } from '#/store/hooks';
import { attempt } from '#test/fixtures/progress';
import { archives, disk } from '#test/platform/fileSystem';
import { served } from '#test/platform/localServer';
import { openPackagePage } from '#test/platform/packagePage';
import { webViews } from '#test/platform/webView';
import { renderScreen } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import type { InitialData } from './generateApiAsJavascript';
import { getScormPage } from './getScormPage';
import { ScormContentPage } from './ScormContentPage';

const { _lessonId } = attempt();
const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);

afterEach(() => jest.restoreAllMocks());

test.each([
  ['cmi.core.score.raw', '85', { score: { scaled: '85', raw: '85' } }],
  ['cmi.score.raw', '85', { score: { raw: '85' } }],
  ['cmi.score.scaled', '0.85', { score: { scaled: '0.85' } }],
  ['cmi.core.lesson_status', 'passed', { completion: 'passed' }],
  ['cmi.success_status', 'passed', { success: 'passed' }],
  ['cmi.progress_measure', 'abc', { progression: 0 }],
  ['cmi.interactions.0.result', 'correct', { interactions: 'correct' }],
  ['cmi.comments', 'Nice', {}],
])('a write of %s with "%s" is kept as %j', (element, value, expected) => {
  const record = ScormDriver().saveDataValue(attempt(), { _id: 'page' }, element, value);
  const { _chapterId: _, clientUpdateDate: _now, ...tracking } = getScormData(record, { _id: 'page' });
  expect(tracking).toEqual(expected);
});

function openApi(data: InitialData) {
  const html = getScormPage({ entryUrl: '', title: '', data });
  return openPackagePage({ source: { html }, post() {} } as never);
}

test('what a package sets reads back as set, as a text', () => {
  const { API_1484_11: api } = openApi({ suspend_data: 'old' });
  const writes = { 'cmi.suspend_data': '', 'cmi.score.raw': 85, 'cmi.objectives.1.id': 'lamps', 'cmi.exit': 'suspend' };
  expect(api.GetValue('cmi.objectives._count')).toBe('0');
  for (const [name, value] of Object.entries(writes)) api.SetValue(name, value);
  expect([...Object.keys(writes), 'cmi.objectives._count'].map(api.GetValue)).toEqual([
    '',
    '85',
    'lamps',
    'suspend',
    '2',
  ]);
});

test.each([
  [{}, ['ab-initio', 'not attempted', '0']],
  [{ lesson_location: '2', completion_status: 'passed', score: { raw: '85' } }, ['resume', 'passed', '85']],
])('a package of SCORM 1.2 that has left %j finds %j', (data, expected) => {
  const names = ['cmi.core.entry', 'cmi.core.lesson_status', 'cmi.core.score.raw'];
  expect(names.map(openApi(data).API.LMSGetValue)).toEqual(expected);
});

describe('on a phone', () => {
  async function start({ isBroken = false } = {}) {
    const { server, store } = await startSignedInApp();
    store.dispatch(createActiveLesson(attempt()));
    const notion: Notion = {
      _id: 'page',
      type: 'scorm-offline',
      scormContent: { url: `${server.url}/media/packages/ladders.zip`, indexName: 'index.html' },
    };
    const { download } = fileSystem;
    const downloads = jest.spyOn(fileSystem, 'download').mockImplementation((url, path, onProgress) => {
      if (!isBroken) archives.set(path, { entries: ['course/index.html'] });
      return download(url, path, onProgress);
    });
    const triggerLessonFinish = jest.fn();

    function Screen() {
      const lessonActive = useAppSelector((state) => getActiveLesson(state, _lessonId));
      const lesson = { _id: _lessonId, chapters: [notion] };
      return <ScormContentPage {...{ notion, lesson, lessonActive, triggerLessonFinish }} design={DEFAULT_DESIGN} />;
    }
    return { store, downloads, triggerLessonFinish, open: () => renderScreen('Lesson', Screen) };
  }

  async function findApi() {
    await waitFor(() => expect(webViews).toHaveLength(1));
    return openPackagePage(webViews[0]!).API_1484_11;
  }

  it('is downloaded, unpacked and served, and then plays on without a network', async () => {
    const { store, downloads, open } = await start();
    const suspendData = '{ "a": "100% </script>" }';
    open();
    screen.getByText('0%');
    const first = await findApi();
    expect(served.current!.folder).toBe(`/cache/${_lessonId}/page/course`);
    expect(webViews[0]!.source.baseUrl).toBe(`http://localhost:${served.current!.port}`);
    expect([first.GetValue('cmi.entry'), getFullScreenOpen(store.getState())]).toEqual(['ab-initio', true]);
    first.SetValue('cmi.location', '2');
    first.SetValue('cmi.suspend_data', suspendData);
    screen.unmount();
    expect([served.current, getFullScreenOpen(store.getState())]).toEqual([undefined, false]);

    downloads.mockRejectedValue(new Error('No network'));
    open();
    expect(screen.queryByText(/%/)).toBeNull();
    const second = await findApi();
    expect(['cmi.entry', 'cmi.location', 'cmi.suspend_data'].map(second.GetValue)).toEqual([
      'resume',
      '2',
      suspendData,
    ]);
  });

  it('loses no write of a burst that comes between two renders', async () => {
    const { store, open } = await start();
    open();
    const api = await findApi();
    const read = () => getScormData(getActiveLesson(store.getState(), _lessonId), { _id: 'page' });
    const kept = new Set();
    store.subscribe(() => kept.add(read().lesson_location));
    act(() => {
      for (let count = 0; count < 1000; count++) api.SetValue('cmi.location', String(count));
      api.SetValue('cmi.suspend_data', 'last');
    });
    expect([kept.size, read()]).toMatchObject([1000, { lesson_location: '999', suspend_data: 'last' }]);
  });

  it('keeps its files at a cancel, asks again at the next end, and drops them when the learner leaves', async () => {
    const { triggerLessonFinish, open } = await start();
    open();
    const api = await findApi();
    api.SetValue('cmi.completion_status', 'completed');
    api.Terminate();
    press('Cancel');
    await waitFor(() => expect(screen.queryByText('Module validated')).toBeNull());
    expect(disk.size).toBe(2);

    api.Terminate();
    press('Continue');
    expect(triggerLessonFinish).toHaveBeenCalledTimes(1);
    await waitFor(() => expect(disk.size).toBe(0));
  });

  it('comes back, at its bookmark, when the system has ended its page', async () => {
    (await start()).open();
    (await findApi()).SetValue('cmi.location', '2');
    const [view] = webViews;
    view!.end();
    await waitFor(() => expect(webViews[0]).not.toBe(view));
    expect((await findApi()).GetValue('cmi.location')).toBe('2');
  });

  it('comes back, at its bookmark, when a move leads nowhere, and holds up no move when it hangs', async () => {
    (await start()).open();
    const api = await findApi();
    api.SetValue('cmi.location', '2');
    const [view] = webViews;
    const move = jest.fn();
    moveAfterFarewells(move);
    await waitFor(() => expect(webViews[0]).not.toBe(view));
    expect(move).toHaveBeenCalledTimes(1);
    expect((await findApi()).GetValue('cmi.location')).toBe('2');

    webViews[0]!.onScript = undefined;
    moveAfterFarewells(move);
    await waitFor(() => expect(move).toHaveBeenCalledTimes(2));
  });

  it('leaves the result of a lesson that was finished elsewhere meanwhile, or is opened again', async () => {
    const { store, open } = await start();
    const read = () => getActiveLesson(store.getState(), _lessonId)!;
    open();
    const first = await findApi();
    act(() => {
      first.SetValue('cmi.success_status', 'passed');
      store.dispatch(finishActiveLesson({ activeLesson: read(), lesson: { _id: _lessonId } }));
    });
    const finished = read();
    expect(finished).toMatchObject({ achieved: 100, scormTrackings: [{ success: 'passed' }] });
    act(() => first.SetValue('cmi.success_status', 'failed'));
    expect(read()).toBe(finished);
    screen.unmount();

    open();
    const second = await findApi();
    expect(second.GetValue('cmi.success_status')).toBe('passed');
    act(() => second.SetValue('cmi.success_status', 'failed'));
    expect(read()).toBe(finished);
    // For this visit it counts, also when the package is loaded once more.
    const [view] = webViews;
    moveAfterFarewells(() => {});
    await waitFor(() => expect(webViews[0]).not.toBe(view));
    expect((await findApi()).GetValue('cmi.success_status')).toBe('failed');
  });

  it('is unpacked again when the system has emptied the cache', async () => {
    const { downloads, open } = await start();
    open();
    await findApi();
    screen.unmount();
    disk.delete(`/cache/${_lessonId}/page/course/index.html`);

    open();
    await screen.findByText('100%');
    await findApi();
    expect([disk.size, downloads.mock.calls.length]).toEqual([2, 1]);
  });

  it('shows a PDF over the package, and starts its server anew when the page fails', async () => {
    (await start()).open();
    await findApi();
    const [view] = webViews;
    expect(view!.navigate(`${view!.source.baseUrl}/guide.pdf`)).toBe(false);
    await act(async () => {});
    press('Close');
    expect(webViews).toEqual([view]);

    view!.fail();
    await findApi();
    expect(webViews[0]).not.toBe(view);
  });

  it('says so when the zip is broken, and does not keep it', async () => {
    (await start({ isBroken: true })).open();
    await screen.findByRole('button', { name: 'Retry' });
    expect([webViews, [...disk]]).toEqual([[], []]);
  });
});
