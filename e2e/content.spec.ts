import type { Page } from '@playwright/test';
import type { Chapter } from '#/models/chapters/chapter';
import { lessons } from '#dev-server/seed/lessons';
import type { DevServer } from '#dev-server/startDevServer';
import { button, playLesson, seededLesson, startLesson } from './support/lesson';
import { signIn } from './support/menu';
import { openPages, seededPage, turnPage } from './support/pages';
import { expect, expectAccessible, test } from './support/test';

const SOUND = '/media/podcasts/please-hold.mp3';

/** Opens the first page of a seeded lesson, after an author has changed it. */
async function openPage(page: Page, server: DevServer, key: 'writing' | 'helpDesk', changes?: Partial<Chapter>) {
  const lesson = seededLesson(server, key);
  const [first, ...others] = lesson.chapters!;
  lessons(server.db).set(lesson._id, { ...lesson, chapters: [{ ...first!, ...changes }, ...others] });
  await signIn(page);
  await startLesson(page, lesson);
  await playLesson(page, lesson, { until: () => page.url().includes('/content/') });
  await expect(page.getByRole('heading', { name: first!.name })).toBeVisible();
}

test('HTML in a text does not run, and only safe links open, with no hold on the app', async ({ page, server }) => {
  const content = [
    '<img src="x" onerror="window.hacked = true"><script>window.hacked = true</script>',
    '[script](javascript:window.hacked=true) [disguised](jav&#x09;ascript:window.hacked=true)',
    '[data](data:text/html,x) [app](intent://x) [inside](/logged/settings)',
    `[site](${server.url}/media/organisation/logo.svg) [mail](mailto:jo@example.org) [phone](tel:+33100)`,
  ].join('\n\n');
  await openPage(page, server, 'writing', { content });
  const article = page.getByRole('article');

  await expect(article).toContainText('<img src=');
  await expect(article.getByRole('link')).toHaveText(['site', 'mail', 'phone']);
  for (const label of ['disguised', 'app', 'inside']) await article.getByText(label, { exact: true }).click();
  expect(await page.evaluate(() => 'hacked' in window)).toBe(false);
  expect(page.context().pages()).toHaveLength(1);

  const opening = page.context().waitForEvent('page');
  await article.getByRole('link', { name: 'site' }).press('Enter');
  const opened = await opening;
  await opened.waitForURL('**/logo.svg');
  expect(await opened.evaluate(() => window.opener)).toBeNull();

  // No mail program is there to be opened.
  await page.evaluate(() => Object.assign(window, { open: (...call: string[]) => (document.title = call.join(' ')) }));
  await article.getByRole('link', { name: 'mail' }).click();
  await expect(page).toHaveTitle('mailto:jo@example.org _blank noopener');
});

test('a page of every kind of Markdown fits its window, and its table lines up', async ({ page, server }) => {
  const content = `# Choosing a lamp

A good lamp is **bright enough**, *never* glares, and ~~lasts~~. See [the guide](https://example.org/${'long'.repeat(9)}).
A second line,\\
and a third: ${'unbroken'.repeat(12)}

## By room

| Room | Light | Lumens |
| --- | --- | --: |
| Kitchen | Neutral white, from above and under the cupboards | 3,000 |
| Bedroom | **Warm** | 1,000 |

| ${Array.from({ length: 9 }, (_, index) => `Quarter${index}`).join(' | ')} |
|${' --- |'.repeat(9)}
|${' 1 |'.repeat(9)}

- Ask what the room is for, and who uses it at which time of the day
  - Reading
    - In bed

9. Measure
10. Choose

> Light is the first thing that a guest notices.

![audio](${SOUND})

---

\`\`\`
lumens = area * ${'lux_'.repeat(30)}
\`\`\``;
  await openPage(page, server, 'writing', { content });
  const article = page.getByRole('article');

  await expect.poll(() => article.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
  const header = await article.getByRole('columnheader', { name: 'Light' }).boundingBox();
  for (const name of ['Neutral white', 'Warm']) {
    const cell = await article.getByRole('cell', { name }).boundingBox();
    expect(cell!.width).toBeCloseTo(header!.width, 0);
  }
  await expectAccessible(page);
});

test('a picture opens full screen, zooms at a double tap, and goes at a swipe or Escape', async ({ page, server }) => {
  await openPage(page, server, 'writing', { content: `![A funnel](${server.url}/media/figures/pyramid.png)` });
  const dialog = page.getByRole('dialog', { name: /A funnel/ });
  const picture = dialog.getByTestId('zoomed-picture');

  // The page is still taking its shape when the picture arrives, and may move it from under the first click.
  await expect(async () => {
    if (!(await dialog.count())) await page.getByRole('img', { name: /A funnel/ }).click();
    await expect(dialog).toBeVisible({ timeout: 5000 });
  }).toPass();
  await expect(picture).toHaveCSS('opacity', '1');
  await expectAccessible(page);
  await page.mouse.move(200, 300);
  await page.mouse.down();
  await page.mouse.move(200, 600, { steps: 10 });
  await page.mouse.up();
  await expect(dialog).toHaveCount(0);

  const magnifier = button(page, 'Enlarge the picture').last();
  await magnifier.press('Enter');
  await expect(picture).toHaveCSS('opacity', '1');
  // On a busy page the two taps may come too far apart.
  await expect(async () => {
    await page.mouse.dblclick(200, 400);
    await expect(picture).toHaveCSS('transform', /^matrix\(2, 0, 0, 2,/, { timeout: 1000 });
  }).toPass();
  await page.keyboard.press('Escape');
  await expect(dialog).toHaveCount(0);
  await expect(magnifier).toBeFocused();
});

test('two fingers zoom a picture, and not the page', { tag: '@narrow' }, async ({ page, server }) => {
  await openPage(page, server, 'writing');
  await button(page, 'Enlarge the picture').first().tap();
  const picture = page.getByTestId('zoomed-picture');
  await expect(picture).toHaveCSS('opacity', '1');

  const device = await page.context().newCDPSession(page);
  const fingers = (span: number) => [-1, 1].map((side, id) => ({ id, x: 195, y: 422 + (side * span) / 2 }));
  await device.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers(100) });
  for (let span = 140; span <= 700; span += 40)
    await device.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: fingers(span) });
  await device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });

  await expect(picture).toHaveCSS('transform', /^matrix\([23]/);
  expect(await page.evaluate(() => window.visualViewport?.scale)).toBe(1);
});

