import type { Page } from '@playwright/test';
import type { Lesson } from '#/models/lessons/lesson';
import { issueToken } from '#dev-server/kit/tokens';
import { lessons } from '#dev-server/seed/lessons';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { attemptsAt, button, playLesson, seededLesson } from './support/lesson';
import { logIn } from './support/login';
import { signIn } from './support/menu';
import { expect, expectAccessible, test } from './support/test';

function lessonOf(server: DevServer, key: string, changes?: Partial<Lesson>) {
  const lesson = { ...seededLesson(server, key), ...changes };
  lessons(server.db).set(lesson._id, lesson);
  return lesson;
}

/** The catalogue lists its lessons without their chapters. */
const FROM_THE_CATALOGUE = { private: false };

const linkTo = (lessonId: string) => `/logged/home/start?lessonId=${lessonId}`;
const title = (page: Page, lesson: Lesson) => page.getByRole('heading', { name: lesson.title, level: 1 });
const homeTab = (page: Page) => page.getByRole('tab', { name: 'For me' });

async function open(page: Page, lesson: Lesson) {
  await signIn(page);
  await page.goto(linkTo(lesson._id));
  await expect(title(page, lesson)).toBeVisible();
}

test('a link leads through the login to a lesson, which is started and, after a reload, continued', async ({
  page,
  server,
}) => {
  const lesson = lessonOf(server, 'writing');
  await page.goto(linkTo(lesson._id));
  await logIn(page);
  await expect(title(page, lesson)).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Ranking' })).toBeVisible();
  await expectAccessible(page);

  await button(page, 'Start').dblclick();
  await expect(page).toHaveURL(/chapters\/0\/content/);
  await expect.poll(() => attemptsAt(server, lesson)).toHaveLength(1);

  await page.goBack();
  await expect(button(page, 'Continue')).toBeVisible();
  await page.reload();
  await button(page, 'Continue').click();
  await expect(page).toHaveURL(/chapters\/0\//);
  expect(attemptsAt(server, lesson)).toHaveLength(1);
});

test('Start leads into a lesson whose chapters are still on their way', async ({ page, server, isWide }) => {
  const lesson = lessonOf(server, 'discounts', FROM_THE_CATALOGUE);
  server.trouble.on(`/lessons/${lesson._id}`, { delayMs: 5000 });
  await signIn(page);
  await button(page, lesson.title!).first().click();
  await button(page, 'Start').click();

  await expect(page).toHaveURL(/capsule\//);
  await expect(page.getByText(lesson.chapters![0]!.name!).filter({ visible: true }).first()).toBeVisible();
  await expect.poll(() => attemptsAt(server, lesson)[0]?.drawQuestions).toHaveLength(2);
  if (!isWide) return;
  await expect(page).toHaveURL(/chapters\/0\//);
  await page.goBack();
  await expect(page).toHaveURL(/home\/start\?/);
});

test('a finished lesson is revised as it is, or restarted while attempts are left', async ({ page, server }) => {
  const lesson = lessonOf(server, 'phishing', { maxRetry: 2 });
  await open(page, lesson);
  await button(page, 'Revise').click();
  await expect(page).toHaveURL(/capsule\//);
  await page.goBack();

  await button(page, 'Restart').click();
  await expect(page).toHaveURL(/capsule\//);
  await expect
    .poll(() => attemptsAt(server, lesson))
    .toMatchObject([{ achieved: 100, isArchived: true }, { attemptNumber: 2 }]);
  await page.goBack();
  await expect(button(page, 'Continue')).toBeVisible();
  await expect(button(page, 'Restart')).toHaveCount(0);
});

test.describe('in a small window', () => {
  test.use({ locale: 'de-DE', viewport: { width: 320, height: 568 } });

  test('long words stand whole in the buttons of a finished lesson @narrow', async ({ page, server }) => {
    const { _id } = lessonOf(server, 'phishing', { maxRetry: 2 });
    await page.goto(`${linkTo(_id)}&token=${issueToken(server.db, DEMO_USER_ID)}`);
    for (const label of ['Neu beginnen', 'Wiederholen']) {
      const text = page.getByText(label, { exact: true });
      expect(await text.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBeLessThanOrEqual(0);
    }
  });
});

test('an unknown, a refused and a hidden lesson say so, and lead back home', async ({ page, server }) => {
  const refused = lessonOf(server, 'fire', { private: true, _accessingUserGroupIds: [] });
  const hidden = lessonOf(server, 'workshop', { visibilityMode: 'code' });
  await signIn(page);

  for (const [lessonId, text] of [
    ['0123456789abcdef01234567', 'It seems this capsule is no longer available.'],
    [refused._id, 'It seems you do not have access to this capsule.'],
    [hidden._id, 'It seems you do not have access to this capsule.'],
  ] as const) {
    await page.goto(linkTo(lessonId));
    await expect(page.getByRole('alert').filter({ hasText: text })).toBeVisible();
    await expect(button(page, 'Retry')).toHaveCount(0);
    await expectAccessible(page);
    await button(page, 'Previous').click();
    await expect(homeTab(page)).toBeVisible();
  }
});

test('after a server error, Retry brings the lesson', async ({ page, server }) => {
  const lesson = lessonOf(server, 'welcome', FROM_THE_CATALOGUE);
  const recover = server.trouble.on(`/lessons/${lesson._id}`, { status: 500 });
  await signIn(page);
  await page.goto(linkTo(lesson._id));
  await expect(page.getByText('An error occurred while loading the capsule.')).toBeVisible();
  await expectAccessible(page);

  recover();
  await button(page, 'Retry').click();
  await expect(button(page, 'Retry')).toHaveCount(0);
  await button(page, 'Start').click();
  await expect(page.getByText(lesson.chapters![0]!.name!).first()).toBeVisible();
});

test('a lesson locked by another leads to that one', async ({ page, server }) => {
  const prerequisite = lessonOf(server, 'listening');
  await open(page, lessonOf(server, 'complaints'));
  await expect(page.getByText(/Finish the capsule(\(s\))? below to unlock it/)).toBeVisible();
  await expect(button(page, prerequisite.title!)).toBeVisible();
  await expect(button(page, 'Start')).toHaveCount(0);
  await expectAccessible(page);

  await button(page, prerequisite.title!).click();
  await expect(title(page, prerequisite)).toBeVisible();
  await expect(button(page, 'Start')).toBeVisible();
});

test('a lesson locked by a date gives the date, and opens as it comes', async ({ page, server }) => {
  const startDate = '2099-03-14T12:00:00Z';
  await page.clock.install();
  await open(page, lessonOf(server, 'light', { activationCondition: { startDate } }));
  await expect(page.getByText(/Available from\s+March 1[45], 2099/)).toBeVisible();
  await expect(button(page, 'Start')).toHaveCount(0);
  await expectAccessible(page);

  // The device sleeps until then, and no timer runs.
  await page.clock.setSystemTime(startDate);
  await page.evaluate(() => window.dispatchEvent(new Event('focus')));
  await expect(button(page, 'Start')).toBeVisible();
  await expect(page.getByText(/Available from|accessible from/)).toHaveCount(0);
});

for (const [stored, typed] of [
  ['LAMP62', 'lamp62'],
  ['lamp62', ' LAMP62 '],
] as const) {
  test(`a lesson locked by the code ${stored} opens to ${typed}, and stays open`, async ({ page, server, isWide }) => {
    const lesson = lessonOf(server, 'workshop', { barcodes: [{ barCodeType: 'qr', value: stored }] });
    await open(page, lesson);
    const field = page.getByRole('textbox', { name: 'Insert the capsule code here' });
    const refusal = page.getByText('It seems that the code is invalid');

    await field.fill('LAMP63');
    await expect(refusal).toBeVisible();
    await expectAccessible(page);
    await field.fill('LAMP6');
    await expect(refusal).toHaveCount(0);
    await page.setViewportSize(isWide ? { width: 390, height: 844 } : { width: 1440, height: 900 });
    await expect(page.getByText('Capsule information')).toBeVisible({ visible: !isWide });
    await expect(field).toHaveValue('LAMP6');

    await field.clear();
    // As if it was pasted.
    await page.keyboard.insertText(typed);
    await expect(button(page, 'Continue')).toBeVisible();
    await expect.poll(() => attemptsAt(server, lesson)).toHaveLength(1);
    await page.reload();
    await expect(button(page, 'Continue')).toBeVisible();
  });
}

test('a link with its code reveals a hidden lesson', async ({ page, server }) => {
  const lesson = lessonOf(server, 'workshop', { visibilityMode: 'code' });
  await signIn(page);
  await page.goto(`${linkTo(lesson._id)}&lessonActivationCode=lamp62`);
  await expect(title(page, lesson)).toBeVisible();
  await expect(button(page, 'Continue')).toBeVisible();
});

test('the whole ranking takes the column, and gives it back @wide', async ({ page, server }) => {
  const lesson = lessonOf(server, 'welcome');
  await open(page, lesson);
  const rows = page.getByRole('button', { name: /^#\d/ });
  await expect(rows).toHaveCount(3);

  await button(page, 'See more ranking').click();
  await expect(rows.nth(3)).toBeVisible();
  await expectAccessible(page);
  await button(page, 'See less ranking').click();
  await expect(rows).toHaveCount(3);
});

async function passPositioningQuiz(page: Page, server: DevServer) {
  const chapter = seededLesson(server, 'listening').chapters![0]!;
  const entryQuizz = { ...chapter.entryQuizz, isPositioningQuiz: true };
  const lesson = lessonOf(server, 'listening', { chapters: [{ ...chapter, entryQuizz }] });
  await open(page, lesson);
  await button(page, 'Start').click();
  await playLesson(page, lesson, { until: ({ kind }) => kind === 'feedback' });
  await button(page, 'Next').click();

  const modal = page.getByRole('dialog', { name: 'Well done, you have passed the entry quiz!' });
  await expect(modal).toBeVisible();
  return modal;
}

test('a positioning quiz that is passed offers to skip the pages', async ({ page, server }) => {
  const modal = await passPositioningQuiz(page, server);
  await expectAccessible(page);
  await button(modal, 'Final evaluation').click();
  await expect(modal).toHaveCount(0);
  await expect(page).toHaveURL(/end-quizz\/questions\/0/);
});

test("that offer goes with its quiz at the browser's back button", async ({ page, server }) => {
  const modal = await passPositioningQuiz(page, server);
  await page.goBack();
  await expect(modal).toHaveCount(0);
});
