import { useEffect, useState } from 'react';
import { retry } from 'rxjs';
import type { Lesson } from '#/models/lessons/lesson';
import { doesLessonHaveChapters } from '#/models/lessons/lessonChapters';
import { getLiveSequence } from '#/models/sessions/live/liveSequence';
import { selectLiveSession, selectSession } from '#/models/sessions/selectors';
import type { Id } from '#/models/types';
import { fetchLessonChapters } from '#/services/lessons/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { LiveSessionContainer as SessionWithoutPlay } from './attendance/LiveSessionContainer';
import { LiveLoader } from './live/LiveLoader';
import { LiveSessionContainer as LivePlayer } from './live/LiveSessionContainer';
import { useSearch } from './useSearch';

const RETRY_DELAY_MS = 2000;

/** Chooses between the live player and the screens of a session that has nothing to play. */
export function LessonSessionContainer({ lesson, liveSessionId }: { lesson: Lesson; liveSessionId: Id }) {
  const isLive = useAppSelector((state) => selectLiveSession(state, liveSessionId) !== undefined);
  const hasItems = useAppSelector((state) => getLiveSequence(selectSession(state, liveSessionId), lesson).length > 0);
  const { areAwaited, search } = useAwaitedChapters(lesson._id, isLive && !doesLessonHaveChapters(lesson));

  if (areAwaited) return <LiveLoader search={search} />;
  const Container = isLive && hasItems ? LivePlayer : SessionWithoutPlay;
  return <Container key={liveSessionId} liveSessionId={liveSessionId} />;
}

/** Only the server's answer tells a lesson without chapters from one whose chapters have not been read yet. */
function useAwaitedChapters(lessonId: Id, areMissing: boolean) {
  const dispatch = useAppDispatch();
  const [answeredId, setAnsweredId] = useState<Id>();
  const [attempt, setAttempt] = useState(0);
  const areAwaited = areMissing && answeredId !== lessonId;
  const search = useSearch(!areAwaited, () => setAttempt(attempt + 1));

  useEffect(() => {
    if (!areMissing) return;
    const fetch = dispatch(fetchLessonChapters(lessonId))
      .pipe(retry({ delay: RETRY_DELAY_MS }))
      .subscribe({ complete: () => setAnsweredId(lessonId) });
    return () => fetch.unsubscribe();
  }, [dispatch, lessonId, areMissing, attempt]);

  return { areAwaited, search };
}
