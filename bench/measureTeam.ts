import type { Browser, Page } from '@playwright/test';
import { daysAgo } from '#dev-server/kit/time';
import { issueToken } from '#dev-server/kit/tokens';
import { GROUP_IDS, groups } from '#dev-server/seed/groups';
import { formValues } from '#dev-server/seed/team';
import { DEMO_USER_ID, users } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { type Figure, median, repeatedly } from './figure';
import { withPage, withServer } from './stage';

const USER_COUNT = 2000;

/** Each tab, with a text that only its own rows have. */
const TABS = { 'Top users': '#1', Inactive: 'Awaiting first connection' };

export const measureTeam = (browser: Browser) =>
  withServer({ build: 'app' }, async (server): Promise<Figure[]> => {
    fillGroup(server);
    const runs = await repeatedly(5, () =>
      withPage(browser, server, async (page) => ({
        opening: await timeOpening(page, server),
        tabs: await timeTabs(page),
      })),
    );
    const tabs = runs.flatMap((run) => run.tabs);
    return [
      {
        name: `the answer about a group of ${USER_COUNT} to its drawn list`,
        value: median(runs.map((run) => run.opening)),
        goal: 500,
        unit: 'ms',
      },
      {
        name: 'a tap on another tab of that group to its list, in its order',
        value: median(tabs),
        goal: 100,
        unit: 'ms',
        detail: `the slowest of ${tabs.length}: ${Math.round(Math.max(...tabs))} ms`,
      },
    ];
  });

function fillGroup({ db }: DevServer) {
  const userIds = Array.from({ length: USER_COUNT }, (_, n) => {
    const _id = `member-${n}`;
    const lastConnexionDate = n % 20 === 0 ? undefined : daysAgo(n % 90);
    users(db).set(_id, { _id, userName: `Member ${(n * 7919) % USER_COUNT}`, points: n, lastConnexionDate });
    if (n % 4 === 0) formValues(db).set(_id, { contract: 'seasonal', deactivationDate: daysAgo(-(n % 120)) });
    return _id;
  });
  groups(db).set(GROUP_IDS.sales, { _id: GROUP_IDS.sales, ...groups(db).get(GROUP_IDS.sales), cached: { userIds } });
}

async function timeOpening(page: Page, { db, trouble }: DevServer) {
  // Held back until the app's own start is over.
  trouble.on(/manager\/users$/, { answerDelayMs: 3000, times: 1 });
  await page.goto(`/logged/team-management?token=${issueToken(db, DEMO_USER_ID)}`);
  const drawn = await page.evaluate(whenDrawn, 'Account expiry');
  const answered = await page.evaluate(() => {
    const requests = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    return Math.max(
      ...requests.filter(({ name }) => name.includes('/manager/users')).map(({ responseEnd }) => responseEnd),
    );
  });
  return drawn - answered;
}

async function timeTabs(page: Page) {
  const times: number[] = [];
  for (const [name, text] of Object.entries(TABS)) {
    await page.waitForTimeout(1500);
    const drawn = page.evaluate(whenDrawn, text);
    const tapped = await page.getByRole('tab', { name }).evaluate((tab: HTMLElement) => {
      const time = performance.now();
      tab.click();
      return time;
    });
    times.push((await drawn) - tapped);
  }
  return times;
}

/** In the page: the time at which the first frame that holds `text` has been drawn. */
const whenDrawn = (text: string) =>
  new Promise<number>((resolve) => {
    const look = () => {
      if (document.body.textContent?.includes(text)) setTimeout(() => resolve(performance.now()));
      else requestAnimationFrame(look);
    };
    look();
  });
