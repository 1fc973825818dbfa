import { memo, memoize } from '#/models/helpers/memo';
import type { Lesson, Lessons } from '../lesson';

/*
 * Every answer makes new lesson lists, in which no title, rank or category has changed. Whatever does not read
 * progress is therefore worked out on an earlier list of the same lessons, where it is already memoised.
 */

/** Working on a shorter list costs too little to be worth remembering. */
const LONG_LIST = 200;
const REMEMBERED_LISTS = 8;

const storedLessons = new WeakMap<Lesson, Lesson>();
let remembered: readonly Lessons[] = [];

/** `memo` for a sort or a filter that reads neither progress nor chapters. Its result holds the given lessons. */
export function memoIgnoringProgress<Args extends unknown[]>(select: (lessons: Lessons, ...args: Args) => Lessons) {
  const selectOnce = memo(select);
  return (lessons: Lessons, ...args: Args) => withProgressOf(lessons, selectOnce(getEarlierList(lessons), ...args));
}

/** Says that `view` differs from `stored` in nothing but progress and chapters. */
export function asViewOf(stored: Lesson, view: Lesson): Lesson {
  storedLessons.set(view, stored);
  return view;
}

/** The first list seen that holds these lessons in this order. Its progress may be out of date. */
export const getEarlierList = memoize((lessons: Lessons): Lessons => {
  if (lessons.length < LONG_LIST) return lessons;
  const earlier = remembered.find(
    (list) => list.length === lessons.length && list.every((lesson, index) => isSameLesson(lesson, lessons[index])),
  );
  if (!earlier) remembered = [lessons, ...remembered].slice(0, REMEMBERED_LISTS);
  return earlier ?? lessons;
});

/** Brings up to date what was selected from `getEarlierList(lessons)`. Untouched, it keeps its identity. */
export const withProgressOf = memoize((lessons: Lessons, selected: Lessons): Lessons => {
  const renewed = findRenewed(lessons);
  if (renewed.size === 0 || !selected.some((lesson) => renewed.has(lesson))) return selected;
  return selected.map((lesson) => renewed.get(lesson) ?? lesson);
});

const findRenewed = memoize((lessons: Lessons) => {
  const renewed = new Map<Lesson, Lesson | undefined>();
  getEarlierList(lessons).forEach((earlier, index) => {
    if (earlier !== lessons[index]) renewed.set(earlier, lessons[index]);
  });
  return renewed;
});

const isSameLesson = (a: Lesson, b: Lesson | undefined) =>
  a === b || (b !== undefined && (storedLessons.get(a) ?? a) === (storedLessons.get(b) ?? b));
