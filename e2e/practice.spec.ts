/*
 * Plays the two timed ways to practise: a sprint through whole lessons, and a drill of single
 * questions. The tests put lessons or attempts into the server's data, drive the page, and check
 * what it shows and what the server has received. No test waits for a session to run out:
 * `letPass` shifts the page's clock instead. Both drill tests enter through `openDrill`, which
 * retries until the page is reached.
 */
import type { Page } from '@playwright/test';
import { getQuestions } from '#/models/lessons/lessonQuestions';
import { activeLessons, play } from '#dev-server/seed/activeLessons';
import { buildLesson, choiceQuestion, trueOrFalse } from '#dev-server/seed/content/builders';
import { LAMP_QUESTIONS } from '#dev-server/seed/content/lampQuestions';
import { lessons } from '#dev-server/seed/lessons';
import { revisions } from '#dev-server/seed/revisions';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { openAs } from './support/home';
import { answer, button, finishedAttempt, type Press, playLesson } from './support/lesson';
import { addQuiz, answerAnyType, questionView } from './support/questions';
import { expect, expectAccessible, test } from './support/test';

test('a sprint goes on through a reload and into the next lesson, and finishes only what was played @narrow', async ({
  page,
  server,
}) => {
  // It goes from Z to A.
  const [first, second] = ['Zoom in', 'Zigzag'].map((title, index) => {
    const quiz = { name: 'Quiz', quizz: { questions: [trueOrFalse(`${title}?`, true, 'It is.')] } };
    // Only the second lesson has a page to read before its quiz.
    const chapters = index === 0 ? [quiz] : [{ name: 'Page', type: 'standard' as const, content: 'Read this.' }, quiz];
    const lesson = buildLesson(title, { title, chapters });
    lessons(server.db).set(lesson._id, lesson);
    return lesson;
  });

  await openAs(page, server, '/logged/home/challenge');
  await page.getByRole('slider').press('ArrowRight');
  await expect(page.getByRole('slider')).toHaveAttribute('aria-valuetext', '10 min');
  await expectAccessible(page);
  await button(page, 'Start a session').click();
  // The address carries the sprint: when it began, then its length, here 10 × 60 × 1000 = 600000
  // ms. The same length is looked for again in the next lesson.
  await expect(page).toHaveURL(new RegExp(`${first!._id}/chapters.*challenge=\\d+-600000`));
  await page.reload();
  // Loading takes time off the sprint, so 9 and 8 minutes are accepted as well.
  await expect(page.getByRole('timer')).toHaveText(/^(10|9|8) min/);
  await playLesson(page, first!);

  await goOnFromFinish(page, 'New capsule');
  await expect(page).toHaveURL(new RegExp(`${second!._id}.*challenge=\\d+-600000`));
  await expect(button(page, 'Start')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Start')).toBeVisible();
  // Shifts the clock by the whole ten minutes, so the sprint is over however little of it was
  // really used.
  await letPass(page, 600);
  await expect(button(page, 'End Challenge')).toBeVisible();
  await expect(page).toHaveURL(new RegExp(`${second!._id}/finish`));
  // The second lesson was opened but not played, so the end of the sprint must not pass it off as
  // completed.
  await expect(page.getByRole('heading', { name: 'Capsule completed!' })).toBeHidden();
  await expectAccessible(page);

  // The address of a sprint of long ago.
  await page.goto(page.url().replace(/\bchallenge=\d+/, 'challenge=1000'));
  // With its start put at one second after 1970, the sprint is long over. The lesson then has to
  // open as an ordinary one, without a timer.
  await expect(button(page, 'Start')).toBeVisible();
  await expect(page.getByRole('timer')).toBeHidden();
  await playLesson(page, second!, { press: unhurried });
  await finishedAttempt(server, second!);
});

test('a drill asks every type of question, and is reported once @narrow', async ({ page, server }) => {
  // Triples the time limit, as nine questions are answered one after the other.
  test.slow();
  const simple = [choiceQuestion('Which gives light?', ['A plug', '*A bulb']), trueOrFalse('Bulbs get hot.', true)];
  const lesson = addQuiz(server, { questions: [...simple, ...Object.values(LAMP_QUESTIONS)] });
  const attempt = play(lesson, DEMO_USER_ID, 0);
  // Leaves one attempt on the server, so that the drill has only the questions of this lesson to
  // draw on.
  activeLessons(server.db).clear();
  activeLessons(server.db).set(attempt.clientId, attempt);

  await openDrill(page, server);
  await page.getByRole('slider').press('End');
  await expect(page.getByRole('slider')).toHaveAttribute('aria-valuetext', '2 min 30 sec');
  // Stops the countdown: the drill must not end because the machine is slow.
  await page.evaluate(() => {
    // Only intervals of exactly 1000 ms are put off, to 1e9 ms or more than eleven days. That is
    // still below the browser's limit of 2^31 - 1, past which a timer would fire at once. The
    // replacement has to be in place before the session starts, and a reload would undo it.
    const repeat = window.setInterval;
    Object.assign(window, { setInterval: (tick: () => void, ms: number) => repeat(tick, ms === 1000 ? 1e9 : ms) });
  });
  await button(page, 'Start a session').click();

  // Only the number of turns comes from here. The order of the drill is not assumed, so each turn
  // finds its question by the text on the page.
  for (const _ of getQuestions(lesson)) {
    await expect(questionView(page)).toBeVisible();
    // Turns line breaks into single spaces, so that a title wrapped over two lines still matches.
    const text = (await questionView(page).innerText()).replace(/\s+/g, ' ');
    // Swipe cards are known by the label of their first card. Others are known by the first 12
    // characters of their gap text or, without one, of their title.
    const question = getQuestions(lesson).find(({ title, gapFill, swipeCards }) =>
      swipeCards
        ? text.includes(swipeCards.choices![0]!.label!)
        : text.includes((gapFill?.text ?? title!).slice(0, 12)),
    )!;
    if (question.swipeCards) await button(page, /^How to use/).click();
    // The choice question is answered rightly and the true-or-false one wrongly. That one miss
    // among nine makes the 8/9 below, which rounds to 89%.
    if (question.type === 'simple' || question.type === 'truefalse')
      await answer(page, question, question.type === 'simple');
    else await answerAnyType(page, question);
    await button(page, 'Next').click();
  }

  await expect(page.getByText('Points won: 8/9')).toBeVisible();
  await expect(page.getByText('89% success in quizzes')).toBeVisible();
  await expectAccessible(page);
  // One revision with nine answers. A drill that was reported twice would give [9, 9].
  await expect.poll(() => [...revisions(server.db).values()].map(({ answers }) => answers.length)).toEqual([9]);
});

test('a drill can be restarted, lasts through a reload, and ends with its time @narrow', async ({ page, server }) => {
  await openDrill(page, server);
  await page.getByRole('slider').press('End');
  await button(page, 'Start a session').click();
  // The question may have one of its own.
  await button(page, 'Close').first().click();
  await expectAccessible(page);
  await button(page, 'New revision').click();
  // The second session lasts these 90 seconds, the same number that `letPass` skips further down.
  await expect(page.getByRole('slider')).toHaveAttribute('aria-valuetext', '1 min 30 sec');

  await button(page, 'Start a session').click();
  await expect(questionView(page)).toBeVisible();
  await page.reload();
  await expect(questionView(page)).toBeVisible();
  // The address of the summary, opened while time is left, has to lead back to the question.
  await page.goto(page.url().replace('/follow', '/finish'));
  await expect(questionView(page)).toBeVisible();
  await expect(page.getByRole('timer')).toHaveText(/^\d+ sec left$/);
  await letPass(page, 90);
  // Nothing was answered before the time ran out, so there are no points to win either.
  await expect(page.getByText('Points won: 0/0')).toBeVisible();
  await button(page, 'New revision').click();
  await expect(button(page, 'Start a session')).toBeVisible();
});

/** It is refused until the lessons and the progress have arrived. */
async function openDrill(page: Page, server: DevServer) {
  await openAs(page, server, '/logged/home');
  await expect(async () => {
    // A retry presses only if the last press has not led there, and the short limit on the next
    // line leaves time for more tries.
    if (!page.url().includes('memorize')) await page.getByRole('button', { name: 'Memorize' }).click();
    await expect(page).toHaveURL(/memorize/, { timeout: 3000 });
  }).toPass();
}

/** Back at a summary within a second, its button would take the press for the second of two. */
const unhurried: Press = async (control) => {
  await control.page().waitForTimeout(800);
  await control.click();
};

/** Moves the page's clock, and leaves its timers alone. */
const letPass = (page: Page, seconds: number) =>
  page.evaluate((ms) => {
    // Keeps the clock as it is now, so shifts add up if this is called twice. Loading a new
    // document brings back the real time.
    const { now } = Date;
    Date.now = () => now() + ms;
  }, seconds * 1000);

/**
 * The wanted button may show at once or only after another has been pressed. `isVisible` does not
 * wait, so the look is repeated until the button is there. The last press stands outside the loop
 * and happens once.
 */
async function goOnFromFinish(page: Page, name: string) {
  await expect(async () => {
    if (await button(page, 'Choose a new capsule').isVisible()) await button(page, 'Choose a new capsule').click();
    await expect(button(page, name)).toBeVisible({ timeout: 1000 });
  }).toPass();
  await button(page, name).click();
}
