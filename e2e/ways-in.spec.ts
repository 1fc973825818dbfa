import type { Page } from '@playwright/test';
import { issueToken } from '#dev-server/kit/tokens';
import { groups } from '#dev-server/seed/groups';
import { extData, haldenUserId } from '#dev-server/seed/halden';
import { lessons } from '#dev-server/seed/lessons';
import { DEMO_ACCOUNT, HALDEN } from '#dev-server/seed/organisation';
import type { DevServer } from '#dev-server/startDevServer';
import { pickDate } from './support/account';
import { launchAddress } from './support/host';
import { playLesson, seededLesson } from './support/lesson';
import { logIn } from './support/login';
import { chooseInMenu } from './support/menu';
import { expect, expectAccessible, test } from './support/test';

test.use({ build: 'editions', timezoneId: 'Asia/Tokyo' });

// Each goes through many screens, and some through several starts of the app.

const { password } = DEMO_ACCOUNT;
const BIRTHDAY = new Date(1990, 4, 17);

test('the new login tells a wrong password from a lost network, and signs in once', async ({ page, server }) => {
  await page.goto('/');
  await expect(button(page, 'I am a collaborator')).toBeVisible();
  await expectAccessible(page);
  await enterAddress(page, 'Maya@halden.example ');

  // The browser's Back leaves the step, not the site.
  await expect(field(page, 'Enter your password')).toBeVisible();
  await page.goBack();
  await confirmAddress(page, 'maya@halden.example');

  await field(page, 'Enter your password').fill('Not-this-1');
  await press(page, 'Login');
  await expect(page.getByText('Invalid password and / or email')).toBeVisible();
  await expectAccessible(page);

  await field(page, 'Enter your password').fill(password);
  await page.context().setOffline(true);
  await press(page, 'Login');
  await expect(page.getByText('Network unavailable')).toBeVisible();
  await expect(page.getByText('Invalid password and / or email')).toHaveCount(0);

  await page.context().setOffline(false);
  await button(page, 'Login').dblclick();
  await arrive(page);
  expect(sent(server, '/v1/login')).toHaveLength(2);
});

test('a forgotten password is replaced by the link in an e-mail', async ({ page, server }) => {
  await page.goto('/');
  await enterAddress(page, 'maya@halden.example');
  await field(page, 'Enter your password').fill('A-guess');
  await press(page, 'Forgotten your password? Click here');
  await expect(field(page, 'Enter your password')).toHaveValue('');
  await field(page, 'Enter your password').fill('Another-1-day');
  await page.getByRole('button', { name: /^(Confirm|Send)$/ }).dblclick();
  await press(page, 'Login');
  await expect(page.getByText(/Please confirm the password change/)).toBeVisible();
  await expectAccessible(page);

  await followMailedLink(server);
  await press(page, 'Login');
  await arrive(page);
});

test('a new account is secured by SMS, and completes its profile @wide', async ({ page, server }) => {
  await createAccount(page, 'liv@halden.example');
  await expect(page.getByText('XX-XX-XX-0177')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'By SMS');

  await field(page, 'Enter the received code:').fill('00000');
  await press(page, 'Validate code');
  await expect(page.getByText('Incorrect code!')).toBeVisible();
  await expectAccessible(page);
  expect(server.smsSent).toHaveLength(1);
  await field(page, 'Enter the received code:').fill(server.smsSent[0]!.code);
  await button(page, 'Validate code').dblclick();

  await usePersonalDevice(page);
  await press(page, 'Validate');
  await expect(page.getByText('This field is required')).toHaveCount(3);
  await expectAccessible(page);
  await press(page, 'Stockroom');
  await field(page, 'Your store').fill('Utrecht');
  await page.getByText('I have read the staff charter').click();
  await press(page, 'Validate');
  await expect(home(page)).toBeVisible();
  expect([...extData(server.db).values()].at(-1)).toMatchObject({ job: 'Stockroom', store: 'Utrecht', charter: true });
});

test('Back leaves a step of the securing, not the new account @wide', async ({ page }) => {
  await createAccount(page, 'liv@halden.example');
  await press(page, 'By SMS');
  await page.goBack();
  await expect(button(page, 'By SMS')).toBeVisible();
  await page.goBack();
  await acceptTerms(page);
  await expect(button(page, 'By SMS')).toBeVisible();
});

