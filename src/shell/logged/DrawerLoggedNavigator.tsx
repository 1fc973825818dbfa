import { type NavigationState, useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { createCustomDrawerNavigator } from '#/navigation/factories/createCustomDrawerNavigator';
import { DRAWER_ROUTES, getRootRouteOfEntry, ROUTER_ID } from '#/navigation/routes/routeNames';
import type { DrawerParams } from '#/navigation/routes/routeParams';
import { useAppSelector } from '#/store/hooks';
import { BlockBoundary } from '#/views/components/failures/BlockBoundary';
import { DrawerContent } from '../side-menu/DrawerContent';
import { createMainStackNavigator } from './createMainStackNavigator';
import LoggedWrapper from './LoggedWrapper';

const Drawer = createCustomDrawerNavigator<DrawerParams>();

const entries = Object.values(DRAWER_ROUTES).map((name) => ({
  name,
  component: createMainStackNavigator({ initialRouteName: getRootRouteOfEntry(name) }),
}));

export function DrawerLoggedNavigator() {
  const windowWidth = useAppSelector((state) => getWindowDimensions(state).width);
  const width = Math.min(400, Math.max((windowWidth * 2) / 3, 301));

  return (
    <Drawer.Navigator
      id={ROUTER_ID.DRAWER}
      initialRouteName={DRAWER_ROUTES.Home}
      backBehavior="fullHistory"
      WrapperComponent={LoggedWrapper}
      drawerContent={({ state }) => (
        <BlockBoundary>
          <DrawerContent state={state} />
        </BlockBoundary>
      )}
      screenLayout={({ children }) => <WhileFocused>{children}</WhileFocused>}
      screenOptions={({ navigation }) => ({
        headerShown: false,
        swipeEnabled: isAtRootOfEntry(navigation.getState()),
        drawerStyle: { width },
      })}
    >
      {entries.map(({ name, component }) => (
        <Drawer.Screen key={name} name={name} component={component} />
      ))}
    </Drawer.Navigator>
  );
}

/** Leaving an entry removes its screens, so that coming back starts its stack afresh. */
function WhileFocused({ children }: { children: ReactNode }) {
  return useIsFocused() ? children : null;
}

/** An entry that nobody has navigated in yet has no state of its own: it shows its first page. */
const isAtRootOfEntry = ({ routes, index }: NavigationState) => (routes[index]?.state?.routes.length ?? 1) === 1;