test('a podcast plays, seeks, and lets the learner on once it has been heard to its end', async ({ page, server }) => {
  await openPage(page, server, 'helpDesk', { mustViewMediaContentFirstTime: true });
  await button(page, 'Got it').click();
  const slider = page.getByRole('slider');
  await expect(button(page, 'Next')).toBeDisabled();

  await button(page, 'Play').click();
  await expect(slider).toHaveAttribute('aria-valuenow', /^[1-9]/);
  await button(page, 'Pause').click();
  await slider.click();
  await expect(slider).toHaveAttribute('aria-valuetext', '00:28 / 00:57');
  await expectAccessible(page);

  await button(page, 'Forward 10 seconds').click();
  await button(page, 'Forward 10 seconds').click();
  await slider.press('ArrowRight');
  await expect(slider).toHaveAttribute('aria-valuetext', '00:53 / 00:57');
  await button(page, 'Play').click();
  await expect(button(page, 'Next')).toBeEnabled();
  await expect(slider).toHaveAttribute('aria-valuenow', '0');
  await expect(button(page, 'Play')).toBeVisible();
});

test('a sound in a text that fails to load can be tried again', async ({ page, server }) => {
  await openPage(page, server, 'writing', { content: `Listen:\n\n![audio](${SOUND})` });
  await page.route(`**${SOUND}`, (route) => route.abort());
  await page.getByRole('group', { name: 'Audio' }).click();
  await expect(button(page, /try again/)).toBeVisible();

  await page.unrouteAll();
  await button(page, /try again/).click();
  await expect(page.getByText(/00:(0[1-9]|[1-5]\d) \/ 00:57/)).toBeVisible();
  await button(page, 'Pause').click();
  await expect(button(page, 'Play')).toBeVisible();
});

test('a press on Next is painted before the page turns', async ({ page, server }) => {
  await openPage(page, server, 'writing');

  const nextFrame = await button(page, 'Next').evaluate(async (next: HTMLElement) => {
    next.click();
    await new Promise(requestAnimationFrame);
    return { opacity: getComputedStyle(next).opacity, address: location.pathname };
  });
  expect(nextFrame).toEqual({ opacity: '0.6', address: expect.stringMatching(/cards\/0$/) });
  await expect(page).toHaveURL(/cards\/1/);
  await expect(button(page, 'Continue')).toBeEnabled();
});

test('a PDF that the browser has no viewer for can be opened outside the app @narrow', async ({ page, server }) => {
  await page.addInitScript(() => Object.defineProperty(navigator, 'pdfViewerEnabled', { value: false }));
  await openPages(page, server, [seededPage(server, 'The repair sheet')]);
  await turnPage(page);
  // A browser without a viewer may download it, and close the new page at once.
  const opening = page.context().waitForEvent('request', (request) => request.url().endsWith('/repair-sheet.pdf'));
  await button(page, 'Open in the browser').click();
  await opening;
});
