import type { Page } from '@playwright/test';
import { configs } from '#dev-server/seed/config';
import { discussions } from '#dev-server/seed/discussions';
import { MEMBER_CONFIG_ID } from '#dev-server/seed/organisation';
import { type TipName, tipCidOf, tipIdOf, tipMoods, tipViewings } from '#dev-server/seed/tips';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { button, heading, openAs, tab } from './support/home';
import { expect, expectAccessible, seePassing, test } from './support/test';

const LIST = '/logged/home/tips/list';
const SILENCE = 'Count to three before you answer';

const linkTo = (name: TipName) => `/logged/home/tips/${tipCidOf(name)}`;

const viewingsOf = ({ db }: DevServer, name: TipName) =>
  [...tipViewings(db).values()].filter(({ _userId, _tipsId }) => _userId === DEMO_USER_ID && _tipsId === tipIdOf(name));

/** Of the buttons of that name, the one that is not covered by another page. */
const reachable = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).and(page.locator(':not([inert] *)'));

test('an article is found, resumed at its question, completed and rated once', async ({ page, server, isWide }) => {
  await openAs(page, server, LIST);
  await expect(heading(page, 'Customers')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Search for tips').click();
  await page.keyboard.type('to three');
  await reachable(page, SILENCE).click();
  await expect(page.getByText('Wait three seconds.')).toBeVisible();
  await expectAccessible(page);

  await reachable(page, 'Next').click();
  await expect(reachable(page, isWide ? 'Tip evaluation' : 'Next')).toBeDisabled();
  await expect(reachable(page, 'Wait a moment')).toBeVisible();
  await page.goBack();
  await reachable(page, SILENCE).click();
  await reachable(page, 'Wait a moment').click();
  await reachable(page, 'Confirm').click();
  await reachable(page, 'Next').last().click();

  for (const mood of ['Like', 'Useful']) await reachable(page, mood).click();
  await expect(page.getByRole('button', { name: 'Useful', pressed: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Like', pressed: false })).toBeVisible();
  await expectAccessible(page);
  await reachable(page, 'Terminate').click();
  await expect(reachable(page, 'All reactions (5)')).toBeVisible();
  await expect.poll(() => tipMoods(server.db).get(tipIdOf('silence'))?.get(DEMO_USER_ID)).toBe('usefull');
  await expect.poll(() => viewingsOf(server, 'silence')).toMatchObject([{ completion: 100 }]);

  server.trouble.on('/reactions', { status: 500, times: 1 });
  await reachable(page, 'All reactions (5)').click();
  await button(page, 'Retry').click();
  await tab(page, 'Useful (3)').click();
  await expect(page.getByRole('dialog').getByRole('button', { name: /\w \w/ })).toHaveText([/Hugo/, /Liam/, /Camille/]);
});

test('a podcast can be played on a large screen too', { tag: '@wide' }, async ({ page, server }) => {
  await openAs(page, server, linkTo('hold'));
  await expect(heading(page, 'Say how long, then put them on hold')).toBeVisible();
  await expect(reachable(page, 'Play').or(reachable(page, 'Pause'))).toBeVisible();
});

test('a video from a link plays its texts, and leads to the end page by itself', async ({ page, server }) => {
  await openAs(page, server, linkTo('bulb'));
  for (const text of ['Unplug it first', 'Let the old bulb cool', 'Stop as soon as it resists'])
    await seePassing(page, text);
  await expect(reachable(page, 'Terminate')).toBeVisible();
  await expect.poll(() => viewingsOf(server, 'bulb')).toMatchObject([{ completion: 100 }]);

  await page.goto(linkTo('pallets'));
  await expect(page.getByText('This tip does not seem to be available at the moment')).toBeVisible();
});

test('a finger turns the pages, but not past an open question', { tag: '@narrow' }, async ({ page, server }) => {
  const device = await page.context().newCDPSession(page);
  async function swipe(from: number, to: number) {
    for (let step = 0; step <= 5; step++) {
      const touchPoints = [{ x: from + ((to - from) * step) / 5, y: 220 }];
      await device.send('Input.dispatchTouchEvent', { type: step === 0 ? 'touchStart' : 'touchMove', touchPoints });
    }
    await device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  await openAs(page, server, linkTo('silence'));
  await expect(page.getByText('1 / 3')).toBeVisible();
  await swipe(320, 120);
  await expect(page.getByText('2 / 3')).toBeVisible();
  await reachable(page, 'Wait a moment').click({ trial: true });
  await swipe(320, 120);
  await reachable(page, 'Wait a moment').click({ trial: true });
  await expect(page.getByText('2 / 3')).toBeVisible();
  await swipe(120, 320);
  await expect(page.getByText('1 / 3')).toBeVisible();
});

test('a category is narrowed, and a right that is missing shows no button', { tag: '@narrow' }, async ({
  page,
  server,
}) => {
  Object.assign(configs(server.db).get(MEMBER_CONFIG_ID)!, { socialLearningConfig: {} });
  const endTrouble = server.trouble.on(/GET .*\/tips$/, { status: 500 });
  await openAs(page, server, LIST);
  await expect(button(page, 'Retry')).toBeVisible();
  endTrouble();
  await button(page, 'Retry').click();
  await tab(page, 'Live').click();
  await expect(page).toHaveURL(/tips\/list\/all/);
  await expect(button(page, /Create a tip|All reactions/)).toHaveCount(0);
  await tab(page, 'Catalogue').click();
  await button(page, /^See more/).click();
  await button(page, '#Complaints').click();
  await expect(reachable(page, SILENCE)).toHaveCount(0);
  await expectAccessible(page);

  await reachable(page, 'Call back even when you have no news').click();
  await reachable(page, 'Next').click();
  await expect(reachable(page, 'Terminate')).toBeVisible();
  await expect(button(page, /Like|Share/)).toHaveCount(0);
});

test('an answer written offline, a vote and the choice reach a colleague', async ({ page, server, browser }) => {
  test.slow();
  const ANSWER = 'Offer a longer guarantee instead.';
  const colleague = await (await browser.newContext({ baseURL: server.url, viewport: page.viewportSize() })).newPage();
  await openAs(page, server, linkTo('discount'));
  await openAs(colleague, server, linkTo('discount'), userIdOf('ines'));
  const scoresOn = (side: Page) => side.getByRole('img', { name: /^Score/ });
  for (const side of [page, colleague]) await expect(scoresOn(side)).toHaveText(['2', '1']);
  await expect(colleague.getByRole('checkbox')).toHaveCount(0);
  await expectAccessible(page);

  await colleague.context().setOffline(true);
  await colleague.getByPlaceholder('Write an answer...').fill(ANSWER);
  await button(colleague, /^Send/).click();
  await button(colleague, 'Vote for this answer').last().click();
  await expect(scoresOn(colleague)).toHaveText(['2', '1', '1']);
  // The same request takes a choice back.
  await page.getByRole('checkbox').last().dblclick();
  await expect(page.getByText('Most helpful answer | Among 2 answers')).toBeVisible();
  await expect(page.getByRole('checkbox').first()).toBeChecked();

  await colleague.context().setOffline(false);
  await expect(colleague.getByText('Most helpful answer | Among 3 answers')).toBeVisible();
  await expect(scoresOn(page)).toHaveText(['1', '2', '1']);
  await expect(page.getByText(ANSWER)).toBeVisible();
  expect([...discussions(server.db).values()].filter(({ title }) => title === ANSWER)).toHaveLength(1);

  await button(page, 'Vote against this answer').first().click();
  await expect(button(page, 'Vote against this answer').first()).toBeDisabled();
  await expect(scoresOn(colleague)).toHaveText(['0', '2', '1']);
  await colleague.context().close();

  await page.goto('/logged/notifications');
  await button(page, /answered .*What do you say/).click();
  await expect(page).toHaveURL(new RegExp(`/tips/${tipCidOf('discount')}`));
});
