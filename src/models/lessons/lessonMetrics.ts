import type { Lesson, LessonActivity, LessonMetrics } from './lesson';

/** The activity record is fresher than the lesson's own figures, but a 0 in it says nothing. */
const metric = (name: keyof LessonMetrics) => (lesson: Lesson | undefined, activity?: LessonActivity) =>
  activity?.[name] || lesson?.metrics?.[name] || 0;

export const getLessonRating = metric('score');
export const getLessonNbrOfRatings = metric('ratings');
export const getLessonShare = metric('share');
export const getLessonViews = metric('view');

export const getFormatedLessonRating = (lesson: Lesson | undefined, activity?: LessonActivity) =>
  Number(getLessonRating(lesson, activity)).toFixed(2);

export const getLessonMeanScore = (lesson: Lesson | undefined) =>
  lesson?.metrics && lesson.metrics.ratings !== 0 ? Math.round(lesson.score ?? 0) : undefined;
