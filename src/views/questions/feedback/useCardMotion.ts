/*
 * Keeps three animated values and the displayed face, and gives the card its styles and the calls
 * that move them. `opacity` and `entrance` run from 0 to 1 on mount, while `rotate` is 0 for the
 * front and 1 for the back.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';

export type Face = 'front' | 'back';

const DURATION = 400;
const DROP_HEIGHT = 600;

/** The feedback card drops in, turns over, and fades for a look at the question beneath. */
export function useCardMotion(disableAnimations?: boolean) {
  // Starting at 1 puts the card in place on its first render, and the springs below have no
  // distance to cover.
  const opacity = useAnimationValue(disableAnimations ? 1 : 0);
  const entrance = useAnimationValue(disableAnimations ? 1 : 0);
  const rotate = useAnimationValue(0);
  const [displayed, setDisplayed] = useState<Face>('front');

  useEffect(() => {
    const spring = { toValue: 1, bounciness: 0, useNativeDriver: NATIVE_DRIVER };
    Animated.parallel([Animated.spring(opacity, spring), Animated.spring(entrance, spring)], {
      // Or a touch on the result bar would leave the card in mid-air.
      stopTogether: false,
    }).start();
  }, [opacity, entrance]);

  // Both faces follow the same `rotate`, half a turn apart. At 0.5 the front is at 90 degrees and
  // the back at -90, each edge-on and half opaque. For the drop, an `entrance` of 0.5 places the
  // card 300 above its rest.
  const faceStyle = (face: Face) => ({
    zIndex: face === displayed ? 10 : 1,
    opacity: between(rotate, face === 'front' ? [1, 0] : [0, 1]),
    transform: [
      { perspective: 1600 },
      { translateY: between(entrance, [-DROP_HEIGHT, 0]) },
      { rotateY: between(rotate, face === 'front' ? ['0deg', '180deg'] : ['-180deg', '0deg']) },
    ],
  });

  return {
    displayed,
    opacity,
    faceStyle,
    // The state changes at once and the turn takes 400 ms, so stacking and focus pass to the new
    // face before it is fully seen.
    displayCard(face: Face) {
      setDisplayed(face);
      moveTo(rotate, face === 'front' ? 0 : 1);
    },
    fadeOut: () => moveTo(opacity, 0),
    fadeIn: () => moveTo(opacity, 1),
  };
}

const between = (value: Animated.Value, outputRange: number[] | string[]) =>
  value.interpolate({ inputRange: [0, 1], outputRange });

const moveTo = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: DURATION, useNativeDriver: NATIVE_DRIVER }).start();
