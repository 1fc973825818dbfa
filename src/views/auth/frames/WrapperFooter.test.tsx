import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { saveAppParams } from '#/services/launch/actions';
import { renderWithStore } from '#test/renderWithStore';
import { configFor, startApp } from '#test/testApp';
import { type FooterSwitches, WrapperFooter } from './WrapperFooter';

const shownTexts = () =>
  ['Legal information', 'V.1.2.3', 'help@dornel.example'].filter((text) => screen.queryByText(text));

it.each<[FooterSwitches, string[]]>([
  [{ showAppVersion: true }, ['V.1.2.3']],
  [{ showAppVersion: true, displayCguLink: true }, ['Legal information', 'V.1.2.3']],
  [{ showAppVersion: true, displayCguLink: true, displaySupportEmail: true }, ['help@dornel.example']],
])('with %j shows %j, but not above the keyboard', async (switches, texts) => {
  const { server, store } = await startApp();
  store.dispatch(
    saveAppParams({ appConfig: { ...configFor(server), defaultSupportEmail: 'help@dornel.example' }, overrides: {} }),
  );
  renderWithStore(<WrapperFooter {...switches} />);
  expect(shownTexts()).toEqual(texts);

  act(() => DeviceEventEmitter.emit('keyboardDidShow', {}));
  expect(shownTexts()).toEqual([]);
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
});
