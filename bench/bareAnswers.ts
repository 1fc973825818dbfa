import type { Page } from '@playwright/test';
import { issueToken } from '#dev-server/kit/tokens';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';

declare global {
  interface Window {
    answersParsed: Promise<number>;
  }
}

/** The paths that the page has read from the API, each once. Clear them to begin anew. */
export function recordReads(page: Page): Set<string> {
  const paths = new Set<string>();
  page.on('requestfinished', (request) => {
    const { pathname, search } = new URL(request.url());
    if (request.method() === 'GET' && pathname.startsWith('/api/')) paths.add(pathname + search);
  });
  return paths;
}

/**
 * Lets every page that is opened from now on fetch and parse these answers as it starts, and nothing more. The time
 * for that is what no app can do without.
 */
export async function fetchWhileOpening(page: Page, { db }: DevServer, paths: Iterable<string>) {
  await page.addInitScript(
    ({ reads, authorization }) => {
      const read = async (path: string) => (await fetch(path, { headers: { authorization } })).json();
      window.answersParsed = Promise.all(reads.map(read)).then(() => performance.now());
    },
    { reads: [...paths], authorization: `Bearer ${issueToken(db, DEMO_USER_ID)}` },
  );
}
