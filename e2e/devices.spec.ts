import type { Browser, Page } from '@playwright/test';
import { getLiveQuestions, getQuestions } from '#/models/lessons/lessonQuestions';
import { sessionIdOf, sessions } from '#dev-server/seed/sessions';
import { tipCidOf, tipIdOf, tipViewings } from '#dev-server/seed/tips';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import {
  answer,
  attemptsAt,
  button,
  findLesson,
  finishedAttempt,
  playLesson,
  seededLesson,
  startLesson,
} from './support/lesson';
import { signIn } from './support/menu';
import { attemptsIn, joinByCode, openAs, openPhone, press } from './support/sessions';
import { expect, test } from './support/test';

/** Of the buttons of that name, the one that is not covered by another page. */
const reachable = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).and(page.locator(':not([inert] *)'));

async function openOther(browser: Browser, { url }: DevServer) {
  const context = await browser.newContext({ baseURL: url, viewport: { width: 390, height: 844 }, hasTouch: true });
  return context.newPage();
}

/** What the learner has done elsewhere within the last one may not have come yet. */
const letMinutePass = (page: Page) =>
  page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 60_000;
  });

test.describe('two browsers of one learner', { tag: '@narrow' }, () => {
  test('a lesson that is finished in one stays finished when the other goes on', async ({ page, browser, server }) => {
    const lesson = seededLesson(server, 'lifting');
    const other = await openOther(browser, server);
    await signIn(page);
    await startLesson(page, lesson);
    await playLesson(page, lesson, { until: ({ kind }) => kind === 'feedback' });
    await expect.poll(() => attemptsAt(server, lesson)[0]?.answers?.length).toBe(1);
    await signIn(other);
    await startLesson(other, lesson);
    await playLesson(other, lesson);
    const { lastDate } = await finishedAttempt(server, lesson);

    // It still stands at its first answer. That the next question is shown is sent already.
    await button(page, /^(Continue|Next)$/).click();
    await expect.poll(() => attemptsAt(server, lesson)[0]!.lastDate).not.toBe(lastDate);
    const { answers, entryQuizzAnswers } = await finishedAttempt(server, lesson);
    expect([...answers!, ...entryQuizzAnswers!]).toHaveLength(getQuestions(lesson).length);
    await expect(page.getByText('Correct answer').filter({ visible: true }).first()).toBeVisible();
    await page.goto('/');
    await findLesson(page, lesson);
    await expect(page.getByText('Capsule successfully completed')).toBeVisible();
    await other.context().close();
  });

  test('a tip that is finished in one stays finished when the other goes on', async ({ page, browser, server }) => {
    const other = await openOther(browser, server);
    const viewings = () =>
      [...tipViewings(server.db).values()].filter(
        ({ _userId, _tipsId }) => _userId === DEMO_USER_ID && _tipsId === tipIdOf('silence'),
      );
    for (const learner of [page, other]) {
      await openAs(learner, server, 'camille', `/logged/home/tips/${tipCidOf('silence')}`);
      await expect(learner.getByText('Wait three seconds.')).toBeVisible();
    }
    await reachable(other, 'Next').click();
    await reachable(other, 'Wait a moment').click();
    await reachable(other, 'Confirm').click();
    await reachable(other, 'Next').last().click();
    await expect.poll(viewings).toMatchObject([{ completion: 100 }]);

    await letMinutePass(page);
    await reachable(page, 'Next').click();
    await expect(page.getByText('Correct answer').first()).toBeVisible();
    expect(viewings()).toMatchObject([{ completion: 100, answers: [{ endTimeStamp: expect.any(Number) }] }]);
    await other.context().close();
  });

  test('a training session has what was answered in each', async ({ page: presenter, browser, server }) => {
    const id = sessionIdOf('range-running');
    sessions(server.db).set(id, { ...sessions(server.db).get(id)!, isSignedSession: false, liveOptions: {} });
    const [first, second] = getLiveQuestions(seededLesson(server, 'springRange'));
    const faults: unknown[] = [];
    await openAs(presenter, server, 'camille', '/logged/live-sessions');
    await button(presenter, /Lyon showroom/).click();
    const phone = await openPhone(browser, server, 'hugo', faults);
    const tablet = await openPhone(browser, server, 'hugo', faults);
    for (const learner of [phone, tablet]) await joinByCode(learner, 'SPRING');
    await press(presenter, 'Play');
    await answer(phone, first!, true);
    // The result, the ranking, the next question.
    for (let step = 0; step < 3; step++) await press(presenter, 'Next');
    await answer(tablet, second!, true);

    const answered = () =>
      attemptsIn(server, id, 'hugo').map(({ answers }) =>
        answers?.filter(({ endTimeStamp }) => endTimeStamp).map(({ _questionId }) => _questionId),
      );
    await expect.poll(answered).toEqual([[first!._id, second!._id]]);
    expect(faults).toEqual([]);
    await Promise.all([phone, tablet].map((learner) => learner.context().close()));
  });
});
