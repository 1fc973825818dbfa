import { useState } from 'react';
import type { Id } from '#/models/types';
import { memberSocket } from '#/services/lesson-sessions/rooms';
import { connectAnew } from '#/services/sockets/sockets';
import { useAppDispatch } from '#/store/hooks';
import { useSearch } from '../useSearch';
import { usePresenterRoom } from '../useSession';

/** A connection can only be lost once it was there. Until then there is no more than a search to tell of. */
export function useRemoteConnection(sessionId: Id) {
  const dispatch = useAppDispatch();
  const socketConnected = usePresenterRoom(sessionId);
  const [wasConnected, setWasConnected] = useState(socketConnected);
  if (socketConnected && !wasConnected) setWasConnected(true);
  const search = useSearch(wasConnected, () => connectAnew(dispatch(memberSocket())));
  return { socketConnected, isLost: wasConnected && !socketConnected, search };
}
