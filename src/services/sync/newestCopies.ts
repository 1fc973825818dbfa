import { catchError, defer, EMPTY, ignoreElements, merge, type Observable, tap, throwError } from 'rxjs';
import { getBattleActiveToUpdate } from '#/models/battles/selectors';
import { toList } from '#/models/helpers/collections';
import { getAllLessonActiveTempList, getAllLessonActiveToArchiveList } from '#/models/progress/selectors';
import { getLocalTips } from '#/models/tips/editing/editList';
import { getTipsActiveToUpdate } from '#/models/tips/viewings/viewingSelectors';
import { watchSession } from '#/store/session';
import type { RootState, Thunk } from '#/store/types';
import { fetchLessonsActive, fetchSessionsLessonsActive } from '../active-lessons/actions';
import { fetchBattle, fetchBattles } from '../battles/actions';
import { ignoreFailure } from '../request/fireAndForget';
import { fetchEditTips } from '../tips/editing/actions';
import { fetchActiveTips } from '../tips/viewings/actions';

type SharedRecords = {
  readonly fetch: () => Thunk<Observable<unknown>>;
  /** Before a send, where less than the whole list will do. */
  readonly fetchWaiting?: () => Thunk<Observable<unknown>>;
  readonly getWaiting: (state: RootState) => readonly unknown[];
};

const attemptsToSend = (state: RootState) => [
  ...getAllLessonActiveTempList(state),
  ...getAllLessonActiveToArchiveList(state),
];

/** What a learner changes on several devices, and what each of them sends whole. */
const SHARED: readonly SharedRecords[] = [
  {
    fetch: fetchLessonsActive,
    getWaiting: (state) => attemptsToSend(state).filter(({ _lessonSessionId }) => !_lessonSessionId),
  },
  {
    fetch: fetchSessionsLessonsActive,
    getWaiting: (state) => attemptsToSend(state).filter(({ _lessonSessionId }) => _lessonSessionId),
  },
  {
    fetch: fetchEditTips,
    getWaiting: (state) =>
      toList(getLocalTips(state)).filter(({ cid, _canBePublished }) => _canBePublished && cid in state.memberTips.tips),
  },
  { fetch: fetchActiveTips, getWaiting: (state) => toList(getTipsActiveToUpdate(state)) },
  {
    fetch: fetchBattles,
    fetchWaiting: () => (dispatch, getState) =>
      merge(...getStartedBattles(getState()).map((clientId) => dispatch(fetchBattle(clientId)))),
    getWaiting: getBattleActiveToUpdate,
  },
];

/** Those that the server has, and the learner has played on. */
const getStartedBattles = (state: RootState) =>
  getBattleActiveToUpdate(state)
    .map(({ battleId = '' }) => battleId)
    .filter((clientId) => clientId in state.battles.battles);

/** Brings in what the learner has done elsewhere, for the slices to join it with what waits here. */
export const fetchNewestCopies = (): Thunk<Observable<unknown>> => (dispatch) =>
  merge(...SHARED.map(({ fetch }) => dispatch(fetch()).pipe(ignoreFailure())));

/**
 * The same for what is about to be sent, as far as it has changed since the last time. It emits nothing, and fails while
 * they cannot be had.
 */
export const fetchCopiesOfWaiting = (): Thunk<Observable<never>> => (dispatch, getState) =>
  defer(() => {
    const isSameSession = watchSession(getState);
    const due = SHARED.filter((shared) => isDue(shared, getState()));
    const requests = due.map((shared) => {
      const { fetch, fetchWaiting = fetch, getWaiting } = shared;
      const note = () => {
        if (isSameSession()) lastFetches.set(shared, { time: Date.now(), waiting: new Set(getWaiting(getState())) });
      };
      return dispatch(fetchWaiting()).pipe(ignoreElements(), tap({ complete: note }), catchError(endIfRepeated));
    });
    return merge(...requests).pipe(tap({ complete: () => (failures = 0) }));
  });

/** For a send that had no answer: by the time that it is repeated, the learner may have gone on elsewhere. */
export const forgetLastFetches = () => lastFetches.clear();

/** What the server refuses is sent again with every pass, which isn't worth a new list each time. */
const PAUSE_WITHOUT_CHANGES_MS = 60_000;
const lastFetches = new Map<SharedRecords, { readonly time: number; readonly waiting: ReadonlySet<unknown> }>();

function isDue(shared: SharedRecords, state: RootState) {
  const last = lastFetches.get(shared);
  const isFresh = last && Date.now() < last.time + PAUSE_WITHOUT_CHANGES_MS;
  return shared.getWaiting(state).some((record) => !isFresh || !last.waiting.has(record));
}

/**
 * Sending without a list may put an older copy over a newer one, so a failure holds the learner's work back. But a list
 * that can never be had must not do so for ever.
 */
const MAX_FAILURES = 3;
let failures = 0;

const endIfRepeated = (error: unknown) => (++failures < MAX_FAILURES ? throwError(() => error) : EMPTY);
