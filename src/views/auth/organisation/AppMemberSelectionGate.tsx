import { type ReactNode, useEffect } from 'react';
import { mustPickParentMember } from '#/models/app-context/selectors';
import { PORTALS } from '#/models/portals/portals';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

/** Holds its children back, and asks for the picker, while the learner has yet to choose an organisation. */
export function AppMemberSelectionGate({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const mustPick = useAppSelector(mustPickParentMember);

  useEffect(() => {
    if (!mustPick) return;
    const onClose = () => dispatch(hidePortal(PORTALS.APP_MEMBER_SELECTION));
    dispatch(showPortal(PORTALS.APP_MEMBER_SELECTION, { onClose }));
    return onClose;
  }, [dispatch, mustPick]);

  return mustPick ? null : children;
}
