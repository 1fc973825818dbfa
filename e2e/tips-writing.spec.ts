import type { Page } from '@playwright/test';
import { tips } from '#dev-server/seed/tips';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { openSignedIn } from './support/account';
import { expect, expectAccessible, test } from './support/test';

const TITLE = 'Warm light sells';

/** Of the buttons of that name, the one that is not covered by another page. */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).and(page.locator(':not([inert] *)')).last();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

async function startTip(page: Page, server: DevServer, type: string) {
  await openSignedIn(page, server, '/logged/edit-tips');
  await button(page, /^Create/).click();
  await button(page, type).click();
}

const publishedTip = ({ db }: DevServer, name: string) =>
  [...tips(db).values()].find(({ _creatorId, notion }) => _creatorId === DEMO_USER_ID && notion?.name === name);

test('an article keeps its last words, and its cover waits for the storage through a reload', async ({
  page,
  server,
}) => {
  await startTip(page, server, 'Information tips');
  await expect(page.getByText('Required field')).toHaveCount(2);
  await expectAccessible(page);
  server.trouble.on('PUT /storage/', { status: 503 });
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add image').click();
  await (await chooser).setFiles('docs/screenshot.png');
  const cover = page.locator('img[src^="data:image/jpeg"]:not([inert] *)');
  await expect(cover).toHaveCount(1);
  await field(page, 'Title').fill(TITLE);
  await page.reload();
  await expect(field(page, 'Title')).toHaveValue(TITLE);
  await expect(cover).toHaveCount(1);
  server.trouble.clear();

  await button(page, 'Add categories').click();
  await expectAccessible(page);
  for (const name of ['Customers', 'Complaints']) await button(page, name).click();
  await button(page, 'Validate').click();
  await expect(button(page, 'Remove: Customers')).toBeVisible();
  await field(page, 'Content').fill('People stay where the light is warm.');
  await expect(button(page, 'Next')).toBeEnabled();
  await field(page, 'Content').press('End');
  await field(page, 'Content').pressSequentially(' So do you.');
  await button(page, 'Next').click();

  await button(page, 'Multiple/single choice').click();
  await field(page, 'Your question').fill('Which lamp is warm?');
  for (const [index, name] of ['2700 K', '4000 K', '5000 K', '6500 K'].entries()) {
    await field(page, `Answer ${index + 1}`).fill(name);
  }
  await expect(page.getByText('A question must have at least one correct answer')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('switch', { name: 'Answer 1 is correct' }).click();
  await button(page, "I'm done!").click();
  await button(page, 'Publish the tip').click();

  const stored = () => publishedTip(server, TITLE)?.notion;
  await expect.poll(() => stored()?.icons?.[0]?.url).toContain('/storage/');
  expect(stored()).toMatchObject({
    content: 'People stay where the light is warm. So do you.',
    quizz: {
      questions: [
        { type: 'simple', title: 'Which lamp is warm?', choices: [{ name: '2700 K', good: true }, {}, {}, {}] },
      ],
    },
  });
  expect(publishedTip(server, TITLE)?._categoryIds).toHaveLength(2);
  const file = await page.request.get(stored()!.icons![0]!.url!, { headers: { range: 'bytes=0-1' } });
  expect([file.status(), file.headers()['content-type'], [...(await file.body())]]).toEqual([
    206,
    'image/jpeg',
    [255, 216],
  ]);
});

test('a list that has stayed open leads to what was written on another device @narrow', async ({ page, server }) => {
  const name = 'Let them look first';
  await openSignedIn(page, server, '/logged/edit-tips');
  await expect(button(page, name)).toBeVisible();
  const stored = publishedTip(server, name)!;
  const content = 'Written on the phone.';
  tips(server.db).set(stored.cid, { ...stored, notion: { ...stored.notion, content } });

  await button(page, name).click();
  await expect(field(page, 'Content')).toHaveValue(content);
  await field(page, 'Title').fill('Let them look');
  await expect.poll(() => publishedTip(server, 'Let them look')?.notion?.content).toBe(content);
});

test('the last words of a question are published with it @narrow', async ({ page, server }) => {
  await startTip(page, server, 'Question tips');
  await button(page, 'Got it').click();
  await expectAccessible(page);
  await field(page, 'Question').fill('How do you clean a shade?');
  await button(page, 'Next').click();
  await expectAccessible(page);
  await field(page, 'Description').fill('It is made of paper');
  await expect(button(page, "I'm done!")).toBeEnabled();
  await field(page, 'Description').fill('It is made of silk.');
  await button(page, "I'm done!").click();
  await button(page, 'Publish the tip').click();

  const stored = () => publishedTip(server, 'How do you clean a shade?')?.notion?.content;
  await expect.poll(stored).toBe('It is made of silk.');
});
