import { compact, extractValuesByKey, upsert } from '#/models/helpers/collections';
import type { Id, Maybe } from '#/models/types';
import type { CreatorLesson } from '../creatorLesson';
import { distinct } from './lists';

// These give the changed lesson, and store nothing.

/** The types of its chapters. */
export const updateMediaTags = (lesson: CreatorLesson): CreatorLesson =>
  lesson.chapters ? { ...lesson, mediaTags: distinct(extractValuesByKey(lesson.chapters, 'type')) } : lesson;

/** Its chapters' sources, and those that it had. */
export const updateSources = (lesson: CreatorLesson): CreatorLesson =>
  lesson.chapters
    ? { ...lesson, source: distinct([...extractValuesByKey(lesson.chapters, 'source'), ...compact(lesson.source)]) }
    : lesson;

/** Its rank within a track, or its own without one. */
export function setNewRankOnLesson(
  lesson: CreatorLesson,
  track: Maybe<{ readonly _id: Id }>,
  subTrackId: Maybe<Id>,
  rank: number,
): CreatorLesson {
  if (!track) return { ...lesson, rank };
  const place = { _trackId: track._id, _subTrackId: subTrackId, rank };
  return {
    ...lesson,
    _trackOrganization: upsert(lesson._trackOrganization, place, ({ _trackId }) => _trackId === track._id),
  };
}
