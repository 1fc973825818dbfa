import type { Locator, Page } from '@playwright/test';
import { POINTS_SUCCESS_LESSON } from '#/models/activities/points';
import { buildLesson, choiceQuestion, lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { openInHost } from './support/host';
import { attemptsAt, button, findLesson, pointsOnServer, seededLesson, startLesson } from './support/lesson';
import { signIn } from './support/menu';
import { expect, expectAccessible, test } from './support/test';

const lessonId = lessonIdOf('lifting');
const START_PAGE = `/logged/home/start?lessonId=${lessonId}`;
const POINTS_BEFORE = 640;
const ANSWER_POINTS = 10;
const CHAPTER_POINTS = 20;
/** The profile is paid for the answer and the finish; the ranking also counts the chapter. */
const PAID = ANSWER_POINTS + POINTS_SUCCESS_LESSON;
const WON = PAID + CHAPTER_POINTS;

// The lesson is cut down to one question.
test.beforeEach(({ server }) => {
  const quizz = { questions: [choiceQuestion('How do you turn with a box?', ['From the waist', '*With small steps'])] };
  const chapters = [{ name: 'Turning', points: CHAPTER_POINTS, quizz }];
  lessons(server.db).set(lessonId, buildLesson('lifting', { ...seededLesson(server, 'lifting'), chapters }));
});

test('a success pays once, however often its page is seen, and a retry earns anew', async ({ page, server }) => {
  test.slow();
  await openLesson(page, server);
  await answer(page, 'With small steps');

  await expect(page.getByText('Level: Beginner')).toBeVisible();
  await expectStanding(page, POINTS_BEFORE + PAID, WON);
  await expectAccessible(page);
  await expect.poll(() => pointsOnServer(server)).toBe(POINTS_BEFORE + PAID);

  const finishPage = page.url();
  await page.reload();
  await expectStanding(page, POINTS_BEFORE + PAID, WON);
  await page.goBack();
  await expect(title(page)).toBeHidden();
  await page.goto(finishPage);
  await expectStanding(page, POINTS_BEFORE + PAID, WON);

  await page.goto(START_PAGE);
  await button(page, 'Restart').click();
  await answer(page, 'With small steps');
  await expectStanding(page, POINTS_BEFORE + 2 * PAID, 2 * WON);
  await expect.poll(() => pointsOnServer(server)).toBe(POINTS_BEFORE + 2 * PAID);
  await page.reload();
  await expectStanding(page, POINTS_BEFORE + 2 * PAID, 2 * WON);
});

test('a failure earns the finish but no badge, can be rated, and leads on', async ({ page, server, isWide }) => {
  await openLesson(page, server);
  await answer(page, 'From the waist');

  await expect(page.getByText('The capsule is not validated, you do not earn a badge')).toBeVisible();
  await expectStanding(page, POINTS_BEFORE + POINTS_SUCCESS_LESSON, POINTS_SUCCESS_LESSON);
  await expect.poll(() => attemptsOn(server)).toMatchObject([{ achieved: 100, stats: { success: false } }]);

  const ratings = () =>
    server.trouble.requests.filter(({ path }) => path.includes('rateLesson')).map(({ body }) => body);
  await button(page, '3/5').click();
  await expect.poll(ratings).toEqual([{ _memberId: DEMO_USER_ID, _lessonId: lessonId, type: 'review', score: 3 }]);
  await button(page, '5/5').click();
  await expect.poll(ratings).toMatchObject([{ score: 3 }, { score: 5 }]);

  // The second press must not reach the button that ends the lesson.
  await button(page, 'Choose a new capsule').dblclick();
  const recommendations = page.getByRole('heading', { name: 'We recommend you try the following capsules' });
  await expect(recommendations).toBeInViewport({ ratio: 1 });
  await expectAccessible(page);
  await page.setViewportSize(isWide ? { width: 390, height: 844 } : { width: 1440, height: 900 });
  await expect(recommendations).toBeInViewport({ ratio: 1 });

  await button(page, 'End').click();
  await expect(page).not.toHaveURL(/capsule|start/);
  await expect(recommendations).toBeHidden();
});

test('without a network the finish is shown, and reaches the server later', async ({ page, context, server }) => {
  server.trouble.on('/scores', { drop: 'request' });
  await openLesson(page, server);
  await expect(button(page, 'With small steps')).toBeVisible();
  await context.setOffline(true);
  await answer(page, 'With small steps');

  await expect(page.getByText('Points earned')).toBeVisible();
  await expect(page.getByText(String(WON), { exact: true }).last()).toBeVisible();
  await expect(page.getByText(`${POINTS_BEFORE + PAID} pts`, { exact: true }).last()).toBeVisible();
  // Not a click: while the stars still slide in, its retries scroll the pager on to the next page.
  await button(page, '4/5').press('Enter');
  await expectAccessible(page);
  expect(pointsOnServer(server)).toBe(POINTS_BEFORE);

  await context.setOffline(false);
  await expect.poll(() => attemptsOn(server)).toMatchObject([{ achieved: 100 }]);
  expect(pointsOnServer(server)).toBe(POINTS_BEFORE + PAID);
});

test('a host hears the result, and of the end only once the server has it', { tag: '@wide' }, async ({
  page,
  server,
}) => {
  const launch = { integrationType: 'sco-lesson', integrationId: lessonId, path: START_PAGE } as const;
  const { app: frame, messages } = await openInHost(page, server, launch);
  const app = frame.locator('body');
  const saves = () =>
    server.trouble.requests.filter(({ method, path }) => method !== 'GET' && path.includes('active-lessons'));
  const mend = server.trouble.on(/^(POST|PUT) .*active-lessons/, { status: 500 });
  await button(app, 'Start').click();
  await answer(app, 'With small steps');

  await button(app, 'End').click();
  await expect(app.getByText('This module is finished')).toBeVisible();
  await button(app, 'End').click({ force: true });
  const refused = saves().length;
  await expect.poll(() => saves().length).toBeGreaterThan(refused);
  expect(await messages()).not.toContainEqual({ type: 'FINISH_LMS_SESSION' });

  mend();
  await expect.poll(messages).toContainEqual({ type: 'FINISH_LMS_SESSION' });
  expect(attemptsOn(server)).toMatchObject([{ achieved: 100, stats: { success: true } }]);

  await expectAccessible(page);
  const heard = await messages();
  const end = heard.findIndex(({ type }) => type === 'FINISH_LMS_SESSION');
  expect(heard.filter(({ type }) => type === 'FINISH_LMS_SESSION')).toHaveLength(1);
  expect(Object.fromEntries(heard.slice(0, end).map((message) => [message.type, message]))).toMatchObject({
    UPDATE_USER_POINTS: { raw: ANSWER_POINTS, max: ANSWER_POINTS },
    UPDATE_STATUS: { status: 'passed' },
    UPDATE_COMPLETION_STATUS: { status: 'completed' },
  });
});

test('a host hears the end, too, when the last thing to do is a package that is quit', { tag: '@wide' }, async ({
  page,
  server,
}) => {
  const { _id, chapters, ...seeded } = seededLesson(server, 'ladders');
  const reading = { _id: 'f'.repeat(24), type: 'standard', name: 'Before you climb', content: 'Look up.' } as const;
  lessons(server.db).set(_id, { ...seeded, _id, chapters: [chapters![0]!, reading] });
  const launch = { integrationType: 'sco-lesson', path: `/logged/home/start?lessonId=${_id}` } as const;
  const { app: frame, messages } = await openInHost(page, server, launch);
  const app = frame.locator('body');
  await page.locator('iframe').evaluate((element) => element.setAttribute('width', '1100'));
  const quit = async () => {
    await button(app, 'Quit').click();
    await button(app.getByRole('dialog'), 'Quit').click();
  };
  await button(app, 'Start').click();
  await quit();
  await button(app, 'Continue').click();
  expect(await messages()).not.toContainEqual({ type: 'FINISH_LMS_SESSION' });
  await quit();
  await expect.poll(messages).toContainEqual({ type: 'FINISH_LMS_SESSION' });
});

test("the start page's ranking opens whole, and is searched by name", { tag: '@narrow' }, async ({ page, server }) => {
  await signIn(page);
  await findLesson(page, seededLesson(server, 'phishing'));
  await button(page, 'See more ranking').click();
  const modal = page.getByRole('dialog', { name: 'Ranking' });
  const rows = modal.getByRole('button', { name: /^#/ });
  await expect(rows.nth(4)).toBeVisible();
  await expectAccessible(page);

  await modal.getByRole('button', { name: 'Search for a user' }).click();
  await page.keyboard.type('nobody');
  await expect(modal.getByText('No users found!')).toBeVisible();
  await page.getByPlaceholder('Search for a user').fill('ILLE RO');
  await expect(rows).toHaveText([/Camille Roux/]);
  await rows.click();
  await expect(modal).toBeHidden();
  await expect(page).toHaveURL(new RegExp(DEMO_USER_ID));
});

const title = (screen: Page | Locator) => screen.getByRole('heading', { name: 'Capsule completed!' });

const attemptsOn = (server: DevServer) => attemptsAt(server, seededLesson(server, 'lifting'));

async function openLesson(page: Page, server: DevServer) {
  await signIn(page);
  await startLesson(page, seededLesson(server, 'lifting'));
}

async function answer(screen: Page | Locator, choice: string) {
  await button(screen, choice).click();
  await button(screen, 'Confirm').click();
  await button(screen, 'Next').click();
  await expect(title(screen)).toBeVisible();
}

async function expectStanding(page: Page, total: number, score: number) {
  await expect(page.getByText(`${total} pts`, { exact: true }).last()).toBeVisible();
  await expect(page.getByRole('button', { name: new RegExp(`^\\d+\\. camille\\D* ${score} pts$`, 'i') })).toBeVisible();
}