test('a new account without a phone is secured by its e-mail @narrow', async ({ page, server }) => {
  await createAccount(page, 'tove@halden.example');
  await press(page, 'I have validated my account');
  await expect(page.getByText(/You haven't validated your account yet/)).toBeVisible();
  await expectAccessible(page);

  await followMailedLink(server);
  await press(page, 'I have validated my account');
  await usePersonalDevice(page);
  await expect(page.getByRole('heading', { name: "Let's set up your account" })).toBeVisible();
  await page.setViewportSize({ width: 844, height: 390 });
  await page.mouse.move(400, 200);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(button(page, 'Validate')).toBeInViewport({ ratio: 1, timeout: 1000 });
  }).toPass();
});

test('the terms lead into the securing without starting over @wide', async ({ page, server }) => {
  await openAs(page, server, 'Jonas');
  await usePersonalDevice(page);
  await acceptTerms(page);
  await press(page, 'By email');
  await expectAccessible(page);
  await followMailedLink(server);
  await press(page, 'I have validated my account');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(home(page)).toBeVisible();
});

test('an employee number and a birthday make an account @narrow', async ({ page, server }) => {
  await page.goto('/');
  await press(page, 'I have an employee number');
  await field(page, 'Employee number').fill('H9');
  await press(page, 'Validate');
  await expect(page.getByText('Invalid login / password')).toBeVisible();
  await field(page, 'Employee number').fill('H1042 ');
  await press(page, 'Validate');

  await press(page, 'Date of birth');
  await pickDate(page, BIRTHDAY);
  await field(page, 'Email').fill('Ivar@halden.example');
  await field(page, 'Choose a password').fill(password);
  await expectAccessible(page);
  await press(page, 'Create an account');
  await acceptTerms(page);
  await usePersonalDevice(page);
  expect(sent(server, '/v1/login-against-ext-data')).toMatchObject([
    { body: { email: 'ivar@halden.example', acceptedCguVersion: '1', fields: { datedenaissance: '1990-05-17' } } },
  ]);
});

for (const height of [657, 789]) {
  test(`a laptop's window, ${height} high, shows an employee's whole form and its button @wide`, async ({ page }) => {
    await page.setViewportSize({ width: 1366, height });
    await page.goto('/');
    await press(page, 'I have an employee number');
    await field(page, 'Employee number').fill('H1042');
    await press(page, 'Validate');
    await expect(button(page, 'Create an account')).toBeInViewport({ ratio: 1 });
  });
}

test('an employee with a password can set a new one @wide', async ({ page, server }) => {
  await page.goto('/');
  await press(page, 'I have an employee number');
  await field(page, 'Employee number').fill('H1001');
  await press(page, 'Validate');
  await press(page, 'Forgotten password');
  await expect(page.getByText('m***@halden.example')).toBeVisible();
  await page.getByRole('textbox').fill('Another-1-day');
  await expectAccessible(page);
  await press(page, 'Validate');

  await field(page, 'Enter your password').fill('Another-1-day');
  await press(page, 'Validate');
  await expect(page.getByText('Invalid login / password')).toBeVisible();
  await followMailedLink(server);

  // A load that ends late doesn't call the learner back.
  server.trouble.on('/user/tracks', { answerDelayMs: 10_000 });
  const loadEnds = page.waitForResponse(/user\/tracks/);
  await press(page, 'Validate');
  await arrive(page);
  await chooseInMenu(page, 'Notifications');
  await loadEnds;
  await page.waitForTimeout(500);
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible();
});

test('single sign-on comes back signed in, and leaves no token in the history @narrow', async ({ page }) => {
  await page.goto('/');
  await expect(button(page, 'I am a collaborator')).toBeVisible();
  await page.context().setOffline(true);
  await press(page, 'I am a collaborator');
  await expect(button(page, 'Retry')).toBeVisible();
  await page.context().setOffline(false);
  await press(page, 'Retry');
  await signInAtProvider(page, 'maya@halden.example');
  await arrive(page);

  const { entries } = await (await page.context().newCDPSession(page)).send('Page.getNavigationHistory');
  expect(entries.map(({ url }) => url).join(' ')).not.toContain('token');
});

