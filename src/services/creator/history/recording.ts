import { debounce, race, Subject, Subscription, tap, timer } from 'rxjs';
import { getCurrentMemberUserProfile, getCurrentUserId } from '#/models/creator/account/memberSelectors';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { diffPatcher } from '#/models/creator/history/diffPatcher';
import { getBaseline } from '#/models/creator/history/historySelectors';
import { createObjectId } from '#/models/ids';
import { captureException } from '#/platform/reporting/crashReports';
import * as Types from '#/store/ActionTypes';
import type { AppDispatch, GetState } from '#/store/types';
import { createLessonHistory } from './actions';

/** Edits that follow each other sooner than this make one entry. */
const PAUSE_MS = 1000;

type Edit = { readonly getState: GetState; readonly newLesson: CreatorLesson };

const edits = new Subject<Edit>();
const hurry = new Subject<void>();

/** From now on, edits become entries of their lesson's history, to the last one before its end. Call it once. */
export function initLessonHistorySubscription(dispatch: AppDispatch): Subscription {
  const recording = new Subscription(recordWaitingEdit);
  const entries = edits
    .pipe(
      tap(() => dispatch({ type: Types.LESSON_HISTORISATION_START })),
      debounce(() => race(timer(PAUSE_MS), hurry)),
    )
    .subscribe((edit) => {
      try {
        record(dispatch, edit);
        dispatch({ type: Types.LESSON_HISTORISATION_SUCCESS });
      } catch (error) {
        // The baseline stays, so the next entry makes up for this one.
        captureException(error);
        dispatch({ type: Types.LESSON_HISTORISTATION_ERROR });
      }
    });
  recording.add(entries);
  return recording;
}

export const queueEdit = (edit: Edit) => edits.next(edit);

/** Ends the pause at once, for what must find the history complete. */
export const recordWaitingEdit = () => hurry.next();

export const storeBaseline = (data: CreatorLesson | undefined) =>
  ({ type: Types.LESSON_HISTORISATION_STORE_LAST_SYNC_VERSION, data }) as const;

/** An edit that still waits enters the history first: without the baseline, it never could. */
export function cleanLastSyncVersion() {
  recordWaitingEdit();
  return { type: Types.CLEAN_LAST_SYNC_VERSION } as const;
}

function record(dispatch: AppDispatch, { getState, newLesson }: Edit) {
  const state = getState();
  const baseline = getBaseline(state, newLesson._id);
  const diffPatch = baseline && diffPatcher.diff(baseline, newLesson);
  if (!diffPatch) return;

  const now = Date.now();
  dispatch(storeBaseline(newLesson));
  dispatch(
    createLessonHistory({
      _lessonId: newLesson._id,
      sourceHistoryVersion: newLesson.version,
      userInfos: { _id: getCurrentUserId(state), alias: getCurrentMemberUserProfile(state)?.alias },
      changes: {
        _id: createObjectId(),
        diffPatch,
        sourceHistoryVersion: newLesson.version ?? 0,
        lastUpdate: now,
        creationDate: now,
        toSynchronize: true,
      },
    }),
  );
}
