import type { SelectOnFocus } from './selectOnFocus';

// `selectTextOnFocus` waits for a timer, and by then selects what a fast typist has begun: the next letter replaces it.
export const selectOnFocus = {
  onFocus({ target }) {
    const field: unknown = target;
    if (!(field instanceof HTMLInputElement)) return;
    const text = field.value;
    field.select();
    // A click puts the cursor into the text only after this event.
    setTimeout(() => {
      if (field.value === text && document.activeElement === field) field.select();
    });
  },
} satisfies SelectOnFocus;
