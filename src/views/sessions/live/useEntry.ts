import { useEffect, useEffectEvent, useState } from 'react';
import { ignoreElements, merge, type Observable, timer } from 'rxjs';
import { translate } from '#/i18n/translate';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { takesPartInSession } from '#/models/sessions/participation';
import { getUserId } from '#/models/user/selectors';
import { goBack } from '#/navigation/navigationService';
import { autoRegisterToSessionIfNeededAndPossible } from '#/services/lesson-sessions/actions';
import { bindProgressToSession } from '#/services/lesson-sessions/participationActions';
import { isRequestError } from '#/services/request/send';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

/** A loader that is gone at once looks like a fault. */
const LEAST_LOADER_MS = 625;

const EXPLAINED_STATUSES = [403, 404, 410] as const;

/** Registers a learner where that is needed, and gives them an attempt. One who is refused is told why, and taken back. */
export function useEntry(session: LessonSession, isPresenter: boolean) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getUserId);
  const [hasEntered, setHasEntered] = useState(isPresenter);

  const enter = useEffectEvent(() => {
    const registration = dispatch(autoRegisterToSessionIfNeededAndPossible(session));
    const wait: Observable<unknown> = takesPartInSession(session, userId)
      ? registration
      : merge(registration, timer(LEAST_LOADER_MS));
    return wait.pipe(ignoreElements()).subscribe({
      error: turnAway,
      complete: () => {
        dispatch(bindProgressToSession(session));
        setHasEntered(true);
      },
    });
  });
  useEffect(() => {
    const entry = enter();
    return () => entry.unsubscribe();
  }, []);

  return hasEntered;
}

export function turnAway(error: unknown) {
  const status = EXPLAINED_STATUSES.find((known) => isRequestError(error) && error.status === known);
  defaultErrorToast({ text: status && translate(`global-user:lessonsSessions.error.error${status}`) });
  goBack();
}
