/*
 * Reads how a session's questions were answered and turns the counts into percentages. The stats
 * of one question are found by its id, then handed to the getters, which accept missing stats:
 * answer counts and percentages fall back to 0, while the number of participants stays
 * `undefined`.
 */
import type { Id, Maybe } from '#/models/types';
import type { LessonSession, SessionAnswerStats } from './lessonSession';

type Stats = Maybe<Partial<SessionAnswerStats>>;

export const getStatsForQuestion = (allStats: Maybe<readonly SessionAnswerStats[]>, questionId: Maybe<Id>) =>
  allStats?.find(({ _questionId }) => _questionId === questionId);

export const getAnswerStatsForQuestion = (session: Maybe<LessonSession>, questionId: Maybe<Id>) =>
  getStatsForQuestion(session?.resultData?.answerStats, questionId);

/** Everybody who was asked, whether or not they have answered. */
export const getTotalNumberOfAnswers = (stats: Stats) => stats?.nbParticipants;

export const getCurrentQuestionIdNumberOfAnswers = (session: Maybe<LessonSession>) =>
  getTotalNumberOfAnswers(getAnswerStatsForQuestion(session, session?.statusData?._currentQuestionId));

export const getNbCorrectAnswers = (stats: Stats) => stats?.nbCorrectAnswers ?? 0;

export const getNbIncorrectAnswers = (stats: Stats) => stats?.nbIncorrectAnswers ?? 0;

/**
 * The comparison is strict: the number 1 does not find the count of the text '1'.
 */
export const getNbAnswerForValue = (stats: Stats, value: number | string) =>
  stats?.values?.find(({ val }) => val === value)?.nb ?? 0;

/** Each percentage is rounded on its own: those of a question need not add up to 100. */
export const getPercentagePerAnswer = (stats: Stats, value: number | string) =>
  percentageOf(stats, getNbAnswerForValue(stats, value));

export const getPercentageCorrectAnswers = (stats: Stats) => percentageOf(stats, getNbCorrectAnswers(stats));

export const getPercentageIncorrectAnswers = (stats: Stats) => percentageOf(stats, getNbIncorrectAnswers(stats));

/**
 * Those who were asked but have not answered lower the share: 3 of 8 participants give 37.5,
 * rounded to 38. With no participants the result is 0, not a division by zero.
 */
const percentageOf = (stats: Stats, count: number) =>
  stats?.nbParticipants ? Math.round((100 * count) / stats.nbParticipants) : 0;
