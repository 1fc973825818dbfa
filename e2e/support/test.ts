import path from 'node:path';
import AxeBuilder from '@axe-core/playwright';
import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { type DevServer, startDevServer } from '#dev-server/startDevServer';
import { PLAIN_HOST } from './chromium';

export { expect };

type Fixtures = {
  /** The build under `dist/` that is served. */
  build: string;
  /** This test's own server, at the page's `baseURL`. */
  server: DevServer;
  isWide: boolean;
};

const OWN_HOSTS = ['127.0.0.1', 'localhost', PLAIN_HOST];

/** Every test also fails on an uncaught exception, and on a request to any host but its own. */
export const test = base.extend<Fixtures>({
  build: ['app', { option: true }],
  server: async ({ build }, use) => {
    const server = await startDevServer({
      webRoot: path.join(__dirname, '../../dist', build),
      withHalden: build === 'editions',
      testPages: path.join(__dirname, '../pages'),
    });
    await use(server);
    await server.close();
  },
  baseURL: ({ server }, use) => use(server.url),
  isWide: ({ viewport }, use) => use(viewport!.width > 1000),
  page: async ({ page }, use) => {
    const faults: string[] = [];
    page.on('pageerror', (error) => faults.push(error.stack || String(error)));
    page.on('request', (request) => {
      const { protocol, hostname } = new URL(request.url());
      if (protocol.startsWith('http') && !OWN_HOSTS.includes(hostname)) faults.push(request.url());
    });
    await use(page);
    expect(faults).toEqual([]);
  },
});

/** Presses until `outcome` shows, as people do: a busy page takes longer than others to see a press as a long one. */
export async function holdDown(target: Locator, outcome: Locator) {
  const { mouse } = target.page();
  await target.hover();
  await mouse.down();
  await expect(outcome).toBeVisible();
  await mouse.up();
}

/** For a text that goes by itself, maybe between two looks of `expect`: here the page looks at every frame. */
export const seePassing = (page: Page, text: string) =>
  page.waitForFunction((awaited) => document.body.textContent.includes(awaited), text);

/** For a learner who has asked for high contrast. Texts on pictures can't be measured. */
export async function expectReadable(page: Page) {
  const { violations } = await new AxeBuilder({ page }).withRules(['color-contrast']).analyze();
  expect(violations.flatMap(({ nodes }) => nodes.map(({ html, failureSummary }) => [html, failureSummary]))).toEqual(
    [],
  );
}

/** Contrast is left out: the palette and the organisation's design fix the colours. */
export async function expectAccessible(page: Page) {
  const { violations } = await new AxeBuilder({ page }).disableRules(['color-contrast']).analyze();
  const grave = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  expect(grave.map(({ id, nodes }) => ({ id, nodes: nodes.map(({ html }) => html.slice(0, 300)) }))).toEqual([]);
}
