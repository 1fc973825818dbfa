import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { diffPatcher } from '#/models/creator/history/diffPatcher';
import { selectAutoSaveArchivedHistory, selectAutoSaveHistory } from '#/models/creator/history/historySelectors';
import { getLessonById } from '#/models/creator/lessons/lessonSelectors';
import type { Id } from '#/models/types';
import { captureException } from '#/platform/reporting/crashReports';
import { ARCHIVE_AUTO_SAVE_VERSION, RESTORE_AUTO_SAVE_VERSION, UPDATE_LOCAL_LESSON } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { recordWaitingEdit, storeBaseline } from './recording';

export const undoLastChange = step(selectAutoSaveHistory, diffPatcher.unpatch, ARCHIVE_AUTO_SAVE_VERSION);

export const redoLastChange = step(
  // What was undone last is the oldest.
  (state, lesson) => [...selectAutoSaveArchivedHistory(state, lesson)].reverse(),
  diffPatcher.repatch,
  RESTORE_AUTO_SAVE_VERSION,
);

/** A step through the history is no edit: it makes no entry, and the next edit starts from where it leads. */
function step(getStack: typeof selectAutoSaveHistory, apply: typeof diffPatcher.patch, type: string) {
  return ({ lessonId }: { lessonId: Id }): Thunk =>
    (dispatch, getState) => {
      recordWaitingEdit();
      const current = getLessonById(getState(), lessonId);
      if (!current) return;
      for (const { changes } of getStack(getState(), current)) {
        const lesson = attempt(() => apply(current, changes.diffPatch));
        if (!lesson) continue;
        dispatch({ type: UPDATE_LOCAL_LESSON, data: lesson });
        dispatch({ type, versionId: changes._id, _lessonId: lessonId, version: changes });
        dispatch(storeBaseline(lesson));
        return;
      }
    };
}

/**
 * A colleague may have worked on what a change was about. It then stays as it is, in the lesson and in the history,
 * from which the lesson is made again. The change behind it takes its turn.
 */
function attempt(apply: () => CreatorLesson) {
  try {
    return apply();
  } catch (error) {
    captureException(error);
    return undefined;
  }
}
