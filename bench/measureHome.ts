/*
 * Times a home filled with many lessons and tracks, then the typing and filtering that find a
 * lesson in it. The home is opened three times for a median, after which a single page does the
 * searches, the filters and the scroll in that order. An observer installed in that page keeps the
 * longest input duration on window, and the timer resets and reads that one number, so inputs must
 * be timed one after another.
 */
import type { Browser, Locator, Page } from '@playwright/test';
import type { Figure } from './figure';
import { median, repeatedly } from './figure';
import { openHome } from './measureLesson';
import { LESSON_COUNT, withPage, withServer } from './stage';

/** With the three that are written, as many as the app asks for. */
const GENERATED_TRACKS = 197;

/** The home with every widget, and the ways to find a lesson, in a large organisation. */
export const measureHome = (browser: Browser) =>
  withServer(
    { build: 'app', lessonCount: LESSON_COUNT, generatedTrackCount: GENERATED_TRACKS },
    async (server): Promise<Figure[]> => {
      const homes = await repeatedly(3, () => withPage(browser, server, (page) => openHome(page, server)));
      const { quick, screen, filters, elements } = await withPage(browser, server, async (page) => {
        await openHome(page, server);
        // The observer lives in the current document, so a full page load after this would drop
        // it.
        await watchInput(page);
        return { ...(await timeLetters(page)), ...(await filterAndScroll(page)) };
      });
      // A time of 16 means 16 ms or less. Times of 16, 24 and 40 give a value of 24 and a detail
      // of 40.
      const inputFigure = (name: string, times: number[]): Figure => ({
        name,
        value: median(times),
        goal: 100,
        unit: 'ms',
        detail: `the slowest of ${times.length}: ${Math.max(...times)} ms`,
      });
      return [
        {
          name: 'a drawn home with every widget and 200 tracks',
          value: median(homes.map(({ sinceLastAnswer }) => sinceLastAnswer)),
          goal: 1000,
          unit: 'ms',
        },
        inputFigure('a letter to the results of the quick search', quick),
        inputFigure('a letter to the results of the search screen', screen),
        inputFigure('a filter to its list', filters),
        {
          name: 'the elements of a list at its end, against those at its top',
          value: elements.end / elements.top,
          goal: 2,
          unit: '×',
          detail: `${elements.end} against ${elements.top}`,
        },
      ];
    },
  );

const button = (within: Page | Locator, name: string | RegExp) => within.getByRole('button', { name }).first();

async function timeLetters(page: Page) {
  const type = async (keys: readonly string[]) => {
    const times = [];
    // Each key waits for the one before, because all timings share window.tapMs.
    for (const key of keys) times.push(await timeInput(page, () => page.keyboard.press(key)));
    return times;
  };
  await button(page, 'Search').click();
  await page.waitForTimeout(1000);
  const quick = await type([...'planning']);

  await page.keyboard.press('Enter');
  // Filling with nothing also focuses the field, so the keys pressed next land in it and the first
  // starts from an empty query.
  await page.getByRole('searchbox').fill('');
  await page.waitForTimeout(1000);
  const screen = await type([...'measurin']);
  await page.goBack();
  return { quick, screen };
}

async function filterAndScroll(page: Page) {
  await button(page, 'Best score').click();
  await button(page, 'Filters').click();
  const filters = [];
  // Each pattern finds both the row's button and the dialog it opens. The anchor keeps Categories
  // from matching the Subcategories row.
  for (const [row, option] of [
    [/^Sort/, 'Most viewed'],
    [/^Categories/, 'Customers'],
    [/^Subcategories/, 'Complaints'],
    [/^Categories/, 'Safety'],
    [/^Sort/, 'Top rated'],
    [/^Categories/, /^All categories/],
  ] as const) {
    await button(page, row).click();
    // Lets the dialog's opening finish first, so that only the click on the option is timed.
    await page.waitForTimeout(500);
    filters.push(await timeInput(page, () => button(page.getByRole('dialog', { name: row }), option).click()));
  }
  await button(page, 'Apply').click();
  return { filters, elements: await countElements(page, button(page, /\d\/5/)) };
}

/** Of the list that holds `row`: at its top, and once it has been scrolled to its end. */
async function countElements(page: Page, row: Locator) {
  const list = await row.evaluateHandle((element) => {
    // The first climb stops at content at least two windows tall, the second at a box that itself
    // fits the window. With a window of 720, a wrapper 9000 tall ends the first, and its scrolling
    // parent 600 tall ends the second.
    let box: Element = element;
    while (box.parentElement && box.scrollHeight < 2 * innerHeight) box = box.parentElement;
    while (box.parentElement && box.clientHeight > innerHeight) box = box.parentElement;
    return box;
  });
  const count = async () => {
    await page.waitForTimeout(2000);
    return list.evaluate((box) => box.querySelectorAll('*').length);
  };
  const top = await count();
  // The browser limits scrollTop to what can be scrolled: content of 5000 in a box of 700 reads
  // back 4300, and a box that cannot move reads 0.
  const offset = await list.evaluate((box) => {
    box.scrollTop = box.scrollHeight;
    return box.scrollTop;
  });
  // Without a scroll both counts would see the same elements, and a ratio near 1 would pass for a
  // good result.
  if (offset === 0) throw new Error('The list did not scroll');
  return { top, end: await count() };
}

const watchInput = (page: Page) =>
  page.evaluate(() => {
    new PerformanceObserver((events) => {
      for (const { name, duration } of events.getEntries()) {
        if (/^(keydown|keypress|input|pointerup|click)$/.test(name)) window.tapMs = Math.max(window.tapMs, duration);
      }
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
  });

/** From the key or the finger to the frame that shows its effect. The browser reports nothing below 16 ms. */
async function timeInput(page: Page, input: () => Promise<void>) {
  // Starts from the floor, so an input too quick to be reported reads 16 and not the time of the
  // one before.
  await page.evaluate(() => {
    window.tapMs = 16;
  });
  await input();
  await page.waitForTimeout(500);
  return page.evaluate(() => window.tapMs);
}
