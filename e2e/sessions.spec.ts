import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { MEMBER_NAMESPACE } from '#/models/sessions/live/namespaces';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { sessionIdOf, sessions } from '#dev-server/seed/sessions';
import { button } from './support/lesson';
import { attemptsIn, drawSignature, loseStatuses, openAs, signingArea } from './support/sessions';
import { expect, expectAccessible, test } from './support/test';

const startPageOf = (key: string) => `/logged/home/start?lessonId=${lessonIdOf(key)}`;

const card = (page: Page, text: string | RegExp) => page.getByRole('group').filter({ hasText: text });

test('a learner registers, takes the date into their calendar, unregisters, and is refused', async ({
  page,
  server,
}) => {
  await openAs(page, server, 'camille', startPageOf('firstAid'));
  await expect(page.getByText('You are registered to this session')).toBeVisible();
  await expect(page.getByText('Past sessions not signed')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'See other dates').click();
  await expect(button(card(page, 'Registration full'), 'Register')).toBeDisabled();

  const dialog = page.getByRole('dialog');
  await button(card(page, '4 places remaining'), 'Register').click();
  await expect(dialog).toContainText('Registration finalized');
  await expectAccessible(page);
  const [file] = await Promise.all([page.waitForEvent('download'), button(dialog, 'Add to my calendar').click()]);
  expect(await readFile(await file.path(), 'utf8')).toMatch(
    /SUMMARY:Session "First aid" \([0-9A-F]{6}\)\r\nLOCATION:Lyon office/,
  );
  await button(dialog, 'Return to previous screen').click();

  await button(card(page, '3 places remaining'), 'Unregister').click();
  await button(dialog, 'I want to unregister').click();
  await expect(dialog).toHaveCount(0);

  const open = sessions(server.db).get(sessionIdOf('aid-open'))!;
  sessions(server.db).set(open._id, { ...open, quota: { type: 'max', max: 2 } });
  await button(card(page, '4 places remaining'), 'Register').click();
  await expect(dialog).toContainText('Your registration could not be completed');
});

test('who waits for a session gets in as it starts, and registers as that opens', async ({ page, server }) => {
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
  const change = (key: string, fields: Partial<LessonSession>) =>
    sessions(server.db).set(sessionIdOf(key), { ...sessions(server.db).get(sessionIdOf(key))!, ...fields });
  change('aid-running', { startDate: inMinutes(30), endDate: inMinutes(240) });
  change('aid-later', { registrationsPeriod: { startDate: inMinutes(60) }, quota: { type: 'max', max: 5 } });
  await page.clock.install();
  await openAs(page, server, 'camille', startPageOf('firstAid'));
  await expect(page.getByText('The session will soon begin...')).toBeVisible();
  await expect(button(page, 'Start')).toHaveCount(0);
  await page.clock.fastForward('31:00');
  await expect(button(page, 'Start').first()).toBeVisible();

  await button(page, 'See other dates').click();
  await expect(card(page, 'Registration not open yet')).toBeVisible();
  await page.clock.fastForward('31:00');
  await expect(button(card(page, '5 places remaining'), 'Register')).toBeEnabled();
});

test('who has yet to sign still finds the sheet as the session ends', { tag: '@narrow' }, async ({ page, server }) => {
  const end = Math.ceil(Date.now() / 60_000 + 10) * 60_000;
  const session = sessions(server.db).get(sessionIdOf('aid-running'))!;
  sessions(server.db).set(session._id, { ...session, endDate: new Date(end).toISOString() });
  sessions(server.db).delete(sessionIdOf('aid-past'));
  await page.clock.install();
  await openAs(page, server, 'camille', startPageOf('firstAid'));
  await expect(button(page, 'Start')).toBeVisible();
  await page.clock.pauseAt(end - 1000);
  await expect(page.getByText('Past sessions not signed')).toHaveCount(0);
  await page.clock.runFor(2000);
  await expect(page.getByText('Past sessions not signed')).toBeVisible();
});

test('the address of a session that is gone leads home', { tag: '@narrow' }, async ({ page, server }) => {
  const address = `/logged/home/capsule/${lessonIdOf('springRange')}/summary?liveSessionId=gone`;
  await openAs(page, server, 'hugo', address);
  await expect(page).toHaveURL(/\/logged\/home\/content/);
});

test('an application outlives the button that sent it', { tag: '@wide' }, async ({ page, server }) => {
  await openAs(page, server, 'camille', startPageOf('coaching'));
  await expect(page.getByText('Your request was rejected')).toBeVisible();
  sessions(server.db).delete(sessionIdOf('coaching-rejected'));
  await openAs(page, server, 'hugo', startPageOf('coaching'));
  await expect(page.getByText('Registration is open')).toBeVisible();
  await page
    .getByText('Registration is open')
    .locator('xpath=ancestor::div[.//button][1]')
    .getByRole('button', { name: 'Apply for registration' })
    .click();
  await expect(page.getByRole('dialog')).toContainText(/Registration request sent.*You are on the waiting list/);
});

test('a session without live play is attended and signed', { tag: '@narrow' }, async ({ page, browser, server }) => {
  const presenter = await browser.newPage({ baseURL: server.url, viewport: { width: 1440, height: 900 } });
  await Promise.all([
    openAs(page, server, 'camille', startPageOf('firstAid')),
    openAs(presenter, server, 'nora', startPageOf('firstAid')),
  ]);
  await button(page, 'Start').click();
  await expect(page.getByText('Session in progress...')).toBeVisible();
  await expectAccessible(page);

  await button(presenter, 'Start').first().click();
  await button(presenter, 'Start signatures').click();
  await drawSignature(page);
  await button(page, 'Clear').click();
  await expect(button(page, 'Confirm')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await drawSignature(page);
  await button(page, 'Confirm').click();
  await expect(page.getByText('This session is now over.')).toBeVisible();

  await expect(presenter.getByText('Participants having signed: 1 on 4')).toBeVisible();
  await button(presenter, 'End signatures').click();
  await presenter.getByRole('checkbox').click();
  await signingArea(presenter).press('ArrowRight');
  server.trouble.on('/sign', { status: 500, times: 1 });
  await button(presenter, 'Confirm').click();
  await expect(presenter.getByText('An error occurred')).toBeVisible();
  const findStatuses = loseStatuses(server);
  await button(presenter, 'Confirm').click();
  await expect(button(presenter, 'End the session')).toBeVisible();
  findStatuses();
  for (const socket of server.io.of(MEMBER_NAMESPACE).sockets.values()) socket.conn.close();
  await expect(button(presenter, 'Quit session')).toBeVisible();

  const id = sessionIdOf('aid-running');
  await expect.poll(() => sessions(server.db).get(id)?.statusData?.clientScreen).toBe('finished');
  await expect
    .poll(() => attemptsIn(server, id, 'camille'))
    .toMatchObject([
      {
        achieved: 100,
        stats: { success: true },
        signature: { _sessionId: id, signatureBase64: expect.stringMatching(/^data:image/) },
      },
    ]);
  await presenter.close();
});
