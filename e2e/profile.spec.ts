/*
 * Checks the learner's own page, a colleague's page, the profile picture and the settings. The
 * tests act through the page and then look both at what it shows and at the server's own data.
 * Changes reach the server some time after a press, so those checks poll. The language test also
 * depends on the order of downloads, since it cuts the network halfway.
 */
import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { badgesOf } from '#dev-server/seed/badges';
import { configs } from '#dev-server/seed/config';
import { MEMBER_CONFIG_ID } from '#dev-server/seed/organisation';
import { DEMO_USER_ID, userIdOf, users } from '#dev-server/seed/users';
import { openSignedIn, pickDate } from './support/account';
import { launchOptions } from './support/chromium';
import { chooseInMenu, menu, openMenu } from './support/menu';
import { expect, expectAccessible, test } from './support/test';

/**
 * Chromium then plays a generated picture as its camera, and grants the permission without asking.
 */
const FAKE_CAMERA = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'];
// Setting `args` replaces the whole list, so the shared ones are spread in first. `?? []` covers
// options that have none.
test.use({ launchOptions: { ...launchOptions, args: [...(launchOptions.args ?? []), ...FAKE_CAMERA] } });

/**
 * `exact` counts only for a string. With a pattern, Playwright ignores it.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * `name` is both what is searched for and the full name of the button to press, so it can be a
 * language's English name or its own.
 */
async function chooseLanguage(page: Page, chooser: string | RegExp, name: string) {
  await button(page, chooser).click();
  await page.getByRole('searchbox').fill(name);
  await button(page, name).click();
}

test("the learner's page shows their badges and their time, for any period @narrow", async ({ page, server }) => {
  await openSignedIn(page, server, '/logged/profile');
  await expect(heading(page, 'My badges')).toBeVisible();
  // Opening the page is enough to mark the badges as seen, and the server has to hear of it.
  await expect.poll(() => badgesOf(server.db, DEMO_USER_ID).every(({ acknowledged }) => acknowledged)).toBe(true);

  await page.getByRole('textbox', { name: 'Alias' }).fill('  Cam  ');
  await page.keyboard.press('Enter');
  await expect(heading(page, 'Cam')).toBeVisible();

  await button(page, 'Curious mind, not won yet').click();
  await expect(page.getByRole('dialog')).toContainText('Finish five lessons.');
  await button(page, 'Close').click();

  // The unit is part of the list's name, so finding bars for a unit also proves that the chart has
  // switched to it.
  const bars = (unit: string) =>
    page.getByRole('list', { name: `Learning time spent per ${unit}` }).getByRole('listitem');
  await expect(bars('day')).toHaveCount(8);
  await expect(bars('day').first()).toHaveAccessibleName(/^\w+ \d+, \d{4}: \d+ (minute|second)/);
  await expectAccessible(page);

  // `end` picks the first or the last day of the period, and the day is counted back from today.
  // The calls build on each other: the last one changes only the end and keeps the start of 365
  // days ago.
  async function choose(end: RegExp, daysAgo: number) {
    await button(page, end).click();
    await pickDate(page, dayjs().subtract(daysAgo, 'day').toDate());
  }
  await choose(/^From/, 60);
  await expect(bars('week').first()).toBeAttached();
  await choose(/^From/, 365);
  // `nth` counts from 0, so this asks for a twelfth month.
  await expect(bars('month').nth(11)).toBeAttached();
  // The period now runs from 365 to 300 days ago, where the learner has no activity.
  await choose(/^To/, 300);
  await expect(page.getByText('No available data to show')).toBeVisible();
});

