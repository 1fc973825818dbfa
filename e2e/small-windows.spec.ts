/*
 * Opens pages of the app in small windows and checks that their texts and controls can still be
 * read. `isCut` finds text that overflows its own box, while `toBeInViewport` tells whether an
 * element is on screen at all. Each test sets its window size before it opens the app, because
 * helpers such as `startLesson` and `enterChapter` choose their way by that size.
 */
import type { Locator } from '@playwright/test';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { DEMO_ACCOUNT } from '#dev-server/seed/organisation';
import { TRACK_IDS } from '#dev-server/seed/tracks';
import { openAs } from './support/home';
import { button, feedback, playLesson, seededLesson, startLesson } from './support/lesson';
import { enterEmail } from './support/login';
import { signIn } from './support/menu';
import { enterChapter } from './support/pages';
import { expect, test } from './support/test';

/**
 * Under both limits in `findLesson`, 1060 wide and 500 high, so `startLesson` goes through Search
 * here.
 */
const LOW = { width: 844, height: 390 };
/**
 * Leaves room for fractions of a pixel: a box 40 high with 0.3 below the edge still shows 39.7 /
 * 40, or 0.9925 of itself.
 */
const WHOLE = { ratio: 0.99 };

/**
 * A text 340 wide in a box of 300 gives 340 > 300, so it is cut. The sizes are read once, without
 * retrying, after the element has appeared.
 */
const isCut = (text: Locator) =>
  text.evaluate((box) => box.scrollWidth > box.clientWidth || box.scrollHeight > box.clientHeight);

for (const width of [320, 820]) {
  test(`the login's headings are whole at ${width} wide @narrow`, async ({ page }) => {
    await page.setViewportSize({ width, height: 568 });
    await page.goto('/');
    expect(await isCut(page.getByRole('heading', { name: 'What are we learning today?' }))).toBe(false);

    await enterEmail(page, DEMO_ACCOUNT.email);
    // The password is never filled in, so the login stays at the step whose heading is the email.
    expect(await isCut(page.getByRole('heading', { name: DEMO_ACCOUNT.email }))).toBe(false);
  });
}

test('a small phone shows the whole words of a button beside a date @narrow', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await signIn(page);
  await page.goto(`/logged/home/start?lessonId=${lessonIdOf('coaching')}`);
  await button(page, 'See other dates').click();
  expect(await isCut(page.getByRole('group').getByText('Apply for registration').first())).toBe(false);
});

test('a small phone shows the title of a lesson that is linked in an answer @narrow', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await signIn(page);
  await page.goto(`/logged/home/discussions/lesson?contentId=${lessonIdOf('phishing')}`);
  const title = page.getByRole('button').getByText('Passwords that hold');
  expect(await isCut(title)).toBe(false);
  // Overflow can be measured off screen, but the viewport check needs the title scrolled to first.
  await title.scrollIntoViewIfNeeded();
  await expect(title).toBeInViewport(WHOLE);
});

test('a low window shows the picture of a question, and then the right answer @narrow', async ({ page, server }) => {
  const lesson = seededLesson(server, 'lifting');
  await page.setViewportSize(LOW);
  await signIn(page);
  await startLesson(page, lesson);
  // Stops at the first question and leaves it unanswered, so that its picture and buttons can be
  // checked.
  await playLesson(page, lesson, { until: ({ kind }) => kind === 'question' });

  await expect(page.getByRole('group', { name: 'Question', exact: true }).locator('img').last()).toBeInViewport(WHOLE);
  await expect(button(page, 'False')).toBeInViewport(WHOLE);

  // The wrong answer on purpose: the feedback then has to name the right one, False.
  await button(page, 'True').click();
  await expect(feedback(page).getByText('False', { exact: true })).toBeInViewport(WHOLE);
  await expect(button(page, 'Next')).toBeInViewport(WHOLE);
});

test('a low window shows the texts of a chapter’s card @narrow', async ({ page, server }) => {
  const lesson = seededLesson(server, 'welcome');
  const [chapter] = lesson.chapters!;
  await page.setViewportSize(LOW);
  await signIn(page);
  await startLesson(page, lesson);

  await expect(page.getByText(chapter!.mainTitle ?? chapter!.name!).last()).toBeInViewport(WHOLE);
  await expect(button(page, 'Start')).toBeInViewport(WHOLE);
});

test('a low window shows what a lesson is called, and why it is locked @narrow', async ({ page, server }) => {
  const lesson = seededLesson(server, 'complaints');
  await page.setViewportSize(LOW);
  await signIn(page);
  await page.goto(`/logged/home/start?lessonId=${lesson._id}`);

  await expect(page.getByRole('heading', { name: lesson.title })).toBeInViewport(WHOLE);
  await expect(page.getByText(/^Finish the capsule/)).toBeInViewport(WHOLE);
});

test('a low window shows more of a track and of a page than their pictures @narrow', async ({ page, server }) => {
  const lesson = seededLesson(server, 'phishing');
  await page.setViewportSize(LOW);
  await openAs(page, server, `/logged/home/tracks/${TRACK_IDS.safety}`);
  // Without a ratio, any visible part of the button is enough.
  await expect(page.getByRole('button', { name: lesson.title })).toBeInViewport();

  await page.goto(`/logged/home/start?lessonId=${lesson._id}`);
  await button(page, 'Restart').click();
  await enterChapter(page);
  await expect(page.getByRole('heading', { name: lesson.chapters![0]!.name })).toBeInViewport(WHOLE);
});
