import { useEffect } from 'react';
import { getNextChallengeLesson } from '#/models/challenge/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { doesLessonHaveChapters } from '#/models/lessons/lessonChapters';
import { withStoredChapters } from '#/models/lessons/mergedLessons';
import { lessonDisplayed } from '#/services/app-context/actions';
import { fetchLessonChapters } from '#/services/lessons/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { untilAnswered } from '#/services/request/untilAnswered';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

/**
 * What a timed challenge plays next. Its chapters are fetched already, so that no time of the challenge goes there;
 * until they are there it can't begin.
 */
export function useNextChallengeLesson(after?: Lesson) {
  const dispatch = useAppDispatch();
  const next = useAppSelector((state) => getNextChallengeLesson(state, after));
  const isAwaited = useAppSelector((state) => next && !doesLessonHaveChapters(withStoredChapters(state, next)));
  const nextId = next?._id;
  useEffect(() => {
    if (!nextId) return;
    dispatch(lessonDisplayed(nextId));
    const fetch = fireAndForget(dispatch(fetchLessonChapters(nextId)).pipe(untilAnswered()));
    return () => fetch.unsubscribe();
  }, [dispatch, nextId]);
  return { next, isAwaited };
}
