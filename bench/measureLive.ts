/*
 * Runs a live session and measures both ends: how long the presenter's page is blocked while a
 * crowd answers, and how soon a learner's page shows a new status. The crowd is seated first, then
 * the two browser pages enter, and play begins once the presenter counts everybody. For each
 * question the presenter moves on, the crowd posts its answers over HTTP, and the result and
 * ranking follow once the tally is complete. Each page gathers its own numbers on window, which
 * are read before the pages close.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import type { Browser, Page } from '@playwright/test';
import { io } from 'socket.io-client';
import { getLiveQuestions } from '#/models/lessons/lessonQuestions';
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { buildAnswerResult } from '#/models/quizz/rules/answerResults';
import { LEARNER_NAMESPACE } from '#/models/sessions/live/namespaces';
import { orNotFound } from '#dev-server/kit/HttpError';
import { seedId } from '#dev-server/kit/ids';
import { issueToken } from '#dev-server/kit/tokens';
import { lessons } from '#dev-server/seed/lessons';
import { sessionIdOf, sessions } from '#dev-server/seed/sessions';
import { userIdOf, users } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { button, seededLesson } from '../e2e/support/lesson';
import { openAs, press } from '../e2e/support/sessions';
import { type Figure, median } from './figure';
import { withPage, withServer } from './stage';

declare global {
  interface Window {
    longestTaskMs: number;
    /** From the sending of each new status to the frame that shows it. */
    statusTimes: number[];
  }
}

const LEARNERS = 300;
/**
 * Spreads the answers evenly: learner 0 answers at once, learner 150 after 1000 ms and learner 299
 * after about 1993 ms.
 */
const ANSWERING_MS = 2000;
const SESSION_ID = sessionIdOf('range-running');

/** A presenter and one learner in browsers, in a room full of socket clients that answer every question. */
export const measureLive = (browser: Browser) =>
  withServer({ build: 'app' }, (server) =>
    withPage(browser, server, (presenter) =>
      withPage(browser, server, async (learner): Promise<Figure[]> => {
        const lesson = seededLesson(server, 'springRange');
        lessons(server.db).set(lesson._id, { ...lesson, private: false });
        const crowd = Array.from({ length: LEARNERS }, (_, n) => seatLearner(server, n));
        await presenter.setViewportSize({ width: 1440, height: 900 });
        // Has to be added before the page enters, so that the app finds the replaced WebSocket
        // when it opens its connection.
        await learner.addInitScript(timeStatuses);
        await Promise.all([enter(presenter, server, 'camille'), enter(learner, server, 'hugo')]);
        // The one more is the learner in the browser.
        await presenter.getByText(`Connected users: ${LEARNERS + 1}`).waitFor();
        // Started only now, so the work of loading the page and seating the crowd is not counted.
        await presenter.evaluate(watchLongTasks);

        await press(presenter, 'Play');
        for (const question of getLiveQuestions(lesson)) {
          await press(presenter, 'Next');
          // One refused answer rejects the whole and ends the measurement.
          await Promise.all(crowd.map(({ answer }) => answer(question)));
          // The browser's learner never answers, so the tally stops at the size of the crowd. The
          // total after the slash is left open.
          await presenter
            .getByText(new RegExp(`^${LEARNERS}/\\d+ participants answered`))
            .last()
            .waitFor();
          // Two presses for each question, each followed by a second in which the new screen can
          // be drawn.
          for (const _ of ['result', 'ranking']) await press(presenter, 'Next').then(() => sleep(1000));
        }
        const blocked = await presenter.evaluate(() => window.longestTaskMs);
        const times = await learner.evaluate(() => window.statusTimes);
        for (const { leave } of crowd) leave();

        return [
          {
            name: `the presenter's page blocked, with ${LEARNERS} learners answering`,
            value: blocked,
            goal: 100,
            unit: 'ms',
            detail: 'a browser reports nothing below 50 ms',
          },
          {
            name: `a status to a learner's new screen, among ${LEARNERS}`,
            value: median(times),
            goal: 200,
            unit: 'ms',
            detail: `the slowest of ${times.length}: ${Math.round(Math.max(...times))} ms`,
          },
        ];
      }),
    ),
  );

