import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '../animation/animationValues';

export type ModalMotion = {
  readonly fadeDuration: number;
  readonly fadeDelay?: number;
  readonly slideDuration: number;
  /** How far below its place the card starts. */
  readonly offset: number;
};

export type ModalTransition = ReturnType<typeof useModalTransition>;

/** A centred card that rises a little as it fades in. */
export const RISING_CARD: ModalMotion = { fadeDuration: 275, slideDuration: 225, offset: 100 };

/** Plays a modal's opening at once. `close` plays it backwards and then calls back; only its first call counts. */
export function useModalTransition(wantedMotion: ModalMotion) {
  const [motion] = useState(wantedMotion);
  const opacity = useAnimationValue(0);
  const translateY = useAnimationValue(motion.offset);
  const isClosing = useRef(false);
  const [isClosed, setIsClosed] = useState(false);

  useEffect(() => animate(true, motion, opacity, translateY).start(), [motion, opacity, translateY]);

  const close = (then?: () => void) => {
    if (isClosing.current) return;
    isClosing.current = true;
    animate(false, motion, opacity, translateY).start(() => {
      setIsClosed(true);
      then?.();
    });
  };

  return { opacity, translateY, close, isClosed };
}

function animate(isOpening: boolean, motion: ModalMotion, opacity: Animated.Value, translateY: Animated.Value) {
  const { fadeDuration, fadeDelay: delay, slideDuration, offset } = motion;
  const useNativeDriver = NATIVE_DRIVER;
  return Animated.parallel([
    Animated.timing(opacity, { toValue: isOpening ? 1 : 0, duration: fadeDuration, delay, useNativeDriver }),
    Animated.timing(translateY, { toValue: isOpening ? 0 : offset, duration: slideDuration, useNativeDriver }),
  ]);
}