test("a colleague's page shows what they have won and made, unless it is refused", async ({ page, server }) => {
  const open = (id: string) => page.goto(`/logged/profile?profileId=${id}`);
  await openSignedIn(page, server, '/logged/profile');
  await page.getByRole('tab', { name: 'Content' }).click();

  // A user with nothing but an id, whose page is expected to be refused.
  users(server.db).set('stranger', { _id: 'stranger' });
  await open('stranger');
  await expect(page.getByText("You don't have access to this user content")).toBeVisible();

  await open(userIdOf('amara'));
  await expect(heading(page, 'Amara Diallo')).toBeVisible();
  await page.getByRole('tab', { name: 'Content' }).click();
  await expect(heading(page, 'Capsules created')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('tab', { name: 'Progress' }).click();
  await page
    .getByText(/^See more \(/)
    .last()
    .click();
  await expect(page).toHaveURL(/categories-progression/);
  await expect(page.getByText(/^Level:/).last()).toBeVisible();
});

test('a picture from a file or the camera goes to the storage, without the token', async ({ page, server }) => {
  // Tells three states apart: undefined before any picture was saved, null after a removal, and
  // otherwise the address.
  const savedPicture = () => users(server.db).get(DEMO_USER_ID)?.fields?.thumbnail_url;
  async function choose(action: string) {
    const opener = button(page, 'Change my profile picture');
    // Waits until the picture before has been dealt with, as the button is busy until then.
    await expect(opener).toHaveAttribute('aria-busy', 'false');
    await opener.click();
    await button(page, action).click();
  }
  async function importFile() {
    // The wait starts before the press that opens the chooser, or the event could pass unheard. It
    // is awaited only afterwards, since awaiting it here would block that press.
    const chooser = page.waitForEvent('filechooser');
    await choose('Import from the gallery');
    await (await chooser).setFiles('docs/screenshot.png');
  }
  await openSignedIn(page, server, '/logged/profile');

  // Refuses one upload only, so the second `importFile` gets through to the storage.
  await page.route('**/storage/**', (route) => route.fulfill({ status: 403 }), { times: 1 });
  await importFile();
  await expect(page.getByText('An error occurred')).toBeVisible();
  // A refused upload must not leave an address in the profile.
  expect(savedPicture()).toBeUndefined();

  // Listens before the import starts, for the same reason as with the file chooser. The signature
  // in the address is what admits the upload, so the app's own token has no business in its
  // headers.
  const upload = page.waitForRequest((request) => request.url().includes('?signature='));
  await importFile();
  const headers = await (await upload).allHeaders();
  expect(headers).toMatchObject({ 'content-type': 'image/jpeg', 'x-amz-acl': 'public-read' });
  expect(headers).not.toHaveProperty('authorization');
  await expect.poll(savedPicture).toContain('/storage/');
  const imported = savedPicture();
  // An image that failed to load has a natural width of 0, so this proves that the stored picture
  // can be fetched, and at which size.
  await expect(page.locator(`img[src="${imported}"]`).last()).toHaveJSProperty('naturalWidth', 800);

  await choose('Take a picture');
  await expect(page.getByText('You can now take a picture')).toBeVisible();
  await button(page, 'Take a picture').click();
  // Compares with the address from before, as the camera's picture is known only by being another
  // one.
  await expect.poll(savedPicture).not.toBe(imported);

  await choose('Remove');
  await expect.poll(savedPicture).toBeNull();

  await importFile();
  await expect.poll(savedPicture).toContain('/storage/');
  await openMenu(page);
  await expect(menu(page).locator(`img[src="${savedPicture()}"]`)).toBeVisible();
});

test('every setting outlasts a reload @narrow', async ({ page, server }) => {
  // Changes the object inside the server's data, and does so before the page is opened and reads
  // it.
  const design = configs(server.db).get(MEMBER_CONFIG_ID)!.design!;
  Object.assign(design, { devices: { type: 'mixed' } });
  await openSignedIn(page, server, '/logged/settings');
  await button(page, 'My own device').click();

  const switches = page.getByRole('switch');
  // Reads all the switches in a single call, so the list is a picture of one moment.
  const states = () => switches.evaluateAll((boxes: HTMLInputElement[]) => boxes.map(({ checked }) => checked));
  await expect.poll(states).toEqual([false, true, true, false]);
  await expectAccessible(page);
  // `all` does not wait for elements. The poll above has already seen four switches, so the list
  // is complete here.
  for (const toggle of await switches.all()) await toggle.click();
  await expect(button(page, 'Log out')).toHaveCSS('background-color', 'rgb(0, 0, 0)');
  await expect.poll(() => users(server.db).get(DEMO_USER_ID)?.notificationsSettings?.emails?.disabled).toBe(true);

  await chooseLanguage(page, 'Language, English', 'Bengali');
  // Looks at the latest request for the lessons. It has to name the new language and come without
  // `since`, so that the whole list is asked for and not just the changes.
  await expect
    .poll(() => server.trouble.requests.findLast(({ path }) => path.endsWith('/lessons/private')))
    .toMatchObject({
      headers: { 'accept-language': 'bn' },
      query: expect.not.objectContaining({ since: expect.anything() }),
    });
  // The first chooser names Bengali by now, so this pattern fits only the one that still says
  // English. That one changes the interface, as the German heading shows.
  await chooseLanguage(page, /, English$/, 'Deutsch');
  await expect(heading(page, 'Sprache')).toBeVisible();

  await page.reload();
  await expect(heading(page, 'Sprache')).toBeVisible();
  await expect(button(page, /বাংলা$/)).toBeVisible();
  // The exact opposite of the four states at the start, now read after the reload.
  await expect.poll(states).toEqual([true, false, false, true]);
});

test('another language takes effect at once, without a network @narrow', async ({ page, server, context }) => {
  const isAskedFor = (resource: string) => server.trouble.requests.some(({ path }) => path.endsWith(resource));
  // Starts listening before the page is opened. By the time the German texts arrive, the lessons
  // must already have been asked for. If not, the error comes out where `german` is awaited.
  const german = page.waitForResponse(/\/de-\w+\.js/).then(async (download) => {
    expect(isAskedFor('/lessons/private'), 'the other languages hold up the lessons').toBe(true);
    // A response is reported at its headers. Going offline before the body has arrived would cut
    // it short.
    await download.finished();
  });
  await openSignedIn(page, server, '/logged/profile');
  await expect(heading(page, 'My badges')).toBeVisible();
  // The new badges have been seen, which gives the settings a time of synchronisation to show.
  await expect.poll(() => badgesOf(server.db, DEMO_USER_ID).every(({ acknowledged }) => acknowledged)).toBe(true);
  await chooseInMenu(page, 'Settings');
  await expect(page.getByText(/^Last synchronization [\d:]+ [AP]M$/)).toBeVisible();

  // Has to come before the network is cut, since the change to German below relies on this
  // download.
  await german;
  await context.setOffline(true);
  await chooseLanguage(page, 'Language, English', 'German');
  await expect(heading(page, 'Sprache')).toBeVisible();
  // The time must now stand without AM or PM, as German writes it.
  await expect(page.getByText(/^Letzte Synchronis\D+[\d:]+$/)).toBeVisible();
});
