import type { Page } from '@playwright/test';
import { activeLessons, play } from '#dev-server/seed/activeLessons';
import { authorOf } from '#dev-server/seed/authors';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { sessions } from '#dev-server/seed/sessions';
import { tips } from '#dev-server/seed/tips';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { button, expectStartPageOf, heading, redesign, tab } from './support/home';
import { signIn } from './support/menu';
import { expect, expectAccessible, holdDown, test } from './support/test';

const WELCOME_ID = lessonIdOf('welcome');

const welcome = ({ db }: DevServer) => lessons(db).get(WELCOME_ID)!;

/** The actions of the first lesson: a card has a button for them, a row is held down. */
async function openActions(page: Page, isWide: boolean) {
  if (isWide) await button(page, 'See more').and(page.locator('[aria-expanded]')).first().click();
  else await holdDown(button(page, /\d\/5/).first(), button(page, 'Share the capsule'));
}

test('a featured lesson opens by keyboard, and a block leads to its whole list', async ({ page, server, isWide }) => {
  await signIn(page);
  await expect(heading(page, 'Featured capsules')).toBeVisible();
  await expectAccessible(page);

  await button(page, welcome(server).title!).first().press('Enter');
  await expectStartPageOf(page, WELCOME_ID);
  await page.goBack();

  if (isWide) await tab(page, 'Top rated').click();
  await button(page, isWide ? `See more (${lessons(server.db).size - 4})` : 'Best score').click();
  await expect(heading(page, 'Featured capsules')).toHaveCount(0);
  await expect(heading(page, 'Best score').first()).toBeVisible();
  await expect(button(page, /Inside the Lyon workshop/)).toBeVisible();
  await expectAccessible(page);
});

test('a lesson that was started is ongoing when the learner comes back', async ({ page, server, isWide }) => {
  await signIn(page);
  await button(page, welcome(server).title!).first().click();
  await page.getByRole('button', { name: 'Start', exact: true }).click();
  await expect(page).toHaveURL(/capsule/);
  await page.goBack();
  await expectStartPageOf(page, WELCOME_ID);
  await page.goBack();
  await expect(isWide ? tab(page, 'Ongoing') : heading(page, 'Ongoing capsules')).toBeVisible();
});

test('the browser skips a covered list, which comes back as it was left', { tag: '@narrow' }, async ({
  page,
  server,
}) => {
  const titles = [...lessons(server.db).values()].map(({ title }) => title!).sort((a, b) => a.localeCompare(b));
  const title = titles.at(-1)!;
  await page.setViewportSize({ width: 390, height: 600 });
  await signIn(page);
  await button(page, 'Best score').click();
  await button(page, 'Clear all').click();
  for (const passed of titles) await button(page, passed).scrollIntoViewIfNeeded();
  const last = (await button(page, title).elementHandle())!;
  await last.click();
  await expect.poll(() => last.evaluate((element) => element.checkVisibility())).toBe(false);

  await page.goBack();
  await expect(button(page, title)).toBeInViewport();
  await expect(button(page, titles[0]!)).not.toBeInViewport();
});

test('a row of blocks begins with its first, also when that comes last', { tag: '@narrow' }, async ({
  page,
  server,
}) => {
  const attempt = play(lessons(server.db).get(lessonIdOf('fire'))!, DEMO_USER_ID, 0);
  activeLessons(server.db).set(attempt.clientId, { ...attempt, achieved: 20 });
  const recover = server.trouble.on('lesson-sessions', { status: 500 });
  await signIn(page);
  await expect(heading(page, 'Ongoing capsules')).toBeVisible();

  recover();
  await page.reload();
  const first = heading(page, 'Incoming sessions');
  await expect.poll(async () => (await first.boundingBox())?.x).toBeGreaterThan(0);
});

