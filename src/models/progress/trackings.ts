import { CONTENT_PAGE_TYPES, type Notion } from '#/models/chapters/chapter';
import { getPage, type WithChapters } from '#/models/chapters/chapterPages';
import { EMPTY_LIST, EMPTY_MAP, indexedMapByValueMemo, isEmpty, upsert } from '#/models/helpers/collections';
import { dateChange, toTime } from '#/models/helpers/dates';
import { toComparable } from '#/models/helpers/joins';
import { type KeyPath, setIn } from '#/models/helpers/keyPaths';
import { mergeDeep } from '#/models/helpers/mergeDeep';
import type { ById, Id, Maybe } from '#/models/types';
import type { LessonActive, ScormTracking, TaskTracking } from './lessonActive';

/** What the package on this page has reported so far. */
export const getScormData = (record: Maybe<LessonActive>, page: Maybe<Notion>): Partial<ScormTracking> =>
  record?.scormData ?? record?.scormTrackings?.find(({ _chapterId }) => _chapterId === page?._id) ?? EMPTY_MAP;

/** The record with one value of the page's SCORM tracking set, for instance at `['score', 'scaled']`. */
export function updateScormContent(record: LessonActive, page: Notion, path: KeyPath, value: unknown): LessonActive {
  const stored = record.scormTrackings?.find(isOfPage({ _chapterId: page._id })) ?? { _chapterId: page._id };
  const tracking = { ...setIn(stored, path, value), clientUpdateDate: dateChange(stored.clientUpdateDate) };
  return { ...record, scormTrackings: upsert(record.scormTrackings, tracking, isOfPage(tracking)) };
}

const isOfPage =
  (wanted: Pick<ScormTracking, '_chapterId'>) =>
  ({ _chapterId }: ScormTracking) =>
    _chapterId === wanted._chapterId;

/**
 * Dates what a server copy says of packages, as the server may not keep the device's dates: what is as it was `known`
 * is no newer than that, and the rest has changed with the copy.
 */
export function withDatedTrackings(record: LessonActive, known: Maybe<LessonActive>): LessonActive {
  const changeDate = toTime(record.lastDate);
  if (!changeDate) return record;
  const { scormTrackings, scormData } = record;
  const date = (tracking: ScormTracking): ScormTracking => {
    const { clientUpdateDate, ...former }: Partial<ScormTracking> =
      known?.scormTrackings?.find(isOfPage(tracking)) ?? {};
    const kept = toComparable(tracking);
    const isAsBefore = mergeDeep(kept, toComparable(former)) === kept;
    return {
      ...tracking,
      clientUpdateDate: tracking.clientUpdateDate ?? ((isAsBefore && clientUpdateDate) || changeDate),
    };
  };
  return {
    ...record,
    ...(scormTrackings && { scormTrackings: scormTrackings.map(date) }),
    ...(scormData && { scormData: { ...scormData, clientUpdateDate: changeDate } }),
  };
}

type TodoPage = [record: Maybe<LessonActive>, chapterId: Maybe<Id>, contentPageId: Maybe<Id>];

/** The ticks on a to-do page: by the task's `guid`, or as the stored list. */
export function getTodoListTasksTracking(...args: [...TodoPage, indexed?: true]): ById<TaskTracking>;
export function getTodoListTasksTracking(...args: [...TodoPage, indexed: false]): readonly TaskTracking[];
export function getTodoListTasksTracking(...[record, chapterId, pageId, indexed = true]: [...TodoPage, boolean?]) {
  const tasks =
    record?.todoListTrackings?.find(
      ({ _chapterId, _contentPageId }) => _chapterId === chapterId && _contentPageId === pageId,
    )?.tasksTracking ?? EMPTY_LIST;
  return indexed ? indexedMapByValueMemo<TaskTracking>(tasks, 'guid') : tasks;
}

/**
 * Only a to-do page holds the learner back: until its list has been touched and its compulsory tasks are done. In a
 * finished attempt nothing can be ticked any more.
 */
export function canAccessNextContent(
  lesson: Maybe<WithChapters>,
  record: Maybe<LessonActive>,
  chapterIndex: number,
  pageNumber?: number,
): boolean {
  const chapter = lesson?.chapters?.[chapterIndex];
  const page = getPage(chapter, pageNumber);
  const tasks = page?.todoList?.tasks;
  if (page?.type !== CONTENT_PAGE_TYPES.TODO_LIST || !tasks?.length || record?.achieved === 100) return true;

  const ticks = getTodoListTasksTracking(record, chapter?._id, page._id);
  return !isEmpty(ticks) && tasks.every(({ guid, optional }) => optional || ticks[guid]?.done);
}
