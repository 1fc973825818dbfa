import { delay, first, interval, tap } from 'rxjs';
import { isStandaloneLaunch } from '#/models/launch/selectors';
import type { LessonActive } from '#/models/progress/lessonActive';
import { hostPage } from '#/platform/browser/hostPage';
import { suspendUserActivity } from '#/services/activities/actions';
import type { RootState, Thunk } from '#/store/types';
import { postFinish, synchronizeLmsLessonStatus } from './hostBridge';

const LOOK_EVERY_MS = 100;
const STATUS_TO_FINISH_MS = 50;

/** Ends the learner's attempt at the host, once the server has the progress: the host may close the window at once. */
export const finishLmsSession =
  (lessonActive?: LessonActive): Thunk =>
  (dispatch, getState) => {
    if (lessonActive) dispatch(suspendUserActivity({ lessonActive, type: 'learn' }));

    interval(LOOK_EVERY_MS)
      .pipe(
        first(() => !isSendingProgress(getState())),
        tap(() => synchronizeLmsLessonStatus(getState())),
        delay(STATUS_TO_FINISH_MS),
      )
      .subscribe(() => {
        postFinish(getState());
        hostPage.close();
      });
  };

/** A standalone launch has no server to wait for. */
const isSendingProgress = (state: RootState) =>
  !isStandaloneLaunch(state) && Object.keys(state.lessonsActive.lessonsActiveTemp).length > 0;
