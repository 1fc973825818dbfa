import { Easing, StyleSheet, View } from 'react-native';
import { useRunningNumber } from '#/views/components/animation/useRunningNumber';
import { Ring } from '#/views/components/progress/Ring';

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

const EASING = Easing.inOut(Easing.quad);

/** Lies over its parent, and fills once when it is drawn. */
export function ProgressRing({ fill, rotation = 0, onAnimationComplete, ...ring }: Props) {
  const share = useRunningNumber({ toValue: 1, duration: 900, easing: EASING, onEnd: onAnimationComplete });
  return (
    <View style={[StyleSheet.absoluteFill, { transform: [{ rotate: `${rotation}deg` }] }]}>
      <Ring {...ring} thickness={RING_WIDTH} fill={share * fill} />
    </View>
  );
}
