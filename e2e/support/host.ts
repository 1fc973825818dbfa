import type { BrowserContext, Page } from '@playwright/test';
import type { UrlLaunchParams } from '#/models/launch/appCreationParams';
import type { Lesson } from '#/models/lessons/lesson';
import { issueToken } from '#dev-server/kit/tokens';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';

type Launch = Partial<Pick<UrlLaunchParams, 'integrationType' | 'integrationId'>> & {
  path?: string;
  hostOrigin?: string;
};

type HostMessage = { type: string; [field: string]: unknown };

/** A lesson's start page, for a launch of its own or of the track that is named. Without a token, it leads to the login. */
export function launchAddress({ integrationType, integrationId }: Launch, { _id: lessonId }: Lesson, token = '') {
  const query = { integrationType: integrationType ?? '', integrationId: integrationId ?? lessonId, lessonId, token };
  return `/logged/home/start?${new URLSearchParams(query)}`;
}

/** Opens the app in a window of its own, and tells `hear` what it posts. A standalone launch is given the lesson. */
export async function openAsWindow(
  context: BrowserContext,
  address: string,
  lesson: Lesson,
  hear: (message: HostMessage) => void,
) {
  const page = await context.newPage();
  await page.exposeFunction('hear', hear);
  await page.addInitScript((currentLesson) => {
    Object.assign(window, { kelvoraInjectedData: { currentLesson } });
    addEventListener('message', ({ data }) => data.type && Reflect.get(window, 'hear')(data));
  }, lesson);
  await page.goto(address);
  return page;
}

/** Opens a page that frames the app, launched with the demo learner's token, and lists what it receives. */
export async function openInHost(page: Page, server: DevServer, launch: Launch) {
  const { path: appPath = '/', hostOrigin = server.url, ...params } = launch;
  const app = new URL(appPath, server.url);
  for (const [name, value] of Object.entries({ ...params, token: issueToken(server.db, DEMO_USER_ID) })) {
    app.searchParams.set(name, value);
  }
  await page.goto(`${hostOrigin}/test-pages/host.html?${new URLSearchParams({ app: app.href })}`);

  const items = page.getByRole('list', { name: 'Messages' }).getByRole('listitem');
  return {
    app: page.frameLocator('iframe'),
    messages: async () => (await items.allTextContents()).map((text): { type: string } => JSON.parse(text)),
  };
}
