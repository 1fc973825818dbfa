import { expect as hastyExpect, type Page } from '@playwright/test';
import type { Chapter } from '#/models/chapters/chapter';
import type { Lesson } from '#/models/lessons/lesson';
import { issueToken } from '#dev-server/kit/tokens';
import { lessons } from '#dev-server/seed/lessons';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { button, seededLesson } from './lesson';

/** The bench uses these too, without the tests' configuration. */
const expect = hastyExpect.configure({ timeout: 120_000 });

/** All the pages of the lesson that has one of every type. */
export const seededPages = (server: DevServer) =>
  seededLesson(server, 'repairs').chapters!.flatMap((chapter) => [chapter, ...chapter.contentPages!]);

export const seededPage = (server: DevServer, name: string) => seededPages(server).find((page) => page.name === name)!;

/** Opens a lesson of one chapter: a text page, and then these. */
export async function openPages(page: Page, server: DevServer, contentPages: readonly Chapter[]) {
  const seeded = seededLesson(server, 'repairs');
  const lesson = { ...seeded, chapters: [{ ...seeded.chapters![0]!, contentPages }] };
  lessons(server.db).set(lesson._id, lesson);
  await enterLesson(page, server, lesson);
  await expectPage(page, lesson.chapters[0]!.name!);
}

/** Signs in by a link to the lesson, and starts it. */
export async function enterLesson(page: Page, { db }: DevServer, lesson: Lesson) {
  await page.goto(`/logged/home/start?lessonId=${lesson._id}&token=${issueToken(db, DEMO_USER_ID)}`);
  await button(page, 'Start').click();
  await enterChapter(page);
}

/** From the lesson's summary, where there is one: a large screen goes on by itself. */
export async function enterChapter(page: Page, index = 0) {
  const chapter = `/chapters/${index}/content/`;
  await expect(page).toHaveURL(({ pathname }) => pathname.endsWith('/summary') || pathname.includes(chapter));
  if (page.viewportSize()!.width <= 1060 && page.url().includes('/summary'))
    await button(page, /^(Start|Continue)$/).click();
  await expect(page).toHaveURL(({ pathname }) => pathname.includes(chapter));
}

export const expectPage = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name, exact: true }).last()).toBeVisible();

export const turnPage = (page: Page) =>
  button(page, /^(Next|Continue)$/)
    .last()
    .click();

/** The frame in which a SCORM package plays. */
export const packageFrame = (page: Page) => page.frameLocator('iframe').frameLocator('.lms-frame');

export async function passPackage(page: Page) {
  const course = packageFrame(page);
  const handIn = course.getByRole('button', { name: 'Hand in' });
  await expect(course.locator('#learner')).not.toBeEmpty();
  while (!(await handIn.isVisible())) await course.getByRole('button', { name: 'Go on' }).click();
  for (const choice of await course.locator('[value=right]').all()) await choice.check();
  await handIn.click();
}

/** Waits until the 3D viewer shows its model. */
export async function modelCanvas(page: Page) {
  const canvas = page.frameLocator('iframe').locator('canvas');
  await expect(canvas).toBeVisible();
  await expect(page.getByRole('progressbar', { name: /^Loading/ })).toHaveCount(0);
  return canvas;
}

/** Does the least that the page on display asks for, so that `turnPage` leaves it. */
export async function workThrough(page: Page, { type, name, mustViewMediaContentFirstTime, slideshow }: Chapter) {
  if (type === 'scorm-offline') return expect(packageFrame(page).locator('#learner')).not.toBeEmpty();
  await expectPage(page, name!);
  if (type === 'model3d') await modelCanvas(page);
  if (type === 'video') await expect(page.getByRole('slider')).toBeAttached();
  if (type === 'flashCards') await button(page, 'Touch the card to turn it over').click();
  for (const _slide of slideshow ?? []) await button(page, 'Next').click();
  const openTask = page.getByRole('checkbox', { checked: false }).first();
  while (type === 'todo-list' && (await openTask.isVisible())) await openTask.click();
  if (mustViewMediaContentFirstTime) {
    await button(page, 'Got it').click();
    await expect(button(page, 'Play again')).toBeVisible();
  }
}
