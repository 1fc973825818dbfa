import type { Category } from '#/models/categories/category';
import { getCategoriesByIds } from '#/models/categories/categoryTree';
import type { Design } from '#/models/design/design';
import { getImageUrlWithType } from '#/models/design/images';
import type { ById, Maybe } from '#/models/types';
import type { Lesson } from './lesson';

export const isBattle = (lesson: Maybe<Lesson>) => lesson?.playMode === 'battle';

export const isSessionLesson = (lesson: Maybe<Lesson>) => lesson?.registrationMode === 'session';

export const isLessonPrivate = (lesson: Maybe<Lesson>) => Boolean(lesson?.private);

export const getLessonType = (lesson: Maybe<Lesson>) => lesson?.type;

export const getLessonPoints = (lesson: Maybe<Lesson>) => lesson?.points || 0;

export const getNbNotions = (lesson: Maybe<Lesson>) => lesson?.nbNotions || 0;

export const getLessonImage = (lesson: Maybe<Lesson>, imageType?: string) =>
  getImageUrlWithType(lesson?.images, imageType, 'site');

export const getLessonCategories = (lesson: Maybe<Lesson>, categoriesById: ById<Category> | undefined) =>
  getCategoriesByIds(lesson?.categories, categoriesById);

export const isForumActive = (lesson: Maybe<Lesson>) => !lesson?.forumDisable;

export const isLessonRankingActive = (lesson: Maybe<Lesson>) => lesson?.rankingMode !== 'none';

/** Some organisations have the flag stored as text. */
export const isRankingActive = (lesson: Maybe<Lesson>, design: Pick<Design, 'rankingDisabled'> | undefined) =>
  String(design?.rankingDisabled) !== 'true' && isLessonRankingActive(lesson);

export const pointsForCompletingLesson = (lesson: Maybe<Lesson>) => lesson?.bonusPoints || 10;

/** Rounded, because 0.55 × 100 is not quite 55. */
export const getvalidationThresholdPercent = (lesson: Maybe<Lesson>) =>
  Math.round((lesson?.validationThreshold || 0.5) * 10_000) / 100;
