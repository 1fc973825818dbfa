import { act, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { firstValueFrom } from 'rxjs';
import { getCurrentRouteName, goBack, navigate, setParams } from '#/navigation/navigationService';
import { markFirstScreenShown } from '#/platform/firstScreen';
import * as analytics from '#/platform/reporting/analyticsClient';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { RootNavigator } from './RootNavigator';

const mockEvents: [name: string, properties: object][] = [];
jest.mock('#/platform/reporting/analytics', () => ({
  startAnalytics: async () => ({ logEvent: (name: string, properties: object) => mockEvents.push([name, properties]) }),
}));

const eventsNamed = (name: string) =>
  mockEvents.filter(([sent]) => sent === `Kelvora-App-${name}`).map(([, properties]) => properties);

async function start() {
  const store = initStore();
  mockEvents.length = 0;
  markFirstScreenShown();
  await firstValueFrom(analytics.init('key'));
  renderWithStore(<RootNavigator />);
  await waitFor(() => expect(getCurrentRouteName()).toBe('Login'));
  return store;
}

test('each change of screen is reported, and nothing else', async () => {
  await start();
  await act(async () => navigate('LoginExternal'));
  await act(async () => setParams({ from: 'test' }));
  await act(async () => goBack());
  expect(eventsNamed('Navigation-Change')).toEqual([
    { previousScreen: 'Login', currentScreen: 'LoginExternal' },
    { previousScreen: 'LoginExternal', currentScreen: 'Login' },
  ]);
});

test('signed out, a route that nobody knows leads to the login', async () => {
  await start();
  await act(async () => navigate('LoginExternal'));
  await act(async () => navigate('Settings'));
  expect(getCurrentRouteName()).toBe('Login');
});

test('the store hears when the app leaves and comes back', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const store = await start();
  for (const state of ['background', 'active'] as const) {
    await act(async () => {
      for (const [event, listener] of listen.mock.calls) if (event === 'change') listener(state);
    });
    expect(store.getState().appContextNatif.appState).toBe(state);
  }
});
