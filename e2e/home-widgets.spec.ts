import { seedId } from '#dev-server/kit/ids';
import { now } from '#dev-server/kit/time';
import { activeLessons, play } from '#dev-server/seed/activeLessons';
import { configs } from '#dev-server/seed/config';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { MEMBER_CONFIG_ID, OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import { sessions } from '#dev-server/seed/sessions';
import { NEWCOMER_ID, tracks } from '#dev-server/seed/tracks';
import { DEMO_USER_ID, updateUser, userIdOf, users } from '#dev-server/seed/users';
import { button, heading, openAs, redesign, tab } from './support/home';
import { expect, expectAccessible, test } from './support/test';

const HOME = '/logged/home';
const FAILURE = 'An error occurred, please try again later';

test('every widget shows, and a category leads into the catalogue', async ({ page, server, isWide }) => {
  const { homeConfig } = configs(server.db).get(MEMBER_CONFIG_ID)!.design!;
  redesign(server, { isLiveModuleEnabled: true, homeConfig: { ...homeConfig, recommendedTracks: { active: true } } });
  sessions(server.db).clear();
  sessions(server.db).set(seedId('live'), { _id: seedId('live'), _lessonId: lessonIdOf('welcome'), hasLive: true });
  updateUser(server.db, userIdOf('nora'), { alias: 'Amara Diallo' });
  await openAs(page, server, HOME);

  await expect(button(page, /^1 live session/)).toBeVisible();
  for (const title of ['Featured capsules', 'Tips', 'Recommended tracks', 'Catalogue', 'Contributors', 'Tracks']) {
    await expect(heading(page, title)).toBeVisible();
  }
  await expect(page.getByText(isWide ? /\d+ people connected/ : 'People connected')).toBeVisible();
  await expect(page.getByText('Nora Lindqvist', { exact: true })).toHaveCount(0);
  await expect(page.getByText(isWide ? '2705' : '2.7k pts')).toHaveCount(1);
  await expect(button(page, /1 of 4 completed capsules Safe at work 25%/)).toBeVisible();
  await expectAccessible(page);

  await button(page, 'All reactions (4)').click();
  await expect(page.getByRole('dialog').getByRole('button', { name: /\w \w/ })).toHaveCount(4);
  await page.keyboard.press('Escape');

  await button(page, /^Safety \d+ resources/).click();
  await expect(tab(page, 'Explore')).toHaveAttribute('aria-selected', 'true');
  await expect(heading(page, 'Tracks Safety')).toBeVisible();
});

test('the whole home comes, though a busy device is kept at other work', { tag: '@narrow' }, async ({
  page,
  server,
}) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await openAs(page, server, HOME);
  await expect(heading(page, 'Featured capsules')).toBeVisible();

  let width = 390;
  await expect(async () => {
    width = width === 390 ? 391 : 390;
    await page.setViewportSize({ width, height: 844 });
    await expect(heading(page, 'Tracks')).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [0] });
});

test('a home without widgets asks for no figures', { tag: '@wide' }, async ({ page, server }) => {
  sessions(server.db).clear();
  redesign(server, {
    rankingDisabled: true,
    homeConfig: { tracks: {}, lessonCarousel: {}, rankingSmall: { active: true } },
  });
  await openAs(page, server, HOME);
  await expect(heading(page, 'My progress')).toBeVisible();
  await expect(page.getByRole('heading', { name: /capsules|Tracks/i })).toHaveCount(0);
  await expect(page.getByText('Ranking :')).toHaveCount(0);
});

