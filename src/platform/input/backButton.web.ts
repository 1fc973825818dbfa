import type { BackButtonService } from './backButton';

let newestFirst: readonly (() => boolean)[] = [];

export const backButton = {
  listen(listener) {
    newestFirst = [listener, ...newestFirst];
    // On the way down: text fields keep their key presses from bubbling.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      newestFirst = newestFirst.filter((other) => other !== listener);
    };
  },
} satisfies BackButtonService;

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || event.repeat) return;
  if (newestFirst.some((listener) => listener())) event.stopPropagation();
}
