import { createSelector } from '#/models/helpers/createSelector';
import { activeLessonSelector } from '#/models/lessons/activeLessons';
import { selectLessonsFromTracks } from '#/models/lessons/lists/filters';
import { getAllAvailableLessons, indexLessons } from '#/models/lessons/mergedLessons';
import { hastTipsActivities } from '#/models/tips/viewings/viewingSelectors';
import type { RootState } from '#/store/types';
import { getIntroductionCompulsoryTracks } from './selectors';

export const selecAllIntroductionLessons = createSelector(
  [getAllAvailableLessons, getIntroductionCompulsoryTracks],
  (lessons, tracks) => selectLessonsFromTracks({ lessons, tracksIds: tracks.map(({ _id }) => _id) }),
);

/** True when there is no introduction. */
export const isIntroductionTracksCompleted = (state: RootState) =>
  selecAllIntroductionLessons(state).every((lesson) => lesson.lessonActive?.achieved === 100);

/** Only to a learner who has not finished it and has touched nothing else. */
export function shouldShowIntroductionTrack(state: RootState) {
  if (isIntroductionTracksCompleted(state) || hastTipsActivities(state)) return false;
  const introduction = indexLessons(selecAllIntroductionLessons(state));
  return Object.values(activeLessonSelector(state)).every(({ _lessonId }) => introduction[_lessonId]);
}
