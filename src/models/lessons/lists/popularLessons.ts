import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { ById } from '#/models/types';
import type { Lesson, LessonActivity, Lessons } from '../lesson';
import { getLessonMeanScore, getLessonNbrOfRatings, getLessonRating, getLessonViews } from '../lessonMetrics';
import { createKeySort } from './sortByKey';

export type Activities = ById<LessonActivity>;

type RatingAverages = { readonly averageNumberOfRatings: number; readonly averageRatings: number };

/** By Bayesian rating, so that a single five-star rating does not outrank hundreds of good ones. */
export const getTopRatedLessons = memo(
  (lessons: Lessons | undefined, activities: Activities | undefined, limit?: number): Lessons => {
    if (!lessons?.length) return EMPTY_LIST;
    const { averageNumberOfRatings, averageRatings } = getAllLessonRatingInformations(lessons, activities);
    const sorted = sortHighestFirst(lessons, (lesson) => {
      const activity = activities?.[lesson._id];
      const rating = getBayesianRating({
        averageNumberOfRatings,
        averageRatings: toOneDecimal(averageRatings),
        itemRating: toOneDecimal(getLessonRating(lesson, activity)),
        itemNbrOfRatings: getLessonNbrOfRatings(lesson, activity),
      });
      return Number.isFinite(rating) ? rating : -1;
    });
    return take(sorted, limit);
  },
);

export const getMostViewedLessons = memo(
  (lessons: Lessons | undefined, activities: Activities | undefined, limit?: number): Lessons =>
    take(
      sortHighestFirst(lessons ?? [], (lesson) => getLessonViews(lesson, activities?.[lesson._id])),
      limit,
    ),
);

export const sortByBestScore = memo(
  (lessons: Lessons | undefined): Lessons =>
    sortHighestFirst(lessons ?? [], (lesson) => getLessonMeanScore(lesson) ?? 0),
);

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

const toOneDecimal = (value: number) => Math.round(10 * value) / 10;

const take = (lessons: Lessons, limit: number | undefined) =>
  typeof limit === 'number' ? lessons.slice(0, limit) : lessons;

const sortHighestFirst = createKeySort<number, number>(Number, (a, b) => b - a);
