/*
 * Works out the results and the progress of a lesson session from stored data, without writing
 * anything. computeResults collects one attempt per learner, turns each into a ranking line
 * through toLine, ranks the lines and counts the answers to each live question. computeProgress
 * gives the position in the live sequence as a percentage.
 */
import { sumBy } from '#/models/helpers/numbers';
import type { Lesson } from '#/models/lessons/lesson';
import { getEntryQuizzQuestions, getLiveQuestions } from '#/models/lessons/lessonQuestions';
import { getPointsForQuestion } from '#/models/progress/points';
import { getAnswer } from '#/models/progress/recordedAnswers';
import { NO_ANSWER_VALUE } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { isAnswerValid, isQuestionAnswered } from '#/models/quizz/rules/answerChecks';
import type { LessonSession, SessionAnswerStats, SessionRankingLine } from '#/models/sessions/lessonSession';
import { getContentDataIndex, getLiveSequence } from '#/models/sessions/live/liveSequence';
import { isLiveFinishedScreen } from '#/models/sessions/live/liveStatus';
import { hasUserSignedSession } from '#/models/sessions/signatures';
import type { Id } from '#/models/types';
import type { Database } from '../../kit/database';
import { activeLessons, type StoredAttempt } from '../../seed/activeLessons';
import { lessons } from '../../seed/lessons';
import { users } from '../../seed/users';

/** The rankings and the statistics, from the attempts that were made in the session. */
export function computeResults(db: Database, session: LessonSession): LessonSession['resultData'] {
  const lesson = lessons(db).get(session._lessonId ?? '');
  // Keyed by user, so of several attempts in the session the one stored last counts.
  const attempts = new Map(
    [...activeLessons(db).values()]
      .filter(({ _lessonSessionId }) => _lessonSessionId === session._id)
      .map((attempt) => [attempt._userId, attempt]),
  );
  const played = [...attempts.values()];
  // Earlier lines of users without an attempt are carried over, so they do not vanish when the
  // results are computed again.
  const withoutAttempt = session.resultData?.rankings?.filter(({ userId }) => !attempts.has(userId)) ?? [];
  const lines = [...withoutAttempt, ...played.map((attempt) => toLine(db, session, lesson, attempt))];
  return {
    rankings: rank(lines),
    answerStats: getLiveQuestions(lesson).map((question) => countAnswers(question, played)),
  };
}

export function computeProgress(db: Database, session: LessonSession) {
  // The finished screen is 100 whatever the sequence says.
  if (isLiveFinishedScreen(session)) return 100;
  const lesson = lessons(db).get(session._lessonId ?? '');
  // The index starts at 0, hence the + 1: index 4 of 10 steps gives 50. The || 1 avoids dividing
  // by zero when the sequence is empty.
  return (100 * (getContentDataIndex({ session, lesson }) + 1)) / (getLiveSequence(session, lesson).length || 1);
}

function toLine(db: Database, session: LessonSession, lesson: Lesson | undefined, attempt: StoredAttempt) {
  const userId = attempt._userId;
  // For an unknown user the name, image and points are undefined, but the line remains.
  const { userName, img, points } = users(db).get(userId) ?? {};
  // The last argument tells whether the question belongs to an entry quiz.
  const score = sumBy(getLiveQuestions(lesson), (question) =>
    getPointsForQuestion(question, attempt, getEntryQuizzQuestions(lesson).includes(question)),
  );
  // A signature counts whether it came with the attempt or is recorded in the session.
  const isSigned = Boolean(attempt.signature) || hasUserSignedSession({ session, userId });
  return { userId, userName, img, points, score, isSigned };
}

/** Equal scores share a rank. */
function rank(lines: readonly SessionRankingLine[]) {
  const sorted = [...lines].sort((a, b) => (b.score ?? 0) - (a.score ?? 0));
  const scores = sorted.map(({ score }) => score ?? 0);
  // indexOf finds the first place of a score: 90, 70, 70 and 50 get ranks 1, 2, 2 and 4. A missing
  // score counts as 0 in the sort and here alike, so the lookup finds it.
  return sorted.map((line) => ({ ...line, rank: scores.indexOf(line.score ?? 0) + 1 }));
}

/**
 * Counts how the attempts answered one question and who chose which value. With 5 attempts, 4
 * answered and 3 right, it gives 5 participants, 4 answers, 3 correct and 1 incorrect.
 */
function countAnswers(question: Question, attempts: readonly StoredAttempt[]): SessionAnswerStats {
  const userIdsByValue = new Map<string | number, Id[]>();
  let [nbAnswers, nbCorrectAnswers] = [0, 0];
  for (const attempt of attempts) {
    const answer = getAnswer(attempt, question._id);
    // Someone without an answer still counts as a participant.
    if (!answer || !isQuestionAnswered(answer)) continue;
    nbAnswers++;
    if (isAnswerValid(question, answer)) nbCorrectAnswers++;
    // The set keeps a value that occurs twice in one answer from listing the learner twice.
    for (const value of new Set(answer.results.map((result) => result.value))) {
      // The marker for no answer gets no entry of its own among the values. A learner who chose
      // several values appears under each, so the nb figures can add up to more than nbAnswers.
      if (value !== NO_ANSWER_VALUE) userIdsByValue.set(value, [...(userIdsByValue.get(value) ?? []), attempt._userId]);
    }
  }
  return {
    _questionId: question._id,
    nbParticipants: attempts.length,
    nbAnswers,
    nbCorrectAnswers,
    nbIncorrectAnswers: nbAnswers - nbCorrectAnswers,
    values: [...userIdsByValue].map(([val, userIds]) => ({ val, nb: userIds.length, userIds })),
  };
}
