import { fireEvent, screen } from '@testing-library/react-native';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { SoloModeButton } from './modeButtons';

test('a double press on the way into a battle does not choose to play alone', () => {
  jest.useFakeTimers();
  initStore();
  const onPress = jest.fn();
  renderWithStore(<SoloModeButton design={DEFAULT_DESIGN} onPress={onPress} />);
  const touch = () => fireEvent.press(screen.getByRole('button'), { nativeEvent: {} });
  touch();
  expect(onPress).not.toHaveBeenCalled();

  jest.advanceTimersByTime(500);
  touch();
  expect(onPress).toHaveBeenCalledTimes(1);
});
