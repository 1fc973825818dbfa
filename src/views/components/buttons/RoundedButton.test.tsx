/*
 * Checks which presses a `RoundedButton` lets through under its rate limits, and which background
 * it ends up with when several props compete.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { alpha } from '#/models/design/colors';
import { RoundedButton, type RoundedButtonProps } from './RoundedButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The presses fall at 0, 500, 700 and 1500 ms. A throttle of 600 measures from the last press that
// counted, so 700 passes; a debounce of 600 measures from the last press of any kind, so 700 is
// only 200 after its predecessor and is dropped.
test.each<[RoundedButtonProps, number[]]>([
  [{}, [0, 500, 700, 1500]],
  [{ throttleTime: 600 }, [0, 700, 1500]],
  [{ debounceTime: 600 }, [0, 1500]],
  [{ debounceTime: 600, throttleTime: 10 }, [0, 1500]],
  [{ isLoading: true }, []],
  [{ disabled: true }, []],
])('with %j, the presses that count are those at %j', (props, expected) => {
  const handled: number[] = [];
  const start = Date.now();
  render(<RoundedButton text="Next" onPress={() => handled.push(Date.now() - start)} {...props} />);
  for (const pause of [0, 500, 200, 800]) {
    jest.advanceTimersByTime(pause);
    fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  }
  expect(handled).toEqual(expected);
});

// A given `disabledStyle` replaces the fading altogether, which is why the last case stays plain
// red.
test.each<[RoundedButtonProps, string]>([
  [{}, 'white'],
  [{ btnStyle: { backgroundColor: 'blue' }, bgColor: 'red' }, 'red'],
  [{ btnStyle: { backgroundColor: 'blue' }, disabled: true }, alpha('blue', 0.35)],
  [{ bgColor: 'transparent', disabled: true }, 'transparent'],
  [{ bgColor: 'red', disabled: true, disabledStyle: { borderWidth: 1 } }, 'red'],
])('with %j, the background is %s', (props, backgroundColor) => {
  render(<RoundedButton text="Next" {...props} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
});
