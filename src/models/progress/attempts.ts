import { greater, hasFieldsOf, type Join, joinByRank, joinFields, joinLists } from '#/models/helpers/joins';
import { toStableText } from '#/models/helpers/toStableText';
import type { Answer } from '#/models/quizz/answer';
import { joinAnswers } from '#/models/quizz/joinAnswers';
import type { LessonActive, QuizzEvaluation, ScormTracking, TaskTracking, TodoListTracking } from './lessonActive';

/** What tells an attempt from every other. Imported results have no client id. */
export const getAttemptKey = (record: LessonActive): string => record.clientId ?? record._id ?? record._lessonId;

/** True for two copies of one attempt, whichever of them is newer. */
export const isSameAttempt = (a: LessonActive, b: LessonActive) => getAttemptKey(a) === getAttemptKey(b);

/** Two tabs may each have begun the only attempt that a training session has. */
export const isSameWork = (a: LessonActive, b: LessonActive) =>
  isSameAttempt(a, b) || (a._lessonSessionId !== undefined && a._lessonSessionId === b._lessonSessionId);

/**
 * The one record of two copies of one work: all that the learner has done on either, and of what excludes each other
 * the later. It is `record` itself when `other` adds nothing.
 */
export function joinAttempts(record: LessonActive, other: LessonActive): LessonActive {
  if (isSameAttempt(record, other)) return joinCopies(record, other);
  const kept = chooseIdentity(record, other);
  const { _id, clientId, cid, drawQuestions, startDate, attemptNumber, ...work } = kept === record ? other : record;
  return joinCopies(kept, work);
}

/** Whether `record` has all that the learner has done on `other`. */
export const hasWorkOf = (record: LessonActive, other: LessonActive) =>
  hasFieldsOf(record, joinAttempts(record, other), WORK);

const WORK = [
  'entryQuizzAnswers',
  'answers',
  'archivedEntryQuizzAnswers',
  'archivedAnswers',
  'evaluations',
  'viewedContent',
  'scormTrackings',
  'todoListTrackings',
  'timeSpent',
  'signature',
  'achieved',
] as const satisfies readonly (keyof LessonActive)[];

/** An attempt that the server knows comes before one that it doesn't. */
const chooseIdentity = joinByRank<LessonActive>(({ _id }) => _id, joinByRank(getAttemptKey, greater));

/** Each of them has cost a life, equal ones too. */
const joinLostLives = joinLists<Answer>(
  (answer, index, list) => {
    const text = toStableText(answer);
    return `${text} ${list.slice(0, index).filter((earlier) => toStableText(earlier) === text).length}`;
  },
  greater,
  ({ startTimeStamp }) => startTimeStamp,
);

const joinEvaluations = joinLists<QuizzEvaluation>(
  ({ _quizzId }) => _quizzId,
  joinByRank(({ endTimeStamp }) => endTimeStamp, joinFields()),
);

const STATUSES = ['incomplete', 'failed', 'completed', 'success', 'passed'];
const joinStatuses = joinByRank<string>((status) => STATUSES.indexOf(status), greater);
const joinReports = joinFields<Partial<ScormTracking>>({ completion: joinStatuses, success: joinStatuses });
const joinLater = joinByRank<Partial<ScormTracking>>(({ clientUpdateDate }) => clientUpdateDate, joinReports);

/** What a package has stored only makes sense together, so the later change brings it all. But what is done stays done. */
const joinTracking: Join<Partial<ScormTracking>> = (a, b) =>
  [a, b]
    .map(({ completion, success, progression }) => ({ completion, success, progression }))
    .reduce(joinReports, joinLater(a, b));

const joinTicks = joinLists<TaskTracking>(
  ({ guid }) => guid,
  joinByRank(({ clientCheckDate }) => clientCheckDate, joinFields()),
);

const joinCopies = joinFields<LessonActive>({
  entryQuizzAnswers: joinAnswers(),
  answers: joinAnswers(),
  archivedEntryQuizzAnswers: joinLostLives,
  archivedAnswers: joinLostLives,
  evaluations: joinEvaluations,
  viewedContent: joinLists(({ _chapterId }) => _chapterId, joinFields()),
  scormTrackings: joinLists(({ _chapterId }) => _chapterId, joinTracking as Join<ScormTracking>),
  scormData: joinTracking,
  todoListTrackings: joinLists<TodoListTracking>(
    ({ _chapterId, _contentPageId }) => `${_chapterId} ${_contentPageId}`,
    joinFields<TodoListTracking>({ tasksTracking: joinTicks }),
  ),
  stats: joinFields(),
});
