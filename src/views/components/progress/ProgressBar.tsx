/*
 * Draws a fraction of a bar as a fill of fixed width, either at once or as two fills that slide in
 * one after the other. Fractions are turned into widths here, from the numeric `width` in the
 * style, so no layout pass is needed. For a pair, the inner component takes over and plays its
 * animation once.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '../animation/animationValues';

type Props = {
  /** A fraction from 0 to 1, drawn at once; or a fraction and the gain after it, which slide in once. */
  progress: number | readonly [number, number];
  /** Its `width` must be a number. */
  style?: StyleProp<ViewStyle>;
  fill?: string;
  fillSecondary?: string;
};

export function ProgressBar({ progress, style, fill, fillSecondary }: Props) {
  // A width such as '100%' counts as 0 and leaves the bar empty.
  const barWidth = toNumber(StyleSheet.flatten(style)?.width);
  // Not limited to the bar: what a fraction above 1 adds is cut off by the track's hidden
  // overflow.
  const widthOf = (fraction: number) => toNumber(fraction) * barWidth;
  return (
    <View style={[styles.bar, style]}>
      {Array.isArray(progress) ? (
        <SlidingFills widths={[widthOf(progress[0]), widthOf(progress[1])]} fill={fill} fillSecondary={fillSecondary} />
      ) : (
        <View style={[styles.fill, { width: toNumber(progress) * barWidth, backgroundColor: fill }]} />
      )}
    </View>
  );
}

function SlidingFills({ widths, fill, fillSecondary }: { widths: [number, number] } & Omit<Props, 'progress'>) {
  // Keeps the widths of the first render, so that later ones neither resize the fills nor start
  // the slides again. Another pair shows only after a new mount.
  const [[first, second]] = useState(widths);
  // Both fills start shifted left by their own width, just out of sight.
  const firstShift = useAnimationValue(-first);
  const secondShift = useAnimationValue(-second);

  useEffect(() => {
    // With widths of 30 and 60, the first fill goes from -30 to 0, then the gain from -60 to 30,
    // where it covers 30 to 90. The gain is drawn beneath, so it seems to come out from under the
    // first fill.
    const slides = Animated.sequence([
      Animated.timing(firstShift, { toValue: 0, duration: 500, useNativeDriver: NATIVE_DRIVER }),
      Animated.timing(secondShift, { toValue: first, duration: 1000, useNativeDriver: NATIVE_DRIVER }),
    ]);
    slides.start();
    return () => slides.stop();
  }, [first, firstShift, secondShift]);

  return (
    <>
      <Animated.View
        style={[
          styles.fill,
          { width: second, backgroundColor: fillSecondary, transform: [{ translateX: secondShift }] },
        ]}
      />
      <Animated.View
        style={[styles.fill, { width: first, backgroundColor: fill, transform: [{ translateX: firstShift }] }]}
      />
    </>
  );
}

/**
 * NaN, infinities and anything but a number become 0, which keeps invalid widths out of the
 * styles.
 */
const toNumber = (value: unknown) => (typeof value === 'number' && Number.isFinite(value) ? value : 0);

const styles = StyleSheet.create({
  bar: { height: 5, overflow: 'hidden', backgroundColor: '#bbbbbb' },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0 },
});
