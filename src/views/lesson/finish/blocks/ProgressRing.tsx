import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useAnimationValue } from '#/views/components/animation/animationValues';

type Props = {
  size: number;
  /** In percent. */
  fill: number;
  color: string;
  trackColor?: string;
  /** Where the fill begins, in degrees from the top. */
  rotation?: number;
  onAnimationComplete?: () => void;
};

export const RING_WIDTH = 5;

/** Lies over its parent, and fills once when it is drawn. */
export function ProgressRing({ size, fill, color, trackColor, rotation = 0, onAnimationComplete }: Props) {
  const drawn = useSweep(onAnimationComplete);
  const ring = { cx: size / 2, cy: size / 2, r: (size - RING_WIDTH) / 2, strokeWidth: RING_WIDTH, fill: 'none' };
  const length = 2 * Math.PI * ring.r;
  const filled = (length * drawn * Math.min(Math.max(fill || 0, 0), 100)) / 100;
  return (
    <View style={[StyleSheet.absoluteFill, { transform: [{ rotate: `${rotation - 90}deg` }] }]}>
      <Svg width={size} height={size}>
        {trackColor && <Circle {...ring} stroke={trackColor} />}
        {filled > 0 && <Circle {...ring} stroke={color} strokeDasharray={`${filled} ${length}`} />}
      </Svg>
    </View>
  );
}

/** From 0 to 1. */
function useSweep(onEnd?: () => void) {
  const clock = useAnimationValue(0);
  const [drawn, setDrawn] = useState(0);
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    const listener = clock.addListener(({ value }) => setDrawn(value));
    const sweep = Animated.timing(clock, {
      toValue: 1,
      duration: 900,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: false,
    });
    sweep.start(({ finished }) => finished && end());
    return () => {
      sweep.stop();
      clock.removeListener(listener);
    };
  }, [clock]);

  return drawn;
}
