import { Platform } from 'react-native';

/**
 * For a row of pages that slides. A browser scrolls even a hidden overflow to show what takes the focus in mid-slide,
 * and the pages would stay shifted for good; one that is clipped cannot be scrolled.
 */
export const UNSCROLLABLE = Platform.select<object>({ web: { overflow: 'clip' } });

/**
 * For tabs, which close the keyboard when they are mounted, measured or changed. In a browser that takes the focus from
 * any field of any page, also from one that lies over them.
 */
export const KEYBOARD_DISMISS_MODE = Platform.OS === 'web' ? 'none' : 'auto';
