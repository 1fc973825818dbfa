import type { Page } from '@playwright/test';
import { configs } from '#dev-server/seed/config';
import { announce, feedActions } from '#dev-server/seed/feed';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { MEMBER_CONFIG_ID } from '#dev-server/seed/organisation';
import { button, heading, openAs } from './support/home';
import { expect, expectAccessible, test } from './support/test';

const FEED = '/logged/home/flux';

const card = (page: Page, text: string) => page.getByRole('article').filter({ hasText: text });

async function scrollUntil(page: Page, check: () => Promise<void>) {
  await page.mouse.move(page.viewportSize()!.width / 2 + 100, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 2500);
    await check();
  }).toPass({ intervals: [200] });
}

test('the feed pages to its end past a failure, and changes community', async ({ page, server, isWide }) => {
  test.slow();
  const actions = feedActions(server.db);
  actions.push({
    _id: '0',
    actionType: 'activity-new-badge',
    createdAt: '2020-01-01',
    badge: { name: 'The very first' },
  });
  server.trouble.on('/timeline-actions/mainFeed', { status: 500, times: 1 });
  await openAs(page, server, FEED);
  await expect(card(page, 'Top learners').first()).toContainText('It counts double.');
  await expectAccessible(page);

  await scrollUntil(page, () => expect(card(page, 'The very first')).toBeInViewport({ timeout: 300 }));

  if (!isWide) {
    await page.mouse.wheel(0, -200);
    await button(page, 'Main group').click();
  }
  await button(page, /Sales team/).click();
  await expect(page.getByRole('article').first()).toBeInViewport();
  await expect(card(page, 'What a discount really costs')).toBeAttached();
  await expect(card(page, 'Top learners')).toHaveCount(0);
});

test('a comment on a card is written on its own page, and then shows under it @narrow', async ({ page, server }) => {
  await openAs(page, server, FEED);
  const ranking = card(page, 'Top learners').first();
  await ranking.getByRole('button', { name: 'Comment this post...' }).click();
  await expect(heading(page, 'Comments')).toBeVisible();
  await page.getByRole('textbox').fill('Well done, all three');
  await button(page, 'Send the message').click();
  await page.goBack();
  await expect(ranking).toContainText('Well done, all three');
  await expect(ranking).toContainText('3 Comments');

  await ranking.getByRole('button', { name: 'Reply.' }).last().click();
  await expect(page.getByText("Answers to Kenji Mori's comment.")).toBeVisible();
});

test('a community with nothing stored asks for its page @wide', async ({ page, server }) => {
  const actions = feedActions(server.db);
  actions.splice(0, Infinity, ...actions.filter(({ _userGroupIds }) => !_userGroupIds?.length));
  await openAs(page, server, FEED);
  await button(page, /Customer champions/).click();
  await expect(page.getByText('No activity recorded in the Customer champions group yet')).toBeVisible();

  announce(server.db, { actionType: 'auto-memorization-suggestion', _userGroupIds: [GROUP_IDS.sales] });
  server.trouble.on(/timeline-actions$/, { status: 500 });
  const mend = server.trouble.on(`/timeline-actions/${GROUP_IDS.sales}`, { status: 500 });
  await button(page, /Sales team/).click();
  await expect(page.getByRole('alert')).toContainText('An error occurred');
  mend();
  await expect(card(page, 'MEMORIZE!')).toBeVisible();
});

test('without a right, its button is absent @narrow', async ({ page, server }) => {
  const buttons = button(page, /^(Like|Useful|Share|Comment this post\.\.\.|Create a tip)$/);
  await openAs(page, server, FEED);
  await expect(button(page, 'Create a tip')).toBeVisible();

  const config = configs(server.db).get(MEMBER_CONFIG_ID)!;
  Object.assign(config.design!, { canUserShareCapsules: false });
  Object.assign(config.socialLearningConfig!, { contentSharingConfig: { enabled: false } });
  Object.assign(config.socialLearningConfig!.ugcConfig!, { interactionsConfig: {}, tipsTypeConfig: [] });
  Object.assign(config.socialLearningConfig!.feedConfig!, { tipsTypeConfig: [] });
  await page.reload();
  await expect(card(page, 'Count to three').first()).toBeVisible();
  await expect(buttons).toHaveCount(0);
});
