import type { Page } from '@playwright/test';
import type { Chapter } from '#/models/chapters/chapter';
import { attemptsAt, button, finishedAttempt, pressByKeyboard, seededLesson } from './support/lesson';
import {
  enterChapter,
  enterLesson,
  expectPage,
  modelCanvas,
  openPages,
  passPackage,
  seededPage,
  turnPage,
  workThrough,
} from './support/pages';
import { expect, expectAccessible, test } from './support/test';

const videoState = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => ({
    paused: video.paused,
    muted: video.muted,
    second: Math.floor(video.currentTime),
    subtitle: (video.textTracks[0]?.activeCues?.[0] as VTTCue | undefined)?.text,
  }));

const lessonProgress = (page: Page) => page.getByRole('progressbar').last();

test('a lesson with every type of page is played to its end', async ({ page, server }) => {
  test.slow();
  const lesson = seededLesson(server, 'repairs');
  await enterLesson(page, server, lesson);

  for (const [index, chapter] of lesson.chapters!.slice(0, -1).entries()) {
    for (const notion of [chapter, ...chapter.contentPages!]) {
      await workThrough(page, notion);
      if (notion.type !== 'model3d' && notion.type !== 'document') await expectAccessible(page);
      await turnPage(page);
    }
    await enterChapter(page, index + 1);
  }
  await passPackage(page);
  await button(page.getByRole('dialog'), 'Continue').click();

  const { todoListTrackings } = await finishedAttempt(server, lesson);
  expect(todoListTrackings![0]!.tasksTracking.map(({ done }) => done)).toEqual([true, true, true]);
});

test('a video is worked by keyboard, shows subtitles, and leaves full screen by every way', async ({
  page,
  server,
}) => {
  await openPages(page, server, [seededPage(server, 'A new shade'), seededPage(server, 'What customers are told')]);
  await turnPage(page);
  await pressByKeyboard(button(page, 'Pause'));
  await page.getByRole('slider').press('Home');
  await pressByKeyboard(button(page, 'Forward 10 seconds'));
  await page.getByRole('slider').press('ArrowLeft');
  await pressByKeyboard(button(page, 'Mute'));
  await expect
    .poll(() => videoState(page))
    .toEqual({ paused: true, muted: true, second: 5, subtitle: expect.stringContaining('Loosen the ring') });

  const ways = [
    () => button(page, 'Collapse').press('Enter'),
    () => page.keyboard.press('Escape'),
    () => page.evaluate(() => document.exitFullscreen()),
  ];
  for (const leave of ways) {
    await button(page, 'Full Screen').press('Enter');
    await expect(button(page, 'Next')).toBeHidden();
    await page.waitForFunction(() => document.fullscreenElement);
    await leave();
    await expectPage(page, 'A new shade');
    await page.waitForFunction(() => !document.fullscreenElement);
  }
  expect(await videoState(page)).toMatchObject({ second: 5 });

  await button(page, 'Play').press('Enter');
  const video = await page.locator('video').elementHandle();
  await turnPage(page);
  await button(page, 'Full Screen').click();
  await expect.poll(() => video!.evaluate((element: HTMLVideoElement) => element.paused)).toBe(true);
  await button(page, 'Back').last().click();
  await expectPage(page, 'A new shade');
  await expect(lessonProgress(page)).toBeVisible();
});

test('a video that must be seen holds the learner, and a timeline runs on one clock @narrow', async ({
  page,
  server,
}) => {
  await openPages(page, server, [seededPage(server, 'The one rule'), seededPage(server, 'A new bulb')]);
  await turnPage(page);
  await expect(button(page, 'Next')).toBeDisabled();
  await workThrough(page, seededPage(server, 'The one rule'));
  await turnPage(page);

  await expectPage(page, 'A new bulb');
  const seen = page.getByRole('slider').evaluate(
    (slider) =>
      new Promise<{ seconds: number[]; texts: string[] }>((done) => {
        const [seconds, texts] = [[0], new Set<string>()];
        new MutationObserver(() => {
          const second = Number(slider.getAttribute('aria-valuenow'));
          if (second !== seconds.at(-1)) seconds.push(second);
          for (const text of document.body.textContent!.match(/The plug comes|Give it a minute|Snug/g) ?? [])
            texts.add(text);
          if (second === 10) done({ seconds, texts: [...texts] });
        }).observe(document.body, { subtree: true, attributes: true, childList: true });
      }),
  );
  await button(page, 'Play').click();
  const { seconds, texts } = await seen;
  // A busy machine may skip some.
  expect(seconds).toEqual(seconds.toSorted((one, other) => one - other));
  expect(texts).toEqual(['The plug comes', 'Give it a minute', 'Snug']);
  await expect(button(page, 'Play again')).toBeVisible();
});

