import { type Ref, useImperativeHandle } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { brighten } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { useLayout } from '#/views/components/hooks/useLayout';
import { useSafeAfterAnimationsMount } from '#/views/components/hooks/useSafeAfterAnimationsMount';
import { TriangleShape } from '#/views/components/images/TriangleShape';
import { useLegibleGround } from '#/views/components/text/legible';

export type VersusBackground = {
  /** Both halves leave. `done` is not called if the screen has gone meanwhile. */
  animateTopPart(done: () => void): void;
  /** The lower half comes in anew. */
  animateBottomPart(): void;
};

type Props = { design: Design; onInitialAnimationEnd?: () => void; ref?: Ref<VersusBackground> };

/** Two halves that bounce in and meet along a diagonal. */
export function BattleVersusAnimatedBackground({ design, onInitialAnimationEnd, ref }: Props) {
  const { width, height, onLayout } = useLayout();
  const upper = useAnimationValue(0);
  const lower = useAnimationValue(0);

  useSafeAfterAnimationsMount(
    () =>
      Animated.parallel([upper, lower].map(bounceIn)).start(({ finished }) => finished && onInitialAnimationEnd?.()),
    100,
  );

  useImperativeHandle(ref, () => ({
    animateTopPart: (done) => Animated.parallel([upper, lower].map(leave)).start(({ finished }) => finished && done()),
    animateBottomPart() {
      lower.setValue(0);
      bounceIn(lower).start();
    },
  }));

  // One point more, so that no seam shows between the halves.
  const span = height + 1;
  const slope = { width, height: span / 3.25 };
  const lowerColor = useLegibleGround(brighten(design.mainColor), design.mainColorText);
  const moved = (value: Animated.Value, by: number) => ({
    transform: [{ translateY: value.interpolate({ inputRange: [0, 1], outputRange: [0, by] }) }],
  });

  return (
    <View onLayout={onLayout} style={[StyleSheet.absoluteFill, styles.clipped]}>
      {width > 0 && (
        <>
          <Animated.View style={[styles.half, styles.above, moved(upper, span / 1.34)]}>
            <View style={[styles.block, { backgroundColor: design.mainColor }]} />
            <TriangleShape {...slope} direction="up-left" color={design.mainColor} style={styles.underBlock} />
          </Animated.View>
          <Animated.View style={[styles.half, styles.below, moved(lower, -span / 1.53)]}>
            <TriangleShape {...slope} direction="down-right" color={lowerColor} />
            <View style={[styles.block, styles.underBlock, { backgroundColor: lowerColor }]} />
          </Animated.View>
        </>
      )}
    </View>
  );
}

const bounceIn = (value: Animated.Value) =>
  Animated.timing(value, { toValue: 1, duration: 825, easing: Easing.bounce, useNativeDriver: NATIVE_DRIVER });

const leave = (value: Animated.Value) =>
  Animated.timing(value, { toValue: 0, duration: 325, useNativeDriver: NATIVE_DRIVER });

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden', pointerEvents: 'none' },
  half: { position: 'absolute', width: '100%', height: '100%' },
  above: { top: '-100%' },
  below: { bottom: '-100%' },
  block: { height: '60%' },
  underBlock: { marginTop: -1 },
});
