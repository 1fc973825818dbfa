import { Platform } from 'react-native';

/** Props that tell a screen reader whether a button that stays on or off is on. */
export const toggleState = (isOn: boolean) =>
  Platform.OS === 'web' ? { 'aria-pressed': isOn } : { 'aria-checked': isOn };
