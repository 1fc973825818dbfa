import { useEffect, useState } from 'react';
import type { Design } from '#/models/design/design';
import { lessonFromSession } from '#/models/lessons/mergedLessons';
import { isCurrentUserPresenterOnSession } from '#/models/sessions/participation';
import { selectSession } from '#/models/sessions/selectors';
import type { Id } from '#/models/types';
import { getUserId } from '#/models/user/selectors';
import { goToHome } from '#/navigation/actions/drawer';
import { learnerSocket, stayInLearnerRoom, stayInPresenterRoom } from '#/services/lesson-sessions/rooms';
import { connectAnew } from '#/services/sockets/sockets';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useSearch } from './useSearch';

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

/** Keeps the user in the room. Gives what to tell them while it is out of reach, or the session is not `isOpen` yet. */
export function useLearnerRoom(sessionId: Id, { isWanted = true, isOpen = true } = {}) {
  const dispatch = useAppDispatch();
  const [isConnected, setIsConnected] = useState(false);
  useEffect(
    () => (isWanted ? dispatch(stayInLearnerRoom(sessionId, setIsConnected)) : undefined),
    [dispatch, sessionId, isWanted],
  );
  return useSearch(!isWanted || (isConnected && isOpen), () => connectAnew(dispatch(learnerSocket())));
}

/** Tells whether the presenter's connection stands. */
export function usePresenterRoom(sessionId: Id) {
  const dispatch = useAppDispatch();
  const [isConnected, setIsConnected] = useState(false);
  useEffect(() => dispatch(stayInPresenterRoom(sessionId, setIsConnected)), [dispatch, sessionId]);
  return isConnected;
}
