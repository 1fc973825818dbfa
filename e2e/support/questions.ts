/*
 * Puts a quiz on the server, opens it and answers its questions with the gestures that each type
 * needs. `addQuiz` stores the lesson that `startByLink` then opens. `fillIn` chooses by question
 * type and relies on `drag`, `middleOf` and `tapZone` for the pointer work, and `answerAnyType`
 * adds the press of Confirm where one is needed.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import type { Lesson } from '#/models/lessons/lesson';
import type { Position, Question } from '#/models/quizz/question';
import { issueToken } from '#dev-server/kit/tokens';
import { buildLesson, type QuizzDraft } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { button } from './lesson';

type Point = { x: number; y: number };

export const questionView = (page: Page) => page.getByRole('group', { name: 'Question', exact: true });

export const pictureToSearch = (page: Page) => page.getByRole('button', { name: /^Picture to search/ });

/** Gives the server a lesson that is nothing but this quiz. */
export function addQuiz({ db }: DevServer, quizz: QuizzDraft) {
  // The number of lessons makes the key: with 12 stored it is `quiz:12`, and the next quiz gets
  // `quiz:13`.
  const lesson = buildLesson(`quiz:${lessons(db).size}`, {
    title: 'A quiz',
    maxRetry: 3,
    chapters: [{ name: 'Quiz', quizz }],
  });
  lessons(db).set(lesson._id, lesson);
  return lesson;
}

/** Signs in by a link to the lesson, and starts it. */
export async function startByLink(page: Page, { db }: DevServer, lesson: Lesson) {
  await page.goto(`/logged/home/start?lessonId=${lesson._id}&token=${issueToken(db, DEMO_USER_ID)}`);
  await button(page, 'Start').click();
  await expect(page).toHaveURL(/\/capsule\//);
}

/** With a finger where the browser has a touch screen, else with the mouse. `atEnd` runs before letting go. */
export async function drag(page: Page, from: Point, by: Point, atEnd?: () => Promise<unknown>) {
  // Six even steps, the last exactly at `from` plus `by`. From y 400 by -120 they are 380, 360,
  // 340, 320, 300 and 280.
  const path = [1, 2, 3, 4, 5, 6].map((step) => ({ x: from.x + (by.x * step) / 6, y: from.y + (by.y * step) / 6 }));
  if (!(await page.evaluate(() => navigator.maxTouchPoints))) {
    await page.mouse.move(from.x, from.y);
    await page.mouse.down();
    for (const { x, y } of path) await page.mouse.move(x, y);
    await atEnd?.();
    return page.mouse.up();
  }
  // Playwright's own touch screen can only tap, so the moves go through the DevTools protocol,
  // which needs Chromium.
  const screen = await page.context().newCDPSession(page);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [from] });
  // A row is picked up by holding it. The page's own timer keeps its turn on a busy machine.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 150)));
  for (const point of path) await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [point] });
  await atEnd?.();
  // The end of a touch has to be sent with an empty list of points.
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await screen.detach();
}

/** Once it has come to rest. */
export async function middleOf(target: Locator): Promise<Point> {
  // A trial click waits until the target is visible, still and uncovered, but doesn't press it.
  // Measured earlier, a moving target would give a point it has already left.
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/** `position` is in fractions of the picture, as a question stores it. */
async function tapZone(page: Page, { left, top, width = 0, height = 0 }: Position) {
  const picture = pictureToSearch(page);
  await expect(picture).toBeEnabled();
  const side = (await picture.boundingBox())!.width;
  // Both axes are scaled by the picture's width. On one 400 wide, a left of 0.25 and a width of
  // 0.1 give x = 0.3 * 400 = 120. A position without a size is taken as a point.
  const position = { x: (left + width / 2) * side, y: (top + height / 2) * side };
  await ((await page.evaluate(() => navigator.maxTouchPoints))
    ? picture.tap({ position })
    : picture.click({ position }));
}

export async function rowsOf(page: Page) {
  const rows = questionView(page).getByRole('slider');
  // `evaluateAll` doesn't wait, and would return an empty list before the rows are there.
  await rows.first().waitFor();
  return rows.evaluateAll((elements) => elements.map((row) => row.getAttribute('aria-label')!));
}

/** Does what the question asks for, short of pressing Confirm. */
export async function fillIn(page: Page, question: Question, isRight = true) {
  const view = questionView(page);
  switch (question.type) {
    case 'swipecards':
      for (const _ of question.swipeCards!.cards!) {
        const card = view.getByTestId('top-card');
        // The cards are taken as the screen stacks them, so the name on top decides which one is
        // being answered.
        const name = await card.innerText();
        // Choice 0 belongs up. For a wrong answer the comparison turns round, and the same card
        // goes down.
        const goesUp = (question.swipeCards!.cards!.find((known) => known.name === name)!.choice === 0) === isRight;
        await drag(page, await middleOf(card), { x: 10, y: goesUp ? -120 : 120 });
        // Until this card has gone, the next round would read its name again.
        await expect(card.filter({ hasText: name })).toHaveCount(0);
      }
      return;
    case 'order':
      // It never starts in the right order.
      for (const [place, { name }] of isRight ? question.choices!.entries() : []) {
        const rows = view.getByRole('slider');
        // Fills the places from the top. To get A, B, C from C, A, B, it drags A to the first
        // place, giving A, C, B, then B to the second; C is then in place and isn't dragged.
        const [from, to] = [await middleOf(view.getByRole('slider', { name })), await middleOf(rows.nth(place))];
        if (from.y !== to.y) await drag(page, from, { x: 0, y: to.y - from.y });
        // The next round measures the rows again, so the move must have taken effect.
        await expect(rows.nth(place)).toHaveAccessibleName(name!);
      }
      return;
    case 'gap-fill':
      for (const [place, { choices, freeText }] of question.gapFill!.gaps!.entries()) {
        // The comparison is strict: a wrong answer needs a choice whose `good` is false, not just
        // absent.
        if (choices) await button(view, choices.find(({ good }) => good === isRight)!.label!).click();
        else
          await view
            .getByRole('textbox')
            .nth(place)
            .fill(isRight ? freeText!.acceptedAnswers![0]!.value! : 'fuse');
      }
      return;
    case 'image-map': {
      for (const { position } of question.choices!.filter(({ good }) => good === isRight))
        await tapZone(page, position!);
      const { position, value } = question.freeText!.acceptedAnswers![0]!;
      await tapZone(page, position!);
      // The keys go to whatever has the focus, so typing sooner could miss the field. The line
      // break at the end presses Enter.
      await expect(page.getByRole('textbox', { name: 'Answer value' })).toBeFocused();
      await page.keyboard.type(`${isRight ? value : 'arm'}\n`);
      return;
    }
    case 'free-number':
      return view.getByRole('textbox').fill(isRight ? String(question.freeNumber!.value) : '12,5');
    case 'free-text':
      return view.getByRole('textbox').fill(isRight ? question.freeText!.acceptedAnswers![0]!.value! : 'B22');
    default:
      // Types answered by plain choices, such as `truefalse`, end here; `answer` in the lesson
      // helpers handles those.
      throw new Error(`No way to answer a question of type ${question.type}`);
  }
}

export async function answerAnyType(page: Page, question: Question, isRight = true) {
  await fillIn(page, question, isRight);
  // Swiped cards need no Confirm, and `fillIn` has already sent the value of an image map with
  // Enter.
  if (question.type !== 'swipecards' && question.type !== 'image-map') await button(page, 'Confirm').click();
}
