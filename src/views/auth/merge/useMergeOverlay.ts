import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import { getAccountMergeData } from '#/models/user/accountMerge';
import { updateMergeAccountSeenData } from '#/services/user/actions';
import { PUT_OFF_MERGE } from '#/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';

/**
 * Closing marks the merge as seen, on the device at once, which is what removes the overlay. One that has not begun is
 * put off.
 */
export function useMergeOverlay() {
  const dispatch = useAppDispatch();
  const ownerMemberId = useAppSelector(getCurrentOwnerMemberId);
  const transition = useModalTransition(RISING_CARD);
  const hasBegun = Boolean(useAppSelector(getAccountMergeData));
  const markSeen = () =>
    dispatch(updateMergeAccountSeenData({ seen: true, ownerMemberId })).subscribe({ error: console.warn });
  const putOff = () => dispatch({ type: PUT_OFF_MERGE });
  return { hasBegun, transition, close: () => transition.close(hasBegun ? markSeen : putOff) };
}
