import { useEffect, useEffectEvent, useState } from 'react';
import { ignoreElements, merge, type Observable, timer } from 'rxjs';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { isLiveFinishedScreen } from '#/models/sessions/live/liveStatus';
import { takesPartInSession } from '#/models/sessions/participation';
import { getUserId } from '#/models/user/selectors';
import { autoRegisterToSessionIfNeededAndPossible } from '#/services/lesson-sessions/actions';
import { bindProgressToSession } from '#/services/lesson-sessions/participationActions';
import { untilAnswered } from '#/services/request/untilAnswered';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { turnAway } from '../UnlessRefused';

/** A loader that is gone at once looks like a fault. */
const LEAST_LOADER_MS = 625;

/** Registers a learner where that is needed, and gives them an attempt. One who is refused is told why, and taken back. */
export function useEntry(session: LessonSession, isPresenter: boolean) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getUserId);
  const [hasEntered, setHasEntered] = useState(isPresenter);

  const begin = useEffectEvent(() => dispatch(bindProgressToSession(session)));
  const enter = useEffectEvent(() => {
    const registration = dispatch(autoRegisterToSessionIfNeededAndPossible(session)).pipe(untilAnswered());
    const wait: Observable<unknown> = takesPartInSession(session, userId)
      ? registration
      : merge(registration, timer(LEAST_LOADER_MS));
    return wait.pipe(ignoreElements()).subscribe({
      error: turnAway,
      complete: () => {
        begin();
        setHasEntered(true);
      },
    });
  });
  useEffect(() => {
    const entry = enter();
    return () => entry.unsubscribe();
  }, []);

  // The presenter may go back from the end, to learners who came after it.
  const isOver = isLiveFinishedScreen(session);
  useEffect(() => {
    if (hasEntered && !isOver) begin();
  }, [hasEntered, isOver]);

  return hasEntered;
}