test('a favourite gets its block, and a refusal is told', async ({ page, server, isWide }) => {
  const block = isWide ? tab(page, 'Favorites') : heading(page, 'My favorites');
  await signIn(page);
  await expect(heading(page, 'Featured capsules')).toBeVisible();

  server.trouble.on('add-to-playlist', { status: 500, times: 1 });
  await openActions(page, isWide);
  await expect(button(page, 'Share the capsule')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Add to favorites').click();
  await expect(page.getByText('An error occurred, please try again later')).toBeVisible();
  await expect(block).toHaveCount(0);

  await openActions(page, isWide);
  await button(page, 'Add to favorites').click();
  await expect(block).toBeVisible();

  await openActions(page, isWide);
  await button(page, 'Remove from favorites').click();
  await expect(page.getByText('Capsule has been successfully removed from favorites')).toBeVisible();
  await expect(block).toHaveCount(0);
});

test('a menu and the authors open over a card without opening its lesson', { tag: '@wide' }, async ({
  page,
  server,
}) => {
  const authors = (['hugo', 'amara', 'kenji'] as const).map((person) => authorOf(server.db, person));
  for (const [id, lesson] of lessons(server.db)) lessons(server.db).set(id, { ...lesson, authors });
  await signIn(page);

  for (const dismiss of [() => heading(page, 'Capsules').click(), () => page.keyboard.press('Escape')]) {
    await openActions(page, true);
    await expect(button(page, 'Add to favorites')).toBeVisible();
    await dismiss();
    await expect(button(page, 'Add to favorites')).toHaveCount(0);
  }

  await tab(page, 'Explore').click();
  await button(page, 'authors').first().click();
  const dialog = page.getByRole('dialog', { name: 'All authors (3)' });
  await expect(dialog).toContainText(authors[2]!.alias!);
  await dialog.getByRole('button', { name: 'Close' }).click();
  await expect(dialog).toHaveCount(0);

  // The narrower layout draws the page anew, and would take an open dialog with it.
  const wideTab = await tab(page, 'Explore').elementHandle();
  await page.setViewportSize({ width: 900, height: 900 });
  await wideTab!.waitForElementState('hidden');
  await button(page, 'authors').first().click();
  await dialog.getByText(authors[2]!.alias!).click();
  await dialog.getByRole('button', { name: 'Dismiss' }).click();
  await expect(dialog).toHaveCount(0);
  await expect(page).toHaveURL(/home\/explore/);
});

test('an organisation without lessons, which opens on the catalogue', async ({ page, server }) => {
  lessons(server.db).clear();
  tips(server.db).clear();
  redesign(server, { defaultHomeRoute: { name: 'Explore' } });
  await signIn(page);
  await expect(page.getByText(/^Oups, we found nothing/)).toBeInViewport();

  await tab(page, 'For me').click();
  await expect(heading(page, 'Tracks')).toBeVisible();
  await expect(heading(page, 'Featured capsules')).toHaveCount(0);
  await expectAccessible(page);
});

test('the home stands while the lessons fail, and fills once they come', async ({ page, server, isWide }) => {
  const recover = server.trouble.on(/GET .*\/(lessons\/|lesson-external|tracks)/, { status: 500 });
  await signIn(page);
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(heading(page, 'Featured capsules')).toHaveCount(0);
  await tab(page, 'Explore').click();
  await expect(heading(page, 'Customers')).toBeInViewport();
  await expect(button(page, 'Retry').last()).toBeInViewport();
  await tab(page, 'For me').click();
  await expect(heading(page, 'Tips')).toBeInViewport();

  recover();
  if (isWide) await page.reload();
  // A pull is ignored for as long as the first load is under way.
  await expect(async () => {
    if (!isWide) await pullDown(page);
    await expect(heading(page, 'Featured capsules')).toBeVisible({ timeout: 2000 });
  }).toPass();
});

test('a touch on the sheet of actions does not reach the block under it', { tag: '@narrow' }, async ({ page }) => {
  await signIn(page);
  await openActions(page, false);
  const action = button(page, 'Add to favorites');
  await action.hover();
  const { y } = (await action.boundingBox())!;
  await page.mouse.click(195, y - 12);
  await button(page, 'Dismiss').click();
  await expect(action).toHaveCount(0);
  await expect(page).toHaveURL(/home\/content/);
});

test('the top bar slides away, and a tab brings it back', { tag: '@narrow' }, async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 500 });
  await signIn(page);
  // Until the blocks above it have come, it may be in view without any scrolling.
  await expect(async () => {
    await heading(page, 'Best score').scrollIntoViewIfNeeded();
    await expect(button(page, 'Search')).not.toBeInViewport({ timeout: 1000 });
  }).toPass();
  await expect(tab(page, 'Feed')).toBeInViewport({ ratio: 1 });

  await tab(page, 'Feed').click();
  await expect(button(page, 'Search')).toBeInViewport({ ratio: 1 });
});

