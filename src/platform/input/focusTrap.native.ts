import { Keyboard } from 'react-native';
import type { FocusTrapService } from './focusTrap';

// A device has no Tab key to tame: what there is to do is to end the typing beneath the view.
export const focusTrap = {
  hold() {
    if (Keyboard.isVisible()) Keyboard.dismiss();
    return () => {};
  },
} satisfies FocusTrapService;
