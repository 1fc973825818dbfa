import { getPreferedLocale } from '#/models/language/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getNextAvailableLesson } from '#/models/lessons/lists/learnerLessons';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import type { RootState } from '#/store/types';

/** What a timed challenge plays first, or after that lesson. */
export const getNextChallengeLesson = (state: RootState, after?: Lesson) =>
  getNextAvailableLesson(getAllAvailableLessons(state), after, getPreferedLocale(state));
