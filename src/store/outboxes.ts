import type { RootState, SliceName } from './types';

/** The fields in which a learner's work waits until the server has it. They outlive an expired token. */
export const OUTBOXES: { readonly [Name in SliceName]?: readonly (keyof RootState[Name])[] } = {
  // Progress
  lessonsActive: ['lessonsActiveTemp', 'lessonsActiveTempSessions', 'lessonsActiveArchiveTemp'],
  battles: ['tempBattles', 'battleActiveLessonUpdates'],
  revisions: ['revisions'],
  badgeRules: ['badgesToMarkAsRead'],
  // Lessons
  lessonsSuggestion: ['lessonsSuggestionTemp'],
  // Time spent
  userActivity: ['userActivities'],
  // Tips, discussions and shares
  memberTips: ['tempTips', 'uploads', 'tips'],
  tipsActive: ['tipsActive'],
  tipsMetrics: ['actions'],
  comment: ['discussions', 'commentsToRemove', 'commentsToReport'],
  share: ['lessonsSharedTemp', 'tipsSharedTemp'],
};
