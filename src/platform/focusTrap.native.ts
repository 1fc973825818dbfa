import { Keyboard } from 'react-native';
import type { FocusTrapService } from './focusTrap';

// Screen readers follow a view's `aria-modal` by themselves. What is left to do is to end the typing beneath it.
export const focusTrap = {
  hold() {
    if (Keyboard.isVisible()) Keyboard.dismiss();
    return () => {};
  },
} satisfies FocusTrapService;
