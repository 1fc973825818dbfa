import { useEffect, useEffectEvent } from 'react';
import { type BackPress, backButton } from '#/platform/input/backButton';

/** Hears the back button, and Escape in a browser, while mounted. Answering true consumes the press. */
export function useAndroidBackHandler(handler: (press: BackPress) => boolean | undefined) {
  const onPress = useEffectEvent(handler);
  useEffect(() => backButton.listen((press) => onPress(press) === true), []);
}
