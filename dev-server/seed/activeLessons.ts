/*
 * Builds the lesson attempts that users start with, by playing lessons on their behalf. The table
 * picks who has played which lesson, and a number called luck sets how many answers each player
 * misses and how long ago they finished. Two archived diagnostics of the demo learner join the
 * same map. Battles reuse the playing function under their own keys, so those attempts keep
 * separate ids.
 */
import type { Lesson } from '#/models/lessons/lesson';
import { lessonNeedStartDateActivation } from '#/models/lessons/locks';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isLessonSucceeded } from '#/models/progress/lessonSuccess';
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import type { Quizz } from '#/models/quizz/quizz';
import { isRandomQuizz } from '#/models/quizz/quizzQuestions';
import { buildAnswersResultsArray, buildTimeoutResults } from '#/models/quizz/rules/answerResults';
import type { Id, IsoDate } from '#/models/types';
import { type Database, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { lessonIdOf } from './content/builders';
import { lessons } from './lessons';
import { rightSelection } from './selections';
import { NEWCOMER_ID } from './tracks';
import { COLLEAGUE_IDS, DEMO_USER_ID } from './users';

export type StoredAttempt = LessonActive & {
  readonly _id: Id;
  readonly _userId: Id;
  readonly clientId: string;
  readonly lastDate: IsoDate;
  readonly isArchived?: boolean;
};

/** Colleagues have played these first lessons; beyond them the demo learner has played one in ten. */
const RANKED_LESSONS = 30;

/** The private ones are on the device from the start, for a drill: together they ask every type of question. */
const PLAYED_BY_DEMO = ['phishing', 'duel', 'repair'].map(lessonIdOf);

/** Everybody's attempts, archived or not, by client id. */
export const activeLessons = table((db) => {
  const attempts = [...lessons(db).values()].flatMap((lesson, n) => {
    // Lessons with external results or session registration get no seeded attempts, and neither do
    // those still waiting for a start date, tested next.
    if (lesson.useExternalResults || lesson.registrationMode === 'session') return [];
    if (lessonNeedStartDateActivation(lesson, Date.now())) return [];
    const colleagues =
      n < RANKED_LESSONS ? COLLEAGUE_IDS.filter((id, index) => id !== NEWCOMER_ID && (index + n) % 3 !== 0) : [];
    // Beyond the ranked lessons, this picks positions 30, 40, 50 and so on.
    const isPlayedByDemo = PLAYED_BY_DEMO.includes(lesson._id) || (n >= RANKED_LESSONS && n % 10 === 0);
    // The position in this list becomes the luck, so the demo learner, put first, misses nothing;
    // where she has not played, the first colleague gets that luck.
    return [...(isPlayedByDemo ? [DEMO_USER_ID] : []), ...colleagues].map((userId, index) =>
      play(lesson, userId, index),
    );
  });
  return new Map<string, StoredAttempt>(
    [...attempts, ...earlierDiagnostics(db)].map((attempt) => [attempt.clientId, attempt]),
  );
});

/**
 * Archived attempts are included; callers that want current ones must filter.
 */
export const attemptsOf = (db: Database, userId: Id) =>
  [...activeLessons(db).values()].filter(({ _userId }) => _userId === userId);

/** A finished attempt. `luck` decides which questions are missed: none for 0. */
export function play(lesson: Lesson, _userId: Id, luck: number, key = 'attempt'): StoredAttempt {
  const chapters = lesson.chapters ?? [];
  // Higher luck also means longer ago: luck 2 gives 5 days.
  const lastDate = daysAgo(2 + luck * 1.5);
  // Reads endTimeStamp, which is declared further down, so it must not be called before that line
  // has run.
  const answer = (question: Question, index: number): Answer => {
    // Luck 1 misses indexes 2 and 5, as (2 + 1) % 3 is 0. Luck 4 has a divisor of 2 and misses
    // every other question, beginning with the first.
    const isMissed = luck > 0 && (index + luck) % (2 + (luck % 4)) === 0;
    const results = buildAnswersResultsArray({ question, selectedChoices: rightSelection(question, index + luck) });
    return {
      _questionId: question._id,
      results: isMissed || results.length === 0 ? buildTimeoutResults(question) : results,
      startTimeStamp: endTimeStamp - 4000 - luck * 1500,
      endTimeStamp,
    };
  };

  const quizzes = chapters.flatMap(({ entryQuizz, quizz }) => [entryQuizz, quizz]);
  // Quizzes that are not evaluations, or have no id, become empty lists and vanish in the
  // flattening.
  const exams = quizzes.flatMap((quizz) => (quizz?.type === 'evaluation' && quizz._id) || []);
  const endTimeStamp = Date.parse(lastDate) - 60_000;
  // The ids derive from key, lesson and user, so one user can hold several attempts at a lesson
  // only under different keys.
  const attempt = {
    _id: seedId(`${key}:${lesson._id}:${_userId}`),
    clientId: seedId(`${key}:client:${lesson._id}:${_userId}`),
    _userId,
    _lessonId: lesson._id,
    lessonVersion: lesson.version,
    attemptNumber: 1,
    drawQuestions: quizzes
      .filter(isRandomQuizz)
      .flatMap(asked)
      .map(({ _id }) => _id),
    entryQuizzAnswers: chapters.flatMap(({ entryQuizz }) => asked(entryQuizz)).map(answer),
    answers: chapters.flatMap(({ quizz }) => asked(quizz)).map(answer),
    ...(exams.length > 0 && {
      evaluations: exams.map((_quizzId) => ({ _quizzId, startTimeStamp: endTimeStamp - 150_000, endTimeStamp })),
    }),
    viewedContent: chapters.map(({ _id }) => ({ _chapterId: _id, viewed: true })),
    timeSpent: 150_000 + luck * 20_000,
    achieved: 100,
    lastDate,
  };
  // Success is judged from the finished attempt, so the stats can only be added afterwards.
  return { ...attempt, stats: { success: isLessonSucceeded(attempt, lesson), progressInPercent: 100 } };
}

/** The demo learner has drawn her profile twice before, a season apart, and has grown. */
function earlierDiagnostics(db: Database): StoredAttempt[] {
  const lesson = lessons(db).get(lessonIdOf('adviser'));
  if (!lesson) return [];
  return [
    { days: 180, steps: [2, 1, 2, 3, 1] },
    { days: 90, steps: [4, 3, 2, 3, 2] },
  ].map(({ days, steps }, index) => {
    // Luck 0 answers every question it can, and the index in the key keeps the two attempts apart.
    const attempt = play(lesson, DEMO_USER_ID, 0, `diagnostic:${index}`);
    const answers = attempt.answers?.map((answer, question) => ({
      ...answer,
      results: answer.results.map((result) => ({ ...result, value: steps[question] ?? 1 })),
    }));
    return {
      ...attempt,
      answers,
      attemptNumber: index + 1,
      startDate: daysAgo(days),
      lastDate: daysAgo(days),
      isArchived: true,
    };
  });
}

/**
 * A random quiz asks its first questionNumber questions, so each player gets the same ones. An
 * undefined limit keeps them all, and no quiz gives an empty list.
 */
const asked = (quizz: Quizz | undefined) =>
  quizz?.questions?.slice(0, isRandomQuizz(quizz) ? quizz.questionNumber : undefined) ?? [];
