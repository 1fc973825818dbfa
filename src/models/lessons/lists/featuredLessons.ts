/*
 * Selects and orders the lessons whose `featuredDate` still lies in the future.
 * `getFeaturedLessons` serves the carousel and drops completed lessons, while `featuredLessons`
 * fills a block with other lessons and leaves the final order and length to
 * `sortedFeaturedLessons`. Both start from `withFeaturedDate`, which reads no progress and can
 * therefore reuse the work done on an earlier list.
 */
import { EMPTY_LIST } from '#/models/helpers/collections';
import { getCurrentMinute, toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import type { RootState } from '#/store/types';
import { isComplete } from '../availability';
import type { Lesson, Lessons } from '../lesson';
import { getAllAvailableLessons } from '../mergedLessons';
import { memoIgnoringProgress } from './ignoringProgress';
import { type LessonComparator, latestFirst, sortByLastUpdate } from './orders';

const BLOCK_SIZE = 5;
const FEW_LESSONS = 3;

/** Those that are featured now and that the learner has not completed, the latest `featuredDate` first. */
export const getFeaturedLessons = (lessons: Lessons | undefined, limit?: number): Lessons =>
  selectFeaturedLessons(lessons, getCurrentMinute(), limit);

// A sorted list of many lessons can live as long as the app.
const selectFeaturedLessons = memo(
  (lessons: Lessons | undefined, now: number, limit?: number): Lessons =>
    withFeaturedDate(lessons ?? EMPTY_LIST)
      .filter((lesson) => isFeatured(lesson, now) && !isComplete(lesson.lessonActive))
      .sort(featuredLessonSortAlgo)
      .slice(0, limit),
);

export const hasFeaturedLessons = (lessons: Lessons | undefined) => getFeaturedLessons(lessons).length > 0;

export const hasFeaturedLessonsReselect = (state: RootState) => hasFeaturedLessons(getAllAvailableLessons(state));

/** The featured block: filled up with other lessons to do and, when there are hardly any lessons, with achieved ones. */
export const featuredLessons = memo((lessons: Lessons, achievedLessons?: Lessons): Lessons => {
  const toDo = lessons.filter((lesson) => !lesson.lessonAchieved);
  const block = fillUp(
    withFeaturedDate(lessons).filter((lesson) => isFeatured(lesson) && !lesson.lessonAchieved),
    toDo,
  );
  // `lessons` is counted as given, achieved ones included: with two the block may take achieved
  // lessons, with three it may not.
  return lessons.length < FEW_LESSONS && achievedLessons ? fillUp(block, achievedLessons) : block;
});

/**
 * Sorts a copy, because `sort` works in place and the list belongs to the caller.
 */
export const sortedFeaturedLessons = memo(
  (lessons: Lessons | undefined): Lessons => [...(lessons ?? [])].sort(featuredLessonSortAlgo).slice(0, BLOCK_SIZE),
);

export const sortByFeaturedDate: LessonComparator = (a, b) => latestFirst(a.featuredDate, b.featuredDate);

/**
 * One date among the two is enough to compare by featured date; the last update decides only when
 * neither has one.
 */
export const featuredLessonSortAlgo: LessonComparator = (a, b) =>
  a.featuredDate || b.featuredDate ? sortByFeaturedDate(a, b) : sortByLastUpdate(a, b);

const withFeaturedDate = memoIgnoringProgress((lessons) => lessons.filter((lesson) => lesson.featuredDate));

const isFeatured = ({ featuredDate }: Lesson, now = Date.now()) => toTime(featuredDate) > now;

function fillUp(block: Lessons, others: Lessons): Lessons {
  // A block that is already longer than `BLOCK_SIZE` would make the count negative, and `slice(0,
  // -1)` takes all but the last instead of nothing.
  const candidates = others.slice(0, Math.max(0, BLOCK_SIZE - block.length));
  // Featured lessons are among those to do as well, so the ones already in the block must not be
  // added twice.
  return [...block, ...candidates.filter((candidate) => !block.some(({ _id }) => _id === candidate._id))];
}
