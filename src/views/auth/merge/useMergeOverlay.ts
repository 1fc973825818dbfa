import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import { updateMergeAccountSeenData } from '#/services/user/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';

/** Closing marks the merge as seen, on the device at once, which is what removes the overlay. */
export function useMergeOverlay() {
  const dispatch = useAppDispatch();
  const ownerMemberId = useAppSelector(getCurrentOwnerMemberId);
  const transition = useModalTransition(RISING_CARD);
  const markSeen = () =>
    dispatch(updateMergeAccountSeenData({ seen: true, ownerMemberId })).subscribe({ error: console.warn });
  return { transition, close: () => transition.close(markSeen) };
}
