/*
 * Wraps components so that they animate in when `mounted` turns true and are removed only after
 * their exit has played. A single value, `presence`, runs between 0 (away) and 1 (in place), and
 * the chosen entry or exit turns it into opacity and offsets. `isDrawn` follows `mounted` at once
 * on the way in, but on the way out waits for the end of the animation.
 */
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Image as NativeImage, View as NativeView } from 'react-native';
import { Text as AppText } from '../text/Text';
import { NATIVE_DRIVER, useAnimationValue } from './animationValues';

/** Where each animation has the content while it is away. */
const ENTRIES = {
  fadeIn: { opacity: 0, x: 0, y: 0 },
  fadeInUp: { opacity: 0, x: 0, y: 100 },
  fadeInDown: { opacity: 0, x: 0, y: -100 },
  fadeInLeft: { opacity: 0, x: -100, y: 0 },
  slideInDown: { opacity: 1, x: 0, y: -100 },
};
/**
 * Each exit ends where its paired entry starts: `fadeOutDown` sinks to y 100, from which
 * `fadeInUp` rises.
 */
const EXITS = {
  fadeOut: ENTRIES.fadeIn,
  fadeOutDown: ENTRIES.fadeInUp,
  fadeOutUp: ENTRIES.fadeInDown,
  fadeOutLeft: ENTRIES.fadeInLeft,
};

type AnimatableProps = {
  /** When it turns false, the content stays until its exit has been played. */
  mounted?: boolean;
  animation?: keyof typeof ENTRIES;
  duration?: number;
  delay?: number;
  unmountAnimation?: keyof typeof EXITS;
  unmountDuration?: number;
};

/**
 * Wrapped once at module level, because a component type made during a render would remount its
 * content each time.
 */
export const View = animatableUnmountable(NativeView);
export const Text = animatableUnmountable(AppText);
export const Image = animatableUnmountable(NativeImage);

export function animatableUnmountable<Props extends { style?: unknown }>(Component: ComponentType<Props>) {
  const AnimatedComponent = Animated.createAnimatedComponent(Component as ComponentType<{ style?: unknown }>);

  return function Animatable(props: Props & AnimatableProps) {
    const { mounted, animation, duration, delay, unmountAnimation, unmountDuration, style, ...rest } = props;
    const motion = usePresence({ mounted, animation, duration, delay, unmountAnimation, unmountDuration });
    // `motion` comes last, so its opacity and transform win over those in the caller's `style`.
    return motion && <AnimatedComponent {...rest} style={[style, motion]} />;
  };
}

/** The style of the moment, or null while nothing is to be drawn. */
function usePresence(props: AnimatableProps) {
  const { mounted = true, animation, duration = 375, delay, unmountAnimation, unmountDuration = duration } = props;
  const presence = useAnimationValue(0);
  const [isDrawn, setIsDrawn] = useState(mounted);
  // Set while rendering, so that the content is drawn before the effect below asks for its entry.
  if (mounted && !isDrawn) setIsDrawn(true);

  const play = useEffectEvent((isIn: boolean) => {
    if (!isDrawn) return;
    // Without a named animation the run still takes place, with duration 0: an entry must bring
    // `presence` to 1 for a later exit to start from, and an exit must finish to clear `isDrawn`.
    const way = isIn
      ? { toValue: 1, duration: animation ? duration : 0, delay }
      : { toValue: 0, duration: unmountAnimation ? unmountDuration : 0 };
    // An exit cut short by a new entry reports `finished` false, so it can't remove content that
    // is coming back.
    Animated.timing(presence, { ...way, easing: Easing.out(Easing.quad), useNativeDriver: NATIVE_DRIVER }).start(
      ({ finished }) => finished && setIsDrawn(isIn),
    );
  });
  useEffect(() => play(mounted), [mounted]);

  if (!isDrawn) return null;
  const away = mounted ? animation && ENTRIES[animation] : unmountAnimation && EXITS[unmountAnimation];
  if (!away) return {};
  // With `fadeInUp`, a `presence` of 0.5 gives opacity 0.5 and a `translateY` of 50.
  const towards = (from: number, to: number) => presence.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const opacity = towards(away.opacity, 1);
  if (!away.x && !away.y) return { opacity };
  return { opacity, transform: [{ translateX: towards(away.x, 0) }, { translateY: towards(away.y, 0) }] };
}
