import { useEffect, useState } from 'react';
import { type Observable, retry } from 'rxjs';
import type { Lesson } from '#/models/lessons/lesson';
import { doesLessonHaveChapters } from '#/models/lessons/lessonChapters';
import { getLiveSequence } from '#/models/sessions/live/liveSequence';
import { isRefusedEntry } from '#/models/sessions/participation';
import { selectLiveSession, selectSession } from '#/models/sessions/selectors';
import type { Id } from '#/models/types';
import { getUserId } from '#/models/user/selectors';
import { fetchLessonSessionsForLesson } from '#/services/lesson-sessions/actions';
import { fetchLessonChapters } from '#/services/lessons/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { RootState } from '#/store/types';
import { LiveSessionContainer as SessionWithoutPlay } from './attendance/LiveSessionContainer';
import { LiveLoader } from './live/LiveLoader';
import { LiveSessionContainer as LivePlayer } from './live/LiveSessionContainer';
import { useSearch } from './useSearch';

const RETRY_DELAY_MS = 2000;

/** Chooses between the live player and the screens of a session that has nothing to play. */
export function LessonSessionContainer({ lesson, liveSessionId }: { lesson: Lesson; liveSessionId: Id }) {
  const doubt = useAppSelector((state) => getDoubt(state, lesson, liveSessionId));
  const isLive = useAppSelector((state) => selectLiveSession(state, liveSessionId) !== undefined);
  const hasItems = useAppSelector((state) => getLiveSequence(selectSession(state, liveSessionId), lesson).length > 0);
  const { isAwaited, search } = useAnswerTo(doubt, lesson._id, liveSessionId);

  if (isAwaited) return <LiveLoader search={search} />;
  const Container = isLive && hasItems ? LivePlayer : SessionWithoutPlay;
  return <Container key={liveSessionId} liveSessionId={liveSessionId} />;
}

type Doubt = 'session' | 'chapters';

/**
 * What the store can't be believed about. A link may lead to a session before it has been read, a rejection may have
 * been taken back, and a lesson without chapters may only lack them here.
 */
function getDoubt(state: RootState, lesson: Lesson, sessionId: Id): Doubt | undefined {
  const session = selectSession(state, sessionId);
  if (!session || isRefusedEntry(session, getUserId(state))) return 'session';
  return session.hasLive && !doesLessonHaveChapters(lesson) ? 'chapters' : undefined;
}

/** Only the server's answer settles a doubt, and only this once: a learner may be rejected again. */
function useAnswerTo(doubt: Doubt | undefined, lessonId: Id, sessionId: Id) {
  const dispatch = useAppDispatch();
  const [answered, setAnswered] = useState<string>();
  const [attempt, setAttempt] = useState(0);
  const question = `${doubt} ${lessonId} ${sessionId}`;
  const isAwaited = doubt !== undefined && answered !== question;
  const search = useSearch(!isAwaited, () => setAttempt(attempt + 1));

  useEffect(() => {
    if (!doubt) return;
    const request: Observable<unknown> =
      doubt === 'session' ? dispatch(fetchLessonSessionsForLesson(lessonId)) : dispatch(fetchLessonChapters(lessonId));
    const fetch = request.pipe(retry({ delay: RETRY_DELAY_MS })).subscribe({ complete: () => setAnswered(question) });
    return () => {
      fetch.unsubscribe();
      setAnswered(undefined);
    };
  }, [dispatch, doubt, lessonId, question, attempt]);

  return { isAwaited, search };
}
