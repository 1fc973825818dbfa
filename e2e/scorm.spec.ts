import type { Page } from '@playwright/test';
import type { Lesson } from '#/models/lessons/lesson';
import { attemptsAt, button, finishedAttempt, seededLesson } from './support/lesson';
import { enterChapter, enterLesson, packageFrame, passPackage } from './support/pages';
import { expect, expectAccessible, test } from './support/test';

const NOTES = `100% "sure" it's \\ %zz </script><!-- é\n`.repeat(2000).slice(0, 64_000);

for (const [key, version, width, bookmark] of [
  ['ladders', '1.2', '@narrow', 'While you are up'],
  ['parcels', '2004', '@wide', 'The shake test'],
] as const) {
  test(`a SCORM ${version} package is left halfway, taken up again and passed ${width}`, async ({ page, server }) => {
    const lesson = seededLesson(server, key);
    const course = packageFrame(page);
    const tracking = () => attemptsAt(server, lesson)[0]?.scormTrackings?.[0];
    await enterLesson(page, server, lesson);
    await expect(course.getByText('Hello, Camille Roux.')).toBeVisible();
    await expectAccessible(page);

    // The writes that matter stand before, amid and after a thousand others.
    await course.getByRole('button', { name: 'Go on' }).click();
    await course.locator('body').evaluate((_body, notes) => {
      const { SCORM } = Reflect.get(window, 'pipwerks');
      for (let count = 1; count <= 1000; count++) {
        SCORM.set('cmi.interactions.0.id', `question ${count}`);
        if (count === 500) SCORM.set('cmi.suspend_data', notes);
      }
    }, NOTES);
    await expect.poll(tracking).toMatchObject({ interactions: 'question 1000', lesson_location: '1' });

    await button(page, 'Quit').click();
    await button(page.getByRole('dialog'), 'Quit').click();
    await expect(page).not.toHaveURL(/capsule/);
    // The finish's address, as a bookmark has it, does not end the attempt.
    await page.goto(`/logged/home/capsule/${lesson._id}/finish`);
    await enterChapter(page);
    await expect(course.getByRole('heading', { name: bookmark })).toBeVisible();
    await expect(course.getByRole('textbox')).toHaveValue(NOTES);

    await passPackage(page);
    await expect(page.getByRole('dialog')).toContainText('Module validated');
    await button(page.getByRole('dialog'), 'Continue').click();
    await expect(page.getByRole('heading', { name: 'Capsule completed!' })).toBeVisible();
    const { scormTrackings, stats } = await finishedAttempt(server, lesson);
    expect([scormTrackings![0]!.score!.raw, stats!.isPerfectScore]).toEqual(['100', true]);
  });
}

test('a package that is passed at the first go has no mistake, and keeps that when it is revised @narrow', async ({
  page,
  server,
}) => {
  const lesson = seededLesson(server, 'ladders');
  await enterLesson(page, server, lesson);
  await passPackage(page);
  await button(page.getByRole('dialog'), 'Continue').click();
  await expect(page.getByRole('heading', { name: 'Capsule completed!' })).toBeVisible();
  const finished = await finishedAttempt(server, lesson);
  expect(finished.stats!.isPerfectScore).toBe(true);

  for (const change of ['failed', 'incomplete']) {
    await page.goto(`/logged/home/start?lessonId=${lesson._id}`);
    await button(page, 'Revise').click();
    const course = packageFrame(page).locator('body');
    const status = () => course.evaluate(() => Reflect.get(window, 'pipwerks').SCORM.get('cmi.core.lesson_status'));
    await expect(course.locator('#learner')).not.toBeEmpty();
    expect(await status()).toBe('passed');

    await course.evaluate(
      (_, text) => Reflect.get(window, 'pipwerks').SCORM.set('cmi.core.lesson_status', text),
      change,
    );
    await page.setViewportSize({ width: 844, height: 390 });
    expect(await status()).toBe(change);
    await button(page, 'Quit').click();
    await button(page.getByRole('dialog'), /Quit|Continue/).click();
    await expect(page).not.toHaveURL(/capsule/);
  }
});

