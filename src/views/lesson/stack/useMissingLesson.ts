import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { isLoadingAnyLessons } from '#/models/lessons/selectors';
import { replace } from '#/navigation/navigationService';
import { fetchLesson, fetchLessonChapters } from '#/services/lessons/actions';
import { fireAndForget, ignoreFailure } from '#/services/request/fireAndForget';
import { untilAnswered } from '#/services/request/untilAnswered';
import { useAppDispatch, useAppSelector, useAppStore } from '#/store/hooks';
import { useLessonScreenProps } from '../useLessonScreenProps';

/**
 * Fetches what the store lacks of the open lesson, as after a reload in a browser. A lesson that is not to be had
 * gives way to its start page, which says why. A live session waits for its lesson: the start page knows of none. Gives
 * what asks again at once.
 */
export function useMissingLesson() {
  const { lessonId, liveSessionId, lesson } = useLessonScreenProps();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isFocused = useIsFocused();
  const [attempt, setAttempt] = useState(0);
  const isKnown = lesson !== undefined;
  const isOnItsWay = useAppSelector(isLoadingAnyLessons) && !isKnown;

  useEffect(() => {
    if (!lessonId || !isFocused || isOnItsWay) return;
    if (isKnown) {
      const fetch = fireAndForget(dispatch(fetchLessonChapters(lessonId)).pipe(untilAnswered()));
      return () => fetch.unsubscribe();
    }

    const explainIfStillMissing = () => {
      if (!getLessonFromId(store.getState(), lessonId, liveSessionId)) replace('LessonStart', { lessonId });
    };
    const request = dispatch(fetchLesson(lessonId));
    const fetch = (liveSessionId ? request.pipe(untilAnswered()) : request)
      .pipe(ignoreFailure())
      .subscribe({ complete: explainIfStillMissing });
    return () => fetch.unsubscribe();
  }, [dispatch, store, lessonId, liveSessionId, isKnown, isOnItsWay, isFocused, attempt]);

  return () => setAttempt(attempt + 1);
}
