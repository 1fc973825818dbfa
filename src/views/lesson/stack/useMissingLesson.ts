import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { isLoadingAnyLessons } from '#/models/lessons/selectors';
import { replace } from '#/navigation/navigationService';
import { fetchLesson, fetchLessonChapters } from '#/services/lessons/actions';
import { fireAndForget, ignoreFailure } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector, useAppStore } from '#/store/hooks';
import { useLessonScreenProps } from '../useLessonScreenProps';

/**
 * Fetches what the store lacks of the open lesson, as after a reload in a browser. A lesson that is not to be had
 * gives way to its start page, which says why.
 */
export function useMissingLesson() {
  const { lessonId, liveSessionId, lesson } = useLessonScreenProps();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isFocused = useIsFocused();
  const isKnown = lesson !== undefined;
  const isOnItsWay = useAppSelector(isLoadingAnyLessons) && !isKnown;

  useEffect(() => {
    if (!lessonId || !isFocused || isOnItsWay) return;
    if (isKnown) return void fireAndForget(dispatch(fetchLessonChapters(lessonId)));

    const explainIfStillMissing = () => {
      if (!getLessonFromId(store.getState(), lessonId, liveSessionId)) replace('LessonStart', { lessonId });
    };
    const fetch = dispatch(fetchLesson(lessonId)).pipe(ignoreFailure()).subscribe({ complete: explainIfStillMissing });
    return () => fetch.unsubscribe();
  }, [dispatch, store, lessonId, liveSessionId, isKnown, isOnItsWay, isFocused]);
}
