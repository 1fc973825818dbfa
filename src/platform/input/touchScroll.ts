import type { View } from 'react-native';

export type TouchScrollService = {
  /** A list's `scrollEnabled` can be switched off under a finger that is already down. */
  readonly canBeDisabled: boolean;
  /** Where it can't: keeps a finger on the view from scrolling whenever `isHeld` says so. Returns what undoes this. */
  preventWhile(view: View, isHeld: () => boolean): () => void;
};

export declare const touchScroll: TouchScrollService;
