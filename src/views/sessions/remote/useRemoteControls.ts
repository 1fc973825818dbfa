import { useEffect, useState } from 'react';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getLiveSequence } from '#/models/sessions/live/liveSequence';
import { isPaused, isWaiting } from '#/models/sessions/live/liveStatus';
import { nextStep, pauseLive, playLive, prevStep, startLive } from '#/services/lesson-sessions/presenterActions';
import { useAppDispatch } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import type { SessionScreenProps } from '../useSession';

export type RemoteProps = SessionScreenProps<'liveSession' | 'lesson'> &
  ReturnType<typeof useRemoteControls> & { socketConnected: boolean };

/** After that long an answer counts as lost, and the button works again. */
const ANSWER_LIMIT_MS = 5000;

type Button = 'previous' | 'next' | 'play';

/**
 * A pressed button waits for the next status, and the others do nothing meanwhile: worked out from the status of before,
 * a second step would repeat the first, or take it back.
 */
export function useRemoteControls(session: LessonSession, lesson: Lesson) {
  const dispatch = useAppDispatch();
  const { statusData } = session;
  const statusKey = statusData ? `${statusData.updateTime}-${statusData._currentQuestionId}` : 'waiting';
  const [pressed, setPressed] = useState<{ button: Button; statusKey: string }>();
  const awaited = pressed?.statusKey === statusKey ? pressed.button : undefined;

  useEffect(() => {
    if (!pressed) return;
    const timer = setTimeout(() => setPressed(undefined), ANSWER_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [pressed]);

  const press = (button: Button, action: Thunk) => {
    if (awaited) return;
    setPressed({ button, statusKey });
    dispatch(action);
  };

  return {
    prevLoading: awaited === 'previous',
    nextLoading: awaited === 'next',
    playLoading: awaited === 'play',
    onPrev: () => press('previous', prevStep(lesson, session)),
    onNext: () => press('next', nextStep(lesson, session)),
    onPlayPause: () => {
      if (getLiveSequence(session, lesson).length === 0) return;
      if (isWaiting(session)) press('play', startLive(lesson, session));
      else press('play', isPaused(session) ? playLive(session) : pauseLive(session));
    },
  };
}
