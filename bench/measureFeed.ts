import type { Browser, Page } from '@playwright/test';
import { DISCUSSION_NAMESPACE } from '#/models/discussions/rooms';
import { seedId } from '#dev-server/kit/ids';
import { daysAgo } from '#dev-server/kit/time';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { discussions } from '#dev-server/seed/discussions';
import { feedActions } from '#dev-server/seed/feed';
import { COLLEAGUE_IDS } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { openAs } from '../e2e/support/home';
import { type Figure, median, repeatedly } from './figure';
import { withPage, withServer } from './stage';
import { timeTap, watchTaps } from './taps';

const ACTION_COUNT = 2000;
const COMMENT_COUNT = 1000;
const LESSON_ID = lessonIdOf('fire');

export const measureDiscussions = (browser: Browser) =>
  withServer({ build: 'app' }, async (server): Promise<Figure[]> => {
    seedComments(server);
    const runs = await repeatedly(3, () => withPage(browser, server, (page) => timeDiscussion(page, server)));
    const letters = runs.flatMap((run) => run.letters);
    return [
      {
        name: 'a discussion of 1,000 comments opens, slowed four times',
        value: median(runs.map(({ opening }) => opening)),
        goal: 1000,
        unit: 'ms',
      },
      {
        name: 'a letter typed under them shows, slowed four times',
        value: median(letters),
        goal: 50,
        unit: 'ms',
        detail: `the slowest of ${letters.length}: ${Math.max(...letters)} ms`,
      },
    ];
  });

export const measureFeed = (browser: Browser) =>
  withServer({ build: 'app' }, (server) =>
    withPage(browser, server, async (page): Promise<Figure[]> => {
      seedActions(server);
      await openAs(page, server, '/logged/home/flux');
      await page.getByRole('article').first().waitFor();
      const top = await weigh(page, server);

      const last = page.getByText('The very first');
      await page.mouse.move(200, 500);
      while ((await last.count()) === 0) {
        await page.mouse.wheel(0, 5000);
        await page.waitForTimeout(100);
      }
      await last.scrollIntoViewIfNeeded();
      const end = await weigh(page, server);

      return (['elements', 'rooms'] as const).map((what) => ({
        name: `the ${what} at the end of a feed of 2,000 actions, against those at its top`,
        value: end[what] / top[what],
        goal: 2,
        unit: '×',
        detail: `${end[what]} against ${top[what]}`,
      }));
    }),
  );

/** Discussions of four answers each. */
function seedComments({ db }: DevServer) {
  const post = (number: number) => ({
    _id: seedId(`bench-post:${number}`),
    _userId: COLLEAGUE_IDS[number % COLLEAGUE_IDS.length] ?? '',
    creationDate: daysAgo((COMMENT_COUNT - number) / 100),
  });
  const text = (number: number) => `Comment ${number}: the assembly point has moved to the **north** car park.`;
  for (let first = 0; first < COMMENT_COUNT; first += 5) {
    const comments = [1, 2, 3, 4].map((n) => ({ ...post(first + n), type: 'comment' as const, body: text(first + n) }));
    discussions(db).set(post(first)._id, { ...post(first), _lessonId: LESSON_ID, title: text(first), comments });
  }
}

async function timeDiscussion(page: Page, server: DevServer) {
  await openAs(page, server, '/logged/home');
  await page.getByRole('tab').first().waitFor();
  await page.goto(`/logged/home/start?lessonId=${LESSON_ID}`);
  const link = page.getByRole('button', { name: /comment/i });
  await link.waitFor();
  await page.waitForTimeout(3000);
  await watchTaps(page, /^(keydown|keypress|input)$/);

  const opening = await link.evaluate(
    (button: HTMLElement) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        const look = () => {
          if (document.body.textContent?.includes('Comment 0:')) setTimeout(() => resolve(performance.now() - start));
          else requestAnimationFrame(look);
        };
        button.click();
        requestAnimationFrame(look);
      }),
  );

  await page.getByRole('textbox').click();
  return { opening, letters: await repeatedly(4, () => timeTap(page, () => page.keyboard.press('a'))) };
}

/** Every card is as large as the next, and has a room. */
function seedActions({ db }: DevServer) {
  const actions = feedActions(db);
  const dated = (age: number) => ({ _id: String(9999 - age).padStart(24, '0'), createdAt: daysAgo(age / 10) });
  actions.length = 0;
  for (let age = 0; age < ACTION_COUNT - 1; age++)
    actions.push({
      ...dated(age),
      actionType: 'activity-capsule-published',
      commonId: `card-${age}`,
      lessonId: LESSON_ID,
    });
  actions.push({ ...dated(ACTION_COUNT), actionType: 'activity-new-badge', badge: { name: 'The very first' } });
}

async function weigh(page: Page, { io }: DevServer) {
  // The list draws beyond the window in batches.
  await page.waitForTimeout(3000);
  const sockets = [...io.of(DISCUSSION_NAMESPACE).sockets.values()];
  return {
    elements: await page.evaluate(() => document.querySelectorAll('*').length),
    // Each socket is also in a room of its own.
    rooms: sockets.reduce((count, { rooms }) => count + rooms.size - 1, 0),
  };
}
