/*
 * Draws four loading indicators from one looping clock. `useClock` gives each spinner a value that
 * runs from 0 to 1, and interpolations turn it into scale or opacity, so no frame needs a render.
 * `wave` shifts the same swing by a lag, which makes the parts follow one another. `Frame` gives
 * them their size and a translated label for screen readers.
 */
import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { NATIVE_DRIVER, useAnimationValue } from '../animation/animationValues';
import { bodyText } from '../theme/palette';

export type SpinnerProps = { size?: number; color?: string; animating?: boolean; style?: StyleProp<ViewStyle> };

const DEFAULT_SIZE = 48;
const DEFAULT_COLOR = bodyText;

/** Three dots that swell one after another: for buttons. */
export function FlowSpinner({ size = DEFAULT_SIZE, color = DEFAULT_COLOR, animating, style }: SpinnerProps) {
  const clock = useClock(animating);
  return (
    <Frame size={size} style={[styles.row, style]}>
      {[0, 0.15, 0.3].map((lag) => (
        <Animated.View key={lag} style={[disc(size / 4, color), { transform: [{ scale: wave(clock, lag, 0.4) }] }]} />
      ))}
    </Frame>
  );
}

/** A disc that grows and fades: for whole screens. */
export function PulseSpinner({ size = DEFAULT_SIZE, color = DEFAULT_COLOR, animating, style }: SpinnerProps) {
  const clock = useClock(animating);
  // The disc has faded to nothing when the clock reaches 1, so its jump back to the small size
  // isn't seen.
  const opacity = clock.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  const scale = clock.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0.05, 0.7, 1] });
  return (
    <Frame size={size} style={style}>
      <Animated.View style={[disc(size, color), { opacity, transform: [{ scale }] }]} />
    </Frame>
  );
}

/** Nine squares that a diagonal wave runs through. */
export function GridSpinner({ size = DEFAULT_SIZE, color = DEFAULT_COLOR, animating, style }: SpinnerProps) {
  const clock = useClock(animating);
  // Whole pixels keep three cells to a line: a size of 50 gives cells of 16 and a frame of 48. A
  // frame narrower than three cells would wrap the third.
  const side = Math.floor(size / 3);
  return (
    <Frame size={side * 3} style={[styles.grid, style]}>
      {range(9).map((cell) => {
        // Column plus row is the same along a diagonal, so those cells swell together: cell 5 is
        // in column 2 of row 1 and lags by 0.3 of a turn.
        const scale = wave(clock, ((cell % 3) + Math.floor(cell / 3)) / 10, 0.2);
        return (
          <Animated.View
            key={cell}
            style={{ width: side, height: side, backgroundColor: color, transform: [{ scale }] }}
          />
        );
      })}
    </Frame>
  );
}

/** A ring of dots that light up in turn. */
export function CircleFadeSpinner({ size = DEFAULT_SIZE, color = DEFAULT_COLOR, animating, style }: SpinnerProps) {
  // Each hand is as large as the frame and turns about its centre, which carries the dot at its
  // top round the ring. Hour 3 is turned by 90 degrees and peaks a quarter of a turn, or 300 ms,
  // after hour 0.
  const clock = useClock(animating);
  return (
    <Frame size={size} style={style}>
      {range(12).map((hour) => (
        <View key={hour} style={[styles.hand, { transform: [{ rotate: `${hour * 30}deg` }] }]}>
          <Animated.View style={[disc(size * 0.15, color), { opacity: wave(clock, hour / 12, 0.1) }]} />
        </View>
      ))}
    </Frame>
  );
}

function Frame({ size, style, children }: { size: number; style: StyleProp<ViewStyle>; children: ReactNode }) {
  const t = useTranslation();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('global-user:loading')}
      style={[{ width: size, height: size }, style]}
    >
      {children}
    </View>
  );
}

/** Runs from 0 to 1, over and over. */
function useClock(isRunning = true) {
  const clock = useAnimationValue(0);
  useEffect(() => {
    // An omitted `animating` arrives as undefined and so takes the default, true; only an explicit
    // false keeps the clock still.
    if (!isRunning) return;
    // An endless animation that counted as an interaction would hold back work waiting for
    // interactions to end.
    const turn = { toValue: 1, duration: 1200, easing: Easing.linear, isInteraction: false };
    const loop = Animated.loop(Animated.timing(clock, { ...turn, useNativeDriver: NATIVE_DRIVER }));
    loop.start();
    return () => loop.stop();
  }, [clock, isRunning]);
  return clock;
}

/** Swings between `low` and 1 once in each turn of the clock, later by the share `lag` of a turn. */
function wave(clock: Animated.Value, lag: number, low: number) {
  // Thirteen points span the turn in twelfths, with straight lines between them standing in for
  // the cosine. Its values at 0 and 1 are equal, so the loop restarts without a jump. With `low`
  // 0.4 and no lag the output is 1 at time 0, 0.7 at 0.25 and 0.4 at 0.5.
  const inputRange = range(13).map((step) => step / 12);
  const outputRange = inputRange.map((time) => low + ((1 - low) * (1 + Math.cos(2 * Math.PI * (time - lag)))) / 2);
  return clock.interpolate({ inputRange, outputRange });
}

/**
 * Counts from 0 and leaves out `length` itself: `range(3)` is 0, 1, 2.
 */
const range = (length: number) => Array.from({ length }, (_, index) => index);

const disc = (size: number, color: string) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor: color,
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  hand: { position: 'absolute', width: '100%', height: '100%', alignItems: 'center' },
});
