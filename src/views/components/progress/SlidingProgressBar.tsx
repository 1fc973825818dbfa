import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '../animation/animationValues';
import { useLayout } from '../hooks/useLayout';
import { barTrack } from '../theme/palette';

type Props = {
  /** From 0 to 100. Anything but a finite number leaves the bar where it is. */
  progress: number | undefined;
  /** What a screen reader says before the figure. Without it, a text around the bar gives the figure. */
  label?: string;
  barColor?: string;
  barStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  barWrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const STUB = 0.03;

/** Slides up to a greater value, and jumps down to a smaller one. Even at 0 a stub of the bar shows. */
export function SlidingProgressBar({
  progress = Number.NaN,
  label,
  barColor,
  barStyle,
  containerStyle,
  barWrapperStyle,
  children,
}: Props) {
  const { width, onLayout } = useLayout();
  const value = useAnimationValue(Number.isFinite(progress) ? Math.min(progress, 100) : 0);
  const previous = useRef(progress);

  useEffect(() => {
    const hasGrown = progress > previous.current;
    previous.current = progress;
    if (!Number.isFinite(progress)) return;
    if (hasGrown) Animated.timing(value, { toValue: progress, duration: 300, useNativeDriver: NATIVE_DRIVER }).start();
    else value.setValue(progress);
  }, [progress, value]);

  const translateX = value.interpolate({
    inputRange: [0, 100],
    outputRange: [STUB * width, width],
    extrapolate: 'clamp',
  });

  const announced = label !== undefined && {
    accessible: true,
    role: 'progressbar' as const,
    'aria-label': label,
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': Number.isFinite(progress) ? Math.round(progress) : undefined,
  };
  return (
    <View {...announced} style={[styles.track, containerStyle]}>
      <View style={[styles.clip, barWrapperStyle]} onLayout={onLayout}>
        {width > 0 && (
          <Animated.View
            style={[styles.bar, { left: -width, backgroundColor: barColor }, barStyle, { transform: [{ translateX }] }]}
          />
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 8, borderRadius: 100, backgroundColor: barTrack },
  clip: { width: '100%', height: '100%', borderRadius: 100, overflow: 'hidden' },
  bar: { position: 'absolute', top: 0, width: '100%', height: '100%', borderRadius: 100 },
});
