export const ProfilesActionTypes = {
  FETCH_DATA: '@profiles/fetch-data',
  FETCH_BADGES: '@profiles/fetch-badges',
  FETCH_BADGES_RULES: '@profiles/fetch-badges-rules',
  FETCH_LESSONS: '@profiles/fetch-lessons',
  FETCH_TIPS: '@profiles/fetch-tips',
  FETCH_CATEGORY_PROGRESSION: '@profiles/fetch-category-progression',
  FETCH_RANKING: '@profiles/fetch-ranking',
  FETCH_CONTENT_STATS: '@profiles/fetch-content-stats',
  FETCH_PROGRESS_STATS: '@profiles/fetch-progress-stats',
  FETCH_LESSON_SESSIONS: '@profiles/fetch-lesson-sessions',
} as const;
