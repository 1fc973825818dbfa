import type { Locator, Page } from '@playwright/test';
import { tipCidOf, tips } from '#dev-server/seed/tips';
import { openAs } from './support/home';
import { middleOf } from './support/questions';
import { expect, expectAccessible, seePassing, test } from './support/test';

const CID = tipCidOf('repair');
const EDITOR = `/logged/home/edit-tips/${CID}`;

/** Those of the screen in front. */
const reachable = (page: Page, role: 'button' | 'slider' | 'textbox', name?: string) =>
  page.getByRole(role, { name, exact: true }).and(page.locator(':not([inert] *)'));
const button = (page: Page, name: string) => reachable(page, 'button', name);
const marker = (page: Page) => reachable(page, 'slider', 'Playback position');
const expectTime = (page: Page, ms: number) => expect(marker(page)).toHaveAttribute('aria-valuenow', String(ms));

async function dragBy(page: Page, handle: Locator, distance: number) {
  const value = (await handle.getAttribute('aria-valuenow'))!;
  // At first its screen slides in, and then its strip scrolls to it: a press may miss it.
  await expect(async () => {
    const { x, y } = await middleOf(handle);
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x + distance, y, { steps: 5 });
    await page.mouse.up();
    await expect(handle).not.toHaveAttribute('aria-valuenow', value, { timeout: 2000 });
  }).toPass();
}

test('a video gets a pause and a text, and plays them', async ({ page, server }) => {
  test.slow();
  await openAs(page, server, '/logged/edit-tips');
  await button(page, 'My information tips').click();
  await button(page, 'All my tips').click();
  await page.getByRole('button', { name: 'A lamp like new in half a minute' }).click();
  await expect(page.getByText('Pull the plug').first()).toBeVisible();
  await expectAccessible(page);

  // Under the marker: by the mouse, by the wheel and by the keyboard.
  const pill = (await button(page, 'Pull the plug').boundingBox())!;
  await page.mouse.move(pill.x + 150, pill.y + 10);
  await page.mouse.down();
  await page.mouse.move(pill.x + 30, pill.y + 10, { steps: 8 });
  await page.mouse.up();
  await expectTime(page, 2000);
  await page.mouse.wheel(120, 0);
  await expectTime(page, 4000);
  await expect(button(page, 'Break')).toBeEnabled();
  await marker(page).press('ArrowRight');
  await expectTime(page, 4200);
  await expect(button(page, 'Break')).toBeDisabled();
  await expect(button(page, 'Text')).toBeEnabled();
  for (let step = 0; step < 6; step++) await marker(page).press('ArrowLeft');
  await expectTime(page, 3000);

  await button(page, 'Break').click();
  await expect(button(page, 'Validate')).toBeDisabled();
  await button(page, 'Text layout 3').click();
  await reachable(page, 'textbox').fill('Wet hands? Stop.');
  await expectAccessible(page);
  await button(page, 'Validate').click();
  await expectTime(page, 2000);

  await button(page, 'Wet hands? Stop.').click();
  await dragBy(page, reachable(page, 'slider', 'End'), -120);
  await expect(reachable(page, 'slider', 'End')).toHaveAttribute('aria-valuenow', '4000');
  await button(page, 'Validate').click();

  await expectTime(page, 2000);
  await button(page, 'Text').click();
  await button(page, 'Text layout 2').click();
  await reachable(page, 'textbox').fill('By the plug, never by the cable');
  await dragBy(page, reachable(page, 'slider', 'Start'), -60);
  await dragBy(page, reachable(page, 'slider', 'End'), -120);
  await expectAccessible(page);
  await button(page, 'Validate').click();
  await expectTime(page, 0);

  await button(page, 'Next').click();
  await button(page, 'Next').click();
  await button(page, "I'm done!").click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /Publish|Submit/ })
    .click();
  const stored = () => tips(server.db).get(CID)!;
  await expect.poll(() => stored().status).toBe('completed');
  const { timeline = [], overlays = [] } = stored().notion!.video![0]!.videoMetaData!;
  expect(timeline.map(({ duration }) => duration)).toEqual([3000, 1000, 1000, 3000, 8000, 2000, 5000]);
  const texts = overlays.map(({ startPos, endPos, content }) => [startPos, endPos, content?.value]);
  expect(texts).toContainEqual([1000, 3000, 'By the plug, never by the cable']);
  expect(texts).toContainEqual([3000, 4000, 'Wet hands? Stop.']);

  await page.goto(`/logged/home/tips/${CID}`);
  await seePassing(page, 'By the plug, never by the cable');
  await seePassing(page, 'Wet hands? Stop.');
  await expect(page.getByText('Wet hands? Stop.')).toBeHidden();
});

// A browser has no frames to press on, but each sequence has its address.
test('a sequence is trimmed, and another deleted with its text', async ({ page, server }) => {
  await openAs(page, server, `${EDITOR}/timeline/change`);
  await reachable(page, 'slider', 'End').press('ArrowLeft');
  await expectAccessible(page);
  await button(page, 'Validate').click();
  await expectTime(page, 7000);
  await page.goto(`${EDITOR}/timeline/light`);
  await button(page, 'Delete video sequence').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expectTime(page, 16_000);
  await expect(button(page, 'Does it sit straight?')).toBeVisible();
  await expect(button(page, 'And there is light')).toHaveCount(0);
});

test.describe('a strip with its frames', () => {
  test.use({ build: 'gallery' });

  test('is trimmed by its handles, and scrolls beside them', async ({ page }) => {
    await page.goto('/?sequences=8&texts=5');
    const region = (name: string) => page.getByRole('region', { name, exact: true });
    const slider = (strip: string, name: string) => region(strip).getByRole('slider', { name, exact: true });
    const expectEvent = (event: string) => expect(page.getByTestId('events')).toContainText(event);
    // One for each whole second: two of a sequence of 2.5 s, and two signs for a pause of 2 s.
    await expect(region('Home').getByRole('button', { name: 'Video sequence edit 1' }).locator('img')).toHaveCount(2);
    await expect(region('Home').getByRole('button', { name: 'Edit break 4' }).locator('img')).toHaveCount(2);
    await expectAccessible(page);

    await region('Timeline').scrollIntoViewIfNeeded();
    await dragBy(page, slider('Timeline', 'End'), 30);
    await expectEvent('range 2500 to 5600');
    await slider('Timeline', 'Start').press('ArrowRight');
    await expectEvent('range 2800 to 5600');
    await dragBy(page, slider('Timeline', 'Playback position'), 120);
    await expectEvent('time 4000');
    // Never nearer than a step.
    await slider('Film', 'Start').press('End');
    await expectEvent('film 4600 to 5600');
  });
});
