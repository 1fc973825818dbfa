import type { Page } from '@playwright/test';
import { expect, expectAccessible, seePassing, test } from './support/test';

test.use({ build: 'gallery' });
test.beforeEach(({ page }) => page.goto('/'));

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const dialog = (page: Page) => page.getByRole('dialog');
const events = (page: Page) => page.getByTestId('events');
const holdsFocus = (page: Page) => dialog(page).evaluate((element) => element.contains(document.activeElement));

test('every piece is accessible and fits the window, also with long texts in high contrast', async ({ page }) => {
  for (const address of ['/', '/?long&contrast']) {
    await page.goto(address);
    await button(page, 'Month').click();
    await expectAccessible(page);
    for (const section of await page.getByRole('region').all()) {
      expect(await section.evaluate((element) => element.scrollWidth - element.clientWidth)).toBe(0);
    }
  }
});

test.describe('modals', () => {
  const closedByEscape = [
    'Modal',
    'Bottom modal',
    'Bottom sheet',
    'Confirmation',
    'Short chooser',
    'Categories',
    'Filters',
    'Leave SCORM',
    'Waiting',
  ];
  for (const name of closedByEscape) {
    test(`${name} takes the focus, keeps it, and gives it back after Escape @wide`, async ({ page }) => {
      await button(page, name).press('Enter');
      await expect.poll(() => holdsFocus(page)).toBe(true);
      await expectAccessible(page);
      for (const key of ['Shift+Tab', 'Shift+Tab', 'Tab', 'Tab', 'Tab', 'Tab', 'Tab']) {
        await page.keyboard.press(key);
        expect(await holdsFocus(page)).toBe(true);
      }
      await page.keyboard.press('Escape');
      await expect(dialog(page)).toHaveCount(0);
      await expect(events(page)).toHaveText('closed');
      await expect(button(page, name)).toBeFocused();
    });
  }

  test('a shared device is not let off its question @narrow', async ({ page }) => {
    await button(page, 'Identity check').tap();
    await expect(dialog(page)).toContainText('inactive for 10 minutes');
    await page.keyboard.press('Escape');
    await page.touchscreen.tap(5, 5);
    await expectAccessible(page);
    await expect(dialog(page).getByRole('button')).toHaveText(["It's me", 'Log in to another account']);
  });

  test('the more severe overlay shows first, and the other one after it @narrow', async ({ page }) => {
    await button(page, 'Severe first').tap();
    await expect(dialog(page)).toHaveAccessibleName('Select an account');
    await button(page, 'Halden').tap();
    await button(page, 'Change account').tap();
    await expect(dialog(page)).toHaveAccessibleName('Leave this capsule?');
    await page.touchscreen.tap(195, 100);
    await expect(events(page)).toHaveText('closed, closed');
  });

  test('a question can follow one of its own kind at once @wide', async ({ page }) => {
    await button(page, 'Two questions').click();
    await button(page, 'Validate').click();
    await expect(dialog(page)).toHaveAccessibleName('Really?');
    await button(page, 'Cancel').click();
    await expect(events(page)).toHaveText('confirmed, closed');
  });

  test('a modal that nobody hides takes no taps once it has closed @narrow', async ({ page }) => {
    await button(page, 'Forgetful opener').tap();
    await button(page, 'Cancel').tap();
    await button(page, 'Start').tap();
    await expect(events(page)).toHaveText('closed, pressed');
  });

  test('a chooser of 5,000 entries draws few of them, and finds the last', async ({ page }) => {
    await button(page, 'Long chooser').click();
    await expect(button(page, 'Store 2')).toHaveAttribute('aria-pressed', 'true');
    await button(page, 'Store 3').hover();
    await expect(async () => {
      await page.mouse.wheel(0, 2000);
      await expect(button(page, 'Store 30')).toHaveCount(0, { timeout: 200 });
      await expect(
        dialog(page)
          .getByRole('button', { name: /Store 2\d\d$/ })
          .first(),
      ).toBeAttached({ timeout: 200 });
    }).toPass();
    expect(await dialog(page).getByRole('button').count()).toBeLessThan(150);

    await dialog(page).getByRole('searchbox').fill('STORE 5000');
    await button(page, 'Store 5000').click();
    await expect(events(page)).toHaveText('chose 5000');
  });

  for (const [opener, selected] of [
    ['Categories', 'Sales'],
    ['Filters', 'Favorites'],
  ] as const) {
    test(`${opener}: choosing what is chosen clears it @narrow`, async ({ page }) => {
      await button(page, opener).tap();
      await expect(dialog(page).getByRole('button', { pressed: true })).toHaveText(selected);
      await button(page, selected).tap();
      await expect(events(page)).toHaveText('chose null');
    });
  }
});

test('the bottom sheet springs back from a short drag, and closes after a long one', async ({
  page,
  hasTouch,
  viewport,
}) => {
  const x = viewport!.width / 2;
  const top = viewport!.height - 300;
  const title = page.getByRole('heading', { name: 'Options' });
  const titleY = async () => Math.round((await title.boundingBox())!.y);
  const touch = await page.context().newCDPSession(page);
  const pointer = async (step: 'touchStart' | 'touchMove' | 'touchEnd', y: number) => {
    if (hasTouch)
      await touch.send('Input.dispatchTouchEvent', { type: step, touchPoints: step === 'touchEnd' ? [] : [{ x, y }] });
    else {
      await page.mouse.move(x, y);
      if (step === 'touchStart') await page.mouse.down();
      if (step === 'touchEnd') await page.mouse.up();
    }
  };
  const dragBy = async (distance: number) => {
    await expect.poll(titleY).toBe(top + 41);
    await pointer('touchStart', top + 12);
    await pointer('touchMove', top + 12 + distance);
    await expect.poll(titleY).toBe(top + 41 + distance);
    await pointer('touchEnd', top + 12 + distance);
  };

  await button(page, 'Bottom sheet').click();
  await dragBy(100);
  await button(page, 'Download').click();
  await dragBy(101);
  await expect(events(page)).toHaveText('download, swiped');
});

