/*
 * Turns the ranking lines of a session's results into a podium with its remainder, the
 * participants' own lines, one user's line or rank, or an order for a single question. For that
 * last one, the answers, which the statistics group by value, are regrouped by user, joined to the
 * lines and sorted by how far each one missed.
 */
import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { AnswerResult } from '#/models/quizz/answer';
import { QUESTION_TYPES, type Question } from '#/models/quizz/question';
import { isAnswerValid } from '#/models/quizz/rules/answerChecks';
import { buildAnswerResult } from '#/models/quizz/rules/answerResults';
import type { Id, Maybe } from '#/models/types';
import type { LessonSession, SessionAnswerStats, SessionRankingLine } from '../lessonSession';
import { isCurrentUserPresenterOnSession } from '../participation';

type Session = Maybe<LessonSession>;
type Lines = readonly SessionRankingLine[];
type AnsweredLine = SessionRankingLine & { readonly results: readonly AnswerResult[] };

const PODIUM_SIZE = 3;

/** In the server's order. Without a `limit`, all of them. */
export const getLiveSessionRankings = memo((session: Session, limit?: number) => {
  const lines: Lines = session?.resultData?.rankings ?? EMPTY_LIST;
  // A limit of 0 or less counts as none. With five lines and a limit of 4, three go to the podium
  // and one remains.
  const rankings = limit && limit > 0 ? lines.slice(0, limit) : lines;
  return { rankings, rankingsTop: rankings.slice(0, PODIUM_SIZE), rankingsRemaining: rankings.slice(PODIUM_SIZE) };
});

/** The participants' lines: those of presenters are left out. */
export const getLessonSessionRankings = memo(
  (session: Session): Lines =>
    session?.resultData?.rankings?.filter(({ userId }) => !isCurrentUserPresenterOnSession(session, userId)) ??
    EMPTY_LIST,
);

export const getLessonSessionUserRankingInfos = (session: Session, userId: Maybe<Id>) =>
  getLessonSessionRankings(session).find((line) => line.userId === userId);

/**
 * 0 stands for a user without a line, such as a presenter, and for a line without a rank.
 */
export const getLessonSessionUserRank = (session: Session, userId: Maybe<Id>) =>
  getLessonSessionUserRankingInfos(session, userId)?.rank ?? 0;

/** Each line with what its participant answered: the closest number first, or else the right answers. */
export const getQuestionRankings = memo(
  (lines: Maybe<Lines>, stats: Maybe<SessionAnswerStats>, question: Maybe<Question>): readonly AnsweredLine[] => {
    const resultsByUser = question ? getResultsByUser(stats, question) : undefined;
    // The first map makes a new array, so the sort leaves the caller's list alone. Lines with an
    // equal miss keep their given order, as the sort is stable.
    return (lines ?? [])
      .map((line) => ({ ...line, results: resultsByUser?.get(line.userId) ?? EMPTY_LIST }))
      .map((line) => ({ line, miss: getMiss(question, line.results) }))
      .sort((a, b) => a.miss - b.miss)
      .map(({ line }) => line);
  },
);

function getResultsByUser(stats: Maybe<SessionAnswerStats>, question: Question) {
  const results = new Map<Id, readonly AnswerResult[]>();
  for (const { val, userIds = [] } of stats?.values ?? []) {
    const result = buildAnswerResult({ question, value: val });
    // Whoever chose several values is listed under each of them, so a result is added to the
    // earlier ones instead of replacing them.
    for (const userId of userIds) results.set(userId, [...(results.get(userId) ?? []), result]);
  }
  return results;
}

/** How far an answer is from the right one. */
function getMiss(question: Maybe<Question>, results: readonly AnswerResult[]) {
  if (!question) return 0;
  if (question.type !== QUESTION_TYPES.FREE_NUMBER)
    return isAnswerValid(question, { _questionId: question._id, results }) ? 0 : 1;
  // With 10 as the right number, answers of 9, 14 and 30 miss by 1, 4 and 20. Without an answer,
  // Number(undefined) makes the distance NaN.
  const distance = Math.abs(Number(results[0]?.value) - Number(question.freeNumber?.value));
  // NaN would break the comparison in the sort. Infinity would not do either, as two of them
  // subtract to NaN, while two equal finite numbers give 0.
  return Number.isNaN(distance) ? Number.MAX_VALUE : distance;
}