test('hosted videos report their end @narrow', async ({ page, server }) => {
  const answers = {
    'https://www.youtube.com/embed/abc?*': `<script>onmessage = ({ data }) => parent.postMessage(JSON.stringify(
      data.includes('onStateChange') ? { event: 'onStateChange', info: 0 } : { event: 'onReady' }), '*')</script>`,
    'https://player.vimeo.com/api/player.js': `var Vimeo = { Player: function (id, { url }) {
      this.ready = () => Promise.resolve();
      this.on = (name, listener) => name === 'ended' && url.endsWith('/video/123') && setTimeout(listener, 100) } }`,
  };
  // These two hosts are answered here.
  page.removeAllListeners('request');
  for (const [address, body] of Object.entries(answers))
    await page.route(address, (route) =>
      route.fulfill({ body, contentType: body[0] === '<' ? 'text/html' : 'text/javascript' }),
    );
  const hosted = (type: 'youtube' | 'vimeo', value: string): Chapter => ({
    _id: type,
    name: type,
    type: 'video',
    video: [{ type, value }],
    mustViewMediaContentFirstTime: true,
  });
  await openPages(page, server, [hosted('youtube', 'abc'), hosted('vimeo', '123')]);

  for (const name of ['youtube', 'vimeo']) {
    await turnPage(page);
    await expectPage(page, name);
    await expect(button(page, /^(Next|Continue)$/)).toBeEnabled();
  }
});

test('3D models are drawn, turn, and tell of their labels @narrow', async ({ page, server }) => {
  const middle = { x: 0, y: 1.02, z: 0.5, text: 'The glass' };
  const bulb = seededPage(server, 'The bulb');
  await openPages(page, server, [
    seededPage(server, 'Know the parts'),
    { ...bulb, model3dConfig: { ...bulb.model3dConfig, labels: [middle], labelsSize: 0.3 } },
  ]);
  await turnPage(page);
  const lamp = await modelCanvas(page);
  const before = await lamp.screenshot();
  await lamp.dragTo(lamp, { sourcePosition: { x: 100, y: 60 }, targetPosition: { x: 260, y: 60 } });
  await expect.poll(() => lamp.screenshot()).not.toEqual(before);

  await turnPage(page);
  await expectPage(page, 'The bulb');
  const canvas = await modelCanvas(page);
  await expect(async () => {
    await canvas.click();
    await expect(page.getByText('The glass')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await canvas.click({ position: { x: 5, y: 5 } });
  await expect(page.getByText('The glass')).toBeHidden();
});

test('a page whose file is missing says so, and loads it at a retry @narrow', async ({ page, server }) => {
  const names = ['A new shade', 'A new bulb', 'The bulb', 'Find the fault', 'Send it to the workshop'];
  const pages = names.map((name) => ({ ...seededPage(server, name), contentPages: [] }));
  await openPages(page, server, pages);
  const files = /\/(videos|models|repairs|scorm)\//;

  for (const notion of pages) {
    await page.route(files, (route) => route.fulfill({ status: 404 }));
    await turnPage(page);
    await expect(button(page, 'Retry')).toBeVisible();
    await page.unroute(files);
    await button(page, 'Retry').click();
    await workThrough(page, notion);
    await expect(button(page, 'Retry')).toBeHidden();
  }
});

test('a course of another platform ends when that platform has reported', async ({ page, server }) => {
  const lesson = seededLesson(server, 'recycling');
  await enterLesson(page, server, lesson);
  await expect.poll(() => attemptsAt(server, lesson)).toHaveLength(1);

  const course = page.frameLocator('iframe');
  // On a large screen, the header has one too, without a text.
  const close = button(page, 'Close').filter({ hasText: 'Close' });
  await course.getByLabel('Into the collection box').check();
  await expect(close).toBeHidden();
  await course.getByRole('button', { name: 'Send my answer' }).click();
  await expect(close).toBeVisible();
  expect(await finishedAttempt(server, lesson)).toMatchObject({ score: 100 });
  await close.click();
  await expect(page.getByRole('heading', { name: 'Capsule completed!' })).toBeVisible();
  await expect(page.getByText(/^The capsule is not validated/)).toBeHidden();
});
