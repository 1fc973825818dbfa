import type { DiscussionContentKey } from './discussion';

export const DISCUSSION_LIST_TYPE = {
  TIMELINE: 'timeline',
  LESSON: 'lesson',
  LESSON_SESSION: 'lesson-session',
  TIPS: 'tips',
} as const;

export type DiscussionListType = (typeof DISCUSSION_LIST_TYPE)[keyof typeof DISCUSSION_LIST_TYPE];

export const DISCUSSION_LIST_TYPE_SET: ReadonlySet<string> = new Set(Object.values(DISCUSSION_LIST_TYPE));

/** The empty text for an unknown type, which a link may carry. */
export const getDiscussionIdKeyFromType = (type: string | undefined): DiscussionContentKey | '' =>
  CONTENT_KEYS.get(type) ?? '';

const CONTENT_KEYS = new Map<string | undefined, DiscussionContentKey>([
  [DISCUSSION_LIST_TYPE.TIMELINE, 'timelineActionCommonId'],
  [DISCUSSION_LIST_TYPE.LESSON, '_lessonId'],
  [DISCUSSION_LIST_TYPE.LESSON_SESSION, '_lessonSessionId'],
  [DISCUSSION_LIST_TYPE.TIPS, '_tipsId'],
]);

/** What is said about a lesson or a session is read from its beginning. */
export const isNewestFirst = (type: DiscussionListType) =>
  type === DISCUSSION_LIST_TYPE.TIMELINE || type === DISCUSSION_LIST_TYPE.TIPS;
