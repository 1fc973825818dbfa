import type { Browser } from '@playwright/test';
import { issueToken } from '#dev-server/kit/tokens';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { type Figure, median, repeatedly } from './figure';
import type { StoreTimes } from './pages/store';
import { LESSON_COUNT, withPage, withServer } from './stage';

/** The store's hot paths, timed inside a page that has no screens. */
export async function measureStore(browser: Browser): Promise<Figure[]> {
  const large = await timeStore(browser, LESSON_COUNT);
  const small = await timeStore(browser, LESSON_COUNT / 10);
  const ms = (name: keyof StoreTimes) => `${large(name).toFixed(0)} ms`;
  return [
    {
      name: "merging the full load's answers, against parsing them",
      value: large('merge') / large('parse'),
      goal: 5,
      unit: '×',
      detail: `${ms('merge')} against ${ms('parse')}`,
    },
    { name: '5,000 attempts into the store of a new device', value: large('attempts'), goal: 50, unit: 'ms' },
    { name: 'one change of progress, to the persister', value: large('change'), goal: 16, unit: 'ms' },
    { name: 'a pass with nothing pending', value: large('emptyPass'), goal: 1, unit: 'ms' },
    { name: "the home's lists, the first time", value: large('firstLists'), goal: 150, unit: 'ms' },
    { name: "the home's lists, after one answer", value: large('laterLists'), goal: 16, unit: 'ms' },
    {
      name: "the home's lists, for ten times the lessons",
      value: large('firstLists') / small('firstLists'),
      goal: 15,
      unit: '×',
    },
  ];
}

async function timeStore(browser: Browser, lessonCount: number) {
  const runs = await withServer({ build: 'bench-store', lessonCount }, (server) =>
    repeatedly(5, () =>
      withPage(browser, server, async (page) => {
        await page.goto('/');
        return page.evaluate((token) => window.timeStore(token), issueToken(server.db, DEMO_USER_ID));
      }),
    ),
  );
  return (name: keyof StoreTimes) => median(runs.map((times) => times[name]));
}
