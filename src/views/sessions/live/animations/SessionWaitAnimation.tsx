/*
 * Draws an icon amid two rings that grow and fade in a loop of 2000 ms, one of them half a loop
 * ahead. Rings and icon follow the given size, and touches pass through.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { keyframes, useLoop } from '#/views/components/animation/useRun';
import type { IconComponent } from '#/views/components/icons/icon';

type Props = { Icon: IconComponent; size: number; color: string };

/** Rings that spread from a picture, without an end. */
export function SessionWaitAnimation({ Icon, size, color }: Props) {
  const progress = useLoop(2000);
  const ring = { borderRadius: size / 2, borderColor: color };
  // The second ring starts midway, at scale (0.55 + 1) / 2 = 0.775. It has faded out at 0.5, so
  // its jump back to 0.55 goes unseen, and it ends on its first values, which hides the seam of
  // the loop.
  const rings = [
    { opacity: keyframes(progress, [0, 1], [0.8, 0]), scale: keyframes(progress, [0, 1], [0.55, 1]) },
    {
      opacity: keyframes(progress, [0, 0.5, 0.501, 1], [0.4, 0, 0.8, 0.4]),
      scale: keyframes(progress, [0, 0.5, 0.501, 1], [0.775, 1, 0.55, 0.775]),
    },
  ];

  return (
    <View aria-hidden style={[styles.box, { width: size, height: size }]}>
      {rings.map(({ opacity, scale }, index) => (
        <Animated.View
          key={index ? 'second' : 'first'}
          style={[StyleSheet.absoluteFill, styles.ring, ring, { opacity, transform: [{ scale }] }]}
        />
      ))}
      <Icon fill={color} style={{ width: size / 3, height: size / 3 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  ring: { borderWidth: 3 },
});
