import { userActivitiesToCreate } from '#/models/activities/selectors';
import { badgesToMarkAsRead } from '#/models/badges/selectors';
import { getBattleActiveToUpdate, getBattlesToCreate } from '#/models/battles/selectors';
import {
  commentsToCreate,
  discussionsToCreate,
  getCommentsToRemove,
  getCommentsToReport,
} from '#/models/discussions/selectors';
import { selectLessonSuggestionsTemp } from '#/models/lessons/selectors';
import { getAllLessonActiveTempList, getAllLessonActiveToArchiveList } from '#/models/progress/selectors';
import { revisionToSynchronisze } from '#/models/revision/selectors';
import { selectLessonsSharedTemp, selectTipsSharedTemp } from '#/models/shares/selectors';
import { getTipsToDelete } from '#/models/tips/editing/editList';
import { getTipsThatNeedToBeUpdated } from '#/models/tips/editing/publication';
import { getTipsMetricsActionsList } from '#/models/tips/moods/moodSelectors';
import { getTipsActiveToUpdate } from '#/models/tips/viewings/viewingSelectors';
import { getAcceptanceToSend } from '#/models/user/selectors';
import { archiveActiveLesson, updateActiveLessonAndSendRequest } from '../active-lessons/actions';
import { createUserActivity } from '../activities/actions';
import { sendMarkBadgeAsRead } from '../badges/actions';
import { sendCreateBattle, sendUpdateBattle } from '../battles/actions';
import { removeComment, reportComment, sendCreateDiscussion, sendPostComment } from '../discussions/actions';
import { sendLessonSuggestion } from '../lesson-suggestions/actions';
import { getWaitingFavoriteChanges, sendWaitingFavoriteChange } from '../lessons/favoriteActions';
import { sendRevisionSession } from '../revision/actions';
import { sendLessonShared, sendTipsShared } from '../shares/actions';
import { sendTermsAcceptance } from '../terms/actions';
import { createorUpdateTip, withdrawTip } from '../tips/editing/actions';
import { handleTipsMetricsAction } from '../tips/moods/actions';
import { sendCreateOrUpdateActiveTips } from '../tips/viewings/actions';
import { outboxKind } from './outboxKind';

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
const ownTips = outboxKind({ pending: getTipsThatNeedToBeUpdated, send: createorUpdateTip });
const viewings = outboxKind({ pending: getTipsActiveToUpdate, send: sendCreateOrUpdateActiveTips });
const battleProgress = outboxKind({ pending: getBattleActiveToUpdate, send: sendUpdateBattle });

/** The learner goes on with these on other devices too, and each device sends them whole. */
export const SHARED_KINDS = [attempts, archivedAttempts, ownTips, viewings, battleProgress];

/** Everything that can be made on the device. */
export const KINDS = [
  attempts,
  ownTips,
  outboxKind({ pending: getTipsToDelete, send: withdrawTip }),
  archivedAttempts,
  outboxKind({ pending: getBattlesToCreate, send: sendCreateBattle }),
  viewings,
  battleProgress,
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
