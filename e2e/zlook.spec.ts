import { configs } from '../dev-server/seed/config';
import { lessonIdOf } from '../dev-server/seed/content/builders';
import { MEMBER_CONFIG_ID, OWNER_MEMBER_ID } from '../dev-server/seed/organisation';
import { sessions } from '../dev-server/seed/sessions';
import { NEWCOMER_ID } from '../dev-server/seed/tracks';
import { DEMO_USER_ID, updateUser, userIdOf } from '../dev-server/seed/users';
import { openAs, redesign } from './support/home';
import { test } from './support/test';

const mk = (page: any, n: string) => {
  let i = 0;
  page.setDefaultTimeout(12000);
  test.setTimeout(200000);
  return {
    b: (name: any) => page.getByRole('button', { name }).first(),
    step: async (name: string, f: () => Promise<unknown>) => {
      await f().catch((e) => console.log(n, name, String(e).slice(0, 300)));
      await page.waitForTimeout(1000);
      await page.screenshot({ path: `/tmp/home-shots/${n}-${String(i++).padStart(2, '0')}-${name}.png` });
    },
  };
};
test('x', { tag: '@narrow' }, async ({ page, server }) => {
  await page.setViewportSize({ width: 391, height: 844 });
  const { b, step } = mk(page, 'x');
  redesign(server, {
    homeBannerImage: [],
    backgroundImageUrl: '/media/organisation/banner.svg',
    isLiveModuleEnabled: true,
  });
  sessions(server.db).set('a'.repeat(24), {
    _id: 'a'.repeat(24),
    _lessonId: lessonIdOf('welcome'),
    hasLive: true,
    code: 'abc123',
    location: { name: 'Lyon' },
    startDate: new Date(Date.now() - 1e6).toISOString(),
  });
  await step('legacy', async () => {
    await openAs(page, server, '/logged/home');
    await b(/live session/).waitFor();
  });
  await step('reactions', () => b(/All reactions/).click());
  await page.keyboard.press('Escape');
  await step('list', () => b('Best score').click());
  await step('scan', async () => {
    await page.goto('/logged/scanner');
    await page.getByRole('textbox').fill('wrong1');
    await page.getByRole('alert').waitFor();
  });
  await step('lesson', () => page.getByRole('textbox').fill('lamp62'));
  await step('track', async () => {
    await b('Cancel').click();
    await page.getByRole('textbox').fill('safety');
    await page.waitForTimeout(1500);
  });
  await step('session', async () => {
    await b('Cancel').click();
    await page.getByRole('textbox').fill('abc123');
    await page.waitForTimeout(1500);
  });
  await step('started', () => b('Start').click());
  await step('noaccess', async () => {
    await page.goto('/logged/home/tracks/' + 'b'.repeat(24));
    await b('Contact support').waitFor();
  });
  Object.assign(configs(server.db).get(MEMBER_CONFIG_ID)!, { securityLevel: 'SECURE' });
  updateUser(server.db, DEMO_USER_ID, {
    isAccountSecured: false,
    duplicates: [{ _id: userIdOf('hugo') }],
    accountsMerge: [
      { _ownerId: OWNER_MEMBER_ID, _tokenId: 'c'.repeat(24), status: 'pending', needMerge: true, seen: true },
    ],
  });
  await step('banners', async () => {
    await page.goto('/logged/home');
    await b('I have validated my account').waitFor();
  });
  server.trouble.on('send-merge', { delayMs: 3000 });
  await step('sending', async () => {
    await page.getByRole('button', { name: 'Resend' }).last().click();
    await b('Resend').click();
  });
  await step('intro', async () => {
    await openAs(page, server, '/logged/home', NEWCOMER_ID);
    await page.getByText('Your first week').waitFor();
  });
});
test('y', { tag: '@narrow' }, async ({ page, server }) => {
  await page.setViewportSize({ width: 1100, height: 700 });
  const { b, step } = mk(page, 'y');
  await step('home', async () => {
    await openAs(page, server, '/logged/home');
    await b(/See more \(/).waitFor();
  });
  await step('list', () => b(/See more \(/).click());
  await step('feed', async () => {
    await page.goBack();
    await page.getByRole('tab', { name: 'Feed' }).click();
    await b('Sales team').click();
  });
  await step('recommended', async () => {
    await page.goto('/logged/home/recommanded-tracks');
    await b(/Safe at work/).waitFor();
  });
  await step('authors', async () => {
    await page.goto('/logged/authors');
    await b(/Amara/).waitFor();
  });
  await step('ticket', async () => {
    await page.goto('/logged/scanner');
    await page.waitForTimeout(2000);
    await page.getByRole('textbox').fill('lamp62');
  });
  await page.setViewportSize({ width: 844, height: 390 });
  await step('low', async () => {
    await page.goto('/logged/home');
    await b(/\d pts/).click();
  });
  await step('lowfilters', async () => {
    await page.keyboard.press('Escape');
    await page.getByRole('tab', { name: 'Explore' }).click();
    await b('Filters').click();
  });
  await page.setViewportSize({ width: 1100, height: 700 });
  await step('intro', async () => {
    await openAs(page, server, '/logged/home', NEWCOMER_ID);
    await page.getByText('Your first week').waitFor();
  });
});
