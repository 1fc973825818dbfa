import { useEffect, useState } from 'react';
import { getNextChallengeLesson } from '#/models/challenge/selectors';
import { EMPTY_LIST } from '#/models/helpers/collections';
import type { Lesson } from '#/models/lessons/lesson';
import { doesLessonHaveChapters } from '#/models/lessons/lessonChapters';
import { withStoredChapters } from '#/models/lessons/mergedLessons';
import type { Id } from '#/models/types';
import { lessonDisplayed } from '#/services/app-context/actions';
import { fetchLessonChapters } from '#/services/lessons/actions';
import { reportUnlessRequest } from '#/services/request/fireAndForget';
import { untilAnswered } from '#/services/request/untilAnswered';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

/**
 * What a timed challenge plays next. Its chapters are fetched already, so that no time of the challenge goes there;
 * until they are there it can't begin. One whose chapters the server refuses is passed over.
 */
export function useNextChallengeLesson(after?: Lesson) {
  const dispatch = useAppDispatch();
  const [refused, setRefused] = useState<readonly Id[]>(EMPTY_LIST);
  const next = useAppSelector((state) => getNextChallengeLesson(state, after, refused));
  const isAwaited = useAppSelector((state) => next && !doesLessonHaveChapters(withStoredChapters(state, next)));
  const nextId = next?._id;
  useEffect(() => {
    if (!nextId) return;
    dispatch(lessonDisplayed(nextId));
    const fetch = dispatch(fetchLessonChapters(nextId))
      .pipe(untilAnswered())
      .subscribe({
        error(error) {
          reportUnlessRequest(error);
          setRefused((ids) => [...ids, nextId]);
        },
      });
    return () => fetch.unsubscribe();
  }, [dispatch, nextId]);
  /** Given when there is none because the server has refused them. */
  const retry = !next && refused.length > 0 ? () => setRefused(EMPTY_LIST) : undefined;
  return { next, isAwaited, retry };
}