/** The evening's course tells nothing until it is left. Each visit ticks the box of its page, and goes on. */
async function goOn(page: Page) {
  const course = packageFrame(page);
  await course.getByRole('checkbox').check();
  await course.getByRole('button', { name: 'Go on' }).click();
}

const openEvening = async (page: Page, lesson: Lesson) => {
  await page.goto(`/logged/home/capsule/${lesson._id}/chapters/1/content/cards/0`);
  await expect(packageFrame(page).getByRole('heading')).toBeVisible();
};

test('a package that saves only as it is left keeps its bookmark through "Quit", Back and a reload @narrow', async ({
  page,
  server,
}) => {
  const lesson = seededLesson(server, 'shopDay');
  const course = packageFrame(page);
  await enterLesson(page, server, lesson);
  await openEvening(page, lesson);
  await goOn(page);
  await button(page, 'Quit').click();
  await button(page.getByRole('dialog'), 'Quit').click();
  await expect(page).toHaveURL(/summary/);

  await openEvening(page, lesson);
  await expect(course.getByRole('heading')).toHaveText('The lamps');
  await goOn(page);
  await page.reload();
  await expect(course.getByRole('heading')).toHaveText('The back door');
  await course.getByRole('checkbox').check();
  await page.goBack();
  await expect(page.locator('iframe')).toBeHidden();
  // Its last words end the package, and ask nothing.
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect
    .poll(() => attemptsAt(server, lesson)[0]?.scormTrackings?.at(-1))
    .toMatchObject({ suspend_data: 'till lamps door', lesson_location: '2', completion: 'passed' });
});

test('the pages of a package add to each other, and "Quit" leads to the other chapter @wide', async ({
  page,
  server,
}) => {
  const lesson = seededLesson(server, 'shopDay');
  const round = packageFrame(page).frameLocator('iframe');
  await enterLesson(page, server, lesson);
  await round.getByRole('checkbox').first().check();
  await round.getByRole('link', { name: 'Go on' }).click();
  await expect(round.getByRole('heading')).toHaveText('The shelves');
  await round.getByRole('checkbox').first().check();

  await page.getByText('Lights out', { exact: true }).click();
  await goOn(page);
  await button(page, 'Quit').click();
  await button(page.getByRole('dialog'), 'Quit').click();
  await expect(round.getByRole('heading')).toHaveText('The shelves');
  await expect(round.getByRole('checkbox', { checked: true })).toHaveCount(1);
  await expect
    .poll(() => attemptsAt(server, lesson)[0]?.scormTrackings?.map((tracking) => tracking.suspend_data))
    .toEqual(['dark gaps', 'till']);

  await button(page, 'Quit').click();
  await button(page.getByRole('dialog'), 'Quit').click();
  await expect(packageFrame(page).getByRole('heading')).toHaveText('The lamps');
});

test('the pages that were turned inside a package do not hold back the address @narrow', async ({ page, server }) => {
  const round = packageFrame(page).frameLocator('iframe');
  await enterLesson(page, server, seededLesson(server, 'shopDay'));
  await round.getByRole('link', { name: 'Go on' }).click();
  await expect(round.getByRole('heading')).toHaveText('The shelves');
  await button(page, 'Quit').click();
  await button(page.getByRole('dialog'), 'Quit').click();
  await expect(page).toHaveURL(/summary/);
});

test('a package that saves in "unload" is heard in a browser that has given up that event @narrow', async ({
  page,
  server,
}) => {
  await page.route('**/logged/**', async (route) => {
    const response = await route.fetch();
    return route.fulfill({ response, headers: { ...response.headers(), 'permissions-policy': 'unload=()' } });
  });
  const lesson = seededLesson(server, 'shopDay');
  await enterLesson(page, server, lesson);
  await openEvening(page, lesson);
  await goOn(page);
  await page.goBack();
  await expect
    .poll(() => attemptsAt(server, lesson)[0]?.scormTrackings?.at(-1))
    .toMatchObject({ suspend_data: 'till', lesson_location: '1' });
});
