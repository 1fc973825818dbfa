import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { sessionsToApprove } from '#dev-server/seed/team';
import { userIdOf } from '#dev-server/seed/users';
import { openSignedIn, pickDate } from './support/account';
import { expect, expectAccessible, test } from './support/test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });

test('a manager looks through their groups and creates a user @wide', async ({ page, server }) => {
  await openSignedIn(page, server, '/logged/team-management');
  await expect(button(page, /Liam O'Neil Account expiry/)).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('tab', { name: 'Top users' }).click();
  await expect(button(page, /^#1 /)).toBeInViewport();
  await page.getByRole('tab', { name: 'Inactive' }).click();
  await expect(button(page, /Margaux.* Awaiting first connection/)).toBeInViewport();

  await button(page, 'Create a new user').click();
  await field(page, 'first name').fill('Ad');
  await field(page, 'first name').press('Enter');
  // The field lets go of the focus for a moment. The page's own timer comes after the one that brings it back.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await page.keyboard.type('a');
  await expect(field(page, 'first name')).toHaveValue('Ada');
  await expect(page.getByText('This field is required')).toHaveCount(2);
  await field(page, 'last name').fill('Byron');
  await field(page, 'e-mail address').fill('ada@dornel.example');
  await button(page, /^Seasonal/).click();
  await button(page, /^last day/).click();
  const lastDay = dayjs().add(3, 'day');
  await pickDate(page, lastDay.toDate());
  await expectAccessible(page);

  server.trouble.on(/POST .*\/user$/, { status: 500, times: 1 });
  await button(page, 'Validate').click();
  await expect(page.getByText('There was an error trying to create a new user')).toBeVisible();
  await button(page, 'Validate').click();
  await page.getByRole('tab', { name: 'All (6)' }).click();
  await expect(button(page, `Ada Byron Account expiry ${lastDay.format('DD-MM-YYYY')}`)).toBeVisible();

  await button(page, 'Filter, Sales team').click();
  await button(page, 'Customer champions').click();
  await expect(button(page, /^Priya Nair/)).toBeVisible();
  await expect(button(page, 'Create a new user')).toHaveCount(0);
});

test('a manager reads a report, edits its user and unsubscribes them @narrow', async ({ page, server }) => {
  await openSignedIn(page, server, `/logged/team-management/${GROUP_IDS.sales}/user/${userIdOf('ines')}`);
  await expect(page.getByText('Inès Moreau account is about to expire')).toBeVisible();
  await expect(page.getByRole('list', { name: 'Learning time spent per week' })).toBeAttached();
  await expectAccessible(page);
  await button(page, 'Ignore').click();

  await button(page, 'Search a track').click();
  await page.getByRole('searchbox').fill('SAFE');
  await expect(button(page, /^See more/)).toHaveCount(1);
  await button(page, 'See more, Safe at work').click();
  await expect(
    page
      .getByRole('dialog')
      .getByText(/% success rate/)
      .first(),
  ).toBeVisible();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Close').click();

  await button(page, 'Inès Moreau, Edit user').click();
  await field(page, 'last name').fill('Moreau-Petit');
  await button(page, 'Unsubscribe user').click();
  await button(page, 'Cancel').click();
  await expect(field(page, 'last name')).toHaveValue('Moreau-Petit');
  server.trouble.on(/PUT .*user-group/, { status: 500, times: 1 });
  await button(page, 'Validate').click();
  await expect(page.getByText('There was an error trying to edit this user')).toBeVisible();
  await button(page, 'Validate').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('account is about to expire')).toHaveCount(0);

  await button(page, 'Inès Moreau-Petit, Edit user').click();
  await button(page, 'Unsubscribe user').click();
  server.trouble.on('/deactivate/', { status: 500, times: 1 });
  await button(page, 'Unsubscribe').click();
  await expect(page.getByText('There was an error trying to unsubscribe this user')).toBeVisible();
  await button(page, 'Unsubscribe').click();
  await expect(page.getByRole('tab', { name: 'All (4)' })).toBeVisible();
});

test('a manager decides on registrations, and one save sends what a filter hides too', async ({
  page,
  server,
  isWide,
}) => {
  async function decide(name: string, decision: string) {
    await page.getByRole('group', { name }).getByRole('button').click();
    await page.getByRole('dialog').getByRole('button', { name: decision }).click();
  }
  const decisionOn = (person: 'hugo' | 'liam', title: string) =>
    [...sessionsToApprove(server.db).values()]
      .find((session) => session.title?.startsWith(title))
      ?.registrations?.find(({ _userId }) => _userId === userIdOf(person))?.validations?.status;

  await openSignedIn(page, server, '/logged/team-management/registrations');
  await button(page, /^Selling light.* 2 requests/).click();
  await decide('Hugo Lefort', 'Accept');
  await expectAccessible(page);

  if (!isWide) {
    await button(page, 'Filters').click();
    await button(page, /^Learners/).click();
  }
  await button(page, "Liam O'Neil").click();
  if (!isWide) await button(page, 'Apply').click();
  await expect(button(page, /requests$/)).toHaveCount(1);
  await button(page, /^Holding your price/).click();
  await decide("Liam O'Neil", 'Refuse');

  server.trouble.on(/PUT .*lesson-sessions/, { status: 500, times: 1 });
  await button(page, 'Save').click();
  await expect(page.getByText('An error occurred')).toBeVisible();
  await expect(page.locator('[aria-busy=true]')).toHaveCount(0);
  server.trouble.on(/PUT .*lesson-sessions/, { answerDelayMs: 2000, times: 1 });
  await button(page, 'Save').click();
  await expect
    .poll(() => [decisionOn('hugo', 'Selling'), decisionOn('liam', 'Holding')])
    .toEqual(['confirmed', 'rejected']);

  // While that is still under way.
  await decide("Liam O'Neil", 'Accept');
  await expect(page.locator('[aria-busy=true]')).toHaveCount(0);
  await button(page, 'Save').click();
  await expect.poll(() => decisionOn('liam', 'Holding')).toBe('confirmed');
});
