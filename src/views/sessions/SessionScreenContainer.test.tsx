/*
 * Plays a double press across two screens that follow each other in the same place, and expects
 * the second press to do nothing.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { FooterButton } from './SessionScreenContainer';

test('the second half of a double press does not fall on the next screen', () => {
  const leave = jest.fn();
  function Screens() {
    const [isSigned, setIsSigned] = useState(false);
    // The two keys differ, so React mounts a fresh button here and does not hand the old one new
    // props.
    if (isSigned) return <FooterButton key="finished" text="Quit session" onPress={leave} />;
    return <FooterButton key="signature" text="Confirm" onPress={() => setIsSigned(true)} />;
  }
  initStore();
  jest.useFakeTimers();
  renderWithStore(<Screens />);
  // Time moves on before the first press but not between the two, as the clock is faked.
  jest.advanceTimersByTime(1000);

  fireEvent.press(screen.getByText('Confirm'), { nativeEvent: {} });
  fireEvent.press(screen.getByText('Quit session'), { nativeEvent: {} });
  expect(leave).not.toHaveBeenCalled();
  jest.useRealTimers();
});
