/*
 * Answers a search text and an optional category with lessons to do, completed lessons and tips.
 * The input selectors build both lesson lists from the state alone, already in title order; text
 * and category come in as separate inputs and are applied only in the result function. Filtering
 * keeps the order, so the lessons need no further sort, whereas the tips are sorted after they
 * have been narrowed.
 */
import type { Category } from '#/models/categories/category';
import { getCategoryScope } from '#/models/categories/categoryTree';
import { sortByText } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import { getPreferedLocale } from '#/models/language/selectors';
import { selectTipsFromSearch } from '#/models/tips/editing/editSearch';
import { getTipsFromCategory } from '#/models/tips/lists/tipFilters';
import { getTipTitle } from '#/models/tips/tipContent';
import { getTips } from '#/models/tips/tipsSelectors';
import type { RootState } from '#/store/types';
import type { Lessons } from '../lesson';
import { getAllAvailableLessons } from '../mergedLessons';
import { filterLessonsOnlyAvailableInTracks } from './filters';
import { filterAchieved, getAllAchievedLessons } from './learnerLessons';
import { sortLessonsByTitle } from './orders';
import { filterLessonByCategoriesAndTextSearch } from './textSearch';

/** What the quick search finds, each kind by title. It sorts before it narrows, so that a keystroke sorts no lessons. */
export const getQuickSearchResults = createSelector(
  [
    (state: RootState) =>
      byTitle(state, filterAchieved(filterLessonsOnlyAvailableInTracks(getAllAvailableLessons(state)))),
    (state: RootState) => byTitle(state, getAllAchievedLessons(state)),
    (state: RootState) => getTips(state),
    (_: RootState, text: string) => text,
    (_: RootState, _text: string, category: Category | undefined) => category,
  ],
  (toDo, achieved, tips, text, category) => {
    // Both lesson lists share this scope, while the tips take the category itself. Without a
    // category it stays undefined.
    const categoryIds = category && getCategoryScope(category, true);
    return {
      newLessons: filterLessonByCategoriesAndTextSearch(toDo, text, categoryIds),
      completedLessons: filterLessonByCategoriesAndTextSearch(achieved, text, categoryIds),
      tips: sortByText(getTipsFromCategory(selectTipsFromSearch(tips, text), category, true), (tip) =>
        getTipTitle(tip),
      ),
    };
  },
);

/**
 * The language is part of the arguments, so titles are put in order anew when the learner changes
 * it.
 */
const byTitle = (state: RootState, lessons: Lessons) => sortLessonsByTitle(lessons, getPreferedLocale(state));
