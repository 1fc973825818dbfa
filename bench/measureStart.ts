/*
 * Compares the app's way to its login with a bare page's way to a text field, in time and in
 * compressed script. Both servers stay up while nine rounds open one page on each in turn, and
 * medians are taken of each side. The same function opens both, so they are measured alike.
 */
import { gzipSync } from 'node:zlib';
import type { Browser, Page } from '@playwright/test';
import { type Figure, median, repeatedly } from './figure';
import { weightOfEnglish } from './measureTexts';
import { withPage, withServer } from './stage';

declare global {
  interface Window {
    /**
     * Resolves to the milliseconds from the start of the navigation to the first look that finds
     * an input.
     */
    fieldShown: Promise<number>;
  }
}

/** The app's way to a login that takes typing, against a bare page's way to its text field. */
export async function measureStart(browser: Browser): Promise<Figure[]> {
  const runs = await withServer({ build: 'app' }, (app) =>
    withServer({ build: 'bench-bare' }, (bare) =>
      repeatedly(9, async () => ({
        app: await withPage(browser, app, openUntilTyping),
        bare: await withPage(browser, bare, openUntilTyping),
      })),
    ),
  );

  // The weight of the English texts is taken off the app's side only.
  const appBytes = median(runs.map(({ app }) => app.bytes)) - weightOfEnglish();
  const bareBytes = median(runs.map(({ bare }) => bare.bytes));
  const appMs = median(runs.map(({ app }) => app.ms));
  const bareMs = median(runs.map(({ bare }) => bare.ms));
  return [
    {
      name: 'script before the login takes typing, against a bare page',
      value: appBytes / bareBytes,
      goal: 1.2,
      unit: '×',
      detail: `${Math.round(appBytes / 1000)} KB without the texts, against ${Math.round(bareBytes / 1000)} KB, compressed`,
    },
    {
      name: 'time until the login takes typing, against a bare page',
      value: appMs / bareMs,
      goal: 1.5,
      unit: '×',
      detail: `${Math.round(appMs)} ms against ${Math.round(bareMs)} ms`,
    },
  ];
}

export async function openUntilTyping(page: Page) {
  await page.addInitScript(() => {
    window.fieldShown = new Promise((resolve) => {
      const look = () => (document.querySelector('input') ? resolve(performance.now()) : requestAnimationFrame(look));
      look();
    });
  });
  // Returns as soon as the navigation is committed, so the wait is for the field and not for the
  // load event.
  await page.goto('/', { waitUntil: 'commit' });
  const ms = await page.evaluate(() => window.fieldShown);
  // Fails if the field cannot be edited. The time was taken before, so this adds nothing to it.
  await page.getByRole('textbox').first().fill('a');

  // Scripts requested after the field appeared are left out, as the login did not wait for them.
  const scripts = await page.evaluate(
    (until) =>
      performance
        .getEntriesByType('resource')
        .filter(({ name, startTime }) => name.endsWith('.js') && startTime < until)
        .map(({ name }) => name),
    ms,
  );
  let bytes = 0;
  // Fetches each script again and compresses it here, so the size does not depend on the browser's
  // cache or on how the server sent it.
  for (const script of scripts) bytes += gzipSync(await (await page.request.get(script)).body()).length;
  return { ms, bytes };
}
