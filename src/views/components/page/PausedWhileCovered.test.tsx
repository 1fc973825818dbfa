/*
 * Checks that `PausedWhileCovered` holds selectors back under a covering screen and delivers the
 * missed state afterwards. It uses a store from `initStore` and a stack navigator: `Home` shows
 * the main colour through a counted selector, `Settings` covers it, and the colour changes once
 * before and once during the cover.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { getMainColor } from '#/models/design/selectors';
import { createCustomStackNavigator } from '#/navigation/factories/createCustomStackNavigator';
import { goBack, navigate, navigationRef } from '#/navigation/navigationService';
import { INIT_DESIGN } from '#/store/ActionTypes';
import { useAppSelector } from '#/store/hooks';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { configOf } from '#test/stateAfter';
import { Text } from '../text/Text';
import { PausedWhileCovered } from './PausedWhileCovered';

const Stack = createCustomStackNavigator<ParamListBase>();
/**
 * The mock still runs `getMainColor`, so the text is real while the calls are counted.
 */
const select = jest.fn(getMainColor);

const Color = () => <Text>{useAppSelector(select)}</Text>;
const Blank = () => null;
const Home = () => (
  <PausedWhileCovered>
    <Color />
  </PausedWhileCovered>
);

test('a covered screen selects nothing, and catches up when it shows again', async () => {
  const store = initStore();
  const paint = (mainColor: string) =>
    act(
      async () =>
        void store.dispatch({
          type: INIT_DESIGN,
          design: configOf(mainColor, { design: { ...DEFAULT_DESIGN, mainColor } }),
        }),
    );
  renderWithStore(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Settings" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await paint('red');
  expect(screen.getByText('red')).toBeTruthy();

  await act(async () => navigate('Settings'));
  // Cleared only after the navigation: the first render, the red paint and the move itself may all
  // select, and the pause starts in an effect once focus is lost.
  select.mockClear();
  await paint('green');
  expect(select).not.toHaveBeenCalled();

  await act(async () => goBack());
  // Nothing is dispatched after the return, so green has to come from the state that was missed.
  expect(screen.getByText('green')).toBeTruthy();
});
