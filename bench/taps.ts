import type { Page } from '@playwright/test';
import { type Figure, median } from './figure';

declare global {
  interface Window {
    /** The slowest event of the last tap, from the finger to the frame that shows its effect. */
    tapMs: number;
  }
}

/** Slows the page four times, and lets `timeTap` time it until it is loaded again. */
export async function watchTaps(page: Page, timedEvents = /^(pointerdown|pointerup|click)$/) {
  await page.evaluate((timed) => {
    new PerformanceObserver((events) => {
      for (const { name, duration } of events.getEntries()) {
        if (timed.test(name)) window.tapMs = Math.max(window.tapMs, duration);
      }
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
  }, timedEvents);
  await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

export async function timeTap(page: Page, tap: () => Promise<void>) {
  // A learner reads before tapping, so the entry animations are over.
  await page.waitForTimeout(1000);
  await page.evaluate(() => {
    window.tapMs = 16; // The browser reports nothing below it.
  });
  await tap();
  await page.waitForTimeout(700);
  return page.evaluate(() => window.tapMs);
}

export const tapFigure = (name: string, times: readonly number[]): Figure => ({
  name: `a tap on ${name} to its first effect, slowed four times`,
  value: median(times),
  goal: 100,
  unit: 'ms',
  detail: `the slowest of ${times.length}: ${Math.max(...times)} ms`,
});
