import type { Page } from '@playwright/test';
import { seedId } from '#dev-server/kit/ids';
import { categories, categoryIdOf } from '#dev-server/seed/categories';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { TRACK_IDS } from '#dev-server/seed/tracks';
import { button, expectStartPageOf, heading, openAs, tab } from './support/home';
import { openInHost } from './support/host';
import { chooseInMenu } from './support/menu';
import { expect, expectAccessible, test } from './support/test';

const HOME = '/logged/home';
const NO_RESULTS = /^Oops, we found nothing/;

/** In the sidebar, or through the sheet, which must be open. */
async function filterBy(page: Page, isWide: boolean, row: RegExp, option: string | RegExp) {
  if (!isWide) await button(page, row).click();
  const options = isWide ? page.getByRole('group', { name: 'Filters' }) : page.getByRole('dialog', { name: row });
  await options.getByRole('button', { name: option }).click();
}

test('filters combine, in a tree three deep', async ({ page, server, isWide }) => {
  const lifts = { _id: seedId('lifts'), name: 'Lifts', _parentIds: [categoryIdOf('workplaceSafety')] };
  categories(server.db).set(lifts._id, lifts);
  Object.assign(lessons(server.db).get(lessonIdOf('lifting'))!, { categories: [lifts._id] });
  await openAs(page, server, HOME);
  await tab(page, 'Explore').click();
  await expect(heading(page, 'On site')).toBeVisible();
  await expectAccessible(page);

  if (!isWide) await button(page, 'Filters').click();
  await filterBy(page, isWide, /^Categories/, /^Safety/);
  await filterBy(page, isWide, /^Subcategories/, /^Digital safety/);
  await expect(page.getByText('2 capsules').last()).toBeVisible();
  await filterBy(page, isWide, /^Sort/, 'Achieved');
  await expect(page.getByText('1 capsule', { exact: true }).last()).toBeVisible();
  await expectAccessible(page);
  if (!isWide) await button(page, 'Apply').click();
  await expect(heading(page, 'Capsules Digital safety')).toBeVisible();
  await expect(button(page, /Spot a phishing message/)).toBeVisible();

  await button(page, 'Clear all').click();
  await expect(heading(page, 'Customers')).toBeVisible();
});

test('a track shows its sub-tracks, and can be searched', async ({ page, server, isWide }) => {
  await openAs(page, server, `${HOME}/tracks/${TRACK_IDS.safety}`);
  await expect(page.getByText('Completed capsules : 1 of 4')).toBeVisible();
  await expect(page.getByRole('heading', { name: /^On s/ })).toHaveText(['On screen', 'On site']);
  await expectAccessible(page);

  if (!isWide) await button(page, 'Search').click();
  await page.getByRole('searchbox').fill('zebra');
  await expect(page.getByText(NO_RESULTS)).toBeVisible();
  await page.getByRole('searchbox').fill(' FIRE  alarm');
  await expect(page.getByRole('heading', { name: /^On s/ })).toHaveText(['On site']);
  await button(page, /When the fire alarm rings/).click();
  await expectStartPageOf(page, lessonIdOf('fire'));
});

test('a track that failed to load is not called out of reach', { tag: '@narrow' }, async ({ page, server }) => {
  const recover = server.trouble.on('/tracks/200', { status: 500 });
  await openAs(page, server, `${HOME}/tracks/${seedId('unknown')}`);
  await expect(button(page, 'Retry')).toBeVisible();
  recover();
  await button(page, 'Retry').click();
  await expect(page.getByText('It seems you do not have access to this track')).toBeVisible();
  await expectAccessible(page);
});

test('in an LMS a track is left by Terminate', { tag: '@narrow' }, async ({ page, server }) => {
  const { app, messages } = await openInHost(page, server, {
    integrationType: 'sco-track',
    integrationId: TRACK_IDS.safety,
    path: `${HOME}/tracks/${TRACK_IDS.safety}`,
  });
  await expect(app.getByRole('heading', { name: 'On screen' })).toBeVisible();
  await expect(app.getByRole('button', { name: /Close|Search/ })).toHaveCount(0);
  await app.getByRole('button', { name: 'Terminate' }).click();
  await expect.poll(async () => JSON.stringify(await messages())).toMatch(/finish|terminate/i);
});

test('both searches work by keyboard, without a network', { tag: '@narrow' }, async ({ page, server, context }) => {
  await openAs(page, server, HOME);
  await expect(heading(page, 'Tips')).toBeVisible();
  await expect(heading(page, 'Featured capsules')).toBeVisible();
  await context.setOffline(true);

  await button(page, 'Search').press('Enter');
  // The first letter comes while the field is still sliding in.
  await page.waitForTimeout(160);
  await page.keyboard.type('phish');
  const panel = page.getByRole('dialog', { name: 'Search' });
  await expect(panel.getByRole('searchbox')).toBeInViewport({ ratio: 1 });
  await expect(panel.getByRole('heading')).toHaveText(['Completed capsules']);
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(button(page, 'Search')).toBeFocused();

  await page.keyboard.press('Enter');
  await page.keyboard.type('listen');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('main', { name: 'Search' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'All capsules' })).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('searchbox').fill('lift');
  await expect(page).toHaveURL(/search=lift/);
  for (const _ of ['clear', 'filters', 'lesson']) await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expectStartPageOf(page, lessonIdOf('lifting'));
});

test('a typed code opens a hidden lesson, and a wrong one says so', { tag: '@wide' }, async ({ page, server }) => {
  Object.assign(lessons(server.db).get(lessonIdOf('fire'))!, {
    visibilityMode: 'code',
    barcodes: [{ barCodeType: 'qr', value: 'red112' }],
  });
  await openAs(page, server, HOME);
  await expect(heading(page, 'Featured capsules')).toBeVisible();
  await expect(button(page, /fire alarm/)).toHaveCount(0);
  await chooseInMenu(page, 'Search by code');

  await page.getByRole('textbox').fill('red113');
  await expect(page.getByRole('alert')).toContainText('the code is invalid');
  await expect(button(page, 'Start')).toBeDisabled();
  await page.getByRole('textbox').fill('Red112');
  await expect(page.getByText('Access the capsule', { exact: true })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Start').click();
  await expectStartPageOf(page, lessonIdOf('fire'));
});

test('the contributors, after a failure', { tag: '@narrow' }, async ({ page, server }) => {
  const recover = server.trouble.on('/authors/', { status: 500 });
  await openAs(page, server, '/logged/authors');
  await expect(button(page, 'Retry')).toBeVisible();
  recover();
  await button(page, 'Retry').click();
  await expect(button(page, /^@Amara Diallo \d+ capsules/)).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expectAccessible(page);
});
