import type { Page } from '@playwright/test';
import type { Lesson } from '#/models/lessons/lesson';
import { getQuestions } from '#/models/lessons/lessonQuestions';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isQuestionAnswerValid } from '#/models/progress/recordedAnswers';
import type { Question } from '#/models/quizz/question';
import { WORKSHOP_CODE } from '#dev-server/seed/content/lessons/workshop';
import { DEMO_USER_ID, updateUser } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import {
  answer,
  attemptsAt,
  button,
  currentStep,
  feedback,
  findLesson,
  finishedAttempt,
  leaveFinishPage,
  type PlayOptions,
  playLesson,
  pointsOnServer,
  pressByKeyboard,
  seededLesson,
  startLesson,
} from './support/lesson';
import { menuButton, signIn } from './support/menu';
import { expect, expectAccessible, test } from './support/test';

const PHONE = { width: 390, height: 844 };
const DESKTOP = { width: 1440, height: 900 };

const atQuestion: PlayOptions = { until: ({ kind }) => kind === 'question' };
const isMultiple = ({ type }: Question) => type === 'multiple';

const verdicts = (lesson: Lesson, attempt: LessonActive) =>
  getQuestions(lesson).map((question) => isQuestionAnswerValid(question, attempt));

const lessonPoints = (page: Page, points: number) => page.getByRole('img', { name: `${points} pts`, exact: true });

/** An end quiz that is opened with nothing left to do goes on to the finish by itself. */
async function waitIfAllIsAnswered(page: Page, lesson: Lesson, asked: readonly Question[]) {
  if (asked.length === getQuestions(lesson).length) await expect(page).toHaveURL(/\/finish/);
}

async function begin(page: Page, server: DevServer, key: string) {
  const lesson = seededLesson(server, key);
  const before = pointsOnServer(server);
  await signIn(page);
  await startLesson(page, lesson);

  /** The finish page and the server agree on what the profile has gained. */
  async function expectGain(gain: number) {
    await expect(page.getByText(`${before + gain} pts`, { exact: true }).last()).toBeVisible();
    const attempt = await finishedAttempt(server, lesson);
    expect(attemptsAt(server, lesson)).toHaveLength(1);
    expect(pointsOnServer(server)).toBe(before + gain);
    return attempt;
  }
  return { lesson, expectGain };
}

test('from home to the finish, with right and wrong answers', async ({ page, server }) => {
  const { lesson, expectGain } = await begin(page, server, 'listening');
  const last = getQuestions(lesson).at(-1)!;
  const play: PlayOptions = { isMissed: isMultiple, atEachStep: () => expectAccessible(page) };

  await playLesson(page, lesson, { ...play, until: ({ id }) => id === `feedback on ${last.title}` });
  // 5 in the entry quiz, 10 in the end quiz, and 20 for a chapter with two right answers of three.
  await expect(lessonPoints(page, 35)).toBeVisible();
  await playLesson(page, lesson, play);

  const attempt = await expectGain(5 + 10 + 10);
  expect(verdicts(lesson, attempt)).toEqual([true, false, true]);
  expect(attempt.stats).toMatchObject({ success: true, isPerfectScore: false });

  await leaveFinishPage(page);
  await expect(menuButton(page)).toBeVisible();
  await expect.poll(() => attemptsAt(server, lesson)[0]?.timeSpent).toBeGreaterThan(3000);
});

test('by keyboard alone, through several chapters', async ({ page, server }) => {
  const lesson = seededLesson(server, 'welcome');
  await signIn(page);
  await startLesson(page, lesson, pressByKeyboard);
  await playLesson(page, lesson, {
    isMissed: isMultiple,
    press: pressByKeyboard,
    atEachStep: () => expectAccessible(page),
  });
  await leaveFinishPage(page, pressByKeyboard);
  expect(verdicts(lesson, await finishedAttempt(server, lesson))).toEqual([true, true, true, false]);
});

test('the network goes in the middle: the lesson is played to its end, and sent once', async ({ page, server }) => {
  const { lesson, expectGain } = await begin(page, server, 'listening');
  await playLesson(page, lesson, { until: ({ kind }) => kind === 'page' });
  await page.context().setOffline(true);
  await playLesson(page, lesson);
  expect(attemptsAt(server, lesson).filter(({ achieved }) => achieved === 100)).toEqual([]);

  // The network comes back unsteady: the first answer to the finished attempt is lost, and it is sent again.
  const sendings = () =>
    server.trouble.requests.filter(({ body }) => (body as LessonActive | undefined)?.achieved === 100);
  server.trouble.on(/(POST|PUT) .*active-lessons/, { drop: 'answer', times: 1 });
  await page.context().setOffline(false);
  await expect.poll(() => sendings().length).toBeGreaterThan(1);
  expect(verdicts(lesson, await expectGain(5 + 20 + 10))).toEqual([true, true, true]);
});

