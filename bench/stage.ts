import path from 'node:path';
import type { Browser, Page } from '@playwright/test';
import { type DevServer, startDevServer } from '#dev-server/startDevServer';
import type { SeedOptions } from '../dev-server/kit/database';

export const LESSON_COUNT = 5000;

export async function withServer<Result>(
  { build, ...seed }: SeedOptions & { build: string },
  use: (server: DevServer) => Promise<Result>,
) {
  const server = await startDevServer({ webRoot: path.join(__dirname, '../dist', build), ...seed });
  try {
    return await use(server);
  } finally {
    await server.close();
  }
}

/** A phone-sized page with an empty cache and an empty storage. */
export async function withPage<Result>(browser: Browser, server: DevServer, use: (page: Page) => Promise<Result>) {
  const page = await browser.newPage({ baseURL: server.url, viewport: { width: 390, height: 844 }, locale: 'en-US' });
  // tsx wraps named functions in this helper, also those that are handed to the page.
  await page.addInitScript('globalThis.__name = (named) => named');
  try {
    return await use(page);
  } finally {
    await page.context().close();
  }
}
