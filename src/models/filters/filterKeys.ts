/** Each screen that filters lessons keeps its own set of filter values, under one of these keys. */
export const FILTER_KEYS = {
  LESSON_LIST: 'lesson-list',
  SEARCH: 'search-page',
  CATALOG: 'catalog',
  FEED: 'feed',
  LIVE_SESSION_CREATION: 'live-session-creation',
  PROFILE_LESSON_LIST: 'profile-lesson-list',
} as const;

export type FilterKey = (typeof FILTER_KEYS)[keyof typeof FILTER_KEYS];

/** The filters within a set. One without a value lets everything through. */
export const MAIN_FILTERS = {
  CATEGORY: 'categoryId',
  SUBCATEGORY: 'subCategoryId',
  MEDIATAGS: 'mediaTags',
  SOCIAL: 'social',
  LESSON_TYPES: 'types',
} as const;

export type FilterName = (typeof MAIN_FILTERS)[keyof typeof MAIN_FILTERS];

export type FilterValue = string | readonly string[];

/** The groups of lesson types that the learner can filter by. */
export const LESSON_TYPES_FILTERS = {
  DIGITAL: 'digital',
  MICROLEARNING: 'microlearning',
  ONSITE: 'onsite',
  VIRTUAL_CLASSROOM: 'virtual-classroom',
  LIVE: 'live',
} as const;
