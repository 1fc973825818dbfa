import { toTime } from '#/models/helpers/dates';
import { greater, hasFieldsOf, type Join, joinByRank, joinFields, joinLists } from '#/models/helpers/joins';
import { toStableText } from '#/models/helpers/toStableText';
import { countEarlier, isFirstClientId, isLaterClientId } from '#/models/ids';
import type { Answer } from '#/models/quizz/answer';
import { joinAnswers } from '#/models/quizz/joinAnswers';
import type { LessonActive, QuizzEvaluation, ScormTracking, TaskTracking, TodoListTracking } from './lessonActive';
import { findAnswer } from './recordedAnswers';

/** What tells an attempt from every other. Imported results have no client id. */
export const getAttemptKey = (record: LessonActive): string => record.clientId ?? record._id ?? record._lessonId;

/** True for two copies of one attempt, whichever of them is newer. */
export const isSameAttempt = (a: LessonActive, b: LessonActive) => getAttemptKey(a) === getAttemptKey(b);

/**
 * Whether the learner has given `earlier` up for `record`. Two attempts of which neither is a retry are one work, begun
 * twice. What other versions of the app have retried is known by having begun later.
 */
export const isRetryOf = (record: LessonActive, earlier: LessonActive) =>
  isLaterClientId(record.clientId, earlier.clientId) ||
  Boolean(record.clientId && earlier.clientId && !isFirstClientId(record.clientId) && isLater(record, earlier));

const isLater = (record: LessonActive, earlier: LessonActive) =>
  !isSameAttempt(record, earlier) && toTime(record.startDate) > toTime(earlier.startDate);

/**
 * The one record of two copies of one work: all that the learner has done on either, and of what excludes each other
 * the later. It is `record` itself when `other` adds nothing.
 */
export function joinAttempts(record: LessonActive, other: LessonActive): LessonActive {
  if (isSameAttempt(record, other)) return joinCopies(record, other);
  const kept = chooseIdentity(record, other);
  const given = kept === record ? other : record;
  const work = Object.fromEntries([...WORK, 'stats' as const].map((field) => [field, given[field]]));
  return joinCopies(kept, { _lessonId: kept._lessonId, ...work });
}

/**
 * What is sent of an attempt that has become part of another, which would otherwise be paid twice. The server knows it
 * by its `_id` alone, so that it is never taken for an attempt that was given up.
 */
export const withoutWork = ({ _id, _userId, _lessonId, _lessonSessionId }: LessonActive): LessonActive => ({
  _id,
  _userId,
  _lessonId,
  _lessonSessionId,
  entryQuizzAnswers: [],
  answers: [],
});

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

/** A retry comes before a first attempt, and then the one that reached the server last. */
const chooseIdentity = joinByRank<LessonActive>(
  ({ clientId }) => countEarlier(clientId),
  joinByRank(({ _id }) => _id, joinByRank(getAttemptKey, greater)),
);

/** Each of them has cost a life, equal ones too. */
const joinLostLives = joinLists<Answer>(
  (answer, index, list) => {
    const name = nameMistake(answer);
    return `${name} ${list.slice(0, index).filter((earlier) => nameMistake(earlier) === name).length}`;
  },
  greater,
  ({ startTimeStamp }) => startTimeStamp,
);

/** Without the fields that the server may have added. */
const nameMistake = ({ _questionId, startTimeStamp, results }: Answer) =>
  toStableText([_questionId, startTimeStamp, results?.map(({ value }) => value)]);

/** The first end counts: on a device that doesn't know of it, an evaluation still seems to run. */
const joinEvaluations = joinLists<QuizzEvaluation>(
  ({ _quizzId }) => _quizzId,
  joinByRank(({ endTimeStamp }) => endTimeStamp && -endTimeStamp, joinFields()),
);

/** Once an evaluation has ended on the other copy, the answers stand that were in by then, and empty ones too. */
function withoutOverruled(record: LessonActive, other: LessonActive): LessonActive {
  const ended = other.evaluations?.filter(({ _quizzId, endTimeStamp }) => {
    const own = record.evaluations?.find((evaluation) => evaluation._quizzId === _quizzId);
    return endTimeStamp && endTimeStamp < (own?.endTimeStamp ?? Number.POSITIVE_INFINITY);
  });
  if (!ended?.length) return record;

  const stands = ({ endTimeStamp: time = 0 }: Answer) =>
    ended.some(({ startTimeStamp = 0, endTimeStamp = 0 }) => startTimeStamp <= time && time <= endTimeStamp);
  const leaveOut = (answers: LessonActive['answers'], others: LessonActive['answers']) => {
    const standing = others?.filter(stands);
    return answers?.filter(({ _questionId }) => !findAnswer(standing, _questionId));
  };
  return {
    ...record,
    entryQuizzAnswers: leaveOut(record.entryQuizzAnswers, other.entryQuizzAnswers),
    answers: leaveOut(record.answers, other.answers),
  };
}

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

const joinCopies: Join<LessonActive> = (a, b) => joinWork(withoutOverruled(a, b), withoutOverruled(b, a));

const joinWork = joinFields<LessonActive>({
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
