import { dispensable, isIds, isRecords } from '#/models/helpers/fieldShapes';
import {
  isNumber,
  isRecord,
  isText,
  listOf,
  optional,
  orLeftOut,
  recordWith,
  wholeListOf,
} from '#/models/helpers/shapes';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { IsoDate } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export type LessonsActivePage = { readonly results: readonly LessonActive[] };

export const getLessonsActiveUrl = (since: IsoDate | null, isSessionsOnly?: true) =>
  apiRequest<LessonsActivePage>({
    scope: 'user',
    path: path`/active-lessons`,
    query: { since, isSessionsOnly },
    accepts: isPage,
  });

export const getExternalTrackingUpdate = () =>
  apiRequest<LessonsActivePage>({ scope: 'user', path: path`/external-tracking`, accepts: isPage });

/** Progress is the user's own, also in a preview. */
export const updateLessonActiveUrl = (record: LessonActive) =>
  apiRequest<LessonActive>({
    method: record._id ? 'PUT' : 'POST',
    path: record._id ? path`/user/active-lessons/${record._id}/` : path`/user/active-lessons`,
    body: asSent(record),
    // The answer takes the place of the learner's work, so it has to be that work.
    accepts: recordWith({ ...ATTEMPT_FIELDS, _id: isText, _lessonId: (id) => id === record._lessonId }),
  });

export const archiveLessonActiveUrl = (record: LessonActive) =>
  apiRequest({
    method: 'POST',
    path: record._id ? path`/user/active-lessons/archive/${record._id}` : path`/user/active-lessons/archive`,
    body: asSent(record),
  });

const answerList = optional(wholeListOf(recordWith({ results: orLeftOut(isRecords) })));

const ATTEMPT_FIELDS = {
  _lessonId: isText,
  answers: answerList,
  entryQuizzAnswers: answerList,
  drawQuestions: orLeftOut(isIds),
  ...dispensable(isRecords, ['archivedAnswers', 'archivedEntryQuizzAnswers', 'evaluations']),
  ...dispensable(isRecords, ['viewedContent', 'scormTrackings']),
  todoListTrackings: orLeftOut(listOf(recordWith({ tasksTracking: isRecords }))),
  scormData: orLeftOut(isRecord),
  ...dispensable(isNumber, ['achieved', 'score', 'timeSpent', 'lessonVersion']),
};

export const isLessonActive = recordWith(ATTEMPT_FIELDS);

export const isStoredAttempt = recordWith({ ...ATTEMPT_FIELDS, _id: isText });

const isPage = recordWith({ results: listOf(isLessonActive) });

const asSent = ({ cid: _cid, updateTimeStamp: _updateTimeStamp, ...record }: LessonActive) => record;
