/*
 * Checks that a weight of 600, as a string or a number, becomes bold while 400 passes through
 * unchanged.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from './Text';

test.each([
  ['600', 'bold'],
  [600, 'bold'],
  ['400', '400'],
] as const)('android draws the weight %j as %j', (fontWeight, drawn) => {
  render(<Text style={[{ fontSize: 12 }, { fontWeight }]}>Start</Text>);
  expect(screen.getByText('Start')).toHaveStyle({ fontSize: 12, fontWeight: drawn });
});
