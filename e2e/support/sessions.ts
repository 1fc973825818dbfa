import { type Browser, expect, type Page } from '@playwright/test';
import type { Socket } from 'socket.io';
import { MEMBER_NAMESPACE } from '#/models/sessions/live/namespaces';
import { issueToken } from '#dev-server/kit/tokens';
import { attemptsOf } from '#dev-server/seed/activeLessons';
import { type Person, userIdOf } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { button } from './lesson';
import { drag, middleOf } from './questions';

/** Signs in by a link. */
export const openAs = (page: Page, { db }: DevServer, person: Person, path: string) =>
  page.goto(`${path}${path.includes('?') ? '&' : '?'}token=${issueToken(db, userIdOf(person))}`);

/** Another participant's phone, at the live tab. Its uncaught exceptions go into `faults`. */
export async function openPhone(browser: Browser, server: DevServer, person: Person, faults: unknown[]) {
  const context = await browser.newContext({
    baseURL: server.url,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
  });
  const phone = await context.newPage();
  phone.on('pageerror', (error) => faults.push(error));
  await openAs(phone, server, person, '/logged/live-sessions');
  return phone;
}

export async function joinByCode(page: Page, code: string) {
  // A session is found only with its lesson, which comes with the full load.
  await expect(async () => {
    if (page.url().includes('liveSessionId')) return;
    await page.getByRole('textbox', { name: 'Enter your session code' }).fill(code, { timeout: 5000 });
    await button(page, 'Join').click({ timeout: 5000 });
    await expect(page).toHaveURL(/liveSessionId/, { timeout: 3000 });
  }).toPass();
}

/** Presses a button of the remote, no sooner than a person could, and waits for the server's answer. */
export async function press(presenter: Page, name: 'Play' | 'Pause' | 'Next' | 'Previous') {
  // After a reload the remote comes late, and people look at it first.
  await button(presenter, name).waitFor();
  await presenter.waitForTimeout(700);
  await button(presenter, name).click();
  await expect(presenter.locator('[aria-busy=true]')).toHaveCount(0);
}

/** Loses what presenters send from now on, also over a new connection. Returns what ends that. */
export function loseStatuses({ io }: DevServer) {
  let areLost = true;
  const lose = (socket: Socket) =>
    socket.use(([event], next) => (areLost && event === 'statusUpdate' ? undefined : next()));
  const presenters = io.of(MEMBER_NAMESPACE).on('connection', lose);
  for (const socket of presenters.sockets.values()) lose(socket);
  return () => {
    areLost = false;
  };
}

export const signingArea = (page: Page) => page.getByRole('application', { name: 'Signing area' });

export async function drawSignature(page: Page) {
  await page.getByRole('checkbox', { name: /^I hereby confirm/ }).click();
  await expect(button(page, 'Confirm')).toBeDisabled();
  const { x, y } = await middleOf(signingArea(page));
  await drag(page, { x: x - 80, y: y + 20 }, { x: 70, y: -50 });
  await drag(page, { x: x - 20, y: y - 20 }, { x: 110, y: 30 });
}

export const attemptsIn = ({ db }: DevServer, sessionId: string, person: Person) =>
  attemptsOf(db, userIdOf(person)).filter(({ _lessonSessionId }) => _lessonSessionId === sessionId);
