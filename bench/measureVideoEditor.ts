import type { Browser, Page } from '@playwright/test';
import { type Figure, median, repeatedly } from './figure';
import { withPage, withServer } from './stage';

/** Where the mouse takes hold of the strip. */
const START = 370;
const STEPS = 20;
/** What the strip moves by in a fifth of a second, its finest step. */
const STEP_WIDTH = 12;

/**
 * With its frames, which no browser cuts by itself, and the player that follows. Painting is left out: it is the work
 * of a graphics card, which the test browser lacks.
 */
export const measureVideoEditor = (browser: Browser) =>
  withServer({ build: 'gallery' }, (server) =>
    withPage(browser, server, async (page): Promise<Figure[]> => {
      await page.goto('/?sequences=12&texts=30');
      const home = page.getByRole('region', { name: 'Home' });
      const marker = home.getByRole('slider', { name: 'Playback position' });
      await home.locator('img').first().waitFor({ state: 'attached' });
      await page.waitForTimeout(1000);
      const { y } = (await home.getByRole('button', { name: 'Text 1', exact: true }).boundingBox()) ?? { y: 0 };

      const spentMs = await watchWork(page);
      const times = await repeatedly(5, async () => {
        const before = await spentMs();
        await page.mouse.move(START, y);
        await page.mouse.down();
        for (let step = 1; step <= STEPS; step++) {
          await page.mouse.move(START - step * STEP_WIDTH, y);
          await page.waitForTimeout(50);
        }
        await page.mouse.up();
        await page.waitForTimeout(300);
        return ((await spentMs()) - before) / STEPS;
      });
      const end = Number(await marker.getAttribute('aria-valuenow'));
      if (end !== times.length * STEPS * 200) throw new Error(`The strip stands at ${end} ms`);
      return [
        {
          name: 'a step of the scrubber over 12 sequences and 30 texts',
          value: median(times),
          goal: 16,
          unit: 'ms',
          detail: `the slowest of ${times.length} runs: ${Math.max(...times).toFixed(2)} ms`,
        },
      ];
    }),
  );

/** The processor time that the page has spent so far on scripts, styles and layout. */
async function watchWork(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    const ofWork = metrics.filter(({ name }) => /^(Script|RecalcStyle|Layout)Duration$/.test(name));
    return 1000 * ofWork.reduce((total, { value }) => total + value, 0);
  };
}
