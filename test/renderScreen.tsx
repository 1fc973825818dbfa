import { PortalProvider } from '@gorhom/portal';
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { getCurrentPortal } from '#/models/portals/selectors';
import { createCustomStackNavigator } from '#/navigation/factories/createCustomStackNavigator';
import { navigationRef } from '#/navigation/navigationService';
import { raisedToasts } from '#/services/toasts/toast';
import { useAppSelector } from '#/store/hooks';
import { LoggedPortalHost } from '#/views/components/portals/LoggedPortal';
import { drawSignedInPortal } from '#/views/overlays/signedInPortals';
import { renderWithStore } from './renderWithStore';

const Stack = createCustomStackNavigator<ParamListBase>();

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** The texts of the toasts that this test has raised. */
export const toasts: (string | undefined)[] = [];

raisedToasts.subscribe(({ text }) => toasts.push(text));
beforeEach(() => {
  toasts.length = 0;
});

/** Draws one page of the main stack, under the modals that it opens. */
export function renderScreen(name: string, Screen: ComponentType<never>, params?: object) {
  return renderWithStore(
    <SafeAreaProvider initialMetrics={METRICS}>
      <PortalProvider>
        <NavigationContainer ref={navigationRef} navigationInChildEnabled>
          <Stack.Navigator>
            <Stack.Screen name={name} component={Screen as () => null} initialParams={params} />
          </Stack.Navigator>
        </NavigationContainer>
        <LoggedPortalHost />
        <CurrentPortal />
      </PortalProvider>
    </SafeAreaProvider>,
  );
}

function CurrentPortal() {
  const portal = useAppSelector(getCurrentPortal);
  return portal ? drawSignedInPortal(portal) : null;
}
