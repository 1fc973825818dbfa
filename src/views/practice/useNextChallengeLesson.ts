import { useEffect } from 'react';
import { getNextChallengeLesson } from '#/models/challenge/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { lessonDisplayed } from '#/services/app-context/actions';
import { fetchLessonChapters } from '#/services/lessons/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

/** What a timed challenge plays next. Its chapters are fetched already, so that no time of the challenge goes there. */
export function useNextChallengeLesson(after?: Lesson) {
  const dispatch = useAppDispatch();
  const next = useAppSelector((state) => getNextChallengeLesson(state, after));
  const nextId = next?._id;
  useEffect(() => {
    if (!nextId) return;
    dispatch(lessonDisplayed(nextId));
    fireAndForget(dispatch(fetchLessonChapters(nextId)));
  }, [dispatch, nextId]);
  return next;
}
