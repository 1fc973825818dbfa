import { Platform } from 'react-native';

/** For what is dragged at once: a browser then neither scrolls under the finger nor selects text under the mouse. */
export const OWN_GESTURES = Platform.select<object>({
  web: { touchAction: 'none', userSelect: 'none', cursor: 'grab' },
});

/** For what is picked up by a long press, and scrolls with its list until then. */
export const GRABBABLE = Platform.select<object>({ web: { userSelect: 'none', cursor: 'grab' } });
