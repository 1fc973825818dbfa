import { useEffect, useState } from 'react';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { isPaused, isWaiting } from '#/models/sessions/live/liveStatus';
import { nextStep, pauseLive, playLive, prevStep, startLive } from '#/services/lesson-sessions/presenterActions';
import { useAppDispatch } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import type { SessionScreenProps } from '../useSession';

export type RemoteProps = SessionScreenProps<'liveSession' | 'lesson'> &
  ReturnType<typeof useRemoteControls> & { socketConnected: boolean };

/** After that long an answer counts as lost, and the button works again. */
const ANSWER_LIMIT_MS = 5000;

/** A pressed button waits for the next status: pressed again before that, it would send the same step twice. */
export function useRemoteControls(session: LessonSession, lesson: Lesson) {
  const [prevLoading, sendPrev] = useAwaitedStatus(session);
  const [nextLoading, sendNext] = useAwaitedStatus(session);
  const [playLoading, sendPlay] = useAwaitedStatus(session);

  return {
    prevLoading,
    nextLoading,
    playLoading,
    onPrev: () => sendPrev(prevStep(lesson, session)),
    onNext: () => sendNext(nextStep(lesson, session)),
    onPlayPause: () => {
      if (isWaiting(session)) sendPlay(startLive(lesson, session));
      else sendPlay(isPaused(session) ? playLive(session) : pauseLive(session));
    },
  };
}

function useAwaitedStatus({ statusData }: LessonSession) {
  const dispatch = useAppDispatch();
  const statusKey = statusData ? `${statusData.updateTime}-${statusData._currentQuestionId}` : 'waiting';
  const [pressedAt, setPressedAt] = useState<string>();
  const isLoading = pressedAt === statusKey;

  useEffect(() => {
    if (pressedAt === undefined) return;
    const timer = setTimeout(() => setPressedAt(undefined), ANSWER_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [pressedAt]);

  const send = (action: Thunk) => {
    if (isLoading) return;
    setPressedAt(statusKey);
    dispatch(action);
  };
  return [isLoading, send] as const;
}
