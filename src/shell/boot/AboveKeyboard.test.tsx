/*
 * Lays the frame out within a safe area, sends the keyboard events that android would send, and
 * checks the padding at the foot.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { AboveKeyboard } from './AboveKeyboard';

test('ends where the keyboard begins, and at the foot of the safe area without one', async () => {
  const [windowHeight, keyboardHeight, insets] = [844, 300, { top: 24, right: 0, bottom: 16, left: 0 }];
  // 844 - 24 - 16 = 804, so the frame reaches from 24 down to 828 in the window.
  const safeHeight = windowHeight - insets.top - insets.bottom;
  render(
    <SafeAreaInsetsContext value={insets}>
      <AboveKeyboard>
        <Text>Send</Text>
      </AboveKeyboard>
    </SafeAreaInsetsContext>,
  );
  const frame = () => screen.root;
  fireEvent(frame(), 'layout', {
    nativeEvent: { layout: { x: 0, y: 0, width: 390, height: safeHeight } },
    // `KeyboardAvoidingView` calls this on the layout event.
    persist() {},
  });

  // As android reports them.
  const report = (event: string, screenY: number, height: number) =>
    act(
      async () => void DeviceEventEmitter.emit(event, { endCoordinates: { screenX: 0, screenY, width: 390, height } }),
    );

  // The keyboard begins at 544, and 828 - 544 = 284 is the padding expected.
  await report('keyboardDidShow', windowHeight - keyboardHeight, keyboardHeight - insets.bottom);
  await waitFor(() => expect(frame()).toHaveStyle({ paddingBottom: keyboardHeight - insets.bottom }));
  // The hidden keyboard is reported at 804, which is 24 above the frame's foot. Taken at its word,
  // it would leave a padding of 24 instead of 0.
  await report('keyboardDidHide', safeHeight, 0);
  await waitFor(() => expect(frame()).toHaveStyle({ paddingBottom: 0 }));
});
