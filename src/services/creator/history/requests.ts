import type { ILessonHistoryEntry, LessonChange } from '#/models/creator/history/historyEntry';
import { isRecord, listOf } from '#/models/helpers/shapes';
import type { Id, IsoDate } from '#/models/types';
import { actingRequest } from '#/services/request/actingRequest';
import { path } from '#/services/request/path';
import { get, post, put } from '../memberRequests';

/** Here the server wants `change`, though it sends `changes` back. */
export const addHistoryEntryUrl = ({
  lessonId,
  _id,
  diffPatch,
  lastUpdate,
  sourceHistoryVersion,
}: LessonChange & { lessonId: Id }) =>
  post(path`/member/lesson-history`, { lessonId, _id, change: { diffPatch, lastUpdate, sourceHistoryVersion } });

export const updateHistoryEntryUrl = (entry: ILessonHistoryEntry) => put(path`/member/lesson-history`, entry);

export const archiveLessonHistoryUrl = ({ lessonHistoryId }: { lessonHistoryId: Id }) =>
  post(path`/member/lesson-history/${lessonHistoryId}/archive`);

export const getLessonVersionFromHistoryDateUrl = ({
  lessonId,
  startDate,
}: {
  lessonId: Id;
  startDate: IsoDate | number;
}) => get(path`/member/lesson-history/${lessonId}/changes/${startDate}`);

export const lessonHistoriesUrl = ({
  lessonId,
  version,
  filterUserId,
  startDate,
}: {
  lessonId: Id;
  version?: number;
  filterUserId?: Id;
  startDate?: IsoDate | number;
}) =>
  actingRequest<readonly Partial<ILessonHistoryEntry>[]>({
    path: path`/member/lesson-history/${lessonId}/changes`,
    query: { version, filterUserId, startDate },
    accepts: listOf(isRecord),
  });
