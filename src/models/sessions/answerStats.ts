import type { Maybe } from '#/models/types';
import type { SessionAnswerStats } from './lessonSession';

type Stats = Maybe<Partial<SessionAnswerStats>>;

export const getNbAnswerForValue = (stats: Stats, value: number | string) =>
  stats?.values?.find(({ val }) => val === value)?.nb ?? 0;

/** Each percentage is rounded on its own: those of a question need not add up to 100. */
export const getPercentagePerAnswer = (stats: Stats, value: number | string) =>
  percentageOf(stats, getNbAnswerForValue(stats, value));

export const getPercentageCorrectAnswers = (stats: Stats) => percentageOf(stats, stats?.nbCorrectAnswers);

export const getPercentageIncorrectAnswers = (stats: Stats) => percentageOf(stats, stats?.nbIncorrectAnswers);

const percentageOf = (stats: Stats, count: Maybe<number>) =>
  stats?.nbParticipants ? Math.round((100 * (count ?? 0)) / stats.nbParticipants) : 0;
