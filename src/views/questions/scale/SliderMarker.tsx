/*
 * Draws a round knob as two concentric discs, the inner one half as wide as the outer, which grows
 * by a fifth while it is pressed.
 */
import { StyleSheet, View } from 'react-native';
import { elevationStyles } from '#/views/components/theme/elevation';

type Props = { outerColor: string; innerColor: string; size: number; pressed?: boolean };

export function SliderMarker({ outerColor, innerColor, size, pressed }: Props) {
  return (
    <View style={[styles.knob, disc(size, outerColor), pressed && styles.pressed]}>
      <View style={disc(size / 2, innerColor)} />
    </View>
  );
}

/**
 * A radius of half the size turns the square into a circle: 26 gives 13.
 */
const disc = (size: number, backgroundColor: string) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor,
});

const styles = StyleSheet.create({
  knob: { alignItems: 'center', justifyContent: 'center', ...elevationStyles.lvl2 },
  pressed: { transform: [{ scale: 1.2 }] },
});
