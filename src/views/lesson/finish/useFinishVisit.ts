import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { IntegrationTypes } from '#/models/launch/integrationTypes';
import { getIntegrationType } from '#/models/launch/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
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
  const [visit, setVisit] = useState<{ attempt: string; isFinishing: boolean }>();
  const attempt = `${lesson?._id}/${lessonActive?.clientId}`;

  const arrive = useEffectEvent(() => {
    if (!lesson || visit?.attempt === attempt) return;
    if (!ASKS_FOR_NO_RECOMMANDATIONS.includes(integrationType)) {
      fireAndForget(dispatch(fetchLessonRecommandations(lesson._id)));
    }
    dispatch(finishLessonAndUpdateOfflineFiles({ lesson, lessonActive }));
    setVisit({ attempt, isFinishing: lessonActive?.achieved !== 100 });
  });
  useLayoutEffect(() => {
    if (isFocused) arrive();
  }, [isFocused]);

  return visit?.attempt === attempt ? visit : undefined;
}
