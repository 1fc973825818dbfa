import { getPreferedLocale } from '#/models/language/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getNextAvailableLesson, getStartableLessons } from '#/models/lessons/lists/learnerLessons';
import type { RootState } from '#/store/types';

/** What a timed challenge plays first, or after that lesson. */
export const getNextChallengeLesson = (state: RootState, after?: Lesson) =>
  getNextAvailableLesson(getStartableLessons(state), after, getPreferedLocale(state));
