/*
 * Computes where a live session goes when its presenter starts it, moves on or goes back. A
 * question passes through its own screen, its result and usually its ranking, while a page has one
 * screen; after the last item come the signatures, if they are due, and the end. Each step returns
 * just the fields that change, or none to stay put, and applyStatusChange lays them over the
 * present status.
 */
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '../lessonSession';
import { hasAnyPresenterSignature, isSessionWithSignature } from '../signatures';
import { getContentDataIndex, getLiveSequence, type LiveItem } from './liveSequence';
import {
  createDefaultStatusData,
  getPresenterScreenStatus,
  type ILiveStatusData,
  LIVE_STATUS,
  type LiveStatus,
  NO_CURRENT_ITEM,
} from './liveStatus';

/** The fields of the status data that a step changes. */
export type StatusChange = Omit<ILiveStatusData, 'updateTime' | 'progress'>;

const { WAIT, QUESTION, CONTENT_PAGE, RESULT, RANKING, PAUSE, FINISHED, SIGNATURE, SIGNATURE_VALIDATION } = LIVE_STATUS;

/** The whole status data to send. */
export function applyStatusChange(session: LessonSession, change: StatusChange, now: Date): ILiveStatusData {
  // Fields that the change leaves out keep their value: showing a result keeps the current
  // question, and a pause lasts. The new time goes last, so it replaces the old one.
  const status = { ...(session.statusData ?? createDefaultStatusData()), ...change, updateTime: now.toISOString() };
  return status.presenterScreen === FINISHED ? { ...status, paused: false } : status;
}

export const showing = (status: LiveStatus): StatusChange => ({ presenterScreen: status, clientScreen: status });

export function getFirstStep(lesson: Lesson, session: LessonSession): StatusChange {
  const [first] = getLiveSequence(session, lesson);
  // Without any item to play, the session stays on its present screen.
  return first ? opening(first) : {};
}

export function getNextStep(lesson: Lesson, session: LessonSession): StatusChange {
  // Without a current item the index is -1, so the next one is item 0. Past the last item, `next`
  // is undefined.
  const next = getLiveSequence(session, lesson)[getContentDataIndex({ session, lesson }) + 1];

  switch (getPresenterScreenStatus(session) ?? WAIT) {
    case WAIT:
      return next ? opening(next) : showing(FINISHED);
    case QUESTION:
      return showing(RESULT);
    case RESULT:
      // When a survey question comes next, the ranking is skipped and that question opens
      // directly.
      return next?.question?.survey ? opening(next) : showing(RANKING);
    case RANKING:
    case CONTENT_PAGE:
      if (next) return opening(next);
      // Once a presenter has signed, the session finishes without passing the signature screens
      // again.
      return showing(isSessionWithSignature(session) && !hasAnyPresenterSignature(session) ? SIGNATURE : FINISHED);
    case SIGNATURE:
      return showing(SIGNATURE_VALIDATION);
    case SIGNATURE_VALIDATION:
      return showing(FINISHED);
    case FINISHED:
    case PAUSE:
      return {};
  }
}

export function getPreviousStep(lesson: Lesson, session: LessonSession): StatusChange {
  const sequence = getLiveSequence(session, lesson);
  const index = getContentDataIndex({ session, lesson });

  switch (getPresenterScreenStatus(session) ?? WAIT) {
    case QUESTION:
    case CONTENT_PAGE:
      // From index 3 this goes back to item 2. From index 0 it reads sequence[-1], which is
      // undefined and leads to the waiting screen. A current item that is not in the sequence
      // leads to the first one.
      return returningTo(sequence[index < 0 ? 0 : index - 1]);
    case RESULT:
      return showing(QUESTION);
    case RANKING:
      return showing(RESULT);
    case SIGNATURE:
    case FINISHED:
      // Going back from the end skips the signature screens and shows the last item again.
      return returningTo(sequence.at(-1));
    case SIGNATURE_VALIDATION:
      return showing(SIGNATURE);
    case WAIT:
    case PAUSE:
      return {};
  }
}

const opening = (item: LiveItem) => ({ ...idsOf(item), ...showing(item.contentPage ? CONTENT_PAGE : QUESTION) });

/** To the last screen that the item had: a question is not asked again. */
const returningTo = (item: LiveItem | undefined) =>
  item
    ? { ...idsOf(item), ...showing(item.contentPage ? CONTENT_PAGE : RANKING) }
    : { ...NO_CURRENT_ITEM, ...showing(WAIT) };

/**
 * Ids that do not apply are null, not left out: otherwise the id of a page would outlast the move
 * to a question when applyStatusChange merges the two.
 */
const idsOf = ({ chapterId, questionId, contentPageId }: LiveItem) => ({
  _currentChapterId: chapterId ?? null,
  _currentQuestionId: questionId ?? null,
  _currentContentPageId: contentPageId ?? null,
});