test('single sign-on leads back into a launch, wherever its session has ended @narrow', async ({ page, server }) => {
  const { db } = server;
  const lesson = { ...seededLesson(server, 'fire'), _accessingUserGroupIds: [...groups(db).keys()] };
  lessons(db).set(lesson._id, lesson);
  const reported = page.waitForEvent('console', (message) => message.text() === 'passed');
  await page.addInitScript(() => addEventListener('message', ({ data }) => console.log(data.status)));
  await page.goto(launchAddress({ integrationType: 'sco-lesson' }, lesson));
  const signIn = async () => {
    await press(page, 'I am a collaborator');
    await signInAtProvider(page, 'maya@halden.example');
  };
  await signIn();
  await usePersonalDevice(page);
  await press(page, 'Start');
  await playLesson(page, lesson, { until: ({ kind }) => kind === 'question' });
  server.expireTokens();
  await signIn();
  await playLesson(page, lesson);
  await reported;
});

test('single sign-on in the plain app leaves alone the launch that waits in another tab @narrow', async ({
  page,
  context,
  server,
}) => {
  await page.goto('/');
  await expect(button(page, 'I am a collaborator')).toBeVisible();
  const other = await context.newPage();
  await other.goto(launchAddress({ integrationType: 'web-capsule-locked' }, seededLesson(server, 'fire')));
  await expect(button(other, 'I am a collaborator')).toBeVisible();

  await page.bringToFront();
  await press(page, 'I am a collaborator');
  await expect(page.getByLabel('Work e-mail')).toBeVisible();
  await other.close({ runBeforeUnload: true });
  await signInAtProvider(page, 'maya@halden.example');
  await arrive(page);
});

test('a recovered identifier fills the company form, and no other window can @narrow', async ({ page }) => {
  await page.goto('/?edition=forms');
  await press(page, 'I am a collaborator');
  await press(page, 'Recover my identifier >>');
  const frame = page.frameLocator('iframe');
  await frame.getByRole('button', { name: /Select country/ }).click();
  await page.evaluate(() => window.postMessage('{"login":"intruder"}', '*'));
  await frame.getByRole('button', { name: 'France' }).click();
  await frame.getByRole('textbox', { name: 'First name' }).fill('Camille');
  await frame.getByRole('textbox', { name: 'Last name' }).fill('Roy');
  await frame.getByRole('button', { name: 'Birthdate' }).click();
  await pickDate(frame, BIRTHDAY);
  await frame.getByRole('button', { name: 'Recover my identifier' }).click();
  await expect(frame.getByText('Identifier not found')).toBeVisible();
  await expectAccessible(page);
  await frame.getByRole('textbox', { name: 'Last name' }).fill('Roux');
  await frame.getByRole('button', { name: 'Recover my identifier' }).click();

  await expect(field(page, 'ID')).toHaveValue('D2040');
  await press(page, 'Date of birth');
  await pickDate(page, BIRTHDAY);
  await expectAccessible(page);
  await press(page, 'Login');
  await expect(home(page)).toBeVisible();
});

test("the company's directory says when it refuses @narrow", async ({ page }) => {
  await page.goto('/?edition=forms');
  await press(page, 'Company directory');
  await field(page, 'Login').fill('D2040');
  await field(page, 'Enter your password').fill('wrong');
  await press(page, 'Login');
  await expect(page.getByTestId(/error.invalidpassword/)).toHaveText('Invalid login / password');
  await expectAccessible(page);
  await field(page, 'Enter your password').fill(password);
  await press(page, 'Login');
  await expect(home(page)).toBeVisible();
});

test('a member of two organisations chooses one @narrow', async ({ page, server }) => {
  await page.goto('/?edition=platform');
  await logIn(page, { email: 'amara.diallo@dornel.example', password });
  await expect(button(page, 'Change account')).toBeDisabled();
  await press(page, 'Halden');
  await expectAccessible(page);
  await press(page, 'Change account');
  await usePersonalDevice(page);
  expect(server.trouble.requests.at(-1)?.headers['x-kelvora-owner-member-id']).toBe(HALDEN.ownerId);
});

