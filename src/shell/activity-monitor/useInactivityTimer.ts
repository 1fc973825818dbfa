/*
 * Combines one timeout with the store's flags to decide when the user counts as inactive. Touches,
 * keyboard events and changes of the flags all lead to `restart`, which replaces the pending
 * timeout.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard } from 'react-native';
import { INACTIVITY_DURATION, isUserActive, isUsingMedia } from '#/models/app-context/selectors';
import { logDataBeforeAppGoesToInactiveState, setTrackersAfterAppIsActive } from '#/services/analytics/trackers';
import { changeUserActiveState } from '#/services/app-context/actions';
import { useAppSelector, useAppStore } from '#/store/hooks';

/**
 * Keeps the user-active flag: false after half a minute without a sign of life, but never while media play.
 * Returns what a touch or a mouse move must call.
 */
export function useInactivityTimer(): () => void {
  const { dispatch, getState } = useAppStore();
  const usingMedia = useAppSelector(isUsingMedia);
  const isActive = useAppSelector(isUserActive);
  const timeout = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Clearing first keeps at most one timeout pending. During play none is started; the effect on
  // `usingMedia` starts one when play ends.
  function restart() {
    clearTimeout(timeout.current);
    if (isUsingMedia(getState())) return;
    timeout.current = setTimeout(() => {
      // Asks the store again, since media may have started after the timeout was set.
      if (isUsingMedia(getState())) return;
      dispatch(changeUserActiveState(false));
      dispatch(logDataBeforeAppGoesToInactiveState());
    }, INACTIVITY_DURATION);
  }

  // Restarts the countdown on every call, but dispatches only when the user was inactive, so a
  // stream of moves does not flood the store.
  function markActive() {
    restart();
    if (isUserActive(getState())) return;
    dispatch(changeUserActiveState(true));
    dispatch(setTrackersAfterAppIsActive());
  }

  // Effect events see the latest render's functions, so the effects below need not list them as
  // dependencies.
  const onFlagChange = useEffectEvent(restart);
  const onKeyboard = useEffectEvent(markActive);

  useEffect(() => {
    if (usingMedia) clearTimeout(timeout.current);
    else onFlagChange();
  }, [usingMedia]);

  // Covers a flag that was set elsewhere: it too must run out.
  useEffect(() => {
    if (isActive) onFlagChange();
  }, [isActive]);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => onKeyboard());
    const hidden = Keyboard.addListener('keyboardDidHide', () => onKeyboard());
    return () => {
      shown.remove();
      hidden.remove();
      clearTimeout(timeout.current);
    };
  }, []);

  // Touches are ignored during play, whereas the keyboard listeners call `markActive` without this
  // check.
  return () => {
    if (!isUsingMedia(getState())) markActive();
  };
}
