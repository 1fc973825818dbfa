/*
 * Narrows lessons by category and then by a search text, which is looked for in the title and its
 * translations.
 */
import { memo } from '#/models/helpers/memo';
import { searchEqual, searchEqualLangMatch } from '#/models/helpers/search';
import type { Id } from '#/models/types';
import type { Lesson, Lessons } from '../lesson';
import { filterFromOneOfCategories } from './filters';

/** Searches the title in all of its languages. */
export const matchSearchValue = (lesson: Lesson | undefined, searchText: string | undefined) =>
  !searchText ||
  (lesson !== undefined &&
    (searchEqual(lesson.title || lesson.lessonTitle, searchText) ||
      searchEqualLangMatch(lesson.title_i18n, searchText)));

/**
 * Without a search text the same list comes back, not a copy.
 */
export const filterLessonByTextSearch = memo(
  (lessons: Lessons, searchText: string | undefined): Lessons =>
    searchText ? lessons.filter((lesson) => matchSearchValue(lesson, searchText)) : lessons,
);

/**
 * The limit comes last, so it counts matches only. `slice` makes a new array even without a limit;
 * `memo` is what keeps the result the same between equal calls.
 */
export const filterLessonByCategoriesAndTextSearch = memo(
  (lessons: Lessons, searchText: string | undefined, categoryIds?: readonly Id[], limit?: number): Lessons =>
    filterLessonByTextSearch(filterFromOneOfCategories(lessons, categoryIds), searchText).slice(0, limit),
);
