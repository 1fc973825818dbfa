/*
 * Plays two learning packages in the real app, leaves each in three ways, and checks that no saved
 * word is lost. One package writes through the `API_1484_11` object as it goes, the other through
 * `API` when its page unloads. Each visit must find what the earlier ones left and adds its own
 * mark, so a loss on any way out shows at once in the stored progress and again at the next
 * opening.
 */
import { act, screen } from '@testing-library/react-native';
import { getChapter } from '#/models/lessons/lessonChapters';
import { getActiveLesson } from '#/models/progress/selectors';
import { getScormData } from '#/models/progress/trackings';
import { goToDrawerRankings, goToHome } from '#/navigation/actions/drawer';
import { goToLessonContentDeep } from '#/navigation/actions/lesson';
import { getCurrentRouteName } from '#/navigation/navigationService';
import { fileSystem } from '#/platform/storage/fileSystem';
import { getCurrentState, getDispatch } from '#/store/store';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { archives } from '#test/platform/fileSystem';
import { openPackagePage, type PackagePage } from '#test/platform/packagePage';
import { webViews } from '#test/platform/webView';
import { startServer } from '#test/testApp';
import { eventually, openApp, pressBackButton } from './device';
import { logIn, openStartPage, press } from './learner';

const PACKAGES = [
  {
    chapterIndex: 0,
    // Its pages add to what they find, each in its turn.
    play({ API_1484_11: api }: PackagePage, visit: string) {
      // Reads back what it has just written before adding to it, so a stale answer from `GetValue`
      // would lose a page.
      for (const page of ['lamps', 'shelves', 'door']) {
        api.SetValue('cmi.location', page);
        api.SetValue('cmi.suspend_data', `${api.GetValue('cmi.suspend_data')} ${page}-${visit}`);
      }
    },
    // `GetValue` is handed over bare, so it has to work without its object as `this`.
    read: ({ API_1484_11: api }: PackagePage) => ['cmi.location', 'cmi.suspend_data'].map(api.GetValue),
    bookmark: 'door',
    // What one visit appends, leading space included: after "menu" the data is " lamps-menu
    // shelves-menu door-menu", and "back" adds three more words behind it.
    added: (visit: string) => ` lamps-${visit} shelves-${visit} door-${visit}`,
  },
  {
    chapterIndex: 1,
    // It saves only at its end.
    play(page: PackagePage, visit: string) {
      const { API: api } = page;
      const data = api.LMSGetValue('cmi.suspend_data');
      // `data` was read at the start of the visit, but nothing is written until the page unloads:
      // the way out must let this handler run and still take its values.
      page.onUnload = () => {
        api.LMSSetValue('cmi.core.lesson_location', 'till');
        api.LMSSetValue('cmi.suspend_data', `${data} ${visit}`);
        api.LMSSetValue('cmi.core.lesson_status', 'passed');
        api.LMSFinish();
      };
    },
    read: ({ API: api }: PackagePage) => ['cmi.core.lesson_location', 'cmi.suspend_data'].map(api.LMSGetValue),
    bookmark: 'till',
    added: (visit: string) => ` ${visit}`,
  },
];

const goToMenuEntry = async () => act(() => getDispatch()(goToDrawerRankings()));

/**
 * The order matters: `data` grows along it. "Quit" is pressed twice, the second press waiting
 * until a usable button of that name is found.
 */
const WAYS_OUT = [
  ['menu', goToMenuEntry],
  ['back', async () => pressBackButton()],
  ['quit', () => press('Quit').then(() => press('Quit'))],
] as const;

test('a package is left by the menu, by the back button and by "Quit", and keeps all that it had to say', async () => {
  const server = await startServer({ lessonCount: 24 });
  const lesson = lessons(server.db).get(lessonIdOf('shopDay'))!;
  // Taken before the spy replaces it; read inside the mock, it would be the mock itself and call
  // itself without end.
  const { download } = fileSystem;
  jest.spyOn(fileSystem, 'download').mockImplementation((url, path, onProgress) => {
    // The archive's content has to be known under this path before the real download goes on to
    // use it.
    archives.set(path, { entries: ['index.html'] });
    return download(url, path, onProgress);
  });
  openApp(server);
  await logIn();
  await openStartPage(lesson);
  await press('Start');
  await eventually(() => expect(getCurrentRouteName()).toBe('LessonSummary'));

  for (const { chapterIndex, play, read, bookmark, added } of PACKAGES) {
    // Read anew each time, since every visit changes the progress that the next opening starts
    // from.
    const record = () => getActiveLesson(getCurrentState(), lesson._id);
    const lessonNavigationParams = { lessonId: lesson._id };
    const openChapter = () =>
      goToLessonContentDeep({ lesson, lessonActive: record(), chapterIndex, lessonNavigationParams });
    // Each package starts empty and gathers over its own three visits.
    let data = '';
    for (const [name, leave] of WAYS_OUT) {
      act(() => getDispatch()(openChapter()));
      // With no web view yet, the `expect` throws and `eventually` looks again; otherwise the
      // first one is the package's.
      const page = openPackagePage(await eventually(() => webViews[0] ?? expect(webViews).not.toEqual([])!));
      // On the first visit `data` is empty, so `data && bookmark` is empty too; later it gives the
      // bookmark. The name only tells which visit failed.
      expect([name, ...read(page)]).toEqual([name, data && bookmark, data]);

      act(() => play(page, name));
      await leave();
      await eventually(() => expect(getCurrentRouteName()).not.toBe('LessonContent'));
      data += added(name);
      expect(getScormData(record(), getChapter(lesson, chapterIndex))).toMatchObject({ suspend_data: data });
      expect(screen.queryByText(/^Module/)).toBeNull();
      // The old view must be gone, or the next visit would take it for its own as `webViews[0]`.
      await eventually(() => expect(webViews).toEqual([]));
      // The menu led to the rankings, so the next visit is started from home again.
      if (name === 'menu') act(() => getDispatch()(goToHome()));
    }
  }
});
