/*
 * Runs an endless animation in a thin track for work whose progress is unknown. One value goes
 * from 0 to 1 in a loop, and both bars derive their shift and their horizontal scale from it,
 * which keeps them in step. The track is measured first, since the shifts are multiples of its
 * width.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { color: string; style?: StyleProp<ViewStyle> };

const IS_WEB = Platform.OS === 'web';
/**
 * Settled once, on loading: 5000 in a browser whose user agent lacks "Mobi" or is missing, 3600
 * elsewhere.
 */
const CYCLE_MS = IS_WEB && !/Mobi/.test(globalThis.navigator?.userAgent ?? '') ? 5000 : 3600;

/** Two bars chase each other. Shifts are in widths of the track. */
const BARS = [
  {
    key: 'first',
    shift: { inputRange: [0, 0.15, 0.5, 0.8], outputRange: [0, 0, 0.59, 2] },
    scale: { inputRange: [0, 0.2, 0.6, 0.8], outputRange: [0.07, 0.07, 0.7, 0.07] },
  },
  {
    key: 'second',
    shift: { inputRange: [0, 0.6, 0.675, 0.78, 1], outputRange: [0, 0, 0.38, 0.84, 1.6] },
    scale: { inputRange: [0, 0.6, 0.69, 0.82, 1], outputRange: [0.08, 0.08, 0.45, 0.72, 0.08] },
  },
];

/**
 * Each bar is as wide as the track and waits just left of it. In a track of 200 it starts at -202;
 * the first bar's shift of 0.59 adds 118, which makes -84. As it shrinks around its middle, a
 * scale of 0.7 then covers -54 to 86.
 */
export function IndeterminateProgressBar({ color, style }: Props) {
  // Stays 0 until the layout is known, and no bar is drawn before that.
  const [width, setWidth] = useState(0);
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // At 1 both bars are past the right edge, and at 0 both are hidden on the left, so the jump
    // back between rounds is not seen.
    const loop = Animated.loop(Animated.timing(progress, { toValue: 1, duration: CYCLE_MS, useNativeDriver: !IS_WEB }));
    loop.start();
    return () => loop.stop();
  }, [progress]);

  return (
    <View style={[styles.track, style]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={[styles.tint, { backgroundColor: color }]} />
      {width > 0 &&
        BARS.map(({ key, shift, scale }) => (
          <Animated.View
            key={key}
            style={[
              styles.bar,
              { width, left: -1.01 * width, backgroundColor: color },
              {
                transform: [
                  { translateX: Animated.multiply(progress.interpolate({ ...shift, extrapolate: 'clamp' }), width) },
                  { scaleX: progress.interpolate({ ...scale, extrapolate: 'clamp' }) },
                ],
              },
            ]}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 1.75, width: '100%', overflow: 'hidden' },
  tint: { flex: 1, opacity: 0.16 },
  bar: { position: 'absolute', top: 0, bottom: 0 },
});
