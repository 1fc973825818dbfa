import type { Page } from '@playwright/test';
import type { Battle } from '#/models/battles/battle';
import { getQuestions } from '#/models/lessons/lessonQuestions';
import { battles } from '#dev-server/seed/battles';
import {
  attemptsAt,
  button,
  findLesson,
  finishedAttempt,
  playLesson,
  seededLesson,
  startLesson,
} from './support/lesson';
import { logIn } from './support/login';
import { chooseInMenu, menuButton, signIn } from './support/menu';
import { questionView } from './support/questions';
import { expect, test } from './support/test';

const loginField = (page: Page) => page.getByRole('textbox', { name: 'Enter your email' });

test('an answer that met an expired token counts after the next sign-in @narrow', async ({ page, server }) => {
  const lesson = seededLesson(server, 'lifting');
  await signIn(page);
  await startLesson(page, lesson);
  await expect.poll(() => attemptsAt(server, lesson)).toHaveLength(1);
  const restore = server.trouble.on(/PUT .*active-lessons/, { status: 503 });
  await playLesson(page, lesson, { until: ({ kind }) => kind === 'feedback' });
  server.expireTokens();
  restore();

  await expect(page.getByText('This session has expired')).toBeVisible();
  await expect(loginField(page)).toBeVisible();
  await logIn(page);
  await expect.poll(() => attemptsAt(server, lesson)[0]?.answers?.[0]).toMatchObject({ results: [{}] });
  await playLesson(page, lesson);
  expect((await finishedAttempt(server, lesson)).answers).toHaveLength(getQuestions(lesson).length);
});

test('a link that meets an expired session leads into its battle after the sign-in @narrow', async ({
  page,
  server,
}) => {
  const [{ clientId, _lessonId }] = [...battles(server.db).values()] as [Battle];
  await signIn(page);
  server.expireTokens();
  await page.goto(`/logged/home/capsule/${_lessonId}/chapters/0/end-quizz/questions/0?selectedBattleId=${clientId}`);
  await logIn(page);
  await expect(questionView(page)).toBeVisible();
});

test('Back leads home from a page that met an expired session, and stays signed in @narrow', async ({
  page,
  server,
}) => {
  const lesson = seededLesson(server, 'lifting');
  await signIn(page);
  server.trouble.on(new RegExp(`GET .*${lesson._id}`), { status: 401, times: 1, delayMs: 1000 });
  await findLesson(page, lesson);
  await logIn(page);
  await button(page, 'Previous').click();
  await expect(page).toHaveURL(/\/logged\/home\/content/);
  await page.reload();
  await expect(menuButton(page)).toBeVisible();
});

test('no change of page waits for the cookies, which are asked for after a sign-in @wide', async ({ page }) => {
  await page.addInitScript(() => {
    const count = () => performance.mark('cookies').detail ?? '';
    Object.defineProperty(Document.prototype, 'cookie', { get: count, set: count });
  });
  const asked = () => page.evaluate(() => performance.getEntriesByName('cookies').length);
  await signIn(page);
  await chooseInMenu(page, 'Notifications');
  const atStart = await asked();
  expect(atStart).toBeGreaterThan(0);
  for (const entry of ['Settings', 'Rankings', 'Notifications']) await chooseInMenu(page, entry);
  expect(await asked()).toBe(atStart);
});

test('a lesson that arrives before its progress cannot be begun a second time', async ({ page, server }) => {
  const lesson = seededLesson(server, 'phishing');
  server.trouble.on('GET /v1/user/active-lessons', { delayMs: 4000 });
  await page.goto(`/logged/home/start?lessonId=${lesson._id}`);
  await logIn(page);

  await expect(button(page, /^(Start|Revise)$/)).toBeVisible();
  expect(await button(page, 'Start').count()).toBe(0);
});

test('a link into a lesson waits for its progress @narrow', async ({ page, server }) => {
  const lesson = seededLesson(server, 'phishing');
  server.trouble.on('GET /v1/user/active-lessons', { delayMs: 3000 });
  await page.goto(`/logged/home/capsule/${lesson._id}/chapters/0/content/cards/0`);
  await logIn(page);

  await expect(button(page, 'Next')).toBeVisible();
  await expect(page).toHaveURL(/\/capsule\//);
});