test('a new level is celebrated once, and all levels can be leafed through', { tag: '@wide' }, async ({
  page,
  server,
}) => {
  updateUser(server.db, DEMO_USER_ID, { avatars: [] });
  await openAs(page, server, HOME);
  const congratulations = page.getByRole('dialog', { name: /^Congratulations/ });
  await expect(congratulations).toContainText('Explorer');
  await expectAccessible(page);
  await button(page, 'Continue').click();
  await expect.poll(() => users(server.db).get(DEMO_USER_ID)!.avatars).toMatchObject([{ lastPoints: 640 }]);

  await page.reload();
  await button(page, 'Explorer, 640 pts').click();
  await expect(congratulations).toHaveCount(0);
  const levels = page.getByRole('dialog', { name: 'Levels' });
  await levels.getByText('Explorer', { exact: true }).hover();
  await page.mouse.down();
  await page.mouse.move(1000, 400, { steps: 5 });
  await page.mouse.up();
  await expect(levels.getByText('Walker', { exact: true })).toBeInViewport();
  await button(page, 'Previous').click();
  await expect(button(page, 'Previous')).toBeDisabled();
  await expectAccessible(page);
});

test('the introduction holds a newcomer until it is done', { tag: '@narrow' }, async ({ page, server }) => {
  await openAs(page, server, HOME, NEWCOMER_ID);
  await expect(heading(page, 'Your first week')).toBeVisible();
  await expect(button(page, /Welcome to Dornel/)).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await expectAccessible(page);

  for (const key of ['welcome', 'workshop']) {
    const attempt = play(lessons(server.db).get(lessonIdOf(key))!, NEWCOMER_ID, 0);
    activeLessons(server.db).set(attempt.clientId, { ...attempt, lastDate: now() });
  }
  await page.reload();
  await expect(tab(page, 'For me')).toBeVisible();
});

test('the banners of an account that waits for its e-mails', { tag: '@narrow' }, async ({ page, server }) => {
  Object.assign(configs(server.db).get(MEMBER_CONFIG_ID)!, { securityLevel: 'SECURE' });
  const merge = {
    _ownerId: OWNER_MEMBER_ID,
    _tokenId: seedId('merge'),
    status: 'pending',
    needMerge: true,
    seen: true,
  } as const;
  updateUser(server.db, DEMO_USER_ID, {
    isAccountSecured: false,
    duplicates: [{ _id: userIdOf('hugo') }],
    accountsMerge: [merge],
  });
  await openAs(page, server, HOME);

  await button(page, 'I have validated my email address').click();
  await expect(page.getByText('Your email address has not been validated yet.')).toBeVisible();
  await expectAccessible(page);
  const resend = button(page, 'Resend the validation email');
  server.trouble.on('secureAccountMail', { status: 500, times: 1 });
  await resend.last().click();
  await expect(page.getByText(FAILURE)).toBeVisible();
  await expect(resend).toHaveCount(2);
  await resend.last().click();
  await expect(resend).toHaveCount(1);

  updateUser(server.db, DEMO_USER_ID, { duplicates: [], accountsMerge: [] });
  await button(page, 'I have validated my account').click();
  await expect(page.getByText(/^To retrieve your existing progress/)).toHaveCount(0);
});

test('the last of many tracks comes as the home is scrolled', { tag: '@narrow' }, async ({ page, server }) => {
  const trackIds = Array.from({ length: 40 }, (_, index) => seedId(`track:many:${index}`));
  for (const [index, _id] of trackIds.entries())
    tracks(server.db).set(_id, { _id, title: `Path ${index + 1}`, rank: 10 + index });
  Object.assign(lessons(server.db).get(lessonIdOf('fire'))!, { _accessingTrackIds: trackIds });
  await openAs(page, server, HOME);
  const cards = page.getByText(/^Path \d+$/);
  await expect(cards.first()).toBeVisible();
  expect(await cards.count()).toBeLessThan(20);

  await expect(async () => {
    await cards.last().scrollIntoViewIfNeeded();
    await expect(cards).toHaveCount(40, { timeout: 500 });
  }).toPass();
});

test('an introduction of one lesson is its start page', { tag: '@wide' }, async ({ page, server }) => {
  lessons(server.db).delete(lessonIdOf('workshop'));
  await openAs(page, server, HOME, NEWCOMER_ID);
  await expect(page.getByText('Welcome to Dornel').first()).toBeVisible();
  await expect(tab(page, 'For me')).toHaveCount(0);
  await expect(button(page, 'Previous')).toHaveCount(0);
  await page.getByRole('button', { name: 'Start', exact: true }).click();
  await expect(page).toHaveURL(/capsule/);
});
