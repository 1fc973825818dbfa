import { type ReactNode, useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Inert } from '#/platform/input/Inert';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';

type Props = { showsBack: boolean; front: ReactNode; back: ReactNode; style?: StyleProp<ViewStyle> };

const DURATION_MS = 255;
const PERSPECTIVE = 3000;

/** There the card is seen from its edge. What lies in a face keeps some systems from hiding its back by themselves. */
const AROUND_THE_MIDDLE = [0, 0.499, 0.501, 1];

/** Two faces, back to back. Only the one that is up can be reached. */
export function FlipCard({ showsBack, front, back, style }: Props) {
  const turn = useAnimationValue(0);
  useEffect(() => {
    Animated.timing(turn, {
      toValue: Number(showsBack),
      duration: DURATION_MS,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [turn, showsBack]);

  const drawFace = (face: ReactNode, isUp: boolean, outputRange: string[], opacities: number[]) => {
    const rotateY = turn.interpolate({ inputRange: [0, 1], outputRange });
    const opacity = turn.interpolate({ inputRange: AROUND_THE_MIDDLE, outputRange: opacities });
    const transform = [{ perspective: PERSPECTIVE }, { rotateY }];
    return (
      <Animated.View style={[StyleSheet.absoluteFill, styles.face, isUp && styles.up, { opacity, transform }]}>
        <Inert when={!isUp}>{face}</Inert>
      </Animated.View>
    );
  };

  return (
    <View style={style}>
      {drawFace(front, !showsBack, ['0deg', '180deg'], [1, 1, 0, 0])}
      {drawFace(back, showsBack, ['-180deg', '0deg'], [0, 0, 1, 1])}
    </View>
  );
}

const styles = StyleSheet.create({ face: { backfaceVisibility: 'hidden' }, up: { zIndex: 1 } });
