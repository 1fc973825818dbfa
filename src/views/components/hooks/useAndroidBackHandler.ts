import { useEffect, useEffectEvent } from 'react';
import { backButton } from '#/platform/input/backButton';

/** Hears the back button, and Escape in a browser, while mounted. Answering true consumes the press. */
export function useAndroidBackHandler(handler: () => boolean | undefined) {
  const onPress = useEffectEvent(handler);
  useEffect(() => backButton.listen(() => onPress() === true), []);
}
