import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focus } from './focus';
import { makeMain } from './mainLandmark';

/**
 * For browsers, which leave the focus nowhere when a page is covered. The view takes it on coming to the front; when
 * the learner comes back to it, the control that they left it by does.
 */
export function useScreenFocus(isInFront: boolean) {
  const screen = useRef<View>(null);
  const lastFocused = useRef<EventTarget>(null);

  useEffect(() => {
    const view = screen.current;
    if (!isInFront || !(view instanceof HTMLElement)) return;

    const endWatch = makeMain(view);
    if (!view.contains(document.activeElement)) {
      const last = lastFocused.current;
      focus.moveTo(view);
      // A field would bring up a phone's keyboard.
      const isRestorable = last instanceof HTMLElement && !last.matches('input, textarea');
      if (isRestorable && document.activeElement === view) last.focus({ preventScroll: true });
    }

    const remember = ({ target }: FocusEvent) => {
      lastFocused.current = target;
    };
    view.addEventListener('focusin', remember);
    return () => {
      endWatch();
      view.removeEventListener('focusin', remember);
    };
  }, [isInFront]);

  return screen;
}
