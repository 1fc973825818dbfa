export const DISCUSSION_LIST_TYPE = {
  TIMELINE: 'timeline',
  LESSON: 'lesson',
  LESSON_SESSION: 'lesson-session',
  TIPS: 'tips',
} as const;

export type DiscussionListType = (typeof DISCUSSION_LIST_TYPE)[keyof typeof DISCUSSION_LIST_TYPE];

export const DISCUSSION_LIST_TYPE_SET: ReadonlySet<string> = new Set(Object.values(DISCUSSION_LIST_TYPE));
