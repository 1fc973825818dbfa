import { useEffect, useEffectEvent } from 'react';
import { isBattle } from '#/models/lessons/lessonFields';
import type { Id } from '#/models/types';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { drawMissingQuestions } from '#/services/active-lessons/progressActions';
import { lessonDisplayed } from '#/services/app-context/actions';
import { fetchRankingOnCapsule } from '#/services/lessons/actions';
import { downloadLessonMedias } from '#/services/offline/actions';
import { fetchUserProfileCategoryProgression } from '#/services/profiles/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch } from '#/store/hooks';
import { useLessonScreenProps } from '../useLessonScreenProps';

/** Gathers, once, what the lesson will need up to its finish page, should the network go on the way. */
export function useLessonOpening() {
  const { lessonId, lesson, lessonActive, liveSessionId } = useLessonScreenProps();
  const dispatch = useAppDispatch();

  const open = useEffectEvent((id: Id) => {
    dispatch(lessonDisplayed(id));
    if (!isBattle(lesson)) {
      fireAndForget(dispatch(fetchRankingOnCapsule(id)));
      fireAndForget(dispatch(fetchUserProfileCategoryProgression({ profileId: 'me' })));
    }
    return runAfterInteractionsWithDelay(() => dispatch(downloadLessonMedias(id)));
  });

  // After a reload the lesson arrives later than its id.
  const knownId = lesson && lessonId;
  useEffect(() => (knownId ? open(knownId) : undefined), [knownId]);

  // A live session asks everybody every question.
  const isPlayedAlone = !liveSessionId;
  useEffect(() => {
    if (isPlayedAlone && lesson && lessonActive) dispatch(drawMissingQuestions(lesson, lessonActive));
  }, [dispatch, isPlayedAlone, lesson, lessonActive]);
}
