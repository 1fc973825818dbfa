/*
 * Measures the app in three steps on one server: the home's first drawing against a bare page, the
 * taps within lessons, and the heap over twenty lessons. Lessons are opened by changing the
 * address in place, so the page's watchers and its heap last from one lesson to the next. The
 * opening of the home is shared with other measurements: it collects drawing times on window from
 * before the app starts, waits for quiet, and turns them into two durations.
 */
import type { Browser, CDPSession, Page } from '@playwright/test';
import type { Lesson } from '#/models/lessons/lesson';
import { issueToken } from '#dev-server/kit/tokens';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import {
  attemptsAt,
  button,
  click,
  leaveFinishPage,
  type Press,
  playLesson,
  seededLesson,
} from '../e2e/support/lesson';
import { fetchWhileOpening, recordReads } from './bareAnswers';
import { type Figure, median, repeatedly } from './figure';
import { LESSON_COUNT, withPage, withServer } from './stage';
import { tapFigure, timeTap, watchTaps } from './taps';

declare global {
  // Set up afresh in each document by the script that openHome adds, in milliseconds on the clock
  // of performance.now().
  interface Window {
    /** When a lesson's card was first drawn, and when the page was last too busy to draw. */
    drawing: { firstCard?: number; busyUntil: number };
  }
}

/** The real app, with a large organisation in its store. */
export const measureLesson = (browser: Browser) =>
  withServer({ build: 'app', lessonCount: LESSON_COUNT }, async (server): Promise<Figure[]> => {
    const home = await compareHome(browser, server);
    // Both lists are taken before any lesson is played, since a lesson with attempts no longer
    // counts as playable and would shift the slices. They do not overlap: four for the taps, the
    // next twenty for the heap.
    const [forTaps, forHeap] = [playableLessons(server).slice(0, 4), playableLessons(server).slice(4, 24)];
    const taps = await withPage(browser, server, (page) => timeTaps(page, server, forTaps));
    const heap = await withPage(browser, server, (page) => weighHeap(page, server, forHeap));

    return [
      {
        name: 'the first request to a home drawn after the full load, against a bare page that reads the same',
        value: home.app / home.bare,
        goal: 1.5,
        unit: '×',
        detail: `${Math.round(home.app)} ms against ${Math.round(home.bare)} ms`,
      },
      tapFigure('a choice', taps.choice),
      tapFigure('Next', taps.next),
      {
        name: 'the heap after twenty lessons, against that after the first',
        value: heap.last / heap.first,
        goal: 1.2,
        unit: '×',
        detail: `${Math.round(heap.last / 1e6)} MB against ${Math.round(heap.first / 1e6)} MB`,
      },
    ];
  });

/** Generated lessons of one chapter that nothing locks and that the demo learner has not begun. */
export const playableLessons = (server: DevServer) =>
  Array.from({ length: 60 }, (_, n) => seededLesson(server, `generated:${6 * n + 6}`)).filter(
    (lesson) =>
      lesson.private &&
      !(lesson.activationCondition || lesson.visibilityCondition || lesson.barcodes || lesson.onlyAvailableInTracks) &&
      attemptsAt(server, lesson).length === 0,
  );

/** The bare page only fetches and parses what the app had read by the end of its full load. */
async function compareHome(browser: Browser, server: DevServer) {
  let reads: ReadonlySet<string> = new Set();
  // App and bare page take turns, so a machine that slows down for a while weighs on both.
  const runs = await repeatedly(5, async () => {
    const app = await withPage(browser, server, (page) => {
      // Recording starts before the home opens, or its first requests would be missing from what
      // the bare page reads.
      reads = recordReads(page);
      return openHome(page, server);
    });
    const bare = await withPage(browser, server, async (page) => {
      await fetchWhileOpening(page, server, reads);
      await page.goto('/media/avatars', { waitUntil: 'commit' });
      return page.evaluate(() => window.answersParsed);
    });
    return { app: app.sinceFirstRequest, bare };
  });
  return { app: median(runs.map(({ app }) => app)), bare: median(runs.map(({ bare }) => bare)) };
}

