import type { View } from 'react-native';
import type { FocusService } from './focus';

// A browser does not scroll to a control of which a sliver shows, such as the next card of a carousel.
document.addEventListener(
  'keydown',
  ({ key }) => {
    if (key === 'Tab')
      setTimeout(() => document.querySelector(':focus')?.scrollIntoView({ block: 'nearest', inline: 'nearest' }));
  },
  true,
);

let waiting: View | undefined;

export const focus = {
  moveTo(view) {
    if (!(view instanceof HTMLElement)) return;
    const focused = document.activeElement;
    const isUnderModal = focused?.closest('[aria-modal]')?.contains(view) === false;
    waiting = isUnderModal ? view : undefined;
    if (isUnderModal || view.contains(focused)) return;
    view.tabIndex = -1;
    view.focus({ preventScroll: true });
  },
} satisfies FocusService;

/** For the end of a modal that has led to another screen: what opened the modal is covered, and nothing has the focus. */
export function focusWaitingView() {
  if (waiting && document.activeElement === document.body) focus.moveTo(waiting);
}
