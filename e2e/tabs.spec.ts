import type { Page } from '@playwright/test';
import { DEMO_ACCOUNT } from '#dev-server/seed/organisation';
import { userIdOf, users } from '#dev-server/seed/users';
import { attemptsAt, button, finishedAttempt, playLesson, seededLesson, startLesson } from './support/lesson';
import { logIn } from './support/login';
import { chooseInMenu, menuButton, openMenu, signIn } from './support/menu';
import { expect, test } from './support/test';

const loginField = (page: Page) => page.getByRole('textbox', { name: 'Enter your email' });

async function openSecondTab(first: Page) {
  // The first tab writes its state at its own pace.
  const second = await first.context().newPage();
  await expect(async () => {
    await second.goto('/');
    await expect(menuButton(second).or(loginField(second))).toBeVisible();
    await expect(menuButton(second)).toBeVisible({ timeout: 1 });
  }).toPass();
  return second;
}

/** Makes the tab write what it knows, as it does at any change. */
async function stir(tab: Page) {
  await tab.setViewportSize({ width: 400, height: 800 });
  await tab.evaluate(() => window.dispatchEvent(new Event('pagehide')));
}

test.describe('two tabs', { tag: '@narrow' }, () => {
  test('a lesson finished offline in a tab that is closed arrives through the other', async ({ page, server }) => {
    const lesson = seededLesson(server, 'lifting');
    await signIn(page);
    const idle = await openSecondTab(page);
    await page.bringToFront();
    const reconnect = server.trouble.on(/(POST|PUT) .*active-lessons/, { drop: 'request' });
    await startLesson(page, lesson);
    await playLesson(page, lesson);

    await page.goto('about:blank');
    await openMenu(idle);
    await stir(idle);
    reconnect();

    await expect.poll(() => attemptsAt(server, lesson)).toHaveLength(1);
    await finishedAttempt(server, lesson);
  });

  test('a tab that is reloaded has its unsent work back at once', async ({ page, server }) => {
    const lesson = seededLesson(server, 'lifting');
    await signIn(page);
    const idle = await openSecondTab(page);
    await page.bringToFront();
    server.trouble.on(/(POST|PUT) .*active-lessons/, { drop: 'request' });
    await startLesson(page, lesson);
    await playLesson(page, lesson, { until: ({ kind }) => kind === 'feedback' });
    await stir(idle);

    await page.goto(`/logged/home/start?lessonId=${lesson._id}`);
    await expect(button(page, 'Continue')).toBeVisible();
  });

  test('a tab that is reloaded at the login leaves the one beside it signed in', async ({ page, server }) => {
    await signIn(page);
    const idle = await openSecondTab(page);
    for (const _ of ['opened', 'reloaded']) {
      await idle.goto('/login');
      await expect(loginField(idle)).toBeVisible();
      await stir(idle);
    }

    await page.reload();
    await expect(menuButton(page)).toBeVisible();
    expect(server.trouble.requests.filter(({ path }) => path.includes('logout'))).toEqual([]);
  });

  for (const [address, arrival] of [
    ['/logged/rankings', /\/logged\/rankings/],
    ['/', /\/logged\/home\/content/],
  ] as const) {
    test(`${address} leads across the login to its own page, whatever waits in another tab`, async ({
      page,
      context,
    }) => {
      await page.goto(address);
      await expect(loginField(page)).toBeVisible();
      const other = await context.newPage();
      await other.goto('/logged/home/start?lessonId=1&integrationType=web-capsule-locked');
      await expect(loginField(other)).toBeVisible();

      await page.bringToFront();
      await logIn(page);
      await expect.poll(() => context.cookies()).toEqual([]);
      await page.waitForTimeout(500);
      await expect(page).toHaveURL(arrival);

      await other.close({ runBeforeUnload: true });
      await page.waitForTimeout(500);
      expect(await context.cookies()).toEqual([]);
    });
  }

  test("a logout in one leaves the other's page to nobody", async ({ page, server }) => {
    await signIn(page);
    const idle = await openSecondTab(page);
    await chooseInMenu(idle, 'My team');
    await page.bringToFront();
    await chooseInMenu(page, 'Settings');
    await button(page, 'Log out').click();
    await expect(loginField(idle)).toBeVisible();

    await page.reload();
    for (const tab of [page, idle]) {
      await tab.bringToFront();
      await logIn(tab, { ...DEMO_ACCOUNT, email: users(server.db).get(userIdOf('hugo'))!.email! });
      await expect(menuButton(tab)).toBeVisible();
      await tab.waitForTimeout(500);
      await expect(tab).toHaveURL(/\/logged\/home/);
    }
  });

  test('a logout without a network holds for both, and so does the next sign-in', async ({ page, server }) => {
    await signIn(page);
    const idle = await openSecondTab(page);
    await page.bringToFront();
    server.trouble.on('logout', { drop: 'request' });
    await chooseInMenu(page, 'Settings');
    await button(page, 'Log out').click();

    await expect(loginField(idle)).toBeVisible();
    await stir(idle);
    await page.goto('/');
    await expect(loginField(page)).toBeVisible();

    await logIn(page);
    await expect(menuButton(page)).toBeVisible();
    await page.goto('about:blank');
    await idle.setViewportSize({ width: 900, height: 800 });
    await stir(idle);
    await page.goto('/');
    await expect(menuButton(page)).toBeVisible();
  });
});
