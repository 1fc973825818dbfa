import { map, mergeMap, type Observable } from 'rxjs';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { diffPatcher } from '#/models/creator/history/diffPatcher';
import { isInForce, type LessonChange } from '#/models/creator/history/historyEntry';
import { selectOriginalLesson } from '#/models/creator/lessons/lessonSelectors';
import { compact, extractValuesByKey } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import type { Id, Maybe } from '#/models/types';
import { addErrorBreadcrumb, captureException } from '#/platform/reporting/crashReports';
import { APPLY_LESSON_PATCHES } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { fetchLesson } from '../lessons/actions';
import { fetchLessonAutoSaveHistory } from './actions';
import { recordWaitingEdit, storeBaseline } from './recording';

type IncomingChange = Pick<LessonChange, 'lastUpdate' | 'diffPatch'>;

/** Brings a stored lesson up to date with what was done to it elsewhere. */
export const applyIncomingLessonChanges =
  ({ incomingChanges, lessonId }: { incomingChanges: readonly Maybe<IncomingChange>[]; lessonId: Id }): Thunk =>
  (dispatch, getState) => {
    const originalLesson = selectOriginalLesson(getState(), lessonId);
    if (!originalLesson) return;
    const changes = sortByNumber(compact(incomingChanges), ({ lastUpdate }) => lastUpdate, 'ASC');
    const lesson = replay(originalLesson, changes, (change) =>
      addErrorBreadcrumb('applyIncomingLessonChanges failed on historyEntry', { ...change }),
    );
    dispatch(applyPatches({ originalLesson, lesson }));
  };

/** Fetches a lesson and makes its unsaved changes again, but for those that were undone. */
export const applyLessonHistoriesToLocalLesson =
  (lessonId: Id, filterUserId?: Id): Thunk<Observable<null>> =>
  (dispatch) =>
    dispatch(fetchLesson(lessonId)).pipe(
      mergeMap(({ body: originalLesson }) =>
        dispatch(fetchLessonAutoSaveHistory({ lessonId, version: originalLesson.version ?? 0, filterUserId })).pipe(
          map(({ body: entries }) => {
            const appliedPatches = sortByNumber(entries, ({ changes }) => changes?.lastUpdate, 'ASC');
            const lesson = replay(originalLesson, extractValuesByKey(appliedPatches, 'changes').filter(isInForce));
            dispatch(applyPatches({ originalLesson, lesson, appliedPatches }));
            return null;
          }),
        ),
      ),
    );

/** What was done elsewhere must not enter the history as part of an edit made here. */
const applyPatches =
  (patches: { originalLesson: CreatorLesson; lesson: CreatorLesson; appliedPatches?: readonly object[] }): Thunk =>
  (dispatch) => {
    recordWaitingEdit();
    dispatch({ type: APPLY_LESSON_PATCHES, ...patches });
    dispatch(storeBaseline(patches.lesson));
  };

/** A change that does not fit is reported and left out whole. */
const replay = (
  start: CreatorLesson,
  changes: readonly IncomingChange[],
  onMisfit?: (change: IncomingChange) => void,
) =>
  changes.reduce((lesson, change) => {
    try {
      return diffPatcher.patch(lesson, change.diffPatch);
    } catch (error) {
      onMisfit?.(change);
      captureException(error);
      return lesson;
    }
  }, start);
