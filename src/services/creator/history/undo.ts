import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { diffPatcher } from '#/models/creator/history/diffPatcher';
import { getFirstUnPatch, getLatestPatch } from '#/models/creator/history/historySelectors';
import { getLessonById } from '#/models/creator/lessons/lessonSelectors';
import type { Id } from '#/models/types';
import { captureException } from '#/platform/reporting/crashReports';
import { ARCHIVE_AUTO_SAVE_VERSION, RESTORE_AUTO_SAVE_VERSION, UPDATE_LOCAL_LESSON } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { recordWaitingEdit, storeBaseline } from './recording';

export const undoLastChange = step(getLatestPatch, diffPatcher.unpatch, ARCHIVE_AUTO_SAVE_VERSION);

export const redoLastChange = step(getFirstUnPatch, diffPatcher.repatch, RESTORE_AUTO_SAVE_VERSION);

/** A step through the history is no edit: it makes no entry, and the next edit starts from where it leads. */
function step(getChange: typeof getLatestPatch, apply: typeof diffPatcher.patch, type: string) {
  return ({ lessonId }: { lessonId: Id }): Thunk =>
    (dispatch, getState) => {
      recordWaitingEdit();
      const current = getLessonById(getState(), lessonId);
      const change = current && getChange(getState(), current);
      if (!change) return;

      const lesson = attempt(() => apply(current, change.diffPatch));
      if (lesson) dispatch({ type: UPDATE_LOCAL_LESSON, data: lesson });
      dispatch({ type, versionId: change._id, _lessonId: lessonId, version: change });
      if (lesson) dispatch(storeBaseline(lesson));
    };
}

/** A colleague may have removed what a change was about. It is passed over, so that those behind it can be reached. */
function attempt(apply: () => CreatorLesson) {
  try {
    return apply();
  } catch (error) {
    captureException(error);
    return undefined;
  }
}
