import { useEffect } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Choice } from '#/models/quizz/question';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';

type BoxProps = { choice: Choice; active: boolean; design: Design };

export function OrderRow({ index, ...box }: BoxProps & { index: number }) {
  const scale = useAnimationValue(1);
  const { active } = box;

  useEffect(() => {
    if (!active) return;
    resize(scale, 1.08);
    return () => resize(scale, 1);
  }, [scale, active]);

  return (
    <Animated.View style={[styles.row, { transform: [{ scale }] }]}>
      <OrderPastille index={index + 1} design={box.design} />
      <OrderChoiceBox {...box} />
    </Animated.View>
  );
}

export function OrderPastille({
  index,
  design,
  style,
}: {
  index: number;
  design: Design;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <View style={[styles.pastille, { borderColor: design.mainColorText, backgroundColor: design.mainColor }, style]}>
      <Text style={styles.number}>{index}</Text>
    </View>
  );
}

export function OrderChoiceBox({ choice, active, design }: BoxProps) {
  return (
    <View style={[styles.box, { backgroundColor: design.mainColorText }, elevationStyles[active ? 'lvl6' : 'lvl2']]}>
      <Text style={[styles.name, { color: design.mainColor }]}>{choice.name}</Text>
    </View>
  );
}

const resize = (scale: Animated.Value, toValue: number) =>
  Animated.timing(scale, { toValue, duration: 300, easing: Easing.bounce, useNativeDriver: NATIVE_DRIVER }).start();

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  pastille: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 15 },
  number: { fontWeight: 'bold', color: white },
  box: {
    flex: 1,
    minHeight: 64,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 32,
  },
  name: { lineHeight: 19, textAlign: 'center' },
});
