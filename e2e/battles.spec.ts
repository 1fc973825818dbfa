/*
 * Plays battles through the browser and compares what the pages show with the battles stored in
 * the server's memory. The first test follows one battle from an offline start to both players'
 * results; the second covers the lists and the change of a random opponent. Both reach the choice
 * of opponent by the same helper, and the first plays its lesson to the end with another.
 */
import type { Page } from '@playwright/test';
import type { Lesson } from '#/models/lessons/lesson';
import { getQuestions } from '#/models/lessons/lessonQuestions';
import { issueToken } from '#dev-server/kit/tokens';
import { battles } from '#dev-server/seed/battles';
import { DEMO_USER_ID, userIdOf } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { openAs, tab } from './support/home';
import { attemptsAt, button, playLesson, seededLesson } from './support/lesson';
import { expect, expectAccessible, test } from './support/test';

test('a battle begun offline reaches the opponent once, and both see how it ended @narrow', async ({
  page,
  server,
  browser,
}) => {
  // Triples the time limit, as the lesson is played twice in full.
  test.slow();
  const lesson = seededLesson(server, 'duel');
  const questions = getQuestions(lesson);
  const soloAttempts = attemptsAt(server, lesson);
  // The seeded battles are remembered by key, so that only those begun in this test are counted.
  const seeded = new Set(battles(server.db).keys());
  const newBattles = () => [...battles(server.db).values()].filter(({ clientId }) => !seeded.has(clientId));

  await openChoice(page, server, lesson);
  await expect(button(page, 'Random')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'By name').click();
  await page.getByRole('searchbox').fill('Nora');
  await page.getByRole('dialog').getByRole('button', { name: 'Nora' }).click();
  // Requests to the battles are lost from here until reconnect is called, so the battle has to
  // begin and finish without the server.
  const reconnect = server.trouble.on('/battles', { drop: 'request' });
  await button(page, 'Start the battle!').click();

  await playLesson(page, lesson, {
    until: (step) => step.kind === 'question' && step.question._id === questions[1]!._id,
  });
  // A reload in the middle, at the second question, checks that an unsent battle is kept in the
  // browser and can be resumed.
  await page.reload();
  await playToResult(page, lesson, true);
  await expect(page.getByText('A notification will be sent when the user finishes')).toBeVisible();
  expect(newBattles()).toEqual([]);
  reconnect();
  // Sending takes a moment, hence the poll. A list of exactly [100] means one battle, fully
  // played; a battle sent twice would give [100, 100].
  await expect.poll(() => newBattles().map(({ users }) => users[0]!.lessonActive!.achieved)).toEqual([100]);

  // A page made from the browser has its own context, so Nora's session and storage stay apart
  // from the first player's.
  const other = await browser.newPage({ baseURL: server.url, viewport: page.viewportSize(), locale: 'en-US' });
  await openAs(other, server, '/logged/battle-list', userIdOf('nora'));
  await other.getByRole('button', { name: lesson.title }).click();
  await playToResult(other, lesson, false);

  await expect(other.getByText('Defeat')).toBeVisible();
  // The first page has not been reloaded since its own result, so it must learn of the end by
  // itself.
  await expect(page.getByText('Victory')).toBeVisible();
  await other.close();
  await expectAccessible(page);
  // Lessons played in a battle must not count as solo attempts: their number and answers are as
  // before.
  expect(attemptsAt(server, lesson)).toMatchObject(soloAttempts.map(({ answers }) => ({ answers })));
});

test('a random opponent can be changed, and the lists hold every battle @narrow', async ({ page, server }) => {
  const lesson = seededLesson(server, 'duel');
  await openAs(page, server, '/logged/battle-list');
  await expect(page.getByRole('button', { name: /^Inès.*In progress$/ })).toBeVisible();
  await tab(page, 'Waiting').click();
  await expect(page.getByRole('button', { name: /^Hugo.*In progress$/ })).toBeVisible();
  await tab(page, 'Completed').click();
  await expect(page.getByRole('button', { name: lesson.title })).toHaveCount(3);
  await expectAccessible(page);
  await page.getByRole('button', { name: /^Kenji/ }).click();
  await expect(page.getByText('Draw')).toBeVisible();
  await button(page, 'Finish').click();
  await expect(page).toHaveURL(/battle-list\/achieved/);

  await openChoice(page, server, lesson);
  await page.getByRole('button', { name: 'Ongoing Battles' }).click();
  await expect(page.getByRole('button', { name: lesson.title })).toHaveCount(5);
  // Takes the last match because Playwright refuses to click when several buttons fit the name.
  await button(page, 'Close').last().click();
  await button(page, 'Random').click();
  // Fails a single request: the first change of opponent shows the error, the second goes through.
  server.trouble.on(`/lessons/${lesson._id}/users`, { status: 500, times: 1 });
  await button(page, 'Change opponent').click();
  await expect(page.getByText('An error occurred, please try again later')).toBeVisible();
  await button(page, 'Change opponent').click();
  await button(page, 'Start the battle!').click();
  await expect(page).toHaveURL(/selectedBattleId=/);
  // Five battles were listed above, so six means that the failed change left no extra one behind.
  await expect.poll(() => battles(server.db).size).toBe(6);
});

/**
 * Signs in by a fresh token in the address, so it works whether or not the page already has a
 * session.
 */
async function openChoice(page: Page, { db }: DevServer, lesson: Lesson) {
  await page.goto(`/logged/home/start?lessonId=${lesson._id}&token=${issueToken(db, DEMO_USER_ID)}`);
  await button(page, 'Battle!').click();
}

/**
 * Every question is answered rightly, or every one wrongly, which settles who wins. Play stops at
 * the feedback on the last question, and 'Next' then leads to the result.
 */
async function playToResult(page: Page, lesson: Lesson, isRight: boolean) {
  const lastStep = `feedback on ${getQuestions(lesson).at(-1)!.title}`;
  await playLesson(page, lesson, { isMissed: () => !isRight, until: ({ id }) => id === lastStep });
  await button(page, 'Next').click();
}