test('a finish that has yet to arrive is sent after every reload @narrow', async ({ page, server }) => {
  const { lesson, expectGain } = await begin(page, server, 'listening');
  await playLesson(page, lesson, { until: ({ kind }) => kind === 'page' });
  await expect.poll(() => attemptsAt(server, lesson)).toHaveLength(1);
  const reconnect = server.trouble.on('active-lessons', { drop: 'request' });
  await playLesson(page, lesson);
  await leaveFinishPage(page);

  // On a weak network, what the server has comes through, and what was made here doesn't.
  const strengthen = server.trouble.on(/(POST|PUT) .*active-lessons/, { drop: 'request' });
  reconnect();
  for (const _ of ['once', 'twice']) {
    await page.reload();
    await page.waitForRequest((request) => request.method() === 'PUT' && request.url().includes('active-lessons'));
  }
  strengthen();
  await expectGain(5 + 20 + 10);
});

for (const [key, gain] of Object.entries({ listening: 5 + 10 + 10, welcome: 30 + 10 })) {
  test(`${key}: a reload at every step loses no answer and adds no points`, async ({ page, server }) => {
    const { lesson, expectGain } = await begin(page, server, key);
    const asked: Question[] = [];
    await playLesson(page, lesson, {
      isMissed: (question) => asked.push(question) > 0 && isMultiple(question),
      async atEachStep() {
        await page.reload();
        await waitIfAllIsAnswered(page, lesson, asked);
      },
    });
    expect(asked).toEqual(getQuestions(lesson));
    await finishedAttempt(server, lesson);
    await page.reload();
    await expectGain(gain);
  });

  test(`${key}: back and forward at every step lose no answer and add no points`, async ({ page, server }) => {
    const { lesson, expectGain } = await begin(page, server, key);
    const asked: Question[] = [];
    await playLesson(page, lesson, {
      isMissed: (question) => asked.push(question) > 0 && isMultiple(question),
      async atEachStep() {
        const here = page.url();
        await page.goBack();
        await expect(page).not.toHaveURL(here);
        if (page.url().includes('/capsule/')) await currentStep(page, lesson);
        else await expect(button(page, /^(Start|Continue|Revise)$/)).toBeVisible();
        await page.goForward();
        await waitIfAllIsAnswered(page, lesson, asked);
      },
    });
    expect(asked).toEqual(getQuestions(lesson));
    await expectGain(gain);
  });
}

test('a catalogue lesson, whose list entry has no chapters, is reloaded at the same page', async ({ page, server }) => {
  const { lesson } = await begin(page, server, 'writing');
  const step = await playLesson(page, lesson, { until: ({ id }) => id.includes('/cards/1') });
  for (const lastAnswer of ['/lessons/private/access', '/lessons/catalog']) {
    server.trouble.on(lastAnswer, { delayMs: 1000, times: 1 });
    await Promise.all([page.waitForResponse((response) => response.url().includes(lastAnswer)), page.reload()]);
    await button(page, 'Back').click();
    await button(page, 'Next').click();
    await expect.poll(() => currentStep(page, lesson)).toEqual(step);
  }
});

test('a link to a chapter, or to a quiz that it lacks, opens its pages', async ({ page, server }) => {
  const { lesson } = await begin(page, server, 'welcome');
  for (const part of ['', '/entry-quizz/questions/0']) {
    await page.goto(`/logged/home/capsule/${lesson._id}/chapters/1${part}`);
    expect((await currentStep(page, lesson)).id).toContain('/chapters/1/content/cards/0');
  }
});

test('an answer counts though the page is reloaded, or left, while its verdict shows', async ({ page, server }) => {
  const { lesson } = await begin(page, server, 'lifting');
  const [first, second] = getQuestions(lesson);
  // A busy machine may see no more than what follows it.
  const seeVerdict = (name: string) => page.getByRole('img', { name }).or(feedback(page)).first().waitFor();
  await playLesson(page, lesson, atQuestion);

  await answer(page, first!, false);
  await seeVerdict('Wrong answer');
  await page.reload();
  expect(await currentStep(page, lesson)).toMatchObject({ question: second });

  await answer(page, second!, true);
  await seeVerdict('Right answer');
  await button(page, 'Previous').click();
  await expect
    .poll(() => attemptsAt(server, lesson).flatMap((attempt) => verdicts(lesson, attempt).slice(0, 2)))
    .toEqual([false, true]);
});

test('a window that grows and shrinks never shows a blank page', async ({ page, server, isWide }) => {
  const { lesson, expectGain } = await begin(page, server, 'welcome');
  await playLesson(page, lesson, {
    async atEachStep(step) {
      for (const size of isWide ? [PHONE, DESKTOP] : [DESKTOP, PHONE]) {
        await page.setViewportSize(size);
        const now = await currentStep(page, lesson);
        if (!step.id.includes('/summary')) expect(now.id).toBe(step.id);
        if (now.kind === 'feedback') await expect(feedback(page)).toBeInViewport({ ratio: 0.9 });
      }
    },
  });
  await expectGain(40 + 10);
});

