/*
 * Draws two turning reels above a strip of film, all driven by one looping time value that runs
 * from 0 to 1. Rotation, pulsing and the film's offset are derived from that value, so they stay
 * in step, and each ends on a picture that matches its start. It is decoration only and hidden
 * from screen readers.
 */
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { alpha } from '#/models/design/colors';
import { keyframes, useLoop } from '#/views/components/animation/useRun';
import { white } from '#/views/components/theme/palette';

const LOOP_MS = 9000;

/** Two reels wind a film from one to the other, past the gate between them. */
export function ProcessingAnimation({ color }: { color: string }) {
  const time = useLoop(LOOP_MS);
  // Three whole turns, 3 × 360 = 1080 degrees, so the reels stand as they began when the loop
  // restarts.
  const turn = time.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '1080deg'] });
  // Moves the strip left by 12 × 40 = 480 in a loop. The strip has 12 + 4 = 16 frames, so at the
  // end frames 12 to 15 fill the gate, and frame 12 is bright just as frame 0 was.
  const frames = time.interpolate({ inputRange: [0, 1], outputRange: [0, -FRAME * FRAMES_PER_LOOP] });
  // The two reels pulse against each other: halfway through, this one is at 0.8 while the other
  // has reached full size.
  const swell = keyframes(time, [0, 0.5, 1], [1, 0.8, 1]);
  const shrink = keyframes(time, [0, 0.5, 1], [0.8, 1, 0.8]);

  return (
    <View aria-hidden style={styles.stage}>
      <View style={styles.reels}>
        <Reel color={color} rotate={turn} scale={swell} />
        <Reel color={color} rotate={turn} scale={shrink} />
      </View>
      <View style={[styles.gate, { backgroundColor: color }]}>
        <Animated.View style={[styles.film, { transform: [{ translateX: frames }] }]}>
          {Array.from({ length: FRAMES_PER_LOOP + FRAMES_IN_GATE }, (_, index) => (
            <View key={index} style={[styles.frame, { backgroundColor: alpha(white, index % 3 === 0 ? 0.95 : 0.6) }]} />
          ))}
        </Animated.View>
      </View>
    </View>
  );
}

type ReelProps = {
  color: string;
  rotate: Animated.AnimatedInterpolation<string>;
  scale: Animated.AnimatedInterpolation<number>;
};

const Reel = ({ color, rotate, scale }: ReelProps) => (
  <Animated.View style={[styles.reel, { transform: [{ rotate }, { scale }] }]}>
    <Svg width="100%" height="100%" viewBox="0 0 100 100">
      <Circle cx={50} cy={50} r={45} fill="none" stroke={color} strokeWidth={6} />
      <Path d="M50 50L50 10M50 50L15 70M50 50L85 70" stroke={alpha(color, 0.35)} strokeWidth={14} />
      <Circle cx={50} cy={50} r={12} fill={color} />
    </Svg>
  </Animated.View>
);

/**
 * The step from one frame to the next, margins included: 34 of picture and 3 on either side.
 */
const FRAME = 40;
const FRAMES_IN_GATE = 4;
/** A multiple of three, so that the loop closes. */
const FRAMES_PER_LOOP = 12;

const styles = StyleSheet.create({
  stage: { width: 200, height: 150, alignItems: 'center', justifyContent: 'space-between' },
  reels: { width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
  reel: { width: 92, height: 92 },
  gate: { width: FRAME * FRAMES_IN_GATE, paddingVertical: 6, borderRadius: 6, overflow: 'hidden' },
  film: { flexDirection: 'row' },
  frame: { width: FRAME - 6, height: 28, marginHorizontal: 3, borderRadius: 3 },
});
