import type { Page } from '@playwright/test';
import { configs } from '#dev-server/seed/config';
import { groups, groupsOf } from '#dev-server/seed/groups';
import { MEMBER_CONFIG_ID, OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { logIn } from './support/login';
import { chooseInMenu, menu, menuButton, openMenu, signIn } from './support/menu';
import { expect, expectAccessible, test } from './support/test';

const MAIN_COLOR = 'rgb(0, 55, 128)';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const loginField = (page: Page) => page.getByRole('textbox').first();

const expectPath = (page: Page, path: RegExp | string) =>
  expect(page).toHaveURL(({ pathname, searchParams }) => {
    const isThere = typeof path === 'string' ? pathname === path : path.test(pathname);
    return isThere && searchParams.get('userId') === OWNER_MEMBER_ID;
  });

test("the menu is the organisation's, and every entry opens its page", async ({ page, server }) => {
  Object.assign(configs(server.db).get(MEMBER_CONFIG_ID)!.design!, {
    displayLessonAuthor: true,
    isLiveModuleEnabled: true,
  });
  const entries = [
    ['Home', 'home'],
    ['Rankings', 'rankings'],
    ['Progress', 'profile'],
    ['Notifications', 'notifications'],
    ['Battles', 'battle-list'],
    ['Tips', 'edit-tips'],
    ['My team', 'team-management'],
    ['Suggest quiz', 'suggest-content'],
    ['Live sessions', 'live-sessions'],
    ['Settings', 'settings'],
    ['Search by code', 'scanner'],
    ['Contributors', 'authors'],
  ] as const;

  await signIn(page);
  await expect(page).toHaveTitle('Five minutes a day');
  await expectAccessible(page);

  await openMenu(page);
  await expect(menu(page).getByTestId(/^menu\.item\./)).toContainText(entries.map(([label]) => label));
  await expect(menu(page).getByText('Rankings')).toHaveCSS('color', MAIN_COLOR);
  await expect(menu(page).locator('[aria-current=page]')).toHaveText('Home');
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(menu(page)).toHaveCount(0);
  await chooseInMenu(page, 'Home');

  for (const [label, path] of entries.toReversed()) {
    await chooseInMenu(page, label);
    await expectPath(page, new RegExp(`^/logged/${path}(/|$)`));
  }
});

test('a reload stays signed in, on the same page', async ({ page }) => {
  await signIn(page);
  await chooseInMenu(page, 'Settings');
  await expectPath(page, '/logged/settings');

  await page.reload();
  await expect(heading(page, 'Settings')).toBeVisible();
  await expect(menuButton(page)).toBeVisible();
  await expectPath(page, '/logged/settings');
});

test('a link opened before signing in is reached after it, on top of its entry', async ({ page }) => {
  await page.goto('/logged/settings/tracks/a1b2');
  await expectPath(page, '/login');
  await logIn(page);
  await expectPath(page, '/logged/settings/tracks/a1b2');
  await expectAccessible(page);
  expect(await page.context().cookies()).toEqual([]);

  await page.getByRole('button', { name: 'Close' }).click();
  await expect(heading(page, 'Settings')).toBeVisible();
  await expectPath(page, '/logged/settings');
});

test("the browser's buttons go back and forth through the pages", async ({ page }) => {
  await signIn(page);
  await chooseInMenu(page, 'Rankings');
  await chooseInMenu(page, 'Settings');
  await chooseInMenu(page, 'Rankings');
  await expect(heading(page, 'Rankings')).toBeVisible();

  await page.goBack();
  await expect(heading(page, 'Settings')).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Rankings')).toBeVisible();
  await page.goBack();
  await expectPath(page, /^\/logged\/home/);
  await page.goForward();
  await expect(heading(page, 'Rankings')).toBeVisible();
});

test('an entry that has been left starts afresh', async ({ page }) => {
  await signIn(page);
  await chooseInMenu(page, 'Settings');
  await chooseInMenu(page, 'Rankings');
  await expect(page.getByRole('button', { name: 'Log out', includeHidden: true })).toHaveCount(0);
});

test('logging out leads to the login, for good, and the next login to the home page', async ({ page }) => {
  await signIn(page);
  await chooseInMenu(page, 'Settings');
  await page.getByRole('button', { name: 'Log out' }).click();
  await expectPath(page, '/login');

  await logIn(page);
  await expect(menuButton(page)).toBeVisible();
  await page.waitForTimeout(500);
  await expectPath(page, /^\/logged\/home/);

  await chooseInMenu(page, 'Settings');
  await page.getByRole('button', { name: 'Log out' }).click();
  await expectPath(page, '/login');
  await page.goBack();
  await expect(loginField(page)).toBeVisible();
  await page.goto('/logged/home');
  await expect(loginField(page)).toBeVisible();
});

test('an expired token signs out, and keeps the design', async ({ page, server }) => {
  Object.assign(configs(server.db).get(MEMBER_CONFIG_ID)!.design!, { baseline: 'Known to the server only' });
  await signIn(page);
  await expect(page).toHaveTitle('Known to the server only');

  server.expireTokens();
  await page.reload();
  await expect(loginField(page)).toBeVisible();
  await expectPath(page, '/login');
  await expect(page).toHaveTitle('Known to the server only');
});

test('a learner without a group is told so, and may try the demo', async ({ page, server }) => {
  for (const { _id } of groupsOf(server.db, DEMO_USER_ID)) groups(server.db).delete(_id);
  await page.goto('/');
  await logIn(page);
  await expect(heading(page, 'It seems that you do not have access')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Access demo account' }).click();
  await expect(menuButton(page)).toBeVisible();
});

test.describe('the signed-in screens', { tag: '@narrow' }, () => {
  const CODE = /signedIn.*\.js/;

  test('are downloaded while the login waits', async ({ page }) => {
    const download = page.waitForResponse(CODE);
    await page.goto('/');
    await download;
    await expect(loginField(page)).toBeVisible();
  });

  test('can be asked for again when their download has failed', async ({ page }) => {
    await page.route(CODE, (route) => route.abort());
    await page.goto('/logged/settings');
    await logIn(page);
    const retry = page.getByRole('button', { name: 'Retry' });
    await expect(retry).toBeVisible();

    await page.unroute(CODE);
    await retry.click();
    await expect(heading(page, 'Settings')).toBeVisible();
  });

  test('are found again after an update has replaced them', async ({ page, context }) => {
    let isUpdated = false;
    await page.route(CODE, (route) => (isUpdated ? route.fallback() : route.fulfill({ status: 404 })));
    await page.goto('/logged/settings');
    await logIn(page);
    const retry = page.getByRole('button', { name: 'Retry' });
    await expect(retry).toBeVisible();
    await context.setOffline(true);
    await retry.click();
    await context.setOffline(false);
    await expect(retry).toBeVisible();

    const script = (await page.locator('body > script').getAttribute('src'))!;
    await page.route('**/newer.js', async (route) => route.fulfill({ response: await page.request.get(script) }));
    await page.route(/\/[^.]*$/, async (route) => {
      isUpdated ||= route.request().isNavigationRequest();
      const answer = await route.fetch();
      await route.fulfill({ response: answer, body: (await answer.text()).replace(script, '/newer.js') });
    });
    await retry.click();
    await expect(heading(page, 'Settings')).toBeVisible();
  });
});
