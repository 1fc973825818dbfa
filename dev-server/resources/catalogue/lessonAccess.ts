import type { Lesson } from '#/models/lessons/lesson';
import type { Id } from '#/models/types';
import type { Database } from '../../kit/database';
import { HttpError, orNotFound } from '../../kit/HttpError';
import { groupsOf } from '../../seed/groups';
import { lessons } from '../../seed/lessons';
import { favoritePlaylists } from '../../seed/tracks';

/** Every lesson that the user may open, as they see it. */
export const lessonsOf = (db: Database, userId: Id) =>
  [...lessons(db).values()].filter(mayOpen(db, userId)).map((lesson) => withPlaylist(db, userId, lesson));

/** Refuses an unknown lesson with a 404, and one that is not for this user with a 403. */
export function openLesson(db: Database, userId: Id, lessonId: Id) {
  const lesson = orNotFound(lessons(db).get(lessonId));
  if (!mayOpen(db, userId)(lesson)) throw new HttpError(403, { message: 'This lesson is not open to you' });
  return withPlaylist(db, userId, lesson);
}

export function mayOpen(db: Database, userId: Id) {
  const groupIds = groupsOf(db, userId).map(({ _id }) => _id);
  return (lesson: Lesson) =>
    lesson.status === 'online' &&
    (!lesson.private || lesson._accessingUserGroupIds?.some((id) => groupIds.includes(id)));
}

export const withoutChapters = (lesson: Lesson): Lesson => ({ ...lesson, chapters: [] });

function withPlaylist(db: Database, userId: Id, lesson: Lesson): Lesson {
  const playlist = favoritePlaylists(db).get(userId);
  const entry = playlist?.lessons.get(lesson._id);
  if (!playlist || !entry) return lesson;
  return {
    ...lesson,
    _accessingTrackIds: [...(lesson._accessingTrackIds ?? []), ...(entry.isListed ? [playlist.track._id] : [])],
    lastUpdate: [lesson.lastUpdate, entry.changedAt].sort().findLast(Boolean),
  };
}
