/*
 * Answers the types of question by finger, mouse and keyboard, and compares the results with what
 * the page shows and the server holds. Most tests put a quiz of their own on the server and open
 * it by a link, while two take a seeded lesson. Evaluations keep their answers without feedback
 * and pay at the end, so their tests also leave or reload the page halfway. One group runs on the
 * gallery build instead of the app.
 */
import type { Page } from '@playwright/test';
import { POINTS_SUCCESS_LESSON } from '#/models/activities/points';
import type { Lesson } from '#/models/lessons/lesson';
import { getQuestions } from '#/models/lessons/lessonQuestions';
import { LAMP_QUESTIONS } from '#dev-server/seed/content/lampQuestions';
import { gapFillQuestion, orderQuestion } from '#dev-server/seed/content/questionBuilders';
import type { DevServer } from '#dev-server/startDevServer';
import {
  attemptsAt,
  button,
  feedback,
  finishedAttempt,
  pointsOnServer,
  pressByKeyboard,
  seededLesson,
} from './support/lesson';
import {
  addQuiz,
  answerAnyType,
  drag,
  fillIn,
  middleOf,
  pictureToSearch,
  questionView,
  rowsOf,
  startByLink,
} from './support/questions';
import { expect, expectAccessible, test } from './support/test';

/**
 * Gives one list of values for each answer of the attempt that is not archived, such as [[],
 * [12.5]] when the first question was skipped. Without such an attempt it is undefined, which lets
 * callers poll before anything has arrived.
 */
const valuesOnServer = (server: DevServer, lesson: Lesson) =>
  attemptsAt(server, lesson)
    .find(({ isArchived }) => !isArchived)
    ?.answers?.map(({ results }) => results.map(({ value }) => value));

const dismissTutorial = (page: Page) => button(page, /^How to use/).click();

test('every type is answered by finger and by mouse, and reaches the server', async ({ page, server }) => {
  test.slow();
  const lesson = addQuiz(server, { questions: Object.values(LAMP_QUESTIONS) });
  await startByLink(page, server, lesson);
  await dismissTutorial(page);

  // A quiz asks in the order of the lesson, so each turn knows its question beforehand.
  for (const question of getQuestions(lesson)) {
    await expect(questionView(page)).toBeVisible();
    await expectAccessible(page);
    await answerAnyType(page, question);
    await expect(feedback(page)).toHaveAccessibleName('Correct answer');
    await button(page, 'Next').click();
  }

  const { answers } = await finishedAttempt(server, lesson);
  // Short forms of the expected results: `refs(0, 1)` is two choices known by their index.
  const refs = (...values: number[]) => values.map((value) => ({ type: 'choice-ref', value }));
  const texts = (...values: string[]) => values.map((value) => ({ type: 'text', value }));
  // Further properties of a result are ignored, but the lists must have exactly these lengths.
  // `closeTo` allows less than 0.005 either way, as a press on the picture is not exact to the
  // pixel.
  expect(answers?.map(({ results }) => results)).toMatchObject([
    refs(0, 0, 0, 1, 1),
    refs(0, 1, 2, 3, 4),
    refs(0, 0),
    texts('plug', 'bulb'),
    [...refs(0, 1), { type: 'text', value: 'base', position: { top: expect.closeTo(0.75) } }],
    [{ type: 'number', value: 800 }],
    texts('E27'),
  ]);
});

test('what is dragged or tapped can be answered by keyboard alone @wide', async ({ page, server }) => {
  const { swipeCards, imageMap } = LAMP_QUESTIONS;
  // A fixed order of the cards lets a fixed row of keys be right. The picture keeps just its
  // second choice and no text to type, so one spot answers it.
  const questions = [
    { ...swipeCards, choicesOrderType: 'ordered' },
    orderQuestion('Count', ['One', 'Two'], ''),
    { ...imageMap, freeText: undefined, choices: imageMap.choices.slice(1, 2) },
  ] as const;
  const type = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  const goOn = async () => {
    await expect(feedback(page)).toHaveAccessibleName('Correct answer');
    await pressByKeyboard(button(page, 'Next'));
  };
  await startByLink(page, server, addQuiz(server, { questions }));

  await expect(questionView(page)).toBeFocused();
  // Five cards in two groups: three presses on the first button, then Tab and two on the second.
  // These are the 0, 0, 0, 1, 1 of the test above.
  await type('Tab', 'Enter', 'Enter', 'Enter', 'Tab', 'Enter', 'Enter');
  await goOn();

  await expect(questionView(page)).toBeFocused();
  // The order is right only with `Two` below `One`, so it is `Two` that moves down here. The focus
  // has to go along, or the next key would move another row.
  await type('Tab', 'ArrowDown');
  await expect(page.getByRole('slider', { name: 'Two' })).toBeFocused();
  await pressByKeyboard(button(page, 'Confirm'));
  await goOn();

  // Until the picture is enabled, the arrow keys would have nothing to move.
  await expect(pictureToSearch(page)).toBeEnabled();
  await type('Tab', ...Array(8).fill('ArrowLeft'), ...Array(5).fill('ArrowUp'), 'Enter');
  await goOn();
});

