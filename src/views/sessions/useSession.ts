import { useEffect, useState } from 'react';
import { translate } from '#/i18n/translate';
import type { Design } from '#/models/design/design';
import { lessonFromSession } from '#/models/lessons/mergedLessons';
import { isCurrentUserPresenterOnSession } from '#/models/sessions/participation';
import { selectSession } from '#/models/sessions/selectors';
import type { Id } from '#/models/types';
import { getUserId } from '#/models/user/selectors';
import { goToHome } from '#/navigation/actions/drawer';
import { goBack } from '#/navigation/navigationService';
import { captureException } from '#/platform/reporting/crashReports';
import { stayInLearnerRoom, stayInPresenterRoom } from '#/services/lesson-sessions/rooms';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

/** The session that a lesson was opened for. Opened for one that the store lacks, the lesson gives way to the home. */
export function useSession(sessionId: Id) {
  const dispatch = useAppDispatch();
  const session = useAppSelector((state) => selectSession(state, sessionId));
  const lesson = useAppSelector((state) => lessonFromSession(state, session));
  const currentUserId = useAppSelector(getUserId);

  const [wasMissing] = useState(!session || !lesson);
  useEffect(() => {
    if (wasMissing) dispatch(goToHome());
  }, [dispatch, wasMissing]);

  if (!session || !lesson || wasMissing) return undefined;
  const record = lesson.lessonActive;
  return {
    liveSession: session,
    lesson,
    lessonActive: record?._lessonSessionId === sessionId ? record : undefined,
    currentUserId,
    isPresenter: isCurrentUserPresenterOnSession(session, currentUserId),
  };
}

/** What the screens of an open session are given. A presenter has no `lessonActive`. */
export type SessionProps = NonNullable<ReturnType<typeof useSession>>;

export type SessionScreenProps<Name extends keyof SessionProps> = Pick<SessionProps, Name> & { design: Design };

/** Whoever cannot reach the room at all is told, and taken back. */
export function useLearnerRoom(sessionId: Id, isWanted = true) {
  const dispatch = useAppDispatch();
  useEffect(
    () => (isWanted ? dispatch(stayInLearnerRoom(sessionId, leaveUnreachableRoom)) : undefined),
    [dispatch, sessionId, isWanted],
  );
}

/** Tells whether the presenter's connection stands. */
export function usePresenterRoom(sessionId: Id) {
  const dispatch = useAppDispatch();
  const [isConnected, setIsConnected] = useState(false);
  useEffect(() => dispatch(stayInPresenterRoom(sessionId, setIsConnected)), [dispatch, sessionId]);
  return isConnected;
}

function leaveUnreachableRoom(error: Error) {
  toast({ type: TOAST_TYPE.WARNING, text: translate('global-user:live.connectionError') });
  captureException(error);
  goBack();
}
