import type { Page } from '@playwright/test';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { tips } from '#dev-server/seed/tips';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { button, openAs } from './support/home';
import { expect, expectAccessible, holdDown, test } from './support/test';

const FEED = '/logged/home/flux';
const OWN_TIPS = '/logged/edit-tips';

const card = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text });
/** Of the buttons whose name holds this, the one that is not covered by another page. */
const reachable = (page: Page, name: string) =>
  page.getByRole('button', { name }).and(page.locator(':not([inert] *)')).last();

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

const onServer = ({ db }: DevServer, title: string) =>
  [...tips(db).values()].filter(({ notion, _creatorId }) => notion?.name === title && _creatorId === DEMO_USER_ID);

/** From a page that has the button to the first step of a new tip. */
async function create(page: Page, type: 'Information tips' | 'Question tips') {
  await button(page, 'Create a tip').click();
  await button(page, type).click();
  if (type === 'Question tips') await button(page, 'Got it').click();
}

test('an article reaches a colleague once, though the server was away when it was published', async ({
  page,
  server,
  browser,
}) => {
  const title = 'Dust the shade before the visit';
  await openAs(page, server, FEED);
  await create(page, 'Information tips');
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add image').click();
  await (await chooser).setFiles('dev-server/media/lessons/counter.png');
  await field(page, 'Title').fill(title);
  await field(page, 'Content').fill('A dusty shade takes **a third** of the light.');
  await expectAccessible(page);

  // The second press must not reach the next step's button.
  await button(page, 'Next').dblclick();
  await button(page, 'True/False').click();
  await field(page, 'Your question').fill('Dust changes nothing.');
  await page.getByRole('switch', { name: 'False' }).click();
  await expectAccessible(page);
  await expect(page.getByText('Files upload in progress...')).toHaveCount(0);

  const comeBack = server.trouble.on('/', { drop: 'request' });
  await button(page, "I'm done!").click();
  await expectAccessible(page);
  await button(page, 'Publish the tip').click();
  await expect(page).toHaveURL(/home\/flux/);
  await page.reload();
  server.trouble.on(/PUT .*member\/tips/, { drop: 'answer', times: 1 });
  comeBack();

  await expect.poll(() => onServer(server, title).length).toBe(1);
  expect(onServer(server, title)[0]?.notion?.icons).toEqual([
    { type: 'original', url: expect.stringMatching(/^http/) },
  ]);

  const colleague = await browser.newPage({ baseURL: server.url, viewport: page.viewportSize(), locale: 'en-US' });
  await openAs(colleague, server, FEED, userIdOf('hugo'));
  await expect(card(colleague, title)).toHaveCount(1);
  await card(colleague, title).getByRole('button', { name: title }).first().click();
  await expect(colleague).toHaveURL(/\/tips\//);
  await reachable(colleague, 'Next').click();
  await expect(colleague.getByText('Dust changes nothing.')).toBeVisible();
  await colleague.close();
});

test('a question is asked in a community, and nothing typed is lost on the way', async ({ page, server }) => {
  const title = 'Who repairs lamps from before 1962?';
  const content = 'A customer has two of them, in brass.';
  await openAs(page, server, OWN_TIPS);
  await create(page, 'Question tips');
  await field(page, 'Question').pressSequentially(title);
  await page.reload();
  await expect(field(page, 'Question')).toHaveValue(title);

  await button(page, 'Next').click();
  await field(page, 'Description').pressSequentially(content);
  await button(page, 'See more').click();
  await button(page, 'Back to drafts').click();
  await button(page, 'My information tips').click();
  await button(page, 'My question tips').click();
  await reachable(page, title).click();
  await reachable(page, 'Next').click();
  await expect(field(page, 'Description')).toHaveValue(content);
  await expectAccessible(page);

  await button(page, "I'm done!").click();
  await button(page, 'Main group').click();
  await button(page, 'Sales team').click();
  await button(page, 'Publish the tip').click();
  await expect
    .poll(() => onServer(server, title))
    .toMatchObject([{ notion: { content }, _accessingUserGroupIds: [GROUP_IDS.sales], validationStatus: 'validated' }]);
});

test('drafts are deleted several at a time @narrow', async ({ page, server }) => {
  const rows = page.getByRole('button', { name: /Last update/ });
  await openAs(page, server, OWN_TIPS);
  await expect(rows).toHaveCount(5);
  await expectAccessible(page);

  await holdDown(rows.first(), page.getByText('1 selected element'));
  await button(page, 'Select all').click();
  await expect(page.getByText('2 selected elements')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Delete').click();
  await button(page, 'Validate').click();
  await expect(rows).toHaveCount(3);
  await expect(page.getByRole('heading', { name: 'Draft' })).toHaveCount(0);

  await page.reload();
  await expect(rows).toHaveCount(3);
});
