import type { Browser, Page } from '@playwright/test';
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
 * reload of the bare page, until its text field is there. Both have their scripts in the browser's cache, and neither
 * is slowed. A browser keeps no lessons, and the home waits for the first answer that brings some.
 */
export async function measureReload(browser: Browser): Promise<Figure[]> {
  const appTimes = await withServer({ build: 'web', lessonCount: LESSON_COUNT }, (app) =>
    withPage(browser, app, async (page) => {
      await openHome(page, app);
      await page.addInitScript(tapFirstLesson);
      return repeatedly(RELOADS, () => reloadHome(page));
    }),
  );
  const bareTimes = await withServer({ build: 'bench-bare' }, (bare) =>
    withPage(browser, bare, async (page) => {
      await openUntilTyping(page);
      return repeatedly(RELOADS, async () => (await openUntilTyping(page)).ms);
    }),
  );

  const [app, bare] = [median(appTimes), median(bareTimes)];
  return [
    {
      name: 'a reload while signed in to a home that takes a tap, against a bare page',
      value: app / bare,
      goal: 3,
      unit: '×',
      detail: `${Math.round(app)} ms against ${Math.round(bare)} ms`,
    },
  ];
}

async function reloadHome(page: Page) {
  await page.goto('/logged/home', { waitUntil: 'commit' });
  const ms = await page.evaluate(() => window.lessonShown);
  // The full load ends, and is saved.
  await page.waitForTimeout(3000);
  return ms;
}

function tapFirstLesson() {
  window.lessonShown = new Promise((resolve) => {
    let isTapped = false;
    const look = () => {
      if (location.pathname.endsWith('/start')) return setTimeout(() => resolve(performance.now()));
      const card = document.querySelector<HTMLElement>('img[src*="/media/lessons/"]');
      if (card && !isTapped) {
        card.click();
        isTapped = true;
      }
      return requestAnimationFrame(look);
    };
    look();
  });
}
