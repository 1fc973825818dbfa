import { useEffect, useEffectEvent } from 'react';
import { getLastTimeUserWasActive, INACTIVITY_DURATION, isUserActive } from '#/models/app-context/selectors';
import { getNeedIdentityCheckDuration, getNeedLoginDuration, isSharedDevice } from '#/models/app-context/sharedDevice';
import { toggleIdentityCheckModal, toggleNeedLoginModal } from '#/services/app-context/actions';
import { useAppDispatch, useAppSelector, useAppStore } from '#/store/hooks';
import { useAppState } from './useAppState';

export function IdentityCheckTimer() {
  const dispatch = useAppDispatch();
  useAwayTimer(useAppSelector(getNeedIdentityCheckDuration), () => dispatch(toggleIdentityCheckModal(true)));
  return null;
}

export function NeedLoginTimer() {
  const dispatch = useAppDispatch();
  useAwayTimer(useAppSelector(getNeedLoginDuration), () => dispatch(toggleNeedLoginModal(true)));
  return null;
}

/** Calls back once a shared device has been left for `duration`: untouched in front, in the background, or closed. */
function useAwayTimer(duration: number, onDue: () => void) {
  const { getState } = useAppStore();
  const isShared = useAppSelector(isSharedDevice);
  const isActive = useAppSelector(isUserActive);

  // The system holds timers back in the background, so the stored time decides.
  const checkAway = () => {
    const leftAt = getLastTimeUserWasActive(getState());
    if (isShared && leftAt && Date.now() - leftAt >= duration) onDue();
  };
  useAppState({ onForeground: checkAway });

  const onStart = useEffectEvent(checkAway);
  useEffect(() => onStart(), []);

  const onTimeout = useEffectEvent(onDue);
  useEffect(() => {
    if (!isShared || isActive) return;
    // Turning inactive has taken a part of the time already. Beyond 32 bits, a timeout would fire at once.
    const timeout = setTimeout(() => onTimeout(), Math.min(duration - INACTIVITY_DURATION, 2 ** 31 - 1));
    return () => clearTimeout(timeout);
  }, [isShared, isActive, duration]);
}
