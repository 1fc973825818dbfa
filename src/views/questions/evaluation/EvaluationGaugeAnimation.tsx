import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

const INK = '#2d2d2d';

/** A dial whose needle points left at a `progress` of 0, and right at 1. */
export function EvaluationGaugeAnimation({ size, progress }: { size: number; progress: Animated.Value }) {
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  // Both drawings have the pivot in their middle, which is set low so that the half disc is centred.
  return (
    <View style={{ width: size, height: size, top: size * 0.2 }}>
      <Svg width={size} height={size} viewBox="-50 -50 100 100">
        <Path d="M-49 7V0a49 49 0 0 1 98 0v7z" fill="#dde5ee" />
        <Path d="M-43 0a43 43 0 0 1 86 0" fill="none" stroke="#9fb1c5" strokeWidth={5} strokeDasharray="1.2 9.96" />
      </Svg>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
        <Svg width={size} height={size} viewBox="-50 -50 100 100">
          <Path d="M0 0h-36.5" stroke={INK} strokeWidth={3.8} strokeLinecap="round" />
          <Circle r={5} fill={INK} />
        </Svg>
      </Animated.View>
    </View>
  );
}
