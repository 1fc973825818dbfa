import type { ValueOf } from '#/models/types';

export const LESSON_VISIBILITY_MODES = {
  ALWAYS: 'always',
  CODE: 'code',
  LMS: 'lms',
  LIVE: 'live',
  COMPLETION: 'completion',
  DATE: 'date',
  SUCCESS: 'success',
} as const;
export const LESSON_ACTIVATION_MODES = LESSON_VISIBILITY_MODES;
export type AvailabilityMode = ValueOf<typeof LESSON_VISIBILITY_MODES>;

export const LESSON_TYPES = {
  DIGITAL: 'digital',
  DIGITAL_MOBILE: 'digital-mobile',
  DIGITAL_KELVORA: 'digital-kelvora',
  DIGITAL_MICROLEARNING: 'digital-microlearning',
  VIRTUAL_CLASSROOM: 'virtual-classroom',
  ONSITE: 'onsite',
  LIVE: 'live',
} as const;
export type LessonType = ValueOf<typeof LESSON_TYPES>;

export const LESSON_STATUS = { ONLINE: 'online', SAVED: 'saved', DRAFT: 'draft', REFUSED: 'refused' } as const;
export type LessonStatus = ValueOf<typeof LESSON_STATUS>;

export const ILessonPlayMode = { STANDARD: 'standard', BATTLE: 'battle' } as const;
export type ILessonPlayMode = ValueOf<typeof ILessonPlayMode>;

export const ILessonRegistrationMode = { NONE: 'none', WITH_SESSION: 'session' } as const;
export type ILessonRegistrationMode = ValueOf<typeof ILessonRegistrationMode>;

export const LESSON_MEDIA_TAGS = { VIDEO: 'video' } as const;

export const LESSON_NODE_TYPE = {
  NOTION: 'NOTION',
  QUIZZ: 'QUIZZ',
  QUESTION: 'QUESTION',
  CONTENT: 'CONTENT',
  CONTENT_PAGE: 'CONTENT_PAGE',
} as const;

/** The blocks that the home screen's configuration can list. */
export const LESSON_CAROUSEL_BLOCLIST = {
  BEST_RATINGS: 'lesson-best-rating',
  MOST_VIEWED: 'lesson-most-view',
  FEATURED: 'lesson-featured',
  FAVORITE: 'favorite-lessons',
  ONGOING: 'ongoing-lessons',
  INCOMING_SESSIONS: 'incoming-sessions',
} as const;
export type CarouselBlockType = ValueOf<typeof LESSON_CAROUSEL_BLOCLIST>;

/** The values of a screen's `social` filter. */
export const CONTENT_FILTERS = {
  MOST_VIEWED: 'most-viewed',
  TOP_RATED: 'top-rated',
  FEATURED: 'featured',
  ACHIEVED: 'achieved',
  ACTIVE: 'active',
  FAVORITE: 'favorite',
  INCOMING_SESSIONS: 'incoming-sessions',
} as const;
export type SocialFilter = ValueOf<typeof CONTENT_FILTERS>;
