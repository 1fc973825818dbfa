/*
 * Tests how the block and screen boundaries recover, with a card whose title comes from a mock.
 * The mock throws by default, so each test starts from a failed render. A test mends the card by
 * giving the mock a value before it presses Retry.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { initStore } from '#/store/initStore';
import { crashReports } from '#test/platform/crashReporter';
import { renderWithStore } from '#test/renderWithStore';
import { Text } from '../text/Text';
import { BlockBoundary } from './BlockBoundary';
import { RestartContext } from './RestartContext';
import { ScreenBoundary } from './ScreenBoundary';

const failure = new Error('Not a text');
const getTitle = jest.fn<string, []>();
const Card = () => <Text>{getTitle()}</Text>;
const retry = () => fireEvent.press(screen.getByRole('button', { name: 'Retry' }));

beforeEach(() => {
  initStore();
  // React writes errors that a boundary has caught to `console.error`, which would fill the test
  // output.
  jest.spyOn(console, 'error').mockImplementation();
  getTitle.mockImplementation(() => {
    throw failure;
  });
});

test('a block that throws is reported, spares its neighbours, and can be tried again', () => {
  renderWithStore(
    <>
      <BlockBoundary>
        <Card />
      </BlockBoundary>
      <Text>Neighbour</Text>
    </>,
  );
  expect(screen.getByText('Neighbour')).toBeOnTheScreen();
  expect(crashReports).toEqual([failure]);

  // This replaces the throwing implementation, so it has to come before the retry, which renders
  // the card anew.
  getTitle.mockReturnValue('Mended');
  retry();
  expect(screen.getByText('Mended')).toBeOnTheScreen();
});

test('a first page that throws twice starts the app afresh', () => {
  const restart = jest.fn();
  renderWithStore(
    <RestartContext value={restart}>
      <NavigationContainer>
        <ScreenBoundary>
          <Card />
        </ScreenBoundary>
      </NavigationContainer>
    </RestartContext>,
  );

  // This retry only mounts the screen again, which throws once more. The next one finds an earlier
  // attempt and no page to go back to, and so restarts.
  retry();
  expect(restart).not.toHaveBeenCalled();
  retry();
  expect(restart).toHaveBeenCalledTimes(1);
});
