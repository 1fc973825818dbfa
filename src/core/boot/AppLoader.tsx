/*
 * Draws three rows of three squares that shrink and grow in an endless wave. A cell's delay is its
 * column plus its row counted from the bottom, in steps of 100 ms: cell 6, bottom left, starts at
 * 0 ms, and cell 2, top right, at 400 ms.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';

type Props = { loaderColor?: string; bgColor?: string };

const SIZE = 60;
/**
 * Each number is a place in the grid, row by row from the top left, and wave() relies on that
 * order.
 */
const CELLS = [0, 1, 2, 3, 4, 5, 6, 7, 8];

/** Shown before the texts are loaded, and so without any. */
export function AppLoader({ loaderColor = '#00b1d0', bgColor = '#ffffff' }: Props) {
  return (
    <View style={[styles.root, { backgroundColor: bgColor }]}>
      <View style={styles.grid} role="progressbar" aria-label="Loading">
        {CELLS.map((cell) => (
          <Animated.View key={cell} style={[styles.cell, { backgroundColor: loaderColor }, wave(cell)]} />
        ))}
      </View>
    </View>
  );
}

/** Runs from the bottom left corner to the top right one. */
const wave = (cell: number): CSSAnimationProperties => ({
  animationName: {
    '0%': { transform: [{ scale: 1 }] },
    '35%': { transform: [{ scale: 0 }] },
    '70%': { transform: [{ scale: 1 }] },
  },
  animationDuration: 1300,
  animationDelay: 100 * ((cell % 3) + 2 - Math.floor(cell / 3)),
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
});

/**
 * A cell is a third of the grid, 20 of 60, so the row wraps after three.
 */
const styles = StyleSheet.create({
  root: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  grid: { width: SIZE, height: SIZE, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: SIZE / 3, height: SIZE / 3 },
});
