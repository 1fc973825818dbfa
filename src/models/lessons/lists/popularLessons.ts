/*
 * Ranks lessons by rating, views or mean score. The two public lists for ratings and views sort
 * first, through sorts that take the learner-independent activities by lesson id, and cut to
 * `limit` last, so a change of limit needs no new sort. A missing lesson list counts as empty.
 */
import { EMPTY_LIST } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import { memo } from '#/models/helpers/memo';
import type { ById } from '#/models/types';
import type { Lesson, LessonActivity, Lessons } from '../lesson';
import { getLessonMeanScore, getLessonNbrOfRatings, getLessonRating, getLessonViews } from '../lessonMetrics';
import { memoIgnoringProgress } from './ignoringProgress';

export type Activities = ById<LessonActivity>;

type RatingAverages = { readonly averageNumberOfRatings: number; readonly averageRatings: number };

/** By Bayesian rating, so that a single five-star rating does not outrank hundreds of good ones. */
export const getTopRatedLessons = (lessons: Lessons | undefined, activities: Activities | undefined, limit?: number) =>
  take(sortByBayesianRating(lessons ?? EMPTY_LIST, activities), limit);

export const getMostViewedLessons = (
  lessons: Lessons | undefined,
  activities: Activities | undefined,
  limit?: number,
) => take(sortByViews(lessons ?? EMPTY_LIST, activities), limit);

export const sortByBestScore = memo(
  (lessons: Lessons | undefined): Lessons => sortByNumber(lessons ?? [], (lesson) => getLessonMeanScore(lesson) ?? 0),
);

/**
 * With direction 1 the higher score goes first: 80 against 50 gives the sign of 50 - 80, so -1. A
 * lesson without a score counts as 0. The final `|| 0` turns the -0 of a tie under direction -1
 * into a plain 0.
 */
export const sortByScore = (a: Lesson, b: Lesson, direction: 1 | -1 = 1) =>
  Math.sign(direction * ((getLessonMeanScore(b) ?? 0) - (getLessonMeanScore(a) ?? 0))) || 0;

/** Lessons that nobody has rated count, with 0. */
export function getAllLessonRatingInformations(lessons: Lessons, activities: Activities | undefined): RatingAverages {
  let ratingCount = 0;
  let ratingSum = 0;
  for (const lesson of lessons) {
    const activity = activities?.[lesson._id];
    ratingCount += getLessonNbrOfRatings(lesson, activity);
    ratingSum += getLessonRating(lesson, activity);
  }
  // An empty list is divided by 1, so both averages are 0 instead of NaN.
  const count = lessons.length || 1;
  return { averageNumberOfRatings: ratingCount / count, averageRatings: ratingSum / count };
}

/** Not a number while nothing at all has been rated. */
export const getBayesianRating = ({
  averageNumberOfRatings,
  averageRatings,
  itemRating,
  itemNbrOfRatings,
}: RatingAverages & { itemRating: number; itemNbrOfRatings: number }) =>
  (averageNumberOfRatings * averageRatings + itemNbrOfRatings * itemRating) /
  (averageNumberOfRatings + itemNbrOfRatings);

const sortByBayesianRating = memoIgnoringProgress((lessons, activities: Activities | undefined) => {
  // The averages are those of the list passed in, so the same lesson can rate differently in a
  // narrower list.
  const { averageNumberOfRatings, averageRatings } = getAllLessonRatingInformations(lessons, activities);
  return sortByNumber(lessons, (lesson) => {
    const activity = activities?.[lesson._id];
    // With 10 ratings on average and a mean of 4, one rating of 5 gives (40 + 5) / 11 = 4.09,
    // while 100 ratings of 4.5 give (40 + 450) / 110 = 4.45.
    return getBayesianRating({
      averageNumberOfRatings,
      averageRatings: toOneDecimal(averageRatings),
      itemRating: toOneDecimal(getLessonRating(lesson, activity)),
      itemNbrOfRatings: getLessonNbrOfRatings(lesson, activity),
    });
  });
});

const sortByViews = memoIgnoringProgress((lessons, activities: Activities | undefined) =>
  sortByNumber(lessons, (lesson) => getLessonViews(lesson, activities?.[lesson._id])),
);

const toOneDecimal = (value: number) => Math.round(10 * value) / 10;

/**
 * A limit of 0 gives an empty list; without a limit the sorted list itself comes back, not a copy.
 */
const take = memo((lessons: Lessons, limit: number | undefined) =>
  typeof limit === 'number' ? lessons.slice(0, limit) : lessons,
);
