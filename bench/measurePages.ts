/*
 * Goes through a set of seeded pages for ten rounds without loading the app again, and compares
 * the heap after the last round with that after the first. Whatever a page leaves behind therefore
 * adds up. Each round ends back at the starting address, where garbage is collected before the
 * heap is read.
 */
import type { Browser } from '@playwright/test';
import { button } from '../e2e/support/lesson';
import { expectPage, openPages, seededPages, turnPage, workThrough } from '../e2e/support/pages';
import { type Figure, repeatedly } from './figure';
import { withPage, withServer } from './stage';

const ROUNDS = 10;

/** Whether players, frames and scenes are let go with their pages. */
export const measurePages = (browser: Browser) =>
  withServer({ build: 'app' }, (server) =>
    withPage(browser, server, async (page): Promise<Figure[]> => {
      // Leaves out the first seeded page and those whose media must be viewed the first time, and
      // empties contentPages in the copies.
      const pages = seededPages(server)
        .slice(1)
        .filter(({ mustViewMediaContentFirstTime }) => !mustViewMediaContentFirstTime)
        .map((notion) => ({ ...notion, contentPages: [] }));
      await openPages(page, server, [...pages, { _id: 'end', name: 'The end', type: 'standard' }]);
      // Taken once the pages are open, as the address that each round returns to.
      const start = page.url();
      const devTools = await page.context().newCDPSession(page);

      const sizes = await repeatedly(ROUNDS, async () => {
        await turnPage(page);
        for (const notion of pages) {
          await workThrough(page, notion);
          if (notion.type !== 'scorm-offline') await turnPage(page);
        }
        await button(page, 'Quit').click();
        await button(page.getByRole('dialog'), 'Quit').click();
        await expectPage(page, 'The end');

        // Back to the first page, without loading the app again.
        await page.evaluate((address) => {
          history.pushState(null, '', address);
          dispatchEvent(new PopStateEvent('popstate'));
        }, start);
        // The heap is read with the same page on screen in each round, or the sizes would differ
        // for that reason alone.
        await expectPage(page, 'Watch it done');
        await devTools.send('HeapProfiler.collectGarbage');
        return (await devTools.send('Runtime.getHeapUsage')).usedSize;
      });

      // The first round also pays for what is loaded once, so it serves as the base. From 40 MB to
      // 46 MB gives 1.15, within the goal.
      const [first = Number.NaN, last = Number.NaN] = [sizes[0], sizes.at(-1)];
      return [
        {
          name: 'the heap after ten rounds through every type of page, against that after the first',
          value: last / first,
          goal: 1.2,
          unit: '×',
          detail: `${Math.round(last / 1e6)} MB against ${Math.round(first / 1e6)} MB`,
        },
      ];
    }),
  );
