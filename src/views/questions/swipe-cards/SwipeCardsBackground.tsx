/*
 * Draws large chevrons behind the cards, scaled to cover the whole area and letting touches
 * through.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { black } from '#/views/components/theme/palette';

/** Faint arrows, from the middle towards each answer. */
export function SwipeCardsBackground() {
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.faint]}>
      <Svg width="100%" height="100%" viewBox="0 0 100 200" preserveAspectRatio="xMidYMid slice">
        <Path d={CHEVRONS} fill="none" stroke={black} strokeWidth={7} />
      </Svg>
    </View>
  );
}

/**
 * Each distance gives a pair mirrored about 100: 40 rises from 95 to 60 and falls from 105 to 140.
 * The first pair, at 20, would cross and is dropped.
 */
const CHEVRONS = [20, 40, 60, 80, 100, 120]
  .flatMap((distance) => [`M-10 ${135 - distance}l60-35 60 35`, `M-10 ${65 + distance}l60 35 60-35`])
  .slice(2)
  .join('');

const styles = StyleSheet.create({ faint: { opacity: 0.05, pointerEvents: 'none' } });
