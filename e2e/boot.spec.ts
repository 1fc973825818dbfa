/*
 * Checks that the app starts under bad conditions: damaged storage, a lost script, a token in the
 * address, and plain HTTP. The storage tests read and overwrite the app's saved state directly in
 * IndexedDB, through the helper at the end, and then load the app again.
 */
import type { Page } from '@playwright/test';
import { issueToken } from '#dev-server/kit/tokens';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { PLAIN_HOST } from './support/chromium';
import { finishedAttempt, playLesson, seededLesson, startLesson } from './support/lesson';
import { logIn } from './support/login';
import { menuButton, signIn } from './support/menu';
import { expect, test } from './support/test';

test.describe('the start', { tag: '@narrow' }, () => {
  // Each case turns the good state into a bad one. Half of a JSON object no longer parses, and the
  // other text never did.
  for (const [name, damage] of [
    ['is cut short', (text: string) => text.slice(0, text.length / 2)],
    ['is no JSON', () => 'not json'],
  ] as const) {
    test(`survives a stored state that ${name}`, async ({ page }) => {
      await signIn(page);
      // This page shares the app's origin and so its IndexedDB, but the app itself has been left
      // and cannot write over the damage.
      await page.goto('/test-pages/host.html?app=about:blank');
      await writeStoredState(page, damage(await readStoredState(page)));

      // Listening starts before the page loads, or the message could pass unnoticed.
      const report = page.waitForEvent('console', (message) => message.text().includes('stored state is damaged'));
      await page.goto('/');
      await report;
      await logIn(page);
      await expect(menuButton(page)).toBeVisible();
      // The state is saved some time after login, so reading and parsing are repeated until the
      // token is there.
      await expect(async () => expect(JSON.parse(await readStoredState(page)).userProfile.token).toBeTruthy()).toPass();

      await page.reload();
      await expect(menuButton(page)).toBeVisible();
    });
  }

  test('tries again when its script is lost on the way', async ({ page }) => {
    // Only the first script request is cut off, so the login can appear only if the app asks
    // again.
    await page.route('**/*.js', (route) => route.abort('connectionreset'), { times: 1 });
    await page.goto('/');
    await expect(page.getByRole('textbox', { name: 'Enter your email' })).toBeVisible();
  });

  test('signs in with the token of its address, and leaves no trace of it', async ({ page, server, context }) => {
    const token = issueToken(server.db, DEMO_USER_ID);
    await page.goto(`/logged/home?token=${token}`);
    await expect(menuButton(page)).toBeVisible();

    // Page scripts cannot read the addresses in the history, so they are requested through
    // Chromium's debugging protocol.
    const history = await (await context.newCDPSession(page)).send('Page.getNavigationHistory');
    const traces = [history.entries.map(({ url }) => url), await context.cookies()];
    expect(JSON.stringify(traces)).not.toContain(token);
  });

  test('shows the login, and why, when that token opens no session', async ({ page }) => {
    await page.goto('/logged/home?token=unknown');
    await expect(page.getByText('Authentication Failed. Please try again')).toBeVisible();
    await expect(page.getByRole('textbox', { name: 'Enter your email' })).toBeVisible();
  });
});

test.describe('over plain http', { tag: '@narrow' }, () => {
  test.use({ baseURL: ({ server }, use) => use(server.url.replace('127.0.0.1', PLAIN_HOST)) });

  test('a learner signs in and finishes a lesson', async ({ page, server }) => {
    const lesson = seededLesson(server, 'lifting');
    await signIn(page);
    // Confirms the premise: here, APIs reserved for secure contexts, such as crypto.randomUUID,
    // are absent.
    expect(await page.evaluate(() => isSecureContext)).toBe(false);
    await startLesson(page, lesson);
    await playLesson(page, lesson);
    await finishedAttempt(server, lesson);

    await page.goto('/');
    await expect(menuButton(page)).toBeVisible();
  });
});

const readStoredState = (page: Page) => accessStoredState(page, undefined);
const writeStoredState = accessStoredState;

/**
 * Reads the state when the replacement is undefined, and otherwise writes it. The function runs in
 * the browser, so the text has to be passed as an argument. The app must have saved something
 * before: opening an unknown database creates one without 'entries'.
 */
function accessStoredState(page: Page, replacement: string | undefined) {
  return page.evaluate(
    (text) =>
      new Promise<string>((resolve) => {
        const opening = indexedDB.open('persistStore');
        opening.onsuccess = () => {
          const transaction = opening.result.transaction('entries', 'readwrite');
          const entries = transaction.objectStore('entries');
          const request = text === undefined ? entries.get('root') : entries.put(text, 'root');
          // Waits for the transaction, not just the request, so that a write is committed before
          // the test moves on. The value may be one string or a list of pieces: ['ab', 'cd'] gives
          // 'abcd', and nothing stored gives an empty string.
          transaction.oncomplete = () => resolve([request.result].flat().join(''));
        };
      }),
    replacement,
  );
}
