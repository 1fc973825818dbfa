import type { Page } from '@playwright/test';
import { issueToken } from '#dev-server/kit/tokens';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { openSignedIn } from './support/account';
import { button, findLesson, pressByKeyboard, seededLesson } from './support/lesson';
import { menu, menuButton, openMenu, signIn } from './support/menu';
import { expect, test } from './support/test';

const focused = (page: Page) => page.locator(':focus');

test('the open menu keeps the keyboard, and gives it back @narrow', async ({ page }) => {
  await signIn(page);
  await openMenu(page, pressByKeyboard);

  const stops = await menu(page).getByRole('button').count();
  for (let tabs = 0; tabs < stops + 2; tabs++) {
    await page.keyboard.press('Tab');
    await expect(menu(page).locator(':focus')).toHaveCount(1);
  }

  await page.keyboard.press('Escape');
  await expect(menuButton(page)).toBeFocused();
});

test('a new screen takes the focus, with Start close by and its ring in sight', async ({ page, server, isWide }) => {
  const lesson = seededLesson(server, 'welcome');
  await signIn(page);
  await findLesson(page, lesson, pressByKeyboard);
  const start = button(page, 'Start');
  await expect(focused(page).getByRole('button', { name: 'Start', exact: true })).toBeVisible();

  // A ring that touches a dark button is not seen: it must stand apart.
  await start.click({ trial: true });
  const box = (await start.boundingBox())!;
  const lookAbove = () => page.screenshot({ clip: { x: box.x + box.width / 2, y: box.y - 4, width: 4, height: 2 } });
  const unfocused = await lookAbove();
  for (let tabs = 0; !(await start.evaluate((element) => element.matches(':focus'))); tabs++) {
    expect(tabs).toBeLessThan(4);
    await page.keyboard.press('Tab');
  }
  await expect.poll(async () => (await lookAbove()).equals(unfocused)).toBe(false);

  await page.goBack();
  // A narrow window found the lesson through the search, which has closed since.
  await expect(focused(page)).toHaveAccessibleName(isWide ? new RegExp(lesson.title!) : 'Search');
});

test('a card that takes the focus comes into sight @narrow', async ({ page }) => {
  await signIn(page);
  // The lower widgets are drawn later: until then, a Tab past the last card leaves the page.
  await expect(page.getByRole('heading', { name: 'Contributors' })).toBeVisible();
  const first = page.getByRole('button', { name: 'Welcome to Dornel' }).first();
  await first.focus();

  for (let tabs = 0; tabs < 10; tabs++) {
    await page.keyboard.press('Tab');
    await expect(focused(page)).toBeInViewport({ ratio: 0.9 });
  }
});

test('a screen has the name of its heading, and keeps the focus when its control is busy or goes away @narrow', async ({
  page,
  server,
}) => {
  const lesson = seededLesson(server, 'welcome');
  await signIn(page);
  await findLesson(page, lesson);
  const screen = page.getByRole('main', { name: lesson.title });
  const start = screen.getByRole('button', { name: 'Start', exact: true });
  await start.focus();
  await start.evaluate((control: HTMLButtonElement) => (control.disabled = true));
  await expect(start).not.toBeFocused();
  await start.evaluate((control: HTMLButtonElement) => (control.disabled = false));
  await expect(start).toBeFocused();
  await start.evaluate((control) => control.remove());
  await expect(screen.locator(':focus')).toHaveCount(1);
});

test('arrows lead from tab to tab, and the chosen one names its page @narrow', async ({ page }) => {
  await signIn(page);
  await expect(page.getByRole('main', { name: 'For me' })).toBeVisible();
  await page.getByRole('tab', { name: 'For me' }).focus();
  for (const key of ['ArrowRight', 'ArrowRight', 'ArrowRight', 'ArrowLeft', 'Enter']) await page.keyboard.press(key);
  await expect(page.getByRole('main', { name: 'Explore' })).toBeVisible();
});

test('nothing floats over what has the focus @narrow', async ({ page, server }) => {
  await openSignedIn(page, server, '/logged/home/flux');
  const last = page.getByRole('button', { name: 'Reply.' }).nth(2);
  await last.waitFor({ state: 'attached' });
  // Comments that come late make another one the third.
  const isReached = () =>
    last.evaluate((element) => {
      const focus = document.activeElement!;
      return element === focus || Boolean(element.compareDocumentPosition(focus) & Node.DOCUMENT_POSITION_FOLLOWING);
    });
  while (!(await isReached())) {
    await page.keyboard.press('Tab');
    await expect.poll(() => focused(page).evaluate(isOnTop)).toBe(true);
  }
});

function isOnTop(element: Element) {
  const { x, y, width, height } = element.getBoundingClientRect();
  return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
}

test("a dialog from a lesson's menu gives the focus back to where the menu was", async ({ page, server }) => {
  await signIn(page);
  await findLesson(page, seededLesson(server, 'welcome'));
  const opener = button(page, 'See more').and(page.locator('[aria-expanded]')).first();
  await pressByKeyboard(opener);
  await pressByKeyboard(button(page, 'Share the capsule'));
  const dialog = page.getByRole('dialog', { name: 'Share' });
  await expect(dialog).toBeVisible();

  await page.keyboard.press('Escape');
  await expect(dialog).toHaveCount(0);
  await expect(
    focused(page)
      .and(opener)
      .or(focused(page).filter({ has: opener })),
  ).toHaveCount(1);
  await expect(opener).toHaveJSProperty('tabIndex', 0);
});

test('a post that its own menu removes leaves the focus around it @narrow', async ({ page, server }) => {
  const { _id } = seededLesson(server, 'welcome');
  await page.goto(`/logged/home/discussions/lesson?contentId=${_id}&token=${issueToken(server.db, DEMO_USER_ID)}`);
  const menus = button(page, 'Actions on this comment');
  await expect(menus).toHaveCount(3);
  await pressByKeyboard(menus.last());
  await pressByKeyboard(button(page, 'Remove'));

  await expect(menus).toHaveCount(2);
  await expect(page.getByRole('main').locator(':focus').filter({ has: menus })).toHaveCount(1);
});

test('a field that was left before a menu opened is not given the focus back @narrow', async ({ page, server }) => {
  const { _id } = seededLesson(server, 'welcome');
  await page.goto(`/logged/home/discussions/lesson?contentId=${_id}&token=${issueToken(server.db, DEMO_USER_ID)}`);
  await expect(page.getByRole('textbox')).toBeFocused();
  await page.getByRole('textbox').blur();
  // In some browsers a press leaves the focus where it is.
  await button(page, 'Actions on this comment').first().dispatchEvent('click');
  await expect(button(page, 'Copy')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Copy')).toHaveCount(0);
  await page.waitForTimeout(500);
  await expect(page.getByRole('textbox')).not.toBeFocused();
});
