/*
 * Checks how wide the fills of `ProgressBar` are drawn, and that a gain is animated only for the
 * values it was first given.
 */
import { render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';
import { ProgressBar } from './ProgressBar';

/**
 * The first host node is the track, so it is dropped. The fills follow in drawing order.
 */
const fillWidths = () =>
  screen.root
    .findAll((node) => typeof node.type === 'string')
    .slice(1)
    .map(({ props }) => StyleSheet.flatten(props.style).width);

// A quarter of 200 is 50. A fraction or a width that is no usable number gives an empty fill.
test.each([
  [0.25, 200, 50],
  [Number.NaN, 200, 0],
  [0.25, '100%', 0],
] as const)('%d of a bar %s wide fills %d', (progress, width, filled) => {
  render(<ProgressBar progress={progress} style={{ width }} />);
  expect(fillWidths()).toEqual([filled]);
});

// Of 150, 0.2 is 30 and 0.4 is 60. The gain is drawn first, hence 60 before 30, and the update
// changes neither.
test('a gain slides to the end of the first fill, once', () => {
  const slide = jest.spyOn(Animated, 'timing');
  render(<ProgressBar progress={[0.2, 0.4]} style={{ width: 150 }} />);
  screen.update(<ProgressBar progress={[0.8, 0.1]} style={{ width: 150 }} />);

  expect(fillWidths()).toEqual([60, 30]);
  expect(slide.mock.calls.map(([, { toValue }]) => toValue)).toEqual([0, 30]);
});
