/*
 * Feeds scroll offsets to a header that may move 50 points, and checks where it ends up.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { useScrollTranslateYAnimation } from './scrollAnimations';

function Header({ offset }: { offset: Animated.Value }) {
  const slide = useScrollTranslateYAnimation({ animationValue: offset, from: 0, to: 50, translateValue: -50 });
  return <Animated.View testID="header" style={slide} />;
}

// In the last case, without the clamp at the top, the way from -80 to 0 would count as 80 points
// of scrolling down and hide the header.
test.each([
  ['slides away as the list scrolls down', [30, 200], -50],
  ['comes back as soon as it scrolls up', [200, 180], -30],
  ['stays when the list springs back from a pull', [-80, -40, 0], 0],
])('a header %s', (_name, offsets, translateY) => {
  const offset = new Animated.Value(0);
  render(<Header offset={offset} />);
  for (const y of offsets) act(() => offset.setValue(y));
  expect(screen.getByTestId('header')).toHaveStyle({ transform: [{ translateY }] });
});
