import type { Lesson, LessonActivity, LessonSuggestion } from '#/models/lessons/lesson';
import type { Id } from '#/models/types';
import { byId, table } from '../kit/database';
import { generateLessons } from './content/generated';
import { writeLessons } from './content/written';

/**
 * With their chapters. A lesson that is not `private` is in the catalogue, and one with `useExternalResults` among
 * the external ones.
 */
export const lessons = table((db) => {
  const written = writeLessons(db);
  return byId<Lesson>([...written, ...generateLessons(db, (db.options.lessonCount ?? 0) - written.length)]);
});

export const lessonActivities = table((db) =>
  byId<LessonActivity>([...lessons(db).values()].map(({ _id, metrics }) => ({ _id, ...metrics }))),
);

/** The stars given, by lesson and then by user. */
export const lessonRatings = table(() => new Map<Id, Map<Id, number>>());

/** By client id. */
export const lessonSuggestions = table(() => new Map<string, LessonSuggestion & { _id: Id; _userId: Id }>());