test('toasts show one after another, in a region that is announced @narrow', async ({ page }) => {
  // Outside the app stands the region of what is only said.
  const announced = page.locator('#root [aria-live=polite]');
  await expect(announced).toBeEmpty();
  await button(page, 'Three toasts').tap();
  await expect(announced).toHaveText('First');
  await expect(button(page, 'First').locator('..')).toHaveCSS('opacity', '1');
  const second = seePassing(page, 'Second');
  await button(page, 'First').tap();
  await second;
  await expect(announced).toHaveText('Third');
  expect(await announced.evaluate((band) => band.contains(document.elementFromPoint(5, innerHeight - 30)))).toBe(false);
});

test('controls work by keyboard, and show their focus and their state @wide', async ({ page }) => {
  await button(page, 'Start').press('Space');
  await page.keyboard.press('Tab');
  await expect(button(page, 'Add')).toHaveCSS('outline-style', 'auto');
  await page.keyboard.press('Enter');
  await page.keyboard.press('Tab');
  await expect(button(page, 'Locked')).toBeDisabled();
  await expect(button(page, 'Send')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(events(page)).toHaveText('pressed, pressed');

  await button(page, 'Remind me').press('Space');
  await expect(button(page, 'Notifications')).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByText('Every Monday')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Check the stock' }).press('Space');
  await expect(page.getByRole('checkbox', { name: 'Check the stock' })).toBeChecked();

  await page.getByRole('textbox', { name: 'E-mail' }).focus();
  for (const part of ['name@', 'example.com']) {
    await page.keyboard.type(part);
    await page.keyboard.press('Enter');
  }
  await expect(page.getByRole('textbox', { name: 'E-mail' })).toHaveValue('name@example.com');
  await expect(page.getByRole('textbox', { name: 'E-mail' })).toHaveCSS('border-color', 'rgb(59, 59, 141)');
  await expect(page.getByRole('textbox', { name: 'Code' })).toHaveAccessibleDescription('This code is too short');
});

test('a select searches, chooses, clears, and closes on a press outside', async ({ page }) => {
  const search = page.getByRole('textbox', { name: 'Find a month' });
  await button(page, 'Month').click();
  await search.fill('JU');
  await expect(button(page, 'January')).toHaveCount(0);
  await button(page, 'July').click();
  await expect(search).toHaveCount(0);

  await button(page, 'July').click();
  await expect(search).toHaveValue('');
  await page.getByRole('heading', { name: 'Selects' }).click();
  await expect(search).toHaveCount(0);

  await button(page, 'Clear').click();
  await expect(button(page, 'Month')).toHaveAttribute('aria-expanded', 'false');
  await button(page, 'Month').press('Enter');
  await button(page, 'March').press('Enter');
  await expect(button(page, 'March')).toBeFocused();
});

test('a picture that fails shows its stand-in, until it is given another address @narrow', async ({ page }) => {
  const picture = page.getByRole('img', { name: 'Recycled picture' });
  await picture.scrollIntoViewIfNeeded();
  await expect(picture.locator('svg')).toBeVisible();
  await button(page, 'Recycle').tap();
  await expect(events(page)).toHaveText('loaded');
  await expect(picture.locator('svg')).toHaveCount(0);
});

test('SVG from outside is drawn, but its scripts and styles reach nothing @wide', async ({ page }) => {
  const holder = page.getByTestId('hostile-svg');
  await expect
    .poll(() => holder.locator('img').evaluate((img: HTMLImageElement) => img.naturalWidth))
    .toBeGreaterThan(0);
  await expect(holder).toBeVisible();
  await expect(holder.locator('svg, script')).toHaveCount(0);
  await expect(page).not.toHaveTitle('ran');
});

test('a mouse pages through a horizontal list @wide', async ({ page }) => {
  const list = page.getByTestId('shadows');
  await list.hover({ position: { x: 350, y: 4 } });
  await button(page, 'Next').click();
  await expect.poll(() => list.evaluate((element) => element.scrollLeft - element.clientWidth)).toBe(0);
});

test.describe("permissions are the browser's own @wide", () => {
  test('granted ones let the feature go on', async ({ page, context }) => {
    await button(page, 'Permissions').click();
    await expect(dialog(page)).toContainText('- Camera- Microphone');
    await context.grantPermissions(['camera', 'microphone']);
    await button(page, 'Validate permissions').click();
    await expect(events(page)).toHaveText('granted');
  });

  test('a blocked one can only be left for later', async ({ page, context }) => {
    await context.grantPermissions(['microphone']);
    await button(page, 'Permissions').click();
    await expect(dialog(page).getByRole('button')).toHaveText(['Not now']);
    await page.keyboard.press('Escape');
    await expect(events(page)).toHaveText('declined');
  });
});
