/*
 * Checks where `SlidingProgressBar` puts its bar for values in and out of range, and when it
 * animates instead of jumping.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';
import { SlidingProgressBar } from './SlidingProgressBar';

const bar = (progress: number | undefined) => <SlidingProgressBar progress={progress} barColor="red" />;

const hostViews = () => screen.root.findAll((node) => typeof node.type === 'string');

/**
 * The bar is drawn only once a width is known. Until then the last host view is the one being
 * measured; after the event it is the bar.
 */
function showAtWidth200(progress: number) {
  render(bar(progress));
  fireEvent(hostViews().at(-1)!, 'layout', { nativeEvent: { layout: { width: 200 } } });
}

/**
 * The bar starts one width to the left, so its shift equals the part that shows.
 */
const filledWidth = () => StyleSheet.flatten(hostViews().at(-1)!.props.style).transform[0].translateX;

// The shift runs from a stub of 3%, here 6, to 200, so 50 gives 6 + 97 = 103.
test.each([
  [-20, 6],
  [0, 6],
  [50, 103],
  [150, 200],
])('a progress of %d fills %d of 200', (progress, filled) => {
  showAtWidth200(progress);
  expect(filledWidth()).toBe(filled);
});

// The undefined value must leave the 103 of the 50 before it. Only the rise from 20 to 60 may call
// `timing`.
test('it jumps down, stays where it is without a value, and slides up', () => {
  const slide = jest.spyOn(Animated, 'timing');
  showAtWidth200(100);
  screen.update(bar(50));
  screen.update(bar(undefined));
  expect(filledWidth()).toBe(103);

  screen.update(bar(20));
  expect(slide).not.toHaveBeenCalled();
  screen.update(bar(60));
  expect(slide).toHaveBeenCalledWith(expect.anything(), expect.objectContaining({ toValue: 60 }));
});
