import type { Browser, Page } from '@playwright/test';
import type { Lesson } from '#/models/lessons/lesson';
import type { DevServer } from '#dev-server/startDevServer';
import { type Press, playLesson } from '../e2e/support/lesson';
import { menu, openMenu } from '../e2e/support/menu';
import { type Figure, median } from './figure';
import { openHome, openLesson, playableLessons } from './measureLesson';
import { LESSON_COUNT, withPage, withServer } from './stage';

declare global {
  interface Window {
    waits: {
      pressedAt: number;
      /** When the first frame after the press that shows another step was drawn. */
      drawnAt?: number;
      longestBlock: number;
    };
  }
}

/** What a learner waits for, with a large organisation in the store. */
export const measureWaits = (browser: Browser) =>
  withServer({ build: 'app', lessonCount: LESSON_COUNT }, async (server): Promise<Figure[]> => {
    const [whole, ...timed] = playableLessons(server).slice(0, 4);
    if (!whole) throw new Error('No lesson can be played');
    // Each on a fresh page: the first lesson after a start is the slowest.
    const steps: number[] = [];
    for (const lesson of timed) {
      const times = await withPage(browser, server, async (page) => {
        await openHome(page, server);
        await watch(page);
        await slowDown(page);
        await openLesson(page, lesson);
        return timeSteps(page, lesson);
      });
      steps.push(...times);
    }
    const block = await withPage(browser, server, async (page) => {
      await openHome(page, server);
      await openLesson(page, whole, async (start) => {
        await page.waitForTimeout(1500);
        await watch(page);
        await start.click();
      });
      await playLesson(page, whole, { press: unhurried });
      return page.evaluate(() => window.waits.longestBlock);
    });
    const entries = await withPage(browser, server, (page) => timeMenu(page, server));
    const slowest = entries.reduce((a, b) => (b.ms > a.ms ? b : a));

    return [
      {
        name: 'a tap on Next to the next step drawn, slowed four times',
        value: median(steps),
        goal: 200,
        unit: 'ms',
        detail: steps.map(Math.round).join(', '),
      },
      {
        name: 'the longest block through a whole lesson, saving included',
        value: block,
        goal: 50,
        unit: 'ms',
        detail: 'the browser tells of none under 50 ms',
      },
      {
        name: 'a tap in the menu to its page drawn, slowed four times',
        value: slowest.ms,
        goal: 500,
        unit: 'ms',
        detail: entries.map(({ name, ms }) => `${name} ${Math.round(ms)}`).join(', '),
      },
    ];
  });

const slowDown = async (page: Page) =>
  (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });

/** A learner reads before going on, so the app has settled. */
const unhurried: Press = async (control) => {
  await control.page().waitForTimeout(1500);
  await control.click();
};

/** A step is told by its address, its question and its title. */
const watch = (page: Page) =>
  page.evaluate(() => {
    // The neighbours of a step are drawn before it is their turn, and can't be reached until then.
    const stepShown = () =>
      [...document.querySelectorAll('h1, [role=group][aria-label]')]
        .filter((element) => !element.closest('[inert], [aria-hidden=true]'))
        .reduce((texts, element) => texts + element.textContent, location.pathname);
    window.waits = { pressedAt: 0, longestBlock: 0 };
    addEventListener(
      'pointerup',
      ({ timeStamp }) => {
        const before = stepShown();
        window.waits = { ...window.waits, pressedAt: timeStamp, drawnAt: undefined };
        const look = () => {
          if (stepShown() === before) requestAnimationFrame(look);
          else setTimeout(() => (window.waits.drawnAt = performance.now()));
        };
        requestAnimationFrame(look);
      },
      true,
    );
    new PerformanceObserver((tasks) => {
      for (const { duration } of tasks.getEntries())
        window.waits.longestBlock = Math.max(window.waits.longestBlock, duration);
    }).observe({ type: 'longtask' });
  });

async function timeTap(page: Page, tap: () => Promise<void>) {
  await page.waitForTimeout(1500);
  await tap();
  const wait = await page.waitForFunction(() => window.waits.drawnAt && window.waits.drawnAt - window.waits.pressedAt);
  return Number(await wait.jsonValue());
}

async function timeSteps(page: Page, lesson: Lesson) {
  const times: number[] = [];
  await playLesson(page, lesson, {
    press: async (control) => {
      const isWayOn = /^(Next|Continue)$/.test((await control.innerText()).trim());
      if (isWayOn) times.push(await timeTap(page, () => control.click()));
      else await unhurried(control);
    },
  });
  return times;
}

/** The page that it starts from, the menu's own head, and a mail. */
const OTHER_BUTTONS = ['Home', 'See profile', 'Support request'];

async function timeMenu(page: Page, server: DevServer) {
  await openHome(page, server);
  await watch(page);
  await slowDown(page);
  await openMenu(page);
  const names = (await menu(page).getByRole('button').allInnerTexts()).map((name) => name.split('\n')[0]?.trim());
  await page.keyboard.press('Escape');
  const entries = [];
  for (const name of names.filter((entry) => entry && !OTHER_BUTTONS.includes(entry))) {
    await openMenu(page);
    const entry = menu(page).getByRole('button', { name });
    entries.push({ name, ms: await timeTap(page, () => entry.click()) });
  }
  return entries;
}
