/*
 * Shows the status of a room in place of its discussions, with a retry that joins the room again.
 * The status is read from the store by room, so the view follows each change of it without state
 * of its own.
 */
import type { ReactNode } from 'react';
import type { DiscussionRoom } from '#/models/discussions/rooms';
import { getRoomStatus } from '#/models/discussions/selectors';
import { joinDiscussion } from '#/services/discussions/socket';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { EmptyList } from '#/views/components/lists/EmptyList';

/** Stands where a room's discussions would. Its children say that there is truly nothing. */
export function EmptyRoom({ room, children }: { room: DiscussionRoom; children: ReactNode }) {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => getRoomStatus(state, room));
  return (
    <EmptyList status={status} onRetry={() => dispatch(joinDiscussion(room))}>
      {children}
    </EmptyList>
  );
}
