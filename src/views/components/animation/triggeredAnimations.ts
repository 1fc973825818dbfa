/*
 * Turns a boolean into animated styles. Each hook hands its `from`, `to` and `trigger` to one
 * shared hook, which runs a progress value between 0 and 1 and interpolates the range from it.
 * What differs between them is the style property and whether the native driver may be used.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from './animationValues';

export type AnimationParams = Partial<Animated.TimingAnimationConfig>;

/** A style stands at `from`, moves to `to` when `trigger` turns true, and back when it turns false. */
export type TriggeredAnimation<Value = number> = {
  trigger: boolean | undefined;
  from: Value;
  to: Value;
  inAnimationParams?: AnimationParams;
  outAnimationParams?: AnimationParams;
};

export function useScaleAnimation(animation: TriggeredAnimation) {
  return { transform: [{ scale: useTriggeredValue(animation) }] };
}

export function useAnimateHeight(animation: TriggeredAnimation) {
  // The native driver refuses whatever changes the layout.
  return { height: useTriggeredValue(animation, false) };
}

/**
 * Takes strings, since a rotation needs its unit, as in '0deg' to '180deg'.
 */
export function useAnimateRotation(animation: TriggeredAnimation<string>) {
  return { transform: [{ rotate: useTriggeredValue(animation) }] };
}

export function useBackgroundAnimation(animation: TriggeredAnimation<string>) {
  return { backgroundColor: useTriggeredValue(animation, false) };
}

export function useOpacityAnimation(animation: TriggeredAnimation) {
  return { opacity: useTriggeredValue(animation) };
}

export function useTranslateXAnimation(animation: TriggeredAnimation) {
  return { transform: [{ translateX: useTriggeredValue(animation) }] };
}

/** Not a style, but an entry for the caller's own `transform` list. */
export function useTranslateYAnimation(animation: TriggeredAnimation) {
  return { translateY: useTriggeredValue(animation) };
}

const WAY_IN = { toValue: 1, duration: 250, easing: Easing.out(Easing.quad) };
const WAY_OUT = { toValue: 0, duration: 210, easing: Easing.in(Easing.quad) };

function useTriggeredValue<Value extends number | string>(
  { trigger = false, from, to, inAnimationParams, outAnimationParams }: TriggeredAnimation<Value>,
  useNativeDriver = NATIVE_DRIVER,
) {
  const progress = useAnimationValue(0);
  // Keeps a style that starts with `trigger` off from playing its way out on mount. Once it has
  // been on, both ways play.
  const hasMoved = useRef(false);

  const move = useEffectEvent((isIn: boolean) => {
    const way = isIn ? { ...WAY_IN, ...inAnimationParams } : { ...WAY_OUT, ...outAnimationParams };
    // The caller's parameters are spread last, so they can replace the duration, the easing and
    // even the driver.
    Animated.timing(progress, { useNativeDriver, ...way }).start();
  });

  // A `trigger` that is already true on mount plays the way in from `from`.
  useEffect(() => {
    if (trigger) hasMoved.current = true;
    if (hasMoved.current) move(trigger);
  }, [trigger]);

  // The range is read anew on each render, so a changed `from` or `to` shows without a new run.
  // With 10 and 30, a progress of 0.5 gives 20.
  return progress.interpolate<Value>({ inputRange: [0, 1], outputRange: [from, to] as number[] | string[] });
}
