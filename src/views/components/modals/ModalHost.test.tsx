/*
 * Renders a host with and without an open layer, and checks what a screen reader is told.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Text } from '../text/Text';
import { ModalHost } from './ModalHost';
import { ModalLayer } from './ModalLayer';

const page = (isOpen: boolean) => (
  <ModalHost modals={isOpen && <ModalLayer label="Leave?" />}>
    <Text>Lesson</Text>
  </ModalHost>
);

test('a modal takes the screen reader’s focus, and hides what it covers for as long as it is open', () => {
  // The mocked call records the focus event and keeps it from the platform.
  const sendEvent = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  render(page(true));

  expect(screen.getByLabelText('Leave?')).toHaveProp('accessibilityViewIsModal', true);
  expect(sendEvent).toHaveBeenCalledWith(expect.anything(), 'focus');
  // Android knows no modal views.
  expect(screen.UNSAFE_getByProps({ 'aria-hidden': true })).toBeDefined();

  // Unmounting the layer runs its cleanup, which takes the host's count from 1 back to 0.
  screen.rerender(page(false));
  expect(screen.getByText('Lesson')).toBeOnTheScreen();
});
