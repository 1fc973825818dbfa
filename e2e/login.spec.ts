import type { Page } from '@playwright/test';
import { issueToken } from '#dev-server/kit/tokens';
import { DEMO_ACCOUNT } from '#dev-server/seed/organisation';
import { DEMO_USER_ID, updateUser } from '#dev-server/seed/users';
import { enterEmail, logIn } from './support/login';
import { chooseInMenu, menuButton } from './support/menu';
import { expect, expectAccessible, test } from './support/test';

const NEW_PASSWORD = 'Better-pass-42';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });

test('a learner signs in by the keyboard alone', async ({ page }) => {
  await page.goto('/');
  await expect(field(page, 'Enter your email')).toBeVisible();
  await expectAccessible(page);

  await field(page, 'Enter your email').focus();
  await page.keyboard.type('camille.roux@dornel\n');
  await expect(page.getByText('The format of your email is incorrect')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Confirm')).toBeFocused();

  await field(page, 'Enter your email').fill(DEMO_ACCOUNT.email.toUpperCase());
  await page.keyboard.press('Enter');
  await expect(field(page, 'Enter your password')).toBeFocused();
  await page.keyboard.type(`${DEMO_ACCOUNT.password}\n`);

  await expect(menuButton(page)).toBeVisible();
});

test('Back stays in the app where the login has opened it in a tab of its own @wide', async ({ page, context }) => {
  await page.goto('/');
  const opened = context.waitForEvent('page');
  await page.evaluate(() => void window.open('/', '_blank', 'noopener'));
  const tab = await opened;
  const home = tab.getByRole('tab', { name: 'For me' });
  await logIn(tab);
  await expect(home).toBeVisible();

  await tab.goBack();
  await chooseInMenu(tab, 'Notifications');
  await expect(tab.getByRole('heading', { name: 'Notifications' })).toBeVisible();
  await tab.goBack();
  await expect(home).toBeVisible();
  await tab.goForward();
  await expect(tab.getByRole('heading', { name: 'Notifications' })).toBeVisible();
});

test('Back to the login keeps whoever has signed in since @wide', async ({ page, server }) => {
  await page.goto('/');
  await expect(field(page, 'Enter your email')).toBeVisible();
  await page.goto(`/?token=${issueToken(server.db, DEMO_USER_ID)}`);
  const home = page.getByRole('tab', { name: 'For me' });
  await expect(home).toBeVisible();
  await page.goBack();
  await expect(home).toBeVisible();
});

test('a reload right after the login stays signed in @narrow', async ({ page }) => {
  const signedInCode = '**/signedIn-*.js';
  await page.route(signedInCode, () => {});
  await page.goto('/');
  await logIn(page);
  await expect(field(page, 'Enter your password')).toHaveCount(0);
  await page.unroute(signedInCode);
  await page.reload();
  await expect(menuButton(page)).toBeVisible();
});

test('a wrong password is said to be wrong, until it is edited', async ({ page }) => {
  await page.goto('/');
  await logIn(page, { ...DEMO_ACCOUNT, password: 'not-mine' });

  await expect(page.getByText('Invalid login / password')).toBeVisible();
  await expect(page.getByText('Forgotten your password?')).toHaveCSS('color', 'rgb(255, 0, 0)');
  await expectAccessible(page);

  await button(page, 'Show password').click();
  await expect(field(page, 'Enter your password')).not.toHaveAttribute('type', 'password');
  await field(page, 'Enter your password').fill(DEMO_ACCOUNT.password);
  await expect(page.getByText('Invalid login / password')).toBeHidden();
});

test('a right password is not called wrong because the design fails to load @narrow', async ({ page, server }) => {
  server.trouble.on('/me/config', { status: 500, times: 1 });
  await page.goto('/');
  await logIn(page);

  await expect(page.getByRole('heading', { name: 'Featured capsules' })).toBeVisible();
  expect(await page.getByText('Invalid login / password').count()).toBe(0);
});

test('a disabled account is told so at each try', async ({ page, server }) => {
  const message = page.getByText('Your account has been disabled');
  updateUser(server.db, DEMO_USER_ID, { state: 'disable' });
  await page.goto('/');

  await logIn(page);
  await expect(message).toBeVisible();
  await expect(page.getByText('Invalid login / password')).toBeHidden();

  await expect(message).toBeHidden();
  await button(page, 'Login').click();
  await expect(message).toBeVisible();
});

test('a lost network is named at each step, and the login goes on once it is back', async ({ page, context }) => {
  const message = page.getByText('Network unavailable');
  await page.goto('/', { waitUntil: 'networkidle' });

  await context.setOffline(true);
  await enterEmail(page, DEMO_ACCOUNT.email);
  await expect(message).toBeVisible();
  await expect(message).toBeHidden();

  await context.setOffline(false);
  await button(page, 'Confirm').click();
  await field(page, 'Enter your password').fill(DEMO_ACCOUNT.password);
  await context.setOffline(true);
  await button(page, 'Login').click();
  await expect(message).toBeVisible();

  await context.setOffline(false);
  await button(page, 'Login').click();
  await expect(menuButton(page)).toBeVisible();
});

test('a forgotten password is replaced through the mailed link', async ({ page, context, server }) => {
  await page.goto('/');
  await enterEmail(page, DEMO_ACCOUNT.email);
  await page.getByRole('button', { name: 'Forgotten your password?' }).click();

  await field(page, 'Choose a password').fill('short');
  await button(page, 'Send').click();
  await expect(page.getByRole('alert').filter({ hasText: 'must have at least 6 characters' })).toBeVisible();
  await expectAccessible(page);

  await field(page, 'Choose a password').fill(NEW_PASSWORD);
  await button(page, 'Send').click();
  await expect(page.getByText(`An email has been sent to ${DEMO_ACCOUNT.email}`)).toBeVisible();

  await button(page, 'Login').click();
  await expect(page.getByText('Please confirm the password change')).toBeVisible();

  const mailbox = await context.newPage();
  await mailbox.goto(server.mails[0]!.link);
  await expect(mailbox.getByRole('heading')).toHaveText('Your password has been changed');
  await mailbox.close();

  await button(page, 'Login').click();
  await expect(menuButton(page)).toBeVisible();
});

test('a new account meets the terms, then the no-group screen', async ({ page, context, server }) => {
  await page.goto('/');
  await enterEmail(page, 'Ana.Lima@dornel.example');
  await expect(field(page, 'Choose a password')).toBeFocused();

  await button(page, 'Password rules').click();
  await expect(page.getByText('at least 6 characters long')).toBeInViewport();
  await button(page, 'Next').click();

  await field(page, 'Choose a password').fill(NEW_PASSWORD);
  await expect(page.getByText('Very strong').first()).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Create an account').dblclick();

  const terms = page.getByRole('region', { name: 'Legal information' });
  await expect(terms).toContainText('Your account is yours alone');
  await expect(button(page, 'Accept')).toBeDisabled();
  await expectAccessible(page);

  const opened = context.waitForEvent('page');
  await page.getByRole('link', { name: 'Privacy Policy' }).press('Enter');
  const policy = await opened;
  await expect(policy.getByRole('heading')).toHaveText('Privacy policy');
  await policy.close();

  await button(page, 'You accept the Legal information').click();
  await button(page, 'You accept the Privacy Policy').click();
  await button(page, 'Accept').click();
  await expect(page.getByText('Please read the information and conditions in full')).toBeVisible();

  await terms.press('End');
  await expect(page.getByRole('img', { name: 'Please read the information' })).toBeHidden();
  await button(page, 'Accept').click();

  await expect(terms).toBeHidden();
  await expect(page.getByText('It seems that you do not have access')).toBeVisible();
  await expect(page.getByText('ana.lima@dornel.example')).toBeVisible();
  const posts = () => server.trouble.requests.filter(({ path }) => /public\/users|cgus\/accept/.test(path));
  await expect.poll(() => posts().map(({ path }) => path)).toEqual(['/v1/public/users/', '/v1/cgus/accept']);
});

test.describe('terms that are due', () => {
  test.beforeEach(({ server }) => void updateUser(server.db, DEMO_USER_ID, { acceptedTosVersions: [] }));

  test('load again in the language that is chosen, and sign out who rejects them', async ({ page, server }) => {
    await page.goto('/');
    await logIn(page);

    await button(page, 'Language: English (English)').click();
    await page.getByRole('button', { name: 'Deutsch' }).click();

    await expect(button(page, 'Sprache: Deutsch')).toBeVisible();
    const lastRequest = () => server.trouble.requests.findLast(({ path }) => path === '/v1/public/cgu');
    await expect.poll(() => lastRequest()?.query).toEqual({ locale: 'de' });

    await button(page, 'Ablehnen').click();
    await expect(field(page, 'E-Mail-Adresse eingeben')).toBeVisible();
  });

  test('are asked for five times before the screen gives up', { tag: '@narrow' }, async ({ page, server }) => {
    server.trouble.on('/public/cgu', { status: 500 });
    await page.clock.install();
    await page.goto('/');
    await logIn(page);
    await expect(page.getByText('Loading Legal Information...')).toBeVisible();

    await expect(async () => {
      await page.clock.fastForward(5000);
      await expect(page.getByText('Unable to download Legal Information')).toBeVisible({ timeout: 300 });
    }).toPass({ intervals: [0] });

    expect(server.trouble.requests.filter(({ path }) => path === '/v1/public/cgu')).toHaveLength(5);
    await expect(button(page, 'Accept')).toBeHidden();
    await expect(button(page, 'Close').first()).toBeVisible();
  });
});