test('a held row neither scrolls its list nor turns the page, but at the edge the list comes along @narrow', async ({
  page,
  server,
}) => {
  // Fourteen rows do not fit on a narrow screen, so the list can scroll. The second question of
  // the evaluation gives a page that a swipe could turn to.
  const long = orderQuestion('The alphabet', [...'ABCDEFGHIJKLMN'], '');
  await startByLink(page, server, addQuiz(server, { type: 'evaluation', questions: [long, LAMP_QUESTIONS.text] }));
  await button(page, 'Start evaluation').click();
  const title = await middleOf(page.getByText('The alphabet'));
  const before = await rowsOf(page);
  const row = page.getByRole('slider', { name: before[4] });

  // Mostly sideways, like a swipe, and a little upwards. The fifth row may rise by one place to 4,
  // while the title must stay exactly where it was.
  await drag(page, await middleOf(row), { x: -170, y: -74 });
  await expect(row).toHaveAttribute('aria-valuenow', '4');
  expect(await middleOf(page.getByText('The alphabet'))).toEqual(title);

  const from = await middleOf(row);
  // Takes the row straight down to a height of 770, near the lower edge. Place 14 can be reached
  // only if the list scrolls beneath the held row.
  await drag(page, from, { x: 0, y: 770 - from.y }, () => expect(row).toHaveAttribute('aria-valuenow', '14'));
  // The moved row comes last, and the others keep their order.
  await expect.poll(() => rowsOf(page)).toEqual([...before.filter((name) => name !== before[4]), before[4]]);
});

test('a row that is tapped goes where the next tap is', async ({ page, server, isWide }) => {
  const question = orderQuestion('Count', ['One', 'Two', 'Three'], '');
  await startByLink(page, server, addQuiz(server, { questions: [question] }));
  const [first, second, third] = await rowsOf(page);
  // The first tap picks the row up and the second names its new place, so the first row ends up
  // where the third was.
  for (const name of [first, third]) {
    const row = page.getByRole('slider', { name });
    await (isWide ? row.click() : row.tap());
  }
  await expect.poll(() => rowsOf(page)).toEqual([second, third, first]);
});

test('what is typed as soon as a field has the focus is kept @narrow', async ({ page, server }) => {
  await startByLink(page, server, addQuiz(server, { questions: [LAMP_QUESTIONS.text] }));
  const field = questionView(page).getByRole('textbox');
  // Focus and typing happen in one call, which leaves the page no moment between them.
  // `execCommand` enters the letter as typing does, with its input event.
  await field.evaluate((input) => {
    input.focus();
    document.execCommand('insertText', false, 'E');
  });
  // Lets timers that the focus has set off run before the rest is typed. Had one of them selected
  // or reset the text, only "27" would be left.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve)));
  await page.keyboard.type('27');
  await expect(field).toHaveValue('E27');
});

test('a picture that fails can be tried again @narrow', async ({ page, server }) => {
  const lesson = addQuiz(server, { questions: [LAMP_QUESTIONS.imageMap] });
  // Has to be set before the lesson opens, so that the first load of the picture fails.
  await page.route('**/deskLamp.*', (route) => route.abort());
  await startByLink(page, server, lesson);
  await expect(button(page, 'Skip this question')).toBeVisible();
  // Without this, the retry would be blocked just like the first load.
  await page.unrouteAll();
  await button(page, 'Retry').click();
  // `false` asks for a wrong answer, which is enough to show that the picture can be used again.
  await answerAnyType(page, getQuestions(lesson)[0]!, false);
  await expect(feedback(page)).toHaveAccessibleName('Wrong answer');
  await expectAccessible(page);
});

