import { sumBy } from '#/models/helpers/numbers';
import type { Lesson } from '#/models/lessons/lesson';
import { getQuestions } from '#/models/lessons/lessonQuestions';
import type { LessonStats, ManagedGroupStats, ManagedUser, TrackStats } from '#/models/manager/managedUser';
import { isAnswerValid } from '#/models/quizz/rules/answerChecks';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import type { Database } from '../../kit/database';
import { attemptsOf, type StoredAttempt } from '../../seed/activeLessons';
import { formValues } from '../../seed/team';
import { timeSpentBy } from '../../seed/timeSpent';
import { tracks } from '../../seed/tracks';
import { lessonsOf } from '../catalogue/lessonAccess';

export function toManagedUser(db: Database, user: UserProfile): ManagedUser {
  const { _id, userName, login, img, points, lastConnexionDate, firstname, lastname, email } = user;
  const extData: Record<string, unknown> = { ...formValues(db).get(_id), firstname, lastname, email };
  const { started, completed } = countLessons(resultsOf(db, user));
  return {
    _userId: _id,
    ...{ userName, login, img, points, lastConnexionDate, extData },
    nbCompletedLessons: completed,
    completedRate: started && (100 * completed) / started,
    timeSpent: sumBy(timeSpentBy(db, _id), ({ duration = 0 }) => duration),
    dataForMember: extData.contract === 'seasonal' ? { deactivationDate: String(extData.deactivationDate) } : {},
  };
}

export function groupStatsOf(db: Database, members: readonly UserProfile[]): ManagedGroupStats['groupStats'] {
  const counts = members.map((user) => countLessons(resultsOf(db, user)));
  const total = (kind: keyof (typeof counts)[number]) => sumBy(counts, (count) => count[kind]);
  const completed = total('completed');
  return { started: total('started'), completed, validatedRate: completed && (100 * total('validated')) / completed };
}

export function trackStatsOf(db: Database, user: UserProfile): TrackStats[] {
  const attempts = resultsOf(db, user);
  const lessons = lessonsOf(db, user._id);
  return [...tracks(db).values()].flatMap(({ _id, title }) => {
    const lessonStats = lessons
      .filter((lesson) => lesson._accessingTrackIds?.includes(_id))
      .map((lesson) => lessonStatsOf(lesson, attempts));
    if (lessonStats.length === 0) return [];
    const rates = lessonStats.flatMap(({ maxSuccessRate }) => maxSuccessRate ?? []);
    return {
      _trackId: _id,
      trackTitle: title,
      nbCompletedLessons: lessonStats.filter(({ completed }) => completed).length,
      nbValidatedLessons: lessonStats.filter(({ succeeded }) => succeeded).length,
      maxSuccessRate: rates.length > 0 ? sumBy(rates, Number) / rates.length : undefined,
      lessonStats,
    };
  });
}

/** Whoever has never signed in has nothing to show, whatever the rankings were seeded with. */
const resultsOf = (db: Database, user: UserProfile) => (user.lastConnexionDate ? attemptsOf(db, user._id) : []);

function countLessons(attempts: readonly StoredAttempt[]) {
  const count = (some: readonly StoredAttempt[]) =>
    new Set<Id | undefined>(some.map(({ _lessonId }) => _lessonId)).size;
  return {
    started: count(attempts),
    completed: count(attempts.filter(isFinished)),
    validated: count(attempts.filter(isPassed)),
  };
}

function lessonStatsOf(lesson: Lesson, attempts: readonly StoredAttempt[]): LessonStats {
  const { _id, title, images } = lesson;
  const own = attempts.filter(({ _lessonId }) => _lessonId === _id);
  const rates = own.filter(isFinished).map((attempt) => successRateOf(lesson, attempt));
  return {
    ...{ _id, title, images },
    started: own.length > 0,
    completed: rates.length > 0,
    succeeded: own.some(isPassed),
    maxSuccessRate: rates.length > 0 ? Math.max(...rates) : undefined,
  };
}

function successRateOf(lesson: Lesson, { answers = [] }: StoredAttempt) {
  const questions = getQuestions(lesson);
  const right = answers.filter((answer) =>
    isAnswerValid(
      questions.find(({ _id }) => _id === answer._questionId),
      answer,
    ),
  );
  return answers.length > 0 ? (100 * right.length) / answers.length : 100;
}

const isFinished = ({ achieved }: StoredAttempt) => achieved === 100;
const isPassed = (attempt: StoredAttempt) => isFinished(attempt) && attempt.stats?.success !== false;
