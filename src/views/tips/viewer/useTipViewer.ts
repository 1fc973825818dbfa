import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { getVideoAutoplaySetting } from '#/models/app-context/memberOptions';
import { areProfilePagesEnabled } from '#/models/design/selectors';
import type { AnswerResult } from '#/models/quizz/answer';
import { getTipsUserMetrics } from '#/models/tips/moods/moodSelectors';
import type { Tip } from '#/models/tips/tip';
import { getTipQuestion } from '#/models/tips/tipContent';
import { getTipNotionLectureTime } from '#/models/tips/tipDisplay';
import {
  getActiveTips,
  getInitialIndexForTip,
  getTipPageCount,
  isTipComplete,
  TIP_PAGES,
  tipsHasFirstQuestionBeenAnswered,
} from '#/models/tips/viewings/viewingSelectors';
import type { Id } from '#/models/types';
import { goBack } from '#/navigation/navigationService';
import { answerTipsQuestion, finishTips, startTips } from '#/services/tips/viewings/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { useTipActions } from '../metrics/useTipActions';

/** What both layouts of the viewer are given. */
export type TipViewer = ReturnType<typeof useTipViewer>;

/** Starts the viewing, and keeps the page at which the learner is. */
export function useTipViewer(tip: Tip, tipId: Id) {
  const dispatch = useAppDispatch();
  const tipsActive = useAppSelector((state) => getActiveTips(state, tipId));
  const initialIndex = useAppSelector((state) => getInitialIndexForTip(state, tipId));
  const [wantedIndex, setWantedIndex] = useState<number>(initialIndex);
  const question = getTipQuestion(tip);
  const endIndex = getTipPageCount(tip) - 1;
  // The author may have removed the question since the learner answered it.
  const pageIndex = Math.min(wantedIndex, endIndex);

  useEffect(() => dispatch(startTips(tipId)), [tipId, dispatch]);

  const complete = () => {
    if (!isTipComplete(tipsActive)) dispatch(finishTips(tipId));
  };
  const awaitsAnswer = Boolean(question) && !tipsHasFirstQuestionBeenAnswered(tipsActive);
  const changePage = (index: number) => {
    if (index === endIndex) {
      if (awaitsAnswer) return;
      complete();
    }
    setWantedIndex(index);
  };
  const onNext = () => changePage(pageIndex + 1);
  const isOnContent = pageIndex === TIP_PAGES.CONTENT;

  return {
    tip,
    question,
    tipsActive,
    pageIndex,
    endIndex,
    /** Until the question is answered, the last page can't be reached. */
    awaitsAnswer,
    changePage,
    onNext,
    design: useDesign(),
    tipsUserMetrics: useAppSelector((state) => getTipsUserMetrics(state, tipId)),
    isAutoplayEnabled: useAppSelector(getVideoAutoplaySetting),
    canShowUserProfilePages: useAppSelector(areProfilePagesEnabled),
    onClose: () => goBack(),
    onTerminatePress() {
      // A tip that reopened on its end page has not been turned to it.
      complete();
      goBack();
    },
    onValidateQuestionAnswer: (questionId: Id, results: readonly AnswerResult[]) =>
      dispatch(answerTipsQuestion(tipId, questionId, results)),
    ...useTipActions(tip),
    ...useNextAfterVideo({ seconds: getTipNotionLectureTime(tip), isOnContent, onNext }),
  };
}

type AfterVideo = { seconds: number; isOnContent: boolean; onNext: () => void };

/** Leaves time to read the text under a video that has ended, then goes on. A replay, or leaving, calls that off. */
function useNextAfterVideo({ seconds, isOnContent, onNext }: AfterVideo) {
  const isShown = useIsFocused() && isOnContent;
  const [hasEnded, setHasEnded] = useState(false);
  if (hasEnded && !isShown) setHasEnded(false);
  const goOn = useEffectEvent(onNext);

  useEffect(() => {
    if (!hasEnded) return;
    const timer = setTimeout(() => goOn(), seconds * 1000);
    return () => clearTimeout(timer);
  }, [hasEnded, seconds]);

  return {
    onVideoEnd(info?: { readonly stopPressed?: boolean }) {
      if (!info?.stopPressed) setHasEnded(true);
    },
    onVideoPlay: () => setHasEnded(false),
  };
}
