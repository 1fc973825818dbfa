import type { Page } from '@playwright/test';
import type { Id } from '#/models/types';
import { issueToken } from '#dev-server/kit/tokens';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { discussions } from '#dev-server/seed/discussions';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { button, expectStartPageOf } from './support/home';
import { expect, expectAccessible, holdDown, test } from './support/test';

const LESSON_ID = lessonIdOf('fire');

const field = (page: Page) => page.getByRole('textbox', { name: 'Comment creation input field' });

const onServer = ({ db }: DevServer) =>
  [...discussions(db).values()].filter(({ _lessonId }) => _lessonId === LESSON_ID);

async function open(page: Page, { db, url }: DevServer, userId: Id = DEMO_USER_ID) {
  await page.goto(`${url}/logged/home/discussions/lesson?contentId=${LESSON_ID}&token=${issueToken(db, userId)}`);
  await expect(page.getByText('No comments for the moment!')).toBeVisible();
}

async function send(page: Page, text: string, composer = -1) {
  await field(page).nth(composer).fill(text);
  await button(page, 'Send the message').nth(composer).click();
}

test('a comment with mentions and a link is written, edited and sent by keyboard', async ({ page, server }) => {
  await open(page, server);
  const { keyboard } = page;
  await expect(field(page)).toBeFocused();
  await expect(button(page, 'Send the message')).toBeDisabled();

  await keyboard.type('@hu');
  await expect(button(page, 'Hugo Lefort')).toBeVisible();
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await keyboard.type('read first');
  await expect(field(page)).toHaveValue('@Hugo Lefort read first');

  for (const _ of ' first') await keyboard.press('ArrowLeft');
  await keyboard.type(' #spot a');
  await expect(button(page, /Spot a phishing message/)).toBeVisible();
  await expectAccessible(page);
  await button(page, /Spot a phishing message/).click();
  await keyboard.type('at www.dornel.example ');

  await keyboard.press('Control+Home');
  await button(page, 'Mention someone').click();
  await keyboard.type('pri');
  await button(page, 'Priya Nair').click();
  await keyboard.type(' and ');
  await expect(field(page)).toHaveValue(
    '@Priya Nair and @Hugo Lefort read [Spot a phishing message] at www.dornel.example first  ',
  );

  for (const key of ['Tab', 'Tab', 'Tab', 'Tab', 'Enter']) await keyboard.press(key);
  await expect(field(page)).toHaveValue('');
  const linked = lessonIdOf('phishing');
  await expect
    .poll(() => onServer(server).map(({ title }) => title))
    .toEqual([
      `[Priya Nair](user-${userIdOf('priya')}) and [Hugo Lefort](user-${userIdOf('hugo')}) ` +
        `read [Spot a phishing message](lesson-${linked}) at [www.dornel.example](www.dornel.example) first  ` +
        `\n\n@[kelvora-capsule](${linked})\n`,
    ]);

  await expect(page.getByRole('link')).toHaveText([
    '@Priya Nair',
    '@Hugo Lefort',
    'Spot a phishing message',
    'www.dornel.example',
  ]);
  await expectAccessible(page);
  await page.getByRole('link', { name: 'Spot a phishing message' }).click();
  await expectStartPageOf(page, linked);
});

test('the field keeps the focus while the lessons are still on their way @narrow', async ({ page, server }) => {
  server.trouble.on(/lessons\/private|user-groups/, { delayMs: 2000 });
  await open(page, server);
  await expect(field(page)).toBeFocused();
});

test('a comment grows older while one looks at it @narrow', async ({ page, server }) => {
  await page.clock.install();
  await open(page, server);
  await send(page, 'Just now');
  await expect(page.getByText('30 secs')).toBeVisible();
  await page.clock.fastForward('03:00:00');
  await expect(page.getByText('3 hrs')).toBeVisible();
});

test('two colleagues see each other at once, also after a while offline @wide', async ({ page, browser, server }) => {
  test.slow();
  const other = await browser.newPage({ locale: 'en-US' });
  await Promise.all([open(page, server), open(other, server, userIdOf('hugo'))]);

  await send(other, '<img src=x onerror=alert(1)> [a](javascript:alert(1)) [b](file:///etc/passwd) [call](tel:112)');
  await expect(page.getByText('<img src=x onerror=alert(1)>')).toBeVisible();
  await expect(page.getByRole('link')).toHaveText(['call']);

  await button(page, 'Like.').click();
  await expect(button(other, 'Likes (1)')).toBeVisible();
  await button(page, 'Reply.').click();
  await send(page, 'Nice try', 0);
  await expect(other.getByText('Nice try')).toBeVisible();

  await holdDown(page.getByText('Nice try'), button(page, 'Remove'));
  await button(page, 'Remove').click();
  await expect(other.getByText('Nice try')).toBeHidden();

  await page.context().setOffline(true);
  await button(other, 'Actions on this comment').click();
  await button(other, 'Remove').click();
  await send(other, 'While you were away');
  await expect.poll(() => onServer(server)).toMatchObject([{ title: 'While you were away' }]);
  await page.context().setOffline(false);
  await expect(page.getByText('While you were away')).toBeVisible();
  await expect(page.getByText('<img src=x')).toBeHidden();
  await other.close();
});

test('comments written offline survive a reload, and arrive once and in order @narrow', async ({ page, server }) => {
  await open(page, server);
  await page.context().setOffline(true);
  await send(page, 'First');
  await button(page, 'Reply.').click();
  await send(page, 'Second', 0);
  await send(page, 'Third', 0);
  const waiting = page.getByRole('progressbar', { name: 'Sending...' });
  await expect(waiting).toHaveCount(3);

  const reconnect = server.trouble.on('POST /v1/users/comments', { drop: 'request' });
  await page.context().setOffline(false);
  await page.reload();
  await expect(waiting).toHaveCount(3);

  server.trouble.on('POST /v1/users/comments', { drop: 'answer', times: 1 });
  reconnect();
  await expect(waiting).toHaveCount(0);
  await expect
    .poll(() => onServer(server))
    .toMatchObject([{ title: 'First', comments: [{ body: 'Second' }, { body: 'Third' }] }]);
  await expect(page.getByText(/^(First|Second|Third)$/)).toHaveText(['First', 'Second', 'Third']);
});
