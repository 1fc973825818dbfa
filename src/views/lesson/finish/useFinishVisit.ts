import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { IntegrationTypes } from '#/models/launch/integrationTypes';
import { getIntegrationType } from '#/models/launch/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Id } from '#/models/types';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { finishLessonAndUpdateOfflineFiles } from '#/services/active-lessons/finishActions';
import { fetchLessonRecommandations } from '#/services/lessons/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

const ASKS_FOR_NO_RECOMMANDATIONS: IntegrationTypes = [
  'preview',
  'preview-standalone',
  'sco-lesson',
  'sco-lesson-standalone',
  'web-capsule-locked',
  'web-track-locked',
  'sco-track',
];

/**
 * Finishes the attempt when the learner arrives, and gives nothing until then.
 * In a challenge the screen stays mounted while the next lesson opens: that one is finished only by a new arrival.
 */
export function useFinishVisit(lesson: Lesson | undefined, lessonActive: LessonActive | undefined) {
  const dispatch = useAppDispatch();
  const integrationType = useAppSelector(getIntegrationType);
  const isFocused = useIsFocused();
  const [visit, setVisit] = useState<{ lessonId: Id; clientId?: string; isFinishing: boolean }>();

  const arrive = useEffectEvent(() => {
    const clientId = lessonActive?.clientId;
    if (!lesson || (visit?.lessonId === lesson._id && visit.clientId === clientId)) return;
    if (!ASKS_FOR_NO_RECOMMANDATIONS.includes(integrationType)) {
      // They stand on a page of their own, which can wait until this one is drawn.
      runAfterInteractionsWithDelay(() => fireAndForget(dispatch(fetchLessonRecommandations(lesson._id))));
    }
    dispatch(finishLessonAndUpdateOfflineFiles({ lesson, lessonActive }));
    setVisit({ lessonId: lesson._id, clientId, isFinishing: lessonActive?.achieved !== 100 });
  });
  useLayoutEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);

  return visit && lesson && visit.lessonId === lesson._id ? visit : undefined;
}