test('an evaluation outlives a reload, and pays at its confirmation @narrow', async ({ page, server }) => {
  const lesson = seededLesson(server, 'counter');
  // The gaps skip the first and the fifth question, which stay unanswered to the end. They are the
  // two that the dialog counts.
  const [, number, order, words, , imageMap] = getQuestions(lesson);
  const points = pointsOnServer(server);
  const next = () => button(page, 'Next').click();
  await startByLink(page, server, lesson);
  await expectAccessible(page);
  await button(page, 'Start evaluation').click();

  await next();
  // Answered wrongly on purpose: 12.5 is looked for after the reload and then corrected.
  await fillIn(page, number!, false);
  await next();
  await fillIn(page, order!);
  await next();
  await fillIn(page, words!);
  // Answers reach the server before the evaluation is handed in. The skipped first question counts
  // as an empty list.
  await expect.poll(() => valuesOnServer(server, lesson)).toEqual([[], [12.5], [0, 1, 2, 3, 4], [0, 0]]);

  await page.reload();
  // The reload leads back to the first question, and this passes it again.
  await next();
  await expect(page.getByRole('textbox')).toHaveValue('12.5');
  await fillIn(page, number!);
  await next();
  await expect.poll(() => rowsOf(page)).toEqual(order!.choices!.map(({ name }) => name));
  await next();
  await expect(button(page, 'Word 2: kelvins')).toBeVisible();
  await next();
  // Passes the fifth question without an answer, to get to the picture.
  await next();
  await fillIn(page, imageMap!);

  await button(page, 'Terminate').click();
  await expect(page.getByRole('dialog')).toContainText('you have not answered 2 questions');
  await expectAccessible(page);
  // Handing in is not enough: the points may change only after the confirmation.
  expect(pointsOnServer(server)).toBe(points);
  await button(page, 'Confirm').click();
  const { answers } = await finishedAttempt(server, lesson);
  // Builds one expectation for each answer, so every one needs a time of its start, the skipped
  // ones included.
  expect(answers).toEqual(answers!.map(() => expect.objectContaining({ startTimeStamp: expect.any(Number) })));
  // The answers bring 40, and finishing the lesson adds its own reward.
  await expect.poll(() => pointsOnServer(server)).toBe(points + 40 + POINTS_SUCCESS_LESSON);
});

test('a diagnostic is answered on its scales, and charted beside the earlier attempts @narrow', async ({
  page,
  server,
}) => {
  const lesson = seededLesson(server, 'adviser');
  await startByLink(page, server, lesson);
  for (const [index, { title }] of getQuestions(lesson).entries()) {
    const slider = page.getByRole('slider', { name: title });
    // The first scale is dragged, on a slant, and the others are set by key, so both ways are
    // covered.
    if (index === 0) await drag(page, await middleOf(slider), { x: 130, y: 40 });
    else await slider.press('ArrowRight');
    await button(page, 'Confirm').click();
  }

  await expect(button(page, 'Product knowledge: 40 %')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Listening: 100 %').click();
  await expect(page.getByRole('dialog', { name: 'Listening' })).toContainText('Finding out what the customer needs');
  await page.keyboard.press('Escape');
  // Each attempt has a button with its date, and `nth(2)` is the third. Listening falls from 100 %
  // to 40 % there, which proves that the chart shows another attempt.
  await button(page, /^\d\d\/\d\d\/\d{4}$/)
    .nth(2)
    .click();
  await expect(button(page, 'Listening: 40 %')).toBeInViewport();
  await button(page, 'Close').last().click();
  await finishedAttempt(server, lesson);
});

test.describe('in the gallery', () => {
  test.use({ build: 'gallery' });

  test('the live results of three hundred are accessible, and their list draws only what shows @narrow', async ({
    page,
  }) => {
    await page.goto('/?participants=300&themes=1,12');
    // `exact` keeps out Participant 10 and the like. The wait is needed because `count` on the
    // next line takes the page as it is at that moment.
    await expect(page.getByText('Participant 1', { exact: true })).toBeVisible();
    // Far fewer than three hundred may be in the document, since the list draws only the rows near
    // the view.
    expect(await page.getByText(/^Participant/).count()).toBeLessThan(40);
    await expectAccessible(page);
    await page.getByRole('tab', { name: 'Statistics' }).click();
    await expect(page.getByRole('region', { name: 'number' }).getByText('70%')).toBeInViewport();
  });
});

test('an evaluation has what stands in a field, whether its page is left or reloaded', async ({ page, server }) => {
  const city = { type: 'free-text', title: 'Which city?', freeText: { acceptedAnswers: [{ value: 'Lyon' }] } } as const;
  const questions = [city, gapFillQuestion('A {dark} sky at {night}.', '')];
  const lesson = addQuiz(server, { type: 'evaluation', questions });
  const received = () => valuesOnServer(server, lesson);

  await startByLink(page, server, lesson);
  await button(page, 'Start evaluation').click();
  await page.getByPlaceholder('Enter your answer').pressSequentially('Lyon');
  // Leaves without pressing a button, so the text has to be sent by the leaving itself.
  await page.goBack();
  await expect.poll(received).toEqual([['Lyon']]);

  await page.goForward();
  await page.getByLabel('word value').first().pressSequentially('dark');
  await page.reload();
  // The reload is the other way out. Only the first of the two gaps was filled, and -1 stands for
  // the empty one.
  await expect.poll(received).toEqual([['Lyon'], ['dark', -1]]);
});
