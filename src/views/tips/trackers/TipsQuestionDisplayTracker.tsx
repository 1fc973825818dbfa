import { useEffect, useEffectEvent } from 'react';
import type { Id } from '#/models/types';
import { displayTipsQuestion } from '#/services/tips/viewings/actions';
import { useAppDispatch } from '#/store/hooks';

type Props = { tipId: Id; questionId: Id };

/** Records in the tip's viewing that its question has been shown. Its props are read once. */
export function TipsQuestionDisplayTracker({ tipId, questionId }: Props) {
  const dispatch = useAppDispatch();
  const markAsShown = useEffectEvent(() => dispatch(displayTipsQuestion(tipId, questionId)));

  useEffect(() => {
    markAsShown();
  }, []);

  return null;
}
