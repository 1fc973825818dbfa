import { focusWaitingView, focusWhatIsLeft, getOpenerPath, mayTakeFocus } from './focus.web';
import type { FocusTrapService } from './focusTrap';

const FOCUSABLE = 'a[href], button, input, select, textarea, iframe, [tabindex]';

let traps: readonly HTMLElement[] = [];

export const focusTrap = {
  hold(view) {
    if (!(view instanceof HTMLElement)) return () => {};
    const trap: HTMLElement = view;
    const hasFocus = trap.contains(document.activeElement);
    const openerPath = getOpenerPath(trap);
    const [opener] = openerPath;
    traps = [...traps, trap];
    // On the way down: text fields keep their key presses from bubbling.
    document.addEventListener('keydown', wrapTab, true);
    trap.tabIndex = -1;
    if (!hasFocus && mayTakeFocus()) trap.focus({ preventScroll: true });

    return () => {
      const wasOnTop = traps.at(-1) === trap;
      traps = traps.filter((other) => other !== trap);
      const isFocusFree = document.activeElement === document.body || trap.contains(document.activeElement);
      if (wasOnTop && isFocusFree && mayTakeFocus() && opener instanceof HTMLElement)
        opener.focus({ preventScroll: true });
      focusWaitingView();
      // The choice that was made may have taken the opener away.
      if (wasOnTop) focusWhatIsLeft(openerPath);
    };
  },
} satisfies FocusTrapService;

function wrapTab(event: KeyboardEvent) {
  const trap = event.key === 'Tab' ? traps.findLast(isShown) : undefined;
  if (!trap) return;
  const focused = document.activeElement;
  const isInside = trap.contains(focused);
  // A modal window above the trap looks after its own focus.
  if (!isInside && focused?.closest('[aria-modal]')) return;

  const stops = [...trap.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(isTabStop);
  if (event.shiftKey) stops.reverse();
  if (isInside && focused !== trap && focused !== stops.at(-1)) return;
  event.preventDefault();
  (stops[0] ?? trap).focus();
}

const isShown = (element: HTMLElement) => element.getClientRects().length > 0;

const isTabStop = (element: HTMLElement) => element.tabIndex >= 0 && !element.matches(':disabled') && isShown(element);
