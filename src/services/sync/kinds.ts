import { merge } from 'rxjs';
import { userActivitiesToCreate } from '#/models/activities/selectors';
import { badgesToMarkAsRead } from '#/models/badges/selectors';
import { getBattleActiveToUpdate, getBattlesToCreate } from '#/models/battles/selectors';
import {
  commentsToCreate,
  discussionsToCreate,
  getCommentsToRemove,
  getCommentsToReport,
} from '#/models/discussions/selectors';
import { toList } from '#/models/helpers/collections';
import { selectLessonSuggestionsTemp } from '#/models/lessons/selectors';
import { getAllLessonActiveTempList, getAllLessonActiveToArchiveList } from '#/models/progress/selectors';
import { revisionToSynchronisze } from '#/models/revision/selectors';
import { selectLessonsSharedTemp, selectTipsSharedTemp } from '#/models/shares/selectors';
import { getLocalTips, getTipsToDelete } from '#/models/tips/editing/editList';
import { getTipsThatNeedToBeUpdated } from '#/models/tips/editing/publication';
import { getTipsMetricsActionsList } from '#/models/tips/moods/moodSelectors';
import { getTipsActiveToUpdate } from '#/models/tips/viewings/viewingSelectors';
import { getAcceptanceToSend } from '#/models/user/selectors';
import type { RootState } from '#/store/types';
import {
  archiveActiveLesson,
  fetchLessonsActive,
  fetchSessionsLessonsActive,
  updateActiveLessonAndSendRequest,
} from '../active-lessons/actions';
import { createUserActivity } from '../activities/actions';
import { sendMarkBadgeAsRead } from '../badges/actions';
import { fetchBattle, fetchBattles, sendCreateBattle, sendUpdateBattle } from '../battles/actions';
import { removeComment, reportComment, sendCreateDiscussion, sendPostComment } from '../discussions/actions';
import { sendLessonSuggestion } from '../lesson-suggestions/actions';
import { getWaitingFavoriteChanges, sendWaitingFavoriteChange } from '../lessons/favoriteActions';
import { sendRevisionSession } from '../revision/actions';
import { sendLessonShared, sendTipsShared } from '../shares/actions';
import { sendTermsAcceptance } from '../terms/actions';
import { createorUpdateTip, fetchEditTips, withdrawTip } from '../tips/editing/actions';
import { handleTipsMetricsAction } from '../tips/moods/actions';
import { fetchActiveTips, sendCreateOrUpdateActiveTips } from '../tips/viewings/actions';
import { outboxKind, type SharedKinds } from './outboxKind';

// A kind names a `subject` where a later record builds on an earlier one (attempts at a lesson, replies in a
// discussion); records that stand alone never wait for each other.

const attempts = outboxKind({
  pending: getAllLessonActiveTempList,
  send: updateActiveLessonAndSendRequest,
  subject: (record) => record._lessonId,
});
const archivedAttempts = outboxKind({
  pending: getAllLessonActiveToArchiveList,
  send: archiveActiveLesson,
  subject: (record) => record._lessonId,
});
const attemptsToSend = (state: RootState) => [
  ...getAllLessonActiveTempList(state),
  ...getAllLessonActiveToArchiveList(state),
];

/** What the learner also goes on with on other devices. Each device sends it whole, so it first asks for their copies. */
export const SHARED: readonly SharedKinds[] = [
  {
    kinds: [attempts, archivedAttempts],
    lists: [
      {
        fetch: fetchLessonsActive,
        getWaiting: (state) => attemptsToSend(state).filter(({ _lessonSessionId }) => !_lessonSessionId),
      },
      {
        fetch: fetchSessionsLessonsActive,
        getWaiting: (state) => attemptsToSend(state).filter(({ _lessonSessionId }) => _lessonSessionId),
      },
    ],
  },
  {
    kinds: [outboxKind({ pending: getTipsThatNeedToBeUpdated, send: createorUpdateTip })],
    lists: [
      {
        fetch: fetchEditTips,
        getWaiting: (state) =>
          toList(getLocalTips(state)).filter(
            ({ cid, _canBePublished }) => _canBePublished && cid in state.memberTips.tips,
          ),
      },
    ],
  },
  {
    kinds: [outboxKind({ pending: getTipsActiveToUpdate, send: sendCreateOrUpdateActiveTips })],
    lists: [
      { fetch: fetchActiveTips, getWaiting: (state) => toList(getTipsActiveToUpdate(state)), servesLaterChanges: true },
    ],
  },
  {
    kinds: [outboxKind({ pending: getBattleActiveToUpdate, send: sendUpdateBattle })],
    lists: [
      {
        fetch: fetchBattles,
        fetchWaiting: () => (dispatch, getState) =>
          merge(...getStartedBattles(getState()).map((clientId) => dispatch(fetchBattle(clientId)))),
        getWaiting: getBattleActiveToUpdate,
      },
    ],
  },
];

/** Those that the server has, and the learner has played on. */
const getStartedBattles = (state: RootState) =>
  getBattleActiveToUpdate(state)
    .map(({ battleId = '' }) => battleId)
    .filter((clientId) => clientId in state.battles.battles);

/** What is made on one device only. */
export const UNSHARED_KINDS = [
  outboxKind({ pending: getTipsToDelete, send: withdrawTip }),
  outboxKind({ pending: getBattlesToCreate, send: sendCreateBattle }),
  outboxKind({
    pending: (state) => userActivitiesToCreate(state).filter(({ duration = 0 }) => duration > 0),
    send: createUserActivity,
  }),
  outboxKind({ pending: discussionsToCreate, send: sendCreateDiscussion }),
  outboxKind({
    pending: commentsToCreate,
    send: ({ _discussionId, ...comment }) => sendPostComment(_discussionId, comment),
    subject: (comment) => comment._discussionId,
  }),
  outboxKind({ pending: getTipsMetricsActionsList, send: handleTipsMetricsAction }),
  outboxKind({ pending: selectLessonsSharedTemp, send: sendLessonShared }),
  outboxKind({ pending: selectTipsSharedTemp, send: sendTipsShared }),
  outboxKind({ pending: selectLessonSuggestionsTemp, send: sendLessonSuggestion }),
  outboxKind({ pending: getWaitingFavoriteChanges, send: sendWaitingFavoriteChange }),
  outboxKind({ pending: revisionToSynchronisze, send: sendRevisionSession }),
  outboxKind({ pending: badgesToMarkAsRead, send: sendMarkBadgeAsRead }),
  outboxKind({ pending: getAcceptanceToSend, send: sendTermsAcceptance }),
  outboxKind({ pending: getCommentsToRemove, send: removeComment }),
  outboxKind({ pending: getCommentsToReport, send: reportComment }),
];

/** Everything that can be made on the device. */
export const KINDS = [...SHARED.flatMap(({ kinds }) => kinds), ...UNSHARED_KINDS];
