import { Animated, StyleSheet, View } from 'react-native';
import { approvalColor } from '#/views/components/theme/palette';

const GREEN = approvalColor;
const RING_FADED_AT = 34 / 60;

/** A dot, and a ring that spreads from it and fades as `progress` goes from 0 to 1. Centred on its parent. */
export function ScorePulseAnimation({ progress, size }: { progress: Animated.Value; size: number }) {
  const unit = size / 70;
  const circle = (radius: number) => ({ width: 2 * radius * unit, height: 2 * radius * unit, borderRadius: size });
  const spread = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, RING_FADED_AT], outputRange: [from, to], extrapolate: 'clamp' });

  return (
    <View style={[StyleSheet.absoluteFill, styles.centred]}>
      <View style={[styles.dot, circle(10)]} />
      <Animated.View
        style={[
          styles.ring,
          circle(30),
          { borderWidth: 5 * unit, opacity: spread(0.8, 0.02), transform: [{ scale: spread(0.2, 1) }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  dot: { position: 'absolute', backgroundColor: GREEN },
  ring: { position: 'absolute', borderColor: GREEN },
});
