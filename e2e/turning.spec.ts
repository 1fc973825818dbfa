import type { Page } from '@playwright/test';
import { issueToken } from '#dev-server/kit/tokens';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { discussions } from '#dev-server/seed/discussions';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { createRandom } from '#test/storm/random';
import { button, openAs } from './support/home';
import { expect, test } from './support/test';

// A tablet's two sides lie either side of the desktop's least width.
const UPRIGHT = { width: 820, height: 1100 };
const ON_ITS_SIDE = { width: 1100, height: 820 };

const openDiscussions = (page: Page, { db }: DevServer, lessonId: string) =>
  page.goto(`/logged/home/discussions/lesson?contentId=${lessonId}&token=${issueToken(db, DEMO_USER_ID)}`);

const composer = (page: Page) => page.getByRole('textbox', { name: 'Comment creation input field' });

test.use({ viewport: ON_ITS_SIDE });

test.describe('a turned tablet', { tag: '@wide' }, () => {
  test('keeps a comment and an answer that are being written, and so does a reload', async ({ page, server }) => {
    const turnTo = (size: typeof UPRIGHT) => () => page.setViewportSize(size);
    await openDiscussions(page, server, lessonIdOf('welcome'));
    await button(page, 'Reply.').first().click();
    await composer(page).first().fill('An answer');
    await composer(page).last().fill('A comment');

    for (const disturb of [turnTo(UPRIGHT), turnTo(ON_ITS_SIDE), () => page.reload()]) {
      await disturb();
      await expect(composer(page)).toHaveCount(2);
      await expect(composer(page).first()).toHaveValue('An answer');
      await expect(composer(page).last()).toHaveValue('A comment');
    }
  });

  test('keeps an answer to a question, whose page has two layouts', async ({ page, server }) => {
    await openAs(page, server, '/logged/home/tips/tip-discount');
    await composer(page).fill('Let them think');
    await page.setViewportSize(UPRIGHT);
    await expect(composer(page)).toHaveValue('Let them think');
  });

  test('keeps the place in the feed', async ({ page, server }) => {
    await openAs(page, server, '/logged/home/flux');
    const card = page.getByText('Top learners').first();
    await expect(card).toBeVisible();
    await page.mouse.move(550, 500);
    await page.mouse.wheel(0, 1500);
    await expect(card).not.toBeInViewport();
    await page.setViewportSize(UPRIGHT);
    await expect(button(page, 'Search')).toBeVisible();
    await expect(card).not.toBeInViewport();
  });
});

test('what is written while the browser is turned, reloaded and cut off arrives once, and shows @wide', async ({
  page,
  server,
}) => {
  test.slow();
  const lessonId = lessonIdOf('fire');
  const seed = process.env.STORM_SEED || String(Date.now());
  test.info().annotations.push({ type: 'STORM_SEED', description: seed });
  const random = createRandom(seed);
  await openDiscussions(page, server, lessonId);

  let reconnect = () => {};
  const turn = () => page.setViewportSize(random.pick([UPRIGHT, ON_ITS_SIDE]));
  const disturbances = [
    turn,
    () => page.reload(),
    async () => {
      reconnect();
      reconnect = server.trouble.on('/v1/users/comments', { drop: random.pick(['request', 'answer'] as const) });
    },
    async () => reconnect(),
  ];

  const written: string[] = [];
  for (let n = 1; n <= 12; n++) {
    const text = `Text ${n}.`;
    const isAnswer = written.length > 0 && random.chance(0.5);
    if (isAnswer) await button(page, 'Reply.').first().click();
    const field = isAnswer ? composer(page).first() : composer(page).last();
    await field.fill(text);
    if (random.chance(0.3)) await turn();
    await expect(field).toHaveValue(text);
    await button(page, 'Send the message')[isAnswer ? 'first' : 'last']().click();
    written.push(text);
    await random.pick(disturbances)();
  }

  reconnect();
  await expect.poll(() => textsOnServer(server, lessonId).sort()).toEqual([...written].sort());
  // After a reload, the answers that wait behind a button come late.
  await expect(async () => {
    for (const more of await button(page, /^See more \(/).all()) await more.click();
    const counts = await Promise.all(written.map((text) => page.getByText(text, { exact: true }).count()));
    expect(counts).toEqual(written.map(() => 1));
  }).toPass();
});

const textsOnServer = ({ db }: DevServer, lessonId: string) =>
  [...discussions(db).values()]
    .filter(({ _lessonId }) => _lessonId === lessonId)
    .flatMap(({ title, comments = [] }) => [title!, ...comments.map(({ body }) => body!)]);
