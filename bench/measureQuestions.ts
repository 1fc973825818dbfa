/*
 * Times how fast questions respond to taps. Each listed type gets a quiz and a page of its own for
 * three taps, and the type with the highest median supplies the figure, with the medians of the
 * others in its detail. A last page times Next in a long evaluation. In both cases the
 * introductory clicks come before the watching starts, so they are not among the times.
 */
import type { Browser, Page } from '@playwright/test';
import type { QuestionDraft } from '#dev-server/seed/content/builders';
import { LAMP_QUESTIONS } from '#dev-server/seed/content/lampQuestions';
import { scaleQuestion } from '#dev-server/seed/content/questionBuilders';
import type { DevServer } from '#dev-server/startDevServer';
import { button } from '../e2e/support/lesson';
import { addQuiz, pictureToSearch, questionView, startByLink } from '../e2e/support/questions';
import { type Figure, median, repeatedly } from './figure';
import { withPage, withServer } from './stage';
import { tapFigure, timeTap, watchTaps } from './taps';

/**
 * The turn runs from 0 to 2 and lets a tap aim at another spot or control each time.
 */
type Tap = (page: Page, turn: number) => Promise<void>;

const STEPS = ['Never', 'Seldom', 'Sometimes', 'Often', 'Always'];
/**
 * Turns 0, 1 and 2 click at x 260, 200 and 140, so each lands on another part of the track.
 */
const tapTrack: Tap = (page, turn) =>
  questionView(page)
    .getByRole('slider')
    .click({ position: { x: 260 - 60 * turn, y: 24 } });

/** For each type, a tap that can be made three times without ending the question. */
const TAPS: readonly (readonly [QuestionDraft, Tap])[] = [
  [LAMP_QUESTIONS.swipeCards, (page) => button(page, 'Mend it at the counter').click()],
  [LAMP_QUESTIONS.order, (page, turn) => questionView(page).getByRole('slider').nth(turn).click()],
  [LAMP_QUESTIONS.words, (page, turn) => button(page, turn % 2 ? 'kelvins' : 'lumens').click()],
  [
    { ...LAMP_QUESTIONS.imageMap, allowedAttempt: 4 },
    (page, turn) => pictureToSearch(page).click({ position: { x: 30 + 50 * turn, y: 360 } }),
  ],
  [LAMP_QUESTIONS.number, (page) => page.getByRole('textbox').click()],
  [LAMP_QUESTIONS.text, (page) => page.getByRole('textbox').click()],
  [scaleQuestion('evaluation', 'How often?', STEPS), tapTrack],
  [scaleQuestion('satisfaction', 'How often?', STEPS), tapTrack],
];

export const measureQuestions = (browser: Browser) =>
  withServer({ build: 'app' }, async (server): Promise<Figure[]> => {
    const types: { type?: string; times: number[] }[] = [];
    // One type after another, so that the pages do not compete for the machine.
    for (const [question, tap] of TAPS) {
      types.push({
        type: question.type,
        times: await withPage(browser, server, (page) => timeType(page, server, question, tap)),
      });
    }
    // Slowest first, because the figure takes types[0] and the detail keeps this order. Medians of
    // 24, 56 and 32 become 56, 32, 24.
    types.sort((a, b) => median(b.times) - median(a.times));
    const next = await withPage(browser, server, (page) => timeEvaluation(page, server));

    return [
      {
        ...tapFigure('the slowest type of question', types[0]?.times ?? []),
        detail: types.map(({ type, times }) => `${type} ${median(times)}`).join(', '),
      },
      tapFigure('Next in an evaluation of 50 questions', next),
    ];
  });

async function timeType(page: Page, server: DevServer, question: QuestionDraft, tap: Tap) {
  await startByLink(page, server, addQuiz(server, { questions: [question] }));
  if (question.type === 'swipecards') await button(page, /^How to use/).click();
  await watchTaps(page);
  const times: number[] = [];
  // Each tap is awaited before the next, so the times do not run into one another.
  for (const turn of [0, 1, 2]) times.push(await timeTap(page, () => tap(page, turn)));
  return times;
}

async function timeEvaluation(page: Page, server: DevServer) {
  const drafts = Object.values(LAMP_QUESTIONS);
  // Repeats the drafts in order until there are 50. The empty array covers an index that the type
  // checker thinks may be undefined, and flat() would remove it.
  const questions = Array.from({ length: 50 }, (_, index) => drafts[index % drafts.length] ?? []).flat();
  await startByLink(page, server, addQuiz(server, { type: 'evaluation', maxDelay: 3600, questions }));
  await button(page, 'Start evaluation').click();
  await button(page, /^How to use/).click();
  await watchTaps(page);
  // Nine presses stay far from the end of the 50 questions, so each has a further question to move
  // to.
  return repeatedly(9, () => timeTap(page, () => button(page, 'Next').click()));
}
