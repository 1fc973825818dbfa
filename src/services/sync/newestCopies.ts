import { catchError, defer, EMPTY, ignoreElements, merge, type Observable, tap, throwError } from 'rxjs';
import { getBattleActiveToUpdate } from '#/models/battles/selectors';
import { isEmpty, type Keyed } from '#/models/helpers/collections';
import { getAllLessonActiveTempList, getAllLessonActiveToArchiveList } from '#/models/progress/selectors';
import { getTipsActiveToUpdate } from '#/models/tips/viewings/viewingSelectors';
import type { RootState, Thunk } from '#/store/types';
import { fetchLessonsActive, fetchSessionsLessonsActive } from '../active-lessons/actions';
import { fetchBattles } from '../battles/actions';
import { wouldMeetAll } from '../request/send';
import { RefreshCreator } from '../request/throttles';
import { fetchActiveTips } from '../tips/viewings/actions';

type SharedRecords = {
  readonly fetch: () => Thunk<Observable<unknown>>;
  readonly isWaiting: (state: RootState) => boolean;
};

const attemptsToSend = (state: RootState) => [
  ...getAllLessonActiveTempList(state),
  ...getAllLessonActiveToArchiveList(state),
];

/** What a learner changes on several devices, and what each of them sends whole. */
const SHARED: Keyed<SharedRecords> = {
  attempts: {
    fetch: fetchLessonsActive,
    isWaiting: (state) => attemptsToSend(state).some(({ _lessonSessionId }) => !_lessonSessionId),
  },
  sessionAttempts: {
    fetch: fetchSessionsLessonsActive,
    isWaiting: (state) => attemptsToSend(state).some(({ _lessonSessionId }) => _lessonSessionId),
  },
  viewings: { fetch: fetchActiveTips, isWaiting: (state) => !isEmpty(getTipsActiveToUpdate(state)) },
  battles: { fetch: fetchBattles, isWaiting: (state) => !isEmpty(getBattleActiveToUpdate(state)) },
};

/** Nobody does anything on another device, and is back here, in less. */
const gate = RefreshCreator({ timeInSeconds: 10 });

/**
 * Brings in what the learner has done elsewhere, for the slices to join it with what waits here. It does nothing shortly
 * after the last time, unless the learner has left the app since. It emits nothing, and fails while the server cannot be
 * reached.
 */
export const fetchNewestCopies =
  ({ onlyIfWaiting = false } = {}): Thunk<Observable<never>> =>
  (dispatch, getState) =>
    defer(() => {
      const state = getState();
      const { _ownerMemberId, appState, lastTimeUserWasActive } = state.appContextNatif;
      const due = Object.entries(SHARED).filter(([, { isWaiting }]) => !onlyIfWaiting || isWaiting(state));
      const requests = due.map(([name, { fetch }]) =>
        gate({
          func: () => dispatch(fetch()),
          cacheKey: [name, state.userProfile._id, _ownerMemberId, appState, lastTimeUserWasActive],
        }).pipe(ignoreElements(), catchError(endIfAlone)),
      );
      return merge(...requests).pipe(tap({ complete: () => (failures = 0) }));
    });

/** A list that can never be had must not hold back the learner's work for ever. */
const MAX_FAILURES = 3;
let failures = 0;

const endIfAlone = (error: unknown) =>
  wouldMeetAll(error) && ++failures < MAX_FAILURES ? throwError(() => error) : EMPTY;
