import { Keyboard } from 'react-native';
import { focus } from './focus';
import type { FocusTrapService } from './focusTrap';

// A device has no Tab key to tame: what there is to do is to end the typing beneath the view, and to bring the
// screen reader to it.
export const focusTrap = {
  hold(view) {
    if (Keyboard.isVisible()) Keyboard.dismiss();
    focus.moveTo(view);
    return () => {};
  },
} satisfies FocusTrapService;
