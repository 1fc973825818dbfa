import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { ById, Id, Maybe } from '#/models/types';
import type { RootState } from '#/store/types';
import type { Lesson, Lessons, RelatedContent } from '../lesson';
import { getAllAvailableLessons } from '../mergedLessons';
import { filterAchieved } from './learnerLessons';

/** What the lesson recommends and the learner can still do. */
export function getLessonsFromLessonRecommandations(state: RootState, lesson: Maybe<Lesson>): Lessons {
  const recommandations = getLessonRecommandations(getAllLessonsRecommandations(state), lesson);
  // The list of all lessons is new after every answer, and is not built for nothing.
  if (recommandations.length === 0) return EMPTY_LIST;
  return getLessonsFromRecommandations(recommandations, filterAchieved(getAllAvailableLessons(state)));
}

export const getAllLessonsRecommandations = (state: RootState) => state.lessonRecommandations.relatedContent;

export const areRecommandationsLoading = (state: RootState, lessonId: Id) =>
  state.lessonRecommandations.status[lessonId] === 'loading';

/** The fetched list; where that is missing or empty, the one that came within the lesson. */
export function getLessonRecommandations(recommandations: Maybe<ById<RelatedContent>>, lesson: Maybe<Lesson>): Lessons {
  const fetched = lesson && recommandations?.[lesson._id]?.lessons;
  return fetched?.length ? fetched : (lesson?.relatedContent?.lessons ?? EMPTY_LIST);
}

/** In the order of `lessons`. */
export const getLessonsFromRecommandations = memo((recommandations: Maybe<Lessons>, lessons: Lessons): Lessons => {
  if (!recommandations?.length) return EMPTY_LIST;
  const ids = new Set(recommandations.map(({ _id }) => _id));
  return lessons.filter(({ _id }) => ids.has(_id));
});