test('duplicate accounts are merged by the link in an e-mail @narrow', async ({ page, server }) => {
  await openAs(page, server, 'Sara');
  await usePersonalDevice(page);
  await expect(page.getByText(/We have detected an existing user account/)).toBeVisible();
  await page.mouse.click(5, 5);
  await expectAccessible(page);

  // Whoever cannot take up the offer gets past it, until the next start.
  server.trouble.on('/init-merge-account', { status: 500, times: 1 });
  await press(page, 'Resend the validation email');
  await press(page, 'Close');
  await expect(home(page)).toBeVisible();
  await page.reload();
  await press(page, 'Resend the validation email');
  await expect(button(page, 'I have validated my account')).toBeVisible();
  await expectAccessible(page);

  await followMailedLink(server);
  await expect(page.getByText('Accounts successfully merged')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Close');
  await expect(home(page)).toBeVisible();
  await expect.poll(() => sent(server, '/v1/user/profile/merge-account-seen')).toHaveLength(1);
});

test('a merge into a company account ends with its single sign-on @wide', async ({ page, server }) => {
  await leaveForMerge(page, server);
  await signInAtProvider(page, 'maya@halden.example');
  await expect(page.getByRole('dialog', { name: 'Accounts successfully merged' })).toContainText('Maya');
});

test("a colleague's link spends no merge whose single sign-on was given up @wide", async ({ page, server }) => {
  await leaveForMerge(page, server);
  await expect(page.getByLabel('Work e-mail')).toBeVisible();
  await openAs(page, server, 'Maya');
  await expect(home(page)).toBeVisible();
  expect(sent(server, '/v1/login-with-token').map(({ query }) => query)).toEqual([{}, {}]);
});

test('a shared device asks who is there, then ends the session, across restarts @narrow', async ({ page, server }) => {
  await page.clock.install();
  await openAs(page, server, 'Maya');
  await press(page, 'A shared device');
  await expect(home(page)).toBeVisible();

  await page.clock.fastForward('00:31');
  await expect(async () => {
    await page.clock.fastForward('10:00');
    await expect(button(page, "It's me")).toBeVisible({ timeout: 3000 });
  }).toPass();
  await page.reload();
  await press(page, "It's me");
  await expect(home(page)).toBeVisible();

  await page.goto('/legal/terms');
  await page.clock.fastForward('01:01:00');
  await page.goto('/');
  await press(page, 'Log in to my account');

  // The time away before this login does not count against it.
  await enterAddress(page, 'ada@halden.example');
  await field(page, 'Enter your password').fill(password);
  await press(page, 'Login');
  await expect(page.getByText(/We have not been able to merge/)).toBeVisible();
  await expectAccessible(page);
});

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const press = (page: Page, name: string) => button(page, name).click();
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const home = (page: Page) => page.getByRole('tab', { name: 'For me' });

const sent = (server: DevServer, path: string) => server.trouble.requests.filter((request) => request.path === path);

async function followMailedLink({ mails }: DevServer) {
  await expect.poll(() => mails).toHaveLength(1);
  await fetch(mails[0]!.link);
}

const openAs = (page: Page, { db }: DevServer, name: string) =>
  page.goto(`/?token=${issueToken(db, haldenUserId(name))}`);

async function leaveForMerge(page: Page, server: DevServer) {
  await openAs(page, server, 'Noah');
  await arrive(page);
  await chooseInMenu(page, 'Notifications');
  await page.getByText('Sign in with it once').click();
  await expect(button(page, 'Log in to my account')).toBeVisible();
  await expectAccessible(page);
  await press(page, 'Log in to my account');
}

const usePersonalDevice = (page: Page) => press(page, 'My own device');

async function arrive(page: Page) {
  await usePersonalDevice(page);
  await expect(home(page)).toBeVisible();
}

async function enterAddress(page: Page, email: string) {
  // In a wide window, the way back appears under the second press.
  await button(page, 'I am not a collaborator').dblclick();
  await confirmAddress(page, email);
}

async function confirmAddress(page: Page, email: string) {
  await field(page, 'Enter your email address').fill(email);
  await page.getByRole('button', { name: /^(Confirm|Validate)$/ }).click();
}

async function createAccount(page: Page, email: string) {
  await page.goto('/');
  await enterAddress(page, email);
  await field(page, 'Choose a password').fill(password);
  await expectAccessible(page);
  await page.getByRole('button', { name: /^(Confirm|Create an account)$/ }).click();
  await acceptTerms(page);
}

async function acceptTerms(page: Page) {
  await expect(page.getByText(/on the tablets of the shops/)).toBeVisible();
  await press(page, 'You accept the Legal information');
  await press(page, 'You accept the Privacy Policy');
  // The second press must not choose anything in the next step.
  await button(page, 'Accept').dblclick();
}

async function signInAtProvider(page: Page, email: string) {
  await page.getByLabel('Work e-mail').fill(email);
  await page.getByLabel('Password').fill(password);
  await press(page, 'Sign in');
}