/** The home counts as drawn once it shows a lesson and the page has stopped being busy. */
export async function openHome(page: Page, { db }: DevServer) {
  await page.addInitScript(() => {
    window.drawing = { busyUntil: 0 };
    // By default the browser keeps 250 entries and drops the rest, which could lose the requests
    // that end the full load.
    performance.setResourceTimingBufferSize(2000);
    new PerformanceObserver((tasks) => {
      for (const { startTime, duration } of tasks.getEntries()) window.drawing.busyUntil = startTime + duration;
    }).observe({ type: 'longtask' });
    // Looks once a frame until a lesson's picture is in the document, then stops, so firstCard is
    // set once.
    const look = () => {
      if (document.querySelector('img[src*="/media/lessons/"]')) window.drawing.firstCard = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  });
  await page.goto(`/logged/home?token=${issueToken(db, DEMO_USER_ID)}`);
  // Asks for two seconds without a long task. With a card at 900 and a long task ending at 1400,
  // the wait lasts until 3400, and a later long task moves that on.
  await page.waitForFunction(() => {
    const { firstCard, busyUntil } = window.drawing;
    return firstCard && performance.now() > Math.max(firstCard, busyUntil) + 2000;
  });
  return page.evaluate(() => {
    // The pages of lessons follow one another, so the last of them is the full load's last request.
    const requests = performance.getEntriesByType('resource').filter(({ name }) => name.includes('/api/'));
    // Cuts off requests made after the last page of lessons. With no such page the list is empty,
    // lastAnswer is -Infinity and sinceLastAnswer becomes Infinity.
    const answers = requests.slice(0, requests.findLastIndex(({ name }) => name.includes('/lessons/private')) + 1);
    const lastAnswer = Math.max(...answers.map(({ startTime, duration }) => startTime + duration));
    // Taking the latest of the three keeps sinceLastAnswer from going below 0. With a first
    // request at 200, a card at 900, a last answer at 1250 and a long task ending at 1400, drawn
    // is 1400 and the results are 1200 and 150.
    const drawn = Math.max(window.drawing.firstCard ?? 0, window.drawing.busyUntil, lastAnswer);
    return { sinceFirstRequest: drawn - (requests[0]?.startTime ?? 0), sinceLastAnswer: drawn - lastAnswer };
  });
}

async function timeTaps(page: Page, server: DevServer, lessons: readonly Lesson[]) {
  await openHome(page, server);
  await watchTaps(page);

  const taps = { choice: [] as number[], next: [] as number[] };
  const press: Press = async (control) => {
    // Read before the click, which may take the control off the page.
    const label = await control.innerText();
    const time = await timeTap(page, () => control.click());
    // A control with another label is still pressed, but its time is dropped.
    const times = { One: taps.choice, True: taps.choice, Next: taps.next, Continue: taps.next }[label.trim()];
    times?.push(time);
  };
  for (const lesson of lessons) await play(page, lesson, press);
  return taps;
}

async function weighHeap(page: Page, server: DevServer, lessons: readonly Lesson[]) {
  await openHome(page, server);
  // Twenty lessons are worth a new avatar level.
  const newLevel = page.getByRole('dialog');
  // The dialog may open at any point of a lesson and cover the next control. Playwright calls this
  // handler when it shows up in the way of an action.
  await page.addLocatorHandler(newLevel, () => page.keyboard.press('Escape'));
  const browser = await connect(page);
  const sizes: number[] = [];
  for (const lesson of lessons) {
    await play(page, lesson, click);
    // Collecting first leaves only what the page still holds on to, so the sizes can be compared.
    await browser.send('HeapProfiler.collectGarbage');
    sizes.push((await browser.send('Runtime.getHeapUsage')).usedSize);
  }
  // With fewer than twenty lessons the last size is NaN, so a shorter run cannot yield a ratio
  // that looks valid.
  return { first: sizes[0] ?? Number.NaN, last: sizes[19] ?? Number.NaN };
}

async function play(page: Page, lesson: Lesson, press: Press) {
  await openLesson(page, lesson);
  await playLesson(page, lesson, { press });
  await leaveFinishPage(page);
}

/**
 * Waits for the address of the lesson itself, so a caller can use its controls at once.
 */
export async function openLesson(page: Page, lesson: Lesson, press = click) {
  await openStartPage(page, lesson);
  await press(button(page, 'Start'));
  await page.waitForURL(/\/capsule\//);
}

/** Follows the lesson's link without loading the page again. */
export async function openStartPage(page: Page, lesson: Lesson) {
  // pushState alone fires no event, so popstate is dispatched by hand to make the app read the new
  // address. A real navigation would empty the heap and drop the watchers.
  await page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, `/logged/home/start?lessonId=${lesson._id}`);
  await page.getByRole('heading', { name: lesson.title }).waitFor();
}

/**
 * Playwright offers these sessions in Chromium only.
 */
const connect = (page: Page): Promise<CDPSession> => page.context().newCDPSession(page);
