import type { FocusService } from './focus';

export const focus = {
  moveTo(view) {
    if (!(view instanceof HTMLElement)) return;
    const focused = document.activeElement;
    const isUnderModal = focused?.closest('[aria-modal]')?.contains(view) === false;
    if (isUnderModal || view.contains(focused)) return;
    view.tabIndex = -1;
    view.focus({ preventScroll: true });
  },
} satisfies FocusService;
