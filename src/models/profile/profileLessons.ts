import { toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { commonGetLessonsSelectors, filterAndProcessLessons } from '#/models/lessons/mergedLessons';
import { getProfileLessons } from './selectors';

/** The lessons that a user has made, each with the signed-in learner's own progress. */
export const getAvailableProfileLessons = createSelector(
  [getProfileLessons, ...commonGetLessonsSelectors],
  (lessons, lessonsActive, liveLessonsActive, chapters, integrationType) =>
    filterAndProcessLessons({ lessons: toList(lessons), lessonsActive, liveLessonsActive, chapters, integrationType }),
);
