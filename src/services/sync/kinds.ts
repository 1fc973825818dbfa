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
import { getWaitingFavoriteChanges, sendFavoriteChange } from '../lessons/favoriteActions';
import { sendRevisionSession } from '../revision/actions';
import { sendLessonShared, sendTipsShared } from '../shares/actions';
import { sendTermsAcceptance } from '../terms/actions';
import { createorUpdateTip, withdrawTip } from '../tips/editing/actions';
import { handleTipsMetricsAction } from '../tips/moods/actions';
import { sendCreateOrUpdateActiveTips } from '../tips/viewings/actions';
import { outboxKind } from './outboxKind';

/**
 * Everything that can be made on the device. A kind names a `subject` where a later record builds on an earlier one
 * (attempts at a lesson, replies in a discussion); records that stand alone never wait for each other.
 */
export const KINDS = [
  outboxKind({
    pending: getAllLessonActiveTempList,
    send: updateActiveLessonAndSendRequest,
    subject: (record) => record._lessonId,
  }),
  outboxKind({ pending: getTipsThatNeedToBeUpdated, send: createorUpdateTip }),
  outboxKind({ pending: getTipsToDelete, send: withdrawTip }),
  outboxKind({
    pending: getAllLessonActiveToArchiveList,
    send: archiveActiveLesson,
    subject: (record) => record._lessonId,
  }),
  outboxKind({ pending: getBattlesToCreate, send: sendCreateBattle }),
  outboxKind({ pending: getTipsActiveToUpdate, send: sendCreateOrUpdateActiveTips }),
  outboxKind({ pending: getBattleActiveToUpdate, send: sendUpdateBattle }),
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
  outboxKind({ pending: getWaitingFavoriteChanges, send: sendFavoriteChange }),
  outboxKind({ pending: revisionToSynchronisze, send: sendRevisionSession }),
  outboxKind({ pending: badgesToMarkAsRead, send: sendMarkBadgeAsRead }),
  outboxKind({ pending: getAcceptanceToSend, send: sendTermsAcceptance }),
  outboxKind({ pending: getCommentsToRemove, send: removeComment }),
  outboxKind({ pending: getCommentsToReport, send: reportComment }),
];