test('three lives forgive three wrong answers, and the fourth counts', async ({ page, server }) => {
  const { lesson, expectGain } = await begin(page, server, 'passwords');
  const asked: number[] = [];
  await playLesson(page, lesson, { isMissed: (question) => asked.push(getQuestions(lesson).indexOf(question)) <= 4 });

  expect(asked).toEqual([0, 0, 0, 0, 1, 2, 3]);
  const attempt = await expectGain(30 + 10);
  expect(attempt.archivedAnswers).toHaveLength(3);
  expect(verdicts(lesson, attempt)).toEqual([false, true, true, true]);
});

test('a question whose time runs out is wrong', async ({ page, server }) => {
  // Only the first: the time of the others must not run out on a busy machine.
  for (const question of getQuestions(seededLesson(server, 'fire')).slice(1)) Object.assign(question, { maxDelay: 0 });
  await page.clock.install();
  const { lesson, expectGain } = await begin(page, server, 'fire');
  await playLesson(page, lesson, atQuestion);
  await expect(page.getByRole('timer', { name: 'Time limit' })).toBeVisible();
  await page.clock.fastForward(20_000);
  await expect(feedback(page)).toHaveAccessibleName('Wrong answer');

  await playLesson(page, lesson);
  const attempt = await expectGain(20 + 10);
  expect(attempt.answers?.[0]?.results).toMatchObject([{ value: -1 }]);
});

test('a random draw asks two questions of four, the same after a reload', async ({ page, server }) => {
  const { lesson, expectGain } = await begin(page, server, 'discounts');
  const step = await playLesson(page, lesson, atQuestion);
  await page.reload();
  expect(await currentStep(page, lesson)).toEqual(step);

  const asked: string[] = [];
  await playLesson(page, lesson, { isMissed: ({ _id }) => asked.push(_id) === 0 });
  const attempt = await expectGain(20 + 10);
  expect(asked.toSorted()).toEqual(attempt.drawQuestions?.toSorted());
});

test('a learner without points is told once how a lesson works', async ({ page, server }) => {
  updateUser(server.db, DEMO_USER_ID, { points: 0 });
  const { lesson } = await begin(page, server, 'listening');
  const tutorial = page.getByRole('dialog', { name: 'How does it work?' });
  await expect(tutorial).toBeVisible();
  await expectAccessible(page);
  await tutorial.getByText('A capsule to improve your knowledge').click();
  await expect(tutorial).toBeHidden();

  await page.reload();
  await currentStep(page, lesson);
  await expect(tutorial).toBeHidden();
});

test('the summary asks before an unfinished lesson is left @narrow', async ({ page, server }) => {
  await begin(page, server, 'welcome');
  await button(page, 'Close').click();
  await button(page.getByRole('dialog'), 'Cancel').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'Close').click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /Validate|Confirm/ })
    .click();
  await expect(menuButton(page)).toBeVisible();
});

test("that question goes with its lesson at the browser's back button @narrow", async ({ page, server }) => {
  await begin(page, server, 'welcome');
  await button(page, 'Close').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a link into a lesson that is not to be had says why', async ({ page }) => {
  await signIn(page);
  await page.goto('/logged/home/capsule/0123456789abcdef01234567/chapters/0/content/cards/0');
  await expect(page.getByText('It seems this capsule is no longer available.')).toBeVisible();
});

test('the address of the finish page does not finish a lesson that has just begun', async ({ page, server }) => {
  const { lesson, expectGain } = await begin(page, server, 'listening');
  await page.goto(`/logged/home/capsule/${lesson._id}/finish`);
  expect((await currentStep(page, lesson)).kind).not.toBe('finish');
  await playLesson(page, lesson);
  await expectGain(5 + 20 + 10);
});

test.describe('the other lessons of text, sound and choices can be played to their end', () => {
  const OPEN = ['writing', 'helpDesk', 'lifting', 'phishing'];

  async function playToEnd(page: Page, server: DevServer, lesson: Lesson) {
    await playLesson(page, lesson);
    await expect.poll(async () => (await finishedAttempt(server, lesson)).stats?.isPerfectScore).toBe(true);
    await leaveFinishPage(page);
  }

  for (const key of OPEN) {
    test(key, async ({ page, server }) => {
      await playToEnd(page, server, (await begin(page, server, key)).lesson);
    });
  }

  test('complaints, after the lesson that it needs', async ({ page, server }) => {
    await playToEnd(page, server, (await begin(page, server, 'listening')).lesson);
    const lesson = seededLesson(server, 'complaints');
    await startLesson(page, lesson);
    await playToEnd(page, server, lesson);
  });

  test('workshop, with its code', async ({ page, server }) => {
    const lesson = seededLesson(server, 'workshop');
    await signIn(page);
    await findLesson(page, lesson);
    await page.getByRole('textbox').fill(WORKSHOP_CODE);
    await button(page, /^(Start|Continue)$/).click();
    await playToEnd(page, server, lesson);
  });

  test('light, once its day has come', async ({ page, server }) => {
    await page.clock.install({ time: Date.now() + 11 * 24 * 60 * 60 * 1000 });
    await playToEnd(page, server, (await begin(page, server, 'light')).lesson);
  });
});
