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

let focusedPath: readonly Element[] = [];
document.addEventListener('focusin', (event) => {
  focusedPath = event.composedPath().filter((target) => target instanceof Element);
});

/** Long enough for a modal to give the focus back to its opener, and for a new screen to take it. */
const RESCUE_DELAY_MS = 100;
let rescue: ReturnType<typeof setTimeout> | undefined;

// A control that goes away would leave the focus to the page's top. The nearest thing around it that is left takes it.
new MutationObserver(() => {
  if (document.activeElement !== document.body || !focusedPath[0] || focusedPath[0].isConnected) return;
  clearTimeout(rescue);
  rescue = setTimeout(() => {
    const left = focusedPath.find((element) => element.isConnected);
    // A frame must not take the focus from the page that embeds it.
    const isFocusFree = document.hasFocus() && document.activeElement === document.body;
    if (!isFocusFree || !(left instanceof HTMLElement) || left === document.body || left.closest('[inert]')) return;
    if (left.tabIndex < 0) {
      left.tabIndex = -1;
      left.style.outline = 'none';
    }
    left.focus({ preventScroll: true });
  }, RESCUE_DELAY_MS);
}).observe(document, { childList: true, subtree: true });
