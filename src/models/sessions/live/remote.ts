/*
 * Derives from the session's status what a remote control for it offers: whether its buttons for
 * next and previous work, whether the end is reached, and which card is current. The cards follow
 * the live sequence, with two signature cards behind them in a signed session. Both buttons share
 * the check that the session is under way, which rules out a missing lesson, the waiting screen
 * and the final one.
 */
import { memo } from '#/models/helpers/memo';
import type { Lesson } from '#/models/lessons/lesson';
import type { Maybe } from '#/models/types';
import type { LessonSession } from '../lessonSession';
import { hasAnyPresenterSignature, isSessionWithSignature } from '../signatures';
import {
  getContentDataIndex,
  getLiveSequence,
  isLiveFirstContent,
  isLiveLastContent,
  type LiveItem,
} from './liveSequence';
import {
  isLiveContentScreen,
  isLiveFinishedScreen,
  isLiveQuestionScreen,
  isLiveRankingScreen,
  isLiveSignaturePresenterScreen,
  isLiveSignatureUserScreen,
  isWaiting,
} from './liveStatus';

type Live = { readonly liveSession: Maybe<LessonSession>; readonly lesson: Maybe<Lesson> };

/** Nothing is left but to quit. */
export function isLiveFinalScreen({ liveSession, lesson }: Live) {
  if (!liveSession || !lesson) return false;
  // The ranking of the last item ends an unsigned session. In a signed one it is not final,
  // because the signature screens can still follow.
  const isLastRanking = isLiveRankingScreen(liveSession) && isLiveLastContent(liveSession, lesson);
  return isLiveFinishedScreen(liveSession) || (isLastRanking && !isSessionWithSignature(liveSession));
}

export function isNextButtonActive(live: Live) {
  const { liveSession } = live;
  // A missing signature holds back the next step on the presenter's signature screen alone; the
  // screens before it can still be left.
  const awaitsSignature = isSessionWithSignature(liveSession) && !hasAnyPresenterSignature(liveSession);
  return isUnderWay(live) && !(awaitsSignature && isLiveSignaturePresenterScreen(liveSession));
}

export function isPrevButtonActive(live: Live) {
  const { liveSession, lesson } = live;
  // The first item has nothing before it, but its result and ranking can still go back to the
  // question itself.
  const opensItem = isLiveQuestionScreen(liveSession) || isLiveContentScreen(liveSession);
  return isUnderWay(live) && !(opensItem && isLiveFirstContent(liveSession, lesson));
}

const isUnderWay = (live: Live) => Boolean(live.lesson) && !isWaiting(live.liveSession) && !isLiveFinalScreen(live);

export type RemoteCard =
  | { readonly type: 'question'; readonly data: LiveItem['question'] }
  | { readonly type: 'contentPage'; readonly data: LiveItem['contentPage'] }
  | { readonly type: 'user-signature' | 'presenter-signature'; readonly data?: undefined };
export type RemoteCardType = RemoteCard['type'];

/** The same list for as long as the sequence is, however often the session's results change. */
export const buildRemoteCards = (session: LessonSession, sequence: readonly LiveItem[]) =>
  toCards(sequence, isSessionWithSignature(session));

/**
 * The signature cards must stay last and in this order, since getRemoteCardIndex finds them by
 * counting from the end.
 */
const toCards = memo((sequence: readonly LiveItem[], isSigned: boolean): readonly RemoteCard[] => [
  ...sequence.map(
    ({ contentPageId, contentPage, question }): RemoteCard =>
      contentPageId ? { type: 'contentPage', data: contentPage } : { type: 'question', data: question },
  ),
  ...(isSigned ? ([{ type: 'user-signature' }, { type: 'presenter-signature' }] as const) : []),
]);

/** -1 while no card is current. */
export function getRemoteCardIndex(session: LessonSession, lesson: Lesson) {
  const count = buildRemoteCards(session, getLiveSequence(session, lesson)).length;
  // Signature screens keep the ids of the last item, so a lookup by id would find that item's
  // card. With five items there are seven cards, and the signatures are 5 and 6.
  if (isLiveSignatureUserScreen(session)) return count - 2;
  if (isLiveSignaturePresenterScreen(session)) return count - 1;
  return getContentDataIndex({ session, lesson });
}