test('a top bar that has slid away shows for as long as the focus is in it', { tag: '@narrow' }, async ({ page }) => {
  await signIn(page);
  const search = button(page, 'Search');
  await expect(heading(page, 'Tracks')).toBeVisible();
  for (const _ of ['first', 'second', 'third']) {
    await heading(page, 'Tracks').scrollIntoViewIfNeeded();
    await expect(search).not.toBeInViewport();
    await tab(page, 'For me').focus();
    await page.keyboard.press('Shift+Tab');
    await expect(search).toBeFocused();
    await expect(search).toBeInViewport({ ratio: 1 });

    await heading(page, 'Tips').scrollIntoViewIfNeeded();
    await heading(page, 'Contributors').scrollIntoViewIfNeeded();
    await expect(search).toBeInViewport({ ratio: 1 });
    await search.blur();
  }
});

test('a pull loads everything anew only from the top, also after a visit to another tab', {
  tag: '@narrow',
}, async ({ page, server }) => {
  await signIn(page);
  await expect(heading(page, 'Tracks')).toBeVisible();
  await heading(page, 'Tracks').scrollIntoViewIfNeeded();
  await tab(page, 'Feed').click();
  await tab(page, 'For me').click();
  await expect(heading(page, 'Tracks')).toBeInViewport();
  const before = countLoads();
  await pullDown(page);

  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, -5000);
  await expect(heading(page, 'Featured capsules')).toBeInViewport();
  expect(countLoads()).toBe(before);
  await expect(async () => {
    await pullDown(page);
    expect(countLoads()).toBe(before + 1);
  }).toPass();

  function countLoads() {
    return server.trouble.requests.filter(({ path }) => path.endsWith('/lessons/private')).length;
  }
});

test('a search leaves from the header, which is empty on return', { tag: '@wide' }, async ({ page }) => {
  const field = page.getByRole('searchbox', { name: 'Search' });
  await signIn(page);
  await field.fill('fire');
  await field.press('Enter');
  await expect(page).toHaveURL(({ searchParams }) => searchParams.get('search') === 'fire');
  await page.goBack();
  await expect(field).toHaveValue('');
});

test('the layout follows the window', { tag: '@wide' }, async ({ page, server }) => {
  const cards = page.getByText(/^\d+%$/);
  sessions(server.db).clear();
  redesign(server, {
    homeConfig: {
      lessonFeatured: { active: true },
      lessonCarousel: { active: true, blocList: ['lesson-most-view'] },
      tracks: {},
    },
  });
  await signIn(page);
  for (const [width, cardCount, hasSidebar] of [
    [1061, 2, true],
    [1060, 4, false],
    [800, 2, false],
    [500, 0, false],
    [810, 4, false],
  ] as const) {
    await page.setViewportSize({ width, height: 900 });
    await expect(cards).toHaveCount(cardCount);
    await expect(heading(page, 'My progress')).toHaveCount(hasSidebar ? 1 : 0);
    await expect(heading(page, 'Featured capsules')).toBeInViewport();
  }
});

async function pullDown(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 60, y: 150 }] });
  await browser.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 60, y: 350 }] });
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('a tab ends in its place, though the browser reveals a card of it in mid-slide', async ({ page }) => {
  await signIn(page);
  await tab(page, 'Explore').click();
  const title = heading(page, 'Customers');
  await expect(title).toBeInViewport({ ratio: 1 });

  await title.evaluate((element) => {
    for (let box = element.parentElement; box; box = box.parentElement) box.scrollLeft += 200;
  });
  await expect(title).toBeInViewport({ ratio: 1 });
});
