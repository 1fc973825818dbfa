/*
 * Works out the figures of a profile page from a user's attempts, time spent and reactions. They
 * are counted afresh at each call; just the points are taken over from the user's record.
 */
import type { CategoryProgression, ProfileStats } from '#/models/profile/profilePage';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import type { Database } from '../../kit/database';
import { attemptsOf } from '../../seed/activeLessons';
import { lessonRatings, lessons } from '../../seed/lessons';
import { timeSpentBy } from '../../seed/timeSpent';
import { tipMoods } from '../../seed/tips';

/** Each lesson that the user has passed earns one badge in each of its categories. */
export function categoryProgressionOf(db: Database, userId: Id): CategoryProgression[] {
  // An attempt without a `success` value counts as passed; an explicit false doesn't.
  const passed = attemptsOf(db, userId).filter(({ achieved, stats }) => achieved === 100 && stats?.success !== false);
  const counts = new Map<Id, number>();
  // The Set counts a lesson once, however often it was passed. Two passed lessons in one category,
  // one of them also in another, give 2 badges and 1.
  for (const lessonId of new Set(passed.map(({ _lessonId }) => _lessonId))) {
    for (const id of lessons(db).get(lessonId)?.categories ?? []) counts.set(id, (counts.get(id) ?? 0) + 1);
  }
  return [...counts].map(([_categoryId, nbrOfBadges]) => ({ _categoryId, nbrOfBadges }));
}

export function progressStatsOf(db: Database, { _id, points = 0 }: UserProfile): ProfileStats {
  const attempts = attemptsOf(db, _id);
  const finished = attempts.filter(({ achieved }) => achieved === 100);
  // Cut to their day below, so two attempts and some time spent on one day make one active day.
  const dates = [
    ...attempts.map(({ lastDate }) => lastDate),
    ...timeSpentBy(db, _id).map(({ startDate }) => startDate),
  ];
  // One collection per tip or lesson, keyed by user: the count below is of contents reacted to.
  const reactionsByContent = [...tipMoods(db).values(), ...lessonRatings(db).values()];
  return {
    nbrOfPoints: points,
    nbrOfCapsuleDone: new Set(finished.map(({ _lessonId }) => _lessonId)).size,
    nbrOfActiveDays: new Set(dates.map((date) => date?.slice(0, 10))).size,
    nbrOfInteractions: reactionsByContent.filter((byUser) => byUser.has(_id)).length,
  };
}
