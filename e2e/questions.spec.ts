import type { Locator, Page } from '@playwright/test';
import { playLesson, seededLesson } from './support/lesson';
import { startByLink } from './support/questions';
import { expect, expectAccessible, test } from './support/test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const area = (page: Page, name: string) => page.getByRole('group', { name, exact: true });

/** A true or false, a single choice, then a multiple choice. */
test.beforeEach(async ({ page, server }) => {
  const lesson = seededLesson(server, 'lifting');
  await startByLink(page, server, lesson);
  await playLesson(page, lesson, { until: ({ kind }) => kind === 'question' });
});

test('the focus follows a learner who answers by keyboard', async ({ page }) => {
  await expect(area(page, 'Question')).toBeFocused();
  await expectAccessible(page);
  await pressByKeyboard(page, button(page, 'True'));

  await expect(area(page, 'Wrong answer')).toBeFocused();
  await expect(area(page, 'Wrong answer')).toContainText(/The correct answer was\s*False/);
  await expect(button(page, 'True')).toHaveCount(0);
  await expectAccessible(page);
  await pressByKeyboard(page, button(page, 'Explanation'));
  await expect(area(page, 'Explanation')).toBeFocused();
  await pressByKeyboard(page, button(page, 'Next'));

  await expect(area(page, 'Question')).toBeFocused();
  await expect(button(page, 'Confirm')).toBeDisabled();
  await pressByKeyboard(page, button(page, 'With small steps'));
  await pressByKeyboard(page, button(page, 'Confirm'));
  await expect(area(page, 'Correct answer')).toBeFocused();
  await pressByKeyboard(page, button(page, 'Next'));

  await expect(area(page, 'Question')).toBeFocused();
  for (const choice of await area(page, 'Question')
    .getByRole('button', { name: /Holding|Repeating/ })
    .all()) {
    await pressByKeyboard(page, choice);
  }
  const chosen = page.getByRole('button', { pressed: true });
  await expect(chosen).toHaveCount(2);
  await expectAccessible(page);
  await page.emulateMedia({ forcedColors: 'active' });
  await expect(chosen.first()).toHaveCSS('outline-style', 'solid');
  await expect(page.locator(':focus')).toHaveCSS('outline-style', 'double');
  await pressByKeyboard(page, button(page, 'Confirm'));
  await expect(area(page, 'Correct answer')).toBeFocused();
});

test('holding the verdict uncovers the question, until it is let go @narrow', async ({ page }) => {
  await button(page, 'False').click();
  const verdict = page.getByText('Correct answer', { exact: true });
  await expect.poll(() => opacityOf(verdict)).toBe(1);

  await verdict.hover();
  await page.mouse.down();
  await expect.poll(() => opacityOf(verdict)).toBe(0);

  await page.mouse.move(5, 5);
  await page.mouse.up();
  await expect.poll(() => opacityOf(verdict)).toBe(1);
});

/** Only forwards, and not far: whatever is covered or on another slide must not be in the way. */
async function pressByKeyboard(page: Page, target: Locator) {
  const isFocused = () => target.evaluate((element) => element === document.activeElement);
  for (let stop = 0; stop < 5 && !(await isFocused()); stop++) await page.keyboard.press('Tab');
  await expect(target).toBeFocused();
  await page.keyboard.press('Space');
}

const opacityOf = (target: Locator) =>
  target.evaluate((element) => {
    let opacity = 1;
    for (let view: Element | null = element; view; view = view.parentElement) {
      opacity *= Number(getComputedStyle(view).opacity);
    }
    return opacity;
  });
