import type { SelectOnFocus } from './selectOnFocus';

export const selectOnFocus = { selectTextOnFocus: true } satisfies SelectOnFocus;
