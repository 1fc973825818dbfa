import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { isAppActive } from '#/models/app-context/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getLiveSequence } from '#/models/sessions/live/liveSequence';
import { isLiveFinishedScreen, isPaused, isWaiting } from '#/models/sessions/live/liveStatus';
import { goToHome } from '#/navigation/actions/drawer';
import { nextStep, pauseLive, playLive, prevStep, startLive } from '#/services/lesson-sessions/presenterActions';
import { ANSWER_LIMIT_MS } from '#/services/sockets/sockets';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import type { SessionScreenProps } from '../useSession';

export type RemoteProps = SessionScreenProps<'liveSession' | 'lesson'> &
  ReturnType<typeof useRemoteControls> & { socketConnected: boolean };

/** That soon after a new status, a press was still meant for the one before: the second of two, or a fellow presenter's. */
const SETTLING_MS = 500;

type Button = 'previous' | 'next' | 'play' | 'end';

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

  // At once: a press that has waited for the drawing to end comes before the effects.
  const changedAt = useRef(0);
  useLayoutEffect(() => {
    changedAt.current = performance.now();
  }, [statusKey]);

  // An app that comes back asks for the session: the one shown until then may be long outdated. A press waits for it,
  // and comes to nothing if it was meant for another status.
  const isBack = useAppSelector(isAppActive);
  const outdated = useRef<{ session: LessonSession; since: number }>(undefined);
  const awaitSession = useEffectEvent(() => {
    outdated.current = { session, since: performance.now() };
  });
  const wasAway = useRef(false);
  useEffect(() => {
    if (isBack && wasAway.current) awaitSession();
    wasAway.current = !isBack;
  }, [isBack]);

  const held = useRef<Thunk>(undefined);
  const sendHeld = useEffectEvent(() => {
    if (awaited && held.current) dispatch(held.current);
    held.current = undefined;
  });
  useEffect(() => sendHeld(), [session]);

  const giveUp = useEffectEvent(() => {
    if (awaited === 'end') defaultErrorToast();
    held.current = undefined;
    setPressed(undefined);
  });
  useEffect(() => {
    if (!pressed) return;
    const timer = setTimeout(() => giveUp(), ANSWER_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [pressed]);

  // Only the server's answer says that the learners have been let go.
  const hasEnded = pressed?.button === 'end' && isLiveFinishedScreen(session);
  useEffect(() => {
    if (hasEnded) dispatch(goToHome());
  }, [dispatch, hasEnded]);

  const isOutdated = () =>
    outdated.current?.session === session && performance.now() - outdated.current.since < ANSWER_LIMIT_MS;

  const press = (button: Button, action: Thunk) => {
    if (awaited || performance.now() - changedAt.current < SETTLING_MS) return;
    setPressed({ button, statusKey });
    if (isOutdated()) held.current = action;
    else dispatch(action);
  };

  return {
    prevLoading: awaited === 'previous',
    nextLoading: awaited === 'next',
    playLoading: awaited === 'play',
    endLoading: awaited === 'end',
    onPrev: () => press('previous', prevStep(lesson, session)),
    onNext: () => press('next', nextStep(lesson, session)),
    onEnd: () => press('end', nextStep(lesson, session)),
    onPlayPause: () => {
      if (getLiveSequence(session, lesson).length === 0) return;
      if (isWaiting(session)) press('play', startLive(lesson, session));
      else press('play', isPaused(session) ? playLive(session) : pauseLive(session));
    },
  };
}
