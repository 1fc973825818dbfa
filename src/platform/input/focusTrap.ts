import type { View } from 'react-native';

export type FocusTrapService = {
  /** Moves the focus into a view and keeps it there. The answer ends that, and gives the focus back. */
  hold(view: View): () => void;
};

export declare const focusTrap: FocusTrapService;
