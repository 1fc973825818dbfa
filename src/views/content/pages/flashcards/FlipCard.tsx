import { type ReactNode, useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Inert } from '#/platform/input/Inert';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';

type Props = { showsBack: boolean; front: ReactNode; back: ReactNode; style?: StyleProp<ViewStyle> };

const DURATION_MS = 255;
const PERSPECTIVE = 3000;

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

  const drawFace = (face: ReactNode, isUp: boolean, outputRange: string[]) => {
    const rotateY = turn.interpolate({ inputRange: [0, 1], outputRange });
    const transform = [{ perspective: PERSPECTIVE }, { rotateY }];
    return (
      <Animated.View style={[StyleSheet.absoluteFill, styles.face, isUp && styles.up, { transform }]}>
        <Inert when={!isUp}>{face}</Inert>
      </Animated.View>
    );
  };

  return (
    <View style={style}>
      {drawFace(front, !showsBack, ['0deg', '180deg'])}
      {drawFace(back, showsBack, ['-180deg', '0deg'])}
    </View>
  );
}

const styles = StyleSheet.create({ face: { backfaceVisibility: 'hidden' }, up: { zIndex: 1 } });
