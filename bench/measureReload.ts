import type { Browser, Page } from '@playwright/test';
import { fetchWhileOpening, recordReads } from './bareAnswers';
import { type Figure, median, repeatedly } from './figure';
import { openHome } from './measureLesson';
import { openUntilTyping } from './measureStart';
import { LESSON_COUNT, withPage, withServer } from './stage';

declare global {
  interface Window {
    /** When the first frame was drawn that shows the page of the lesson that was tapped. */
    lessonShown: Promise<number>;
  }
}

const RELOADS = 7;

/**
 * From a reload while signed in to the page of a lesson, whose card is tapped as soon as the home shows it. Against a
 * reload of the bare page that also fetches and parses what the app had read by then. Both have their scripts in the
 * browser's cache, and neither is slowed.
 */
export async function measureReload(browser: Browser): Promise<Figure[]> {
  let neededReads: readonly string[] = [];
  const appTimes = await withServer({ build: 'app', lessonCount: LESSON_COUNT }, (app) =>
    withPage(browser, app, async (page) => {
      await openHome(page, app);
      await page.addInitScript(tapFirstLesson);
      const reads = recordReads(page);
      return repeatedly(RELOADS, async () => {
        reads.clear();
        await page.goto('/logged/home', { waitUntil: 'commit' });
        const ms = await page.evaluate(() => window.lessonShown);
        const answered = await readsUntil(page, ms);
        neededReads = [...reads].filter((path) => answered.includes(path));
        // The full load ends, and is saved.
        await page.waitForTimeout(3000);
        return ms;
      });
    }),
  );
  const bareTimes = await withServer({ build: 'bench-bare', lessonCount: LESSON_COUNT }, (bare) =>
    withPage(browser, bare, async (page) => {
      await openUntilTyping(page);
      await fetchWhileOpening(page, bare, neededReads);
      return repeatedly(RELOADS, async () => {
        const { ms } = await openUntilTyping(page);
        return Math.max(ms, await page.evaluate(() => window.answersParsed));
      });
    }),
  );

  const [app, bare] = [median(appTimes), median(bareTimes)];
  return [
    {
      name: 'a reload while signed in to a home that takes a tap, against a bare page that reads the same',
      value: app / bare,
      goal: 1.5,
      unit: '×',
      detail: `${Math.round(app)} ms against ${Math.round(bare)} ms`,
    },
  ];
}

const readsUntil = (page: Page, ms: number) =>
  page.evaluate(
    (end) =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ responseEnd }) => responseEnd <= end)
        .map(({ name }) => name.slice(location.origin.length)),
    ms,
  );

function tapFirstLesson() {
  window.lessonShown = new Promise((resolve) => {
    let isTapped = false;
    const look = () => {
      if (location.pathname.endsWith('/start')) return setTimeout(() => resolve(performance.now()));
      // Of a lesson of the organisation's own. A partner's are on the home long before.
      const card = document.querySelector<HTMLElement>('img[src*="/media/lessons/listening"]');
      if (card && !isTapped) {
        card.click();
        isTapped = true;
      }
      return requestAnimationFrame(look);
    };
    look();
  });
}
