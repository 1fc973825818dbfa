import type { TouchScrollService } from './touchScroll';

export const touchScroll = {
  canBeDisabled: false,
  preventWhile(view, isHeld) {
    if (!(view instanceof HTMLElement)) return () => {};
    const prevent = (event: Event) => {
      if (isHeld() && event.cancelable) event.preventDefault();
    };
    // React's own listeners are passive, and so can't.
    view.addEventListener('touchmove', prevent, { passive: false });
    return () => view.removeEventListener('touchmove', prevent);
  },
} satisfies TouchScrollService;
