import type { Locator, Route } from '@playwright/test';
import { sumBy } from '#/models/helpers/numbers';
import { totalScore } from '#/models/lessons/progression';
import { pointsWon } from '#/models/progress/points';
import { issueToken } from '#dev-server/kit/tokens';
import { attemptsOf } from '#dev-server/seed/activeLessons';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { LAMP_QUESTIONS } from '#dev-server/seed/content/lampQuestions';
import { lessons } from '#dev-server/seed/lessons';
import { TRACK_IDS } from '#dev-server/seed/tracks';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { launchAddress, openAsWindow, openInHost } from './support/host';
import {
  button,
  currentStep,
  finishedAttempt,
  leaveFinishPage,
  playLesson,
  seededLesson,
  startLesson,
} from './support/lesson';
import { logIn } from './support/login';
import { chooseInMenu } from './support/menu';
import { addQuiz } from './support/questions';
import { expect, test } from './support/test';

/** A lesson of the catalogue, which lists it without its chapters. */
const integrationId = lessonIdOf('phishing');
const path = `/logged/home/start?lessonId=${integrationId}`;
const finishedLesson = { integrationType: 'sco-lesson', integrationId, path } as const;

test.describe('in a host page', { tag: '@wide' }, () => {
  test("tells the host the result of the launch's lesson", async ({ page, server }) => {
    const { messages } = await openInHost(page, server, finishedLesson);

    await expect
      .poll(async () => Object.fromEntries((await messages()).map((message) => [message.type, message])))
      .toMatchObject({
        UPDATE_STATUS: { status: 'passed' },
        UPDATE_COMPLETION_STATUS: { status: 'completed' },
        UPDATE_USER_POINTS: { min: 0, raw: expect.any(Number), max: expect.any(Number) },
        UPDATE_SESSION_TIME: { time: expect.any(Number) },
      });
    const times = (await messages()).filter(({ type }) => type === 'UPDATE_SESSION_TIME');
    expect(times).toHaveLength(new Set(times.map((message) => JSON.stringify(message))).size);
  });

  test("reports no points before it has the lesson's chapters", async ({ page, server }) => {
    server.trouble.on(`/lessons/${integrationId}`, { delayMs: 1500 });
    const { messages } = await openInHost(page, server, finishedLesson);

    const points = async () => (await messages()).filter(({ type }) => type === 'UPDATE_USER_POINTS');
    await expect.poll(points).not.toEqual([]);
    expect(await points()).not.toContainEqual(expect.objectContaining({ max: 0 }));
  });

  test('never calls a track passed that has no lessons here', async ({ page, server }) => {
    const { messages } = await openInHost(page, server, {
      integrationType: 'sco-track',
      integrationId: 'f'.repeat(24),
    });

    await expect.poll(messages).toContainEqual({ type: 'UPDATE_STATUS', status: 'incomplete' });
    expect(JSON.stringify(await messages())).not.toMatch(/passed|"completed"/);
  });

  test('leaves the focus to who writes in the host page', async ({ page, server }) => {
    const { _id } = addQuiz(server, { questions: [LAMP_QUESTIONS.text] });
    const { app } = await openInHost(page, server, { path: `/logged/home/start?lessonId=${_id}` });
    const notes = page.getByRole('textbox', { name: 'Notes' });
    await notes.focus();
    await app.getByRole('button', { name: 'Start' }).dispatchEvent('click');
    await expect(app.getByRole('group', { name: 'Question' })).toBeVisible();
    await expect(notes).toBeFocused();
  });

  test('tells a host of another origin nothing', async ({ page, server }) => {
    const hostOrigin = server.url.replace('127.0.0.1', 'localhost');
    const { messages } = await openInHost(page, server, { ...finishedLesson, hostOrigin });

    // The first message is posted during the boot, before the lessons are asked for.
    await expect.poll(() => server.trouble.requests.some((request) => request.path.includes('/lessons'))).toBe(true);
    expect(await messages()).toEqual([]);
  });

  for (const [integrationType, status] of [
    ['sco-lesson', 'passed'],
    ['sco-track', 'incomplete'],
    ['sco-lesson-standalone', 'passed'],
    ['sco-track-standalone', 'incomplete'],
    ['web-capsule-locked', 'incomplete'],
    ['web-track-locked', 'incomplete'],
  ] as const) {
    test(`a ${integrationType} that is closed right after its finish has lost nothing`, async ({ context, server }) => {
      const { db, trouble } = server;
      const lesson = seededLesson(server, 'fire');
      const integrationId = integrationType.includes('track') ? TRACK_IDS.safety : lesson._id;
      const isStandalone = integrationType.includes('standalone');
      /** It keeps the last message of each type. */
      const host: Record<string, unknown> = {};
      const open = () => {
        const token = isStandalone ? '' : issueToken(db, DEMO_USER_ID);
        const address = server.url + launchAddress({ integrationType, integrationId }, lesson, token);
        return openAsWindow(context, address, lesson, ({ type, ...message }) => {
          host[type] = message;
        });
      };

      const page = await open();
      await button(page, 'Start').click();
      const recover = trouble.on(/(POST|PUT) .*active-lessons/, { status: 503 });
      await playLesson(page, lesson);
      recover();
      await page.close({ runBeforeUnload: true });
      if (integrationType === 'sco-lesson' || integrationType === 'sco-track') await finishedAttempt(server, lesson);

      await expect(button(await open(), isStandalone ? 'Start' : 'Revise')).toBeVisible();
      await expect.poll(() => host.UPDATE_STATUS).toEqual({ status });
      if (isStandalone) return expect(trouble.requests).toEqual([]);
      expect((await finishedAttempt(server, lesson)).timeSpent).toBeGreaterThan(0);
      if (integrationType.startsWith('web')) return;
      const modules = [...lessons(db).values()].filter(
        ({ _id, _accessingTrackIds }) => _id === integrationId || _accessingTrackIds?.includes(integrationId),
      );
      const attempts = attemptsOf(db, DEMO_USER_ID);
      const inLaunch = attempts.filter(({ _lessonId }) => modules.some(({ _id }) => _id === _lessonId));
      const raw = sumBy(modules, (module) =>
        pointsWon(
          module,
          attempts.find(({ _lessonId }) => _lessonId === module._id),
          true,
        ),
      );
      const max = sumBy(modules, (module) => totalScore(module, true));
      await expect.poll(() => host.UPDATE_USER_POINTS).toEqual({ raw, min: 0, max });
      const time = sumBy(inLaunch, ({ timeSpent = 0 }) => timeSpent);
      await expect.poll(() => host.UPDATE_SESSION_TIME).toEqual({ time });
    });
  }

  for (const [integrationType, status] of [
    ['sco-lesson', 'passed'],
    ['sco-track', 'incomplete'],
    ['lms', 'incomplete'],
    ['web-capsule-locked', 'incomplete'],
    ['web-track-locked', 'incomplete'],
  ] as const) {
    test(`a ${integrationType} is still one after a reload and another sign-in`, async ({ context, server }) => {
      const lesson = seededLesson(server, 'fire');
      const integrationId = integrationType.includes('track') ? TRACK_IDS.safety : lesson._id;
      // Only a launch lets in who has no group.
      if (integrationType !== 'lms') {
        await context.route(/\/user-groups\/\d+\/\d+/, (route) => route.fulfill({ json: { results: [] } }));
      }
      const host: Record<string, unknown> = {};
      const token = issueToken(server.db, DEMO_USER_ID);
      const address = server.url + launchAddress({ integrationType, integrationId }, lesson, token);
      const page = await openAsWindow(context, address, lesson, (message) => {
        host[message.type] = message;
      });
      const signInAgain = async () => {
        await expect(page.getByRole('textbox', { name: 'Enter your email' })).toBeVisible();
        // As after ten minutes at the login.
        await context.clearCookies();
        await logIn(page);
      };

      await button(page, 'Start').click();
      const { id } = await playLesson(page, lesson, { until: ({ kind }) => kind === 'question' });
      await page.reload();
      // Nothing of an LMS's launch is left on the device, its token neither.
      if (integrationType.startsWith('sco')) await signInAgain();
      expect((await currentStep(page, lesson)).id).toBe(id);
      server.expireTokens();
      await signInAgain();
      await playLesson(page, lesson);

      const { timeSpent } = await finishedAttempt(server, lesson);
      expect(timeSpent).toBeGreaterThan(0);
      await expect.poll(() => host.UPDATE_STATUS).toMatchObject({ status });
    });
  }

  test('whoever signs in after a logout starts at the home page of the launch', async ({ page, server }) => {
    await page.goto(`/?integrationType=lms&token=${issueToken(server.db, DEMO_USER_ID)}`);
    await chooseInMenu(page, 'Settings');
    await button(page, 'Log out').click();
    await logIn(page);
    await expect(page).toHaveURL(/\/logged\//);
    await page.waitForTimeout(500);
    await expect(page).toHaveURL(/\/logged\/home/);
  });

  test('a refused token leads across the login to the lesson, though the signed-in code comes late', async ({
    page,
    server,
  }) => {
    const lesson = seededLesson(server, 'fire');
    const code = new Promise<Route>((resolve) => page.route('**/signedIn-*.js', resolve));
    await page.goto(launchAddress({ integrationType: 'sco-lesson' }, lesson, 'refused'));
    await logIn(page);
    await expect(page.getByRole('textbox')).toHaveCount(0);
    await page.waitForTimeout(500);
    await (await code).continue();
    await expect(button(page, 'Start')).toBeVisible();
  });

  test('a standalone lesson starts anew after a reload', async ({ context, server }) => {
    const lesson = seededLesson(server, 'fire');
    const address = server.url + launchAddress({ integrationType: 'sco-lesson-standalone' }, lesson);
    const page = await openAsWindow(context, address, lesson, () => {});
    await button(page, 'Start').click();
    await playLesson(page, lesson, { until: ({ kind }) => kind === 'question' });
    await page.reload();
    await button(page, 'Start').click();
    await playLesson(page, lesson);
    expect(server.trouble.requests).toEqual([]);
  });

  test("another sign-in leads back to the lesson in a frame without cookies, on another site's page", async ({
    page,
    server,
  }) => {
    const { _id } = seededLesson(server, 'fire');
    const { app } = await openInHost(page, server, {
      integrationType: 'sco-lesson',
      integrationId: _id,
      path: `/logged/home/start?lessonId=${_id}`,
      hostOrigin: server.url.replace('127.0.0.1', 'localhost'),
    });
    await app.getByRole('button', { name: 'Start', exact: true }).click();
    await expect(app.getByText('Leave at once')).toBeVisible();
    server.expireTokens();
    // The app may have met the expired token by itself, before this press.
    await eitherOf(app.getByRole('button', { name: 'Continue' }), app.getByRole('textbox')).click();
    await logIn(app);
    await expect(eitherOf(app.getByText('Leave at once'), app.getByRole('group', { name: 'Question' }))).toBeVisible();
  });

  test('a launch leaves nothing to the next one, nor to the plain app', async ({ page, server }) => {
    const [locked, next] = [seededLesson(server, 'fire'), seededLesson(server, 'lifting')];
    const loginField = page.getByRole('textbox', { name: 'Enter your email' });
    await page.goto(launchAddress({ integrationType: 'web-capsule-locked' }, locked));
    await expect(loginField).toBeVisible();

    const token = issueToken(server.db, DEMO_USER_ID);
    await page.goto(launchAddress({ integrationType: 'sco-lesson' }, next, token));
    await button(page, 'Start').click();
    await playLesson(page, next, { until: ({ kind }) => kind === 'question' });

    await page.goto(launchAddress({ integrationType: 'web-capsule-locked' }, locked));
    await expect(loginField).toBeVisible();
    await page.goto('/');
    await logIn(page);
    await startLesson(page, next);
    await playLesson(page, next);
    await leaveFinishPage(page);
  });
});

/** Whichever is on screen. For a moment, both may be. */
const eitherOf = (a: Locator, b: Locator) => a.or(b).filter({ visible: true }).first();
