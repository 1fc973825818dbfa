/**
 * Names the fields of a sent attempt that are kept, for keepFields to apply in both the active
 * lessons and the battles. Nested objects make the same choice one level down, and the four answer
 * lists share ANSWERS. The _id, the dates, the attempt number and the archive flag are absent
 * because the server sets them; of stats only success is taken, since save computes the rest.
 */
const ANSWERS = {
  _questionId: true,
  results: { type: true, value: true, position: true },
  startTimeStamp: true,
  endTimeStamp: true,
} as const;

const TRACKING = {
  _chapterId: true,
  session_time: true,
  suspend_data: true,
  lesson_location: true,
  score: true,
  interactions: true,
  completion: true,
  success: true,
  status: true,
  progression: true,
} as const;

/** What the platform knows of an attempt at a lesson, alone or in a battle. */
export const ATTEMPT_FIELDS = {
  clientId: true,
  _userId: true,
  _lessonId: true,
  _lessonSessionId: true,
  lessonVersion: true,
  type: true,
  battleId: true,
  drawQuestions: true,
  entryQuizzAnswers: ANSWERS,
  answers: ANSWERS,
  archivedEntryQuizzAnswers: ANSWERS,
  archivedAnswers: ANSWERS,
  evaluations: { _quizzId: true, startTimeStamp: true, endTimeStamp: true },
  viewedContent: { _chapterId: true, viewed: true },
  scormTrackings: TRACKING,
  todoListTrackings: {
    _chapterId: true,
    _contentPageId: true,
    tasksTracking: { guid: true, done: true, optional: true, clientCheckDate: true },
  },
  timeSpent: true,
  signature: { _sessionId: true, signatureBase64: true },
  achieved: true,
  stats: { success: true },
} as const;
