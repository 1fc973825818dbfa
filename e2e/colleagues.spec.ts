import { groups } from '#dev-server/seed/groups';
import { lessonSuggestions } from '#dev-server/seed/lessons';
import { shares } from '#dev-server/seed/shares';
import { userIdOf } from '#dev-server/seed/users';
import { openAs } from './support/home';
import { button, findLesson, seededLesson } from './support/lesson';
import { expect, expectAccessible, test } from './support/test';

test('a lesson shared offline reaches the server once @narrow', async ({ page, server, context }) => {
  const lesson = seededLesson(server, 'fire');
  await openAs(page, server, '/logged/home');
  await findLesson(page, lesson);
  await button(page, 'See more').and(page.locator('[aria-expanded]')).first().click();
  await button(page, 'Share the capsule').click();
  const dialog = page.getByRole('dialog', { name: 'Share with' });
  await expect(dialog.getByRole('searchbox')).toBeFocused();
  await page.keyboard.type('or');
  await expect(button(dialog, 'Send, Nora Lindqvist')).toBeVisible();

  await context.setOffline(true);
  await button(dialog, 'Send, Nora Lindqvist').click();
  await expect(button(dialog, 'Sent, Nora Lindqvist')).toBeDisabled();
  await expectAccessible(page);
  await context.setOffline(false);

  const received = () => [...shares(server.db).values()].filter(({ _lessonId }) => _lessonId === lesson._id);
  await expect.poll(received).toMatchObject([{ _userId: userIdOf('nora') }]);
});

test("the browser's back button closes a modal, and only then the page @narrow", async ({ page, server }) => {
  const back = () => page.evaluate(() => window.history.back());
  await openAs(page, server, '/logged/home');
  await findLesson(page, seededLesson(server, 'fire'));
  await button(page, 'See more').and(page.locator('[aria-expanded]')).first().click();
  await button(page, 'Share the capsule').click();
  await expect(page.getByRole('dialog', { name: 'Share with' })).toBeVisible();

  await back();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page).toHaveURL(/\/start\?/);
  await expect(button(page, 'Start')).toBeVisible();
  await back();
  await expect(page).toHaveURL(/\/home\/content/);
});

test('a question suggested offline reaches the server once @narrow', async ({ page, server, context }) => {
  const lesson = seededLesson(server, 'fire');
  await openAs(page, server, '/logged/suggest-content');
  await page.getByRole('textbox', { name: 'Your question' }).fill('Which number calls the firefighters?');
  for (const [index, name] of ['112', '211', '121', '999'].entries()) {
    await page.getByRole('textbox', { name: `Answer ${index + 1}` }).fill(name);
  }
  await page.getByRole('switch', { name: 'Answer 1 is correct' }).click();
  await expect(button(page, 'Validate question')).toBeDisabled();
  await button(page, 'Choose a capsule...').click();
  await page.getByRole('searchbox').fill('alarm');
  await button(page, lesson.title!).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expectAccessible(page);

  await context.setOffline(true);
  await button(page, 'Validate question').click();
  await button(page, 'Suggest a new quiz').click();
  await expect(page.getByRole('textbox', { name: 'Your question' })).toHaveValue('');
  await expect(button(page, lesson.title!)).toBeVisible();
  await context.setOffline(false);

  await expect
    .poll(() => [...lessonSuggestions(server.db).values()])
    .toMatchObject([{ _lessonId: lesson._id, question: { choices: [{ name: '112', good: true }, {}, {}, {}] } }]);
});

test('rankings tell a failure from an empty board, and draw only a part of a long one', async ({ page, server }) => {
  const choose = async (current: string, wanted: string) => {
    await button(page, current).click();
    await button(page.getByRole('dialog'), wanted).click();
  };
  const rows = page.getByRole('button', { name: /^#\d+,/ });
  const [everyone, sales] = groups(server.db).values();
  await openAs(page, server, '/logged/rankings');
  await expect(rows.first()).toHaveAccessibleName(/^#1, Amara/);
  await expectAccessible(page);

  server.trouble.on(`${sales!._id}/score`, { status: 500, times: 1 });
  server.trouble.on(`${sales!._id}/score`, { status: 200, body: { groupId: sales!._id, scoreMap: [] } });
  await choose(everyone!.title!, sales!.title!);
  await page.getByRole('button', { name: /try again|retry/i }).click();
  await expect(page.getByText('No leaderboard')).toBeVisible();

  const body = Array.from({ length: 500 }, (_, n) => ({
    _userId: `u${n}`,
    userName: `Learner ${n}`,
    rank: n + 1,
    score: 900 - n,
  }));
  server.trouble.on(/lessons\/\w+\/scores/, { status: 200, body });
  await page.getByRole('tab', { name: 'By capsule' }).click();
  await button(page, 'Choose a capsule...').click();
  await page.getByRole('searchbox').fill('alarm');
  await button(page, seededLesson(server, 'fire').title!).click();
  await rows.nth(1).hover();
  expect(await rows.count()).toBeLessThan(100);
  await expect(async () => {
    await page.mouse.wheel(0, 50_000);
    await expect(page.getByRole('button', { name: /^#500,/ })).toBeInViewport({ timeout: 1000 });
  }).toPass();
});
