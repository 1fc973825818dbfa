import { Platform } from 'react-native';

/**
 * For a row of pages that slides. A browser scrolls even a hidden overflow to show what takes the focus in mid-slide,
 * and the pages would stay shifted for good; one that is clipped cannot be scrolled.
 */
export const UNSCROLLABLE = Platform.select<object>({ web: { overflow: 'clip' } });
