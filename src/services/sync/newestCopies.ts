import { catchError, defer, EMPTY, ignoreElements, merge, type Observable, tap, throwError } from 'rxjs';
import { getBattleActiveToUpdate } from '#/models/battles/selectors';
import { isEmpty } from '#/models/helpers/collections';
import { getAllLessonActiveTempList, getAllLessonActiveToArchiveList } from '#/models/progress/selectors';
import { getTipsActiveToUpdate } from '#/models/tips/viewings/viewingSelectors';
import type { RootState, Thunk } from '#/store/types';
import { fetchLessonsActive, fetchSessionsLessonsActive } from '../active-lessons/actions';
import { fetchBattles } from '../battles/actions';
import { wouldMeetAll } from '../request/send';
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
const SHARED: readonly SharedRecords[] = [
  {
    fetch: fetchLessonsActive,
    isWaiting: (state) => attemptsToSend(state).some(({ _lessonSessionId }) => !_lessonSessionId),
  },
  {
    fetch: fetchSessionsLessonsActive,
    isWaiting: (state) => attemptsToSend(state).some(({ _lessonSessionId }) => _lessonSessionId),
  },
  { fetch: fetchActiveTips, isWaiting: (state) => !isEmpty(getTipsActiveToUpdate(state)) },
  { fetch: fetchBattles, isWaiting: (state) => !isEmpty(getBattleActiveToUpdate(state)) },
];

/**
 * Brings in what the learner has done elsewhere, for the slices to join it with what waits here. It emits nothing, and
 * fails while the server cannot be reached.
 */
export const fetchNewestCopies =
  ({ onlyIfWaiting = false } = {}): Thunk<Observable<never>> =>
  (dispatch, getState) =>
    defer(() => {
      const due = SHARED.filter(({ isWaiting }) => !onlyIfWaiting || isWaiting(getState()));
      const requests = due.map(({ fetch }) => dispatch(fetch()).pipe(ignoreElements(), catchError(endIfAlone)));
      return merge(...requests).pipe(tap({ complete: () => (failures = 0) }));
    });

/** A list that can never be had must not hold back the learner's work for ever. */
const MAX_FAILURES = 3;
let failures = 0;

const endIfAlone = (error: unknown) =>
  wouldMeetAll(error) && ++failures < MAX_FAILURES ? throwError(() => error) : EMPTY;
