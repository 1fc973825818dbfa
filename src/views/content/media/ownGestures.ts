import { Platform } from 'react-native';

/** The style of a view that follows fingers itself: a browser would scroll, zoom and select the page instead. */
export const OWN_GESTURES: object | undefined = Platform.select({ web: { touchAction: 'none', userSelect: 'none' } });
