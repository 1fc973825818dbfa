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
    await expect
      .poll(tracking, { timeout: 60_000 })
      .toMatchObject({ interactions: 'question 1000', lesson_location: '1' });

    await button(page, 'Quit').click();
    await button(page.getByRole('dialog'), 'Quit').click();
    await expect(page.locator('iframe')).toBeHidden();
    // The finish's address, as a bookmark has it, does not end the attempt.
    await page.goto(`/logged/home/capsule/${lesson._id}/finish`);
    await enterChapter(page);
    await expect(course.getByRole('heading', { name: bookmark })).toBeVisible();
    expect(await course.getByRole('textbox').inputValue()).toBe(NOTES);

    await passPackage(page);
    await expect(page.getByRole('dialog')).toContainText('Module validated');
    await button(page.getByRole('dialog'), 'Continue').click();
    await expect(page.getByRole('heading', { name: 'Capsule completed!' })).toBeVisible();
    const { scormTrackings, stats } = await finishedAttempt(server, lesson);
    expect([scormTrackings![0]!.score!.raw, stats!.isPerfectScore]).toEqual(['100', true]);
  });
}
