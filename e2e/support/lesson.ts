import { expect, type Locator, type Page } from '@playwright/test';
import type { Lesson } from '#/models/lessons/lesson';
import { getQuestions } from '#/models/lessons/lessonQuestions';
import type { Question } from '#/models/quizz/question';
import { attemptsOf } from '#dev-server/seed/activeLessons';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { DEMO_USER_ID, users } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';

export type Press = (control: Locator) => Promise<void>;

/** What a learner is looking at. `id` differs from one step of a lesson to the next. */
export type Step = { readonly id: string } & (
  | { readonly kind: 'page' | 'feedback' | 'finish' }
  | { readonly kind: 'question'; readonly question: Question }
);

export type PlayOptions = {
  /** Asked at every attempt at a question. Without it, all are answered right. */
  readonly isMissed?: (question: Question) => boolean;
  /** Stops at the first step for which it holds, and leaves that step to the caller. */
  readonly until?: (step: Step) => boolean;
  /** Runs once at each step, the finish included. It may leave the page at another one. */
  readonly atEachStep?: (step: Step) => Promise<void>;
  readonly press?: Press;
};

export const seededLesson = ({ db }: DevServer, key: string) => lessons(db).get(lessonIdOf(key))!;

/** The demo learner's attempts, as the server has them. */
export const attemptsAt = ({ db }: DevServer, lesson: Lesson) =>
  attemptsOf(db, DEMO_USER_ID).filter(({ _lessonId }) => _lessonId === lesson._id);

export const pointsOnServer = ({ db }: DevServer) => users(db).get(DEMO_USER_ID)!.points ?? 0;

/** Waits until the server has the finished attempt, and no other beside it. */
export async function finishedAttempt(server: DevServer, lesson: Lesson) {
  const running = () => attemptsAt(server, lesson).filter(({ isArchived }) => !isArchived);
  await expect.poll(() => running().map(({ achieved }) => achieved)).toEqual([100]);
  return running()[0]!;
}

export const button = (scope: Page | Locator, name: string | RegExp) =>
  scope.getByRole('button', { name, exact: true });

export const click: Press = (control) => control.click();

/** Reaches the control with the Tab key alone. */
export const pressByKeyboard: Press = async (control) => {
  const { keyboard } = control.page();
  await expect(control).toBeEnabled();
  for (let tabs = 0; !(await control.evaluate((element) => element === document.activeElement)); tabs++) {
    expect(tabs, `the Tab key never reaches ${control}`).toBeLessThan(100);
    await keyboard.press('Tab');
  }
  await keyboard.press('Enter');
};

/** From the home page to the lesson's start page. */
export async function findLesson(page: Page, lesson: Lesson, press = click) {
  const { width, height } = page.viewportSize()!;
  const card = (scope: Page | Locator) => scope.getByRole('button', { name: lesson.title }).first();
  // Neither way leaves a page between the home and the lesson.
  if (width > 1060 && height > 500) {
    await press(page.getByRole('tab', { name: 'Explore' }));
    await press(card(page));
  } else {
    await press(button(page, 'Search'));
    await page.getByRole('searchbox').fill(lesson.title!);
    await press(card(page.getByRole('dialog', { name: 'Search' })));
  }
  await expect(page).toHaveURL(/\/start\?/);
}

/** From the home page to the lesson's first step. */
export async function startLesson(page: Page, lesson: Lesson, press = click) {
  await findLesson(page, lesson, press);
  await press(button(page, /^(Start|Continue|Restart)$/));
  await expect(page).toHaveURL(/\/capsule\//);
}

/** Does what each screen asks for, from wherever the lesson stands up to its finish page. */
export async function playLesson(page: Page, lesson: Lesson, options: PlayOptions = {}) {
  const { isMissed, until, atEachStep, press = click } = options;
  const visited = new Set<string>();
  let step = await currentStep(page, lesson);

  while (!until?.(step)) {
    if (atEachStep && !visited.has(step.id)) {
      visited.add(step.id);
      await atEachStep(step);
      step = await currentStep(page, lesson);
      continue;
    }
    if (step.kind === 'finish') break;
    if (step.kind === 'question') await answer(page, step.question, !isMissed?.(step.question), press);
    else await press(wayOn(page));
    step = await currentStep(page, lesson, step);
  }
  return step;
}

export async function answer(page: Page, question: Question, isRight: boolean, press = click) {
  const choices = question.choices!.filter(({ good }) => Boolean(good) === isRight);
  for (const { name, label } of isRight ? choices : choices.slice(0, 1))
    await press(button(questionView(page), name ?? label!));
  if (question.type !== 'truefalse') await press(button(page, 'Confirm'));
}

/** From the finish page back to where the lesson was opened. */
export async function leaveFinishPage(page: Page, press = click) {
  await expect(async () => {
    if (await button(page, 'Choose a new capsule').isVisible()) await press(button(page, 'Choose a new capsule'));
    await expect(button(page, 'End')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await press(button(page, 'End'));
  await expect(page).not.toHaveURL(/\/capsule\//);
}

/** Waits for a step that can be played, other than `after`. A blank page never is one. */
export async function currentStep(page: Page, lesson: Lesson, after?: Step) {
  let step: Step | undefined;
  const look = async () => {
    step = await readStep(page, lesson);
    return step !== undefined && step.id !== after?.id;
  };
  await expect.poll(look, { message: `a step after ${after?.id}`, intervals: [100] }).toBe(true);
  return step!;
}

export const feedback = (page: Page) => page.getByRole('group', { name: /^(Correct|Wrong) answer$/ });

const questionView = (page: Page) => page.getByRole('group', { name: 'Question', exact: true });

const wayOn = (page: Page) => button(page, /^(Start|Continue|Next|Finish capsule)$/);

async function readStep(page: Page, lesson: Lesson): Promise<Step | undefined> {
  const addressOf = () => new URL(page.url()).pathname;
  const address = addressOf();
  const shown = async (locator: Locator) => plain((await locator.allInnerTexts()).join());
  const questionIn = (text: string) => getQuestions(lesson).find(({ title }) => text.includes(plain(title!)));

  let step: Step | undefined;
  if (address.endsWith('/finish')) {
    if (await page.getByRole('heading', { name: 'Capsule completed!' }).isVisible())
      step = { kind: 'finish', id: address };
  } else if (address.includes('-quizz/')) {
    const asked = questionIn(await shown(questionView(page)));
    const lives = await shown(
      page
        .getByText(/^(Life|Lives) left$/)
        .first()
        .locator('..'),
    );
    const commented = questionIn(await shown(feedback(page)));
    if (asked) step = { kind: 'question', question: asked, id: `${asked.title} ${lives}` };
    else if (commented) step = { kind: 'feedback', id: `feedback on ${commented.title}` };
  } else if ((await wayOn(page).count()) === 1 && !(await questionView(page).or(feedback(page)).count())) {
    // The progress tells the summary's visits apart. On a last page it moves a frame before the page goes.
    const progress = address.includes('/content/')
      ? ''
      : await page.getByRole('progressbar').last().getAttribute('aria-valuenow');
    step = { kind: 'page', id: `${address} ${progress}` };
  }
  return address === addressOf() ? step : undefined;
}

/** Without what Markdown and typography change. */
const plain = (text: string) => text.replace(/[^a-z0-9]/gi, '').toLowerCase();
