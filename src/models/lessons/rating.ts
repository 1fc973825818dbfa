/*
 * Builds the review record that ties a user's score to a lesson by their ids.
 */
import type { Id } from '#/models/types';
import type { Lesson, LessonRating } from './lesson';

export const createStarRating = (user: { readonly _id: Id }, lesson: Lesson, score: number): LessonRating => ({
  _memberId: user._id,
  _lessonId: lesson._id,
  type: 'review',
  score,
});