async function enter(page: Page, server: DevServer, person: 'camille' | 'hugo') {
  await openAs(page, server, person, '/logged/live-sessions');
  await button(page, /Lyon showroom/).click();
}

function seatLearner({ db, url }: DevServer, n: number) {
  const userId = seedId(`crowd:${n}`);
  const session = orNotFound(sessions(db).get(SESSION_ID));
  users(db).set(userId, { ...users(db).get(userIdOf('liam')), _id: userId, userName: `Learner ${n + 1}` });
  // Adds to the registrations just read. Nothing is awaited between the read and the write, so
  // seating the learners in a row loses none of them.
  sessions(db).set(SESSION_ID, { ...session, registrations: [...(session.registrations ?? []), { _userId: userId }] });
  const token = issueToken(db, userId);
  // Each learner gets a connection of its own, over WebSocket from the start instead of long
  // polling first.
  const socket = io(url + LEARNER_NAMESPACE, { forceNew: true, transports: ['websocket'], auth: { token } });
  // They share the server's process, which must not spend its time reading what each of them is sent.
  socket
    .emit('join-lesson-session', { roomId: SESSION_ID, userId })
    .once('updated', () => socket.io.engine.off('data'));
  // Grows with each question and is posted whole, so the third request carries three answers.
  const answers: Answer[] = [];

  async function answer(question: Question) {
    await sleep((n / LEARNERS) * ANSWERING_MS);
    // Learners with an even number give 0 and those with an odd number 1, which splits the crowd
    // in half.
    const results = [buildAnswerResult({ question, value: n % 2 })];
    answers.push({ _questionId: question._id, results, startTimeStamp: 0, endTimeStamp: 60 * n });
    const response = await fetch(`${url}/api/v1/user/active-lessons`, {
      method: 'POST',
      headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
      body: JSON.stringify({ clientId: userId, _lessonId: session._lessonId, _lessonSessionId: SESSION_ID, answers }),
    });
    // fetch does not reject on an error status. Without this check a refusal would only show as a
    // tally that never fills up.
    if (!response.ok) throw new Error(`An answer was refused with ${response.status}`);
  }
  return { answer, leave: () => socket.disconnect() };
}

/**
 * Runs inside the page, so it can use nothing from this module. The maximum stays 0 if no task is
 * long enough to be reported.
 */
function watchLongTasks() {
  window.longestTaskMs = 0;
  new PerformanceObserver((tasks) => {
    window.longestTaskMs = Math.max(window.longestTaskMs, ...tasks.getEntries().map(({ duration }) => duration));
  }).observe({ type: 'longtask' });
}

/** A status carries the moment at which the presenter sent it, and both pages read the same clock. */
function timeStatuses() {
  window.statusTimes = [];
  // Several messages can carry the same moment, and only the first of them is timed.
  const seen = new Set<string>();
  // The class after extends is looked up before the assignment, so it is still the browser's own.
  window.WebSocket = class extends WebSocket {
    constructor(...address: ConstructorParameters<typeof WebSocket>) {
      super(...address);
      this.addEventListener('message', ({ data }) => {
        // A message without the field, or a binary one, finds no match and is passed over.
        const sentAt = /"updateTime":"([^"]+)"/.exec(data)?.[1];
        if (!sentAt || seen.has(sentAt)) return;
        seen.add(sentAt);
        // Uses Date.now(), since the status carries a time of day and not a time since the page
        // loaded. Sent at 10.000 s and noted at 10.140 s, it counts as 140.
        const note = () => window.statusTimes.push(Date.now() - Date.parse(sentAt));
        // React draws in a task after this one; the frame after that shows it.
        setTimeout(() => requestAnimationFrame(() => setTimeout(note)));
      });
    }
  };
}
