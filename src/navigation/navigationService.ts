import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { moveAfterFarewells } from './farewells';
import { parseLink } from './linking/getNavigationLinkingConfig';
import { type DrawerRoute, getRootRouteOfEntry } from './routes/routeNames';
import type { AppRoutes } from './routes/routeParams';

/** The one container. Until it has a navigator, everything in this module does nothing, and nothing is queued. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

type Destination<Name extends keyof AppRoutes> = undefined extends AppRoutes[Name]
  ? [name: Name, params?: AppRoutes[Name]]
  : [name: Name, params: AppRoutes[Name]];

/** Opens a route in whichever mounted navigator knows it. A stack that already holds it goes back to it. */
export function navigate<Name extends keyof AppRoutes>(...[name, params]: Destination<Name>) {
  move(CommonActions.navigate(name, params));
}

/** Like `navigate`, but an open route keeps those of its parameters that aren't given. */
export function navigateMerging<Name extends keyof AppRoutes>(...[name, params]: Destination<Name>) {
  move(CommonActions.navigate(name, params, { merge: true }));
}

/** Adds a screen even where the stack already holds one of that route. */
export function pushPage<Name extends keyof AppRoutes>(...[name, params]: Destination<Name>) {
  move(StackActions.push(name, params));
}

export function replace<Name extends keyof AppRoutes>(...[name, params]: Destination<Name>) {
  move(StackActions.replace(name, params));
}

export function reset(state: NavigationState | PartialState<NavigationState>) {
  moveAfterFarewells(() => {
    if (navigationRef.isReady()) navigationRef.resetRoot(state);
  });
}

export function goBack() {
  if (navigationRef.isReady() && navigationRef.canGoBack()) moveAfterFarewells(() => navigationRef.goBack());
}

/** Returns to one particular screen, even from under a later one of the same route. */
export function goBackTo({ name, key, params }: { name: string; key?: string; params?: object }) {
  move({ type: 'NAVIGATE', payload: { name, key, params } });
}

/** Opens a drawer entry at its own page. */
export function drawerNavigate(entry: DrawerRoute, params?: object) {
  navigate(entry, { screen: getRootRouteOfEntry(entry), params: { ...params } });
  // By itself the drawer closes only for another entry than the current one.
  dispatch(DrawerActions.closeDrawer());
}

/** Replaces the whole state by that of a link's path and query. A path that matches nothing changes nothing. */
export function goToUrl(path: string) {
  const state = parseLink(path);
  if (state) reset(state);
}

export const toggleDrawer = () => dispatch(DrawerActions.toggleDrawer());

export const openDrawer = () => dispatch(DrawerActions.openDrawer());

export const setParams = (params: object) => dispatch(CommonActions.setParams(params));

export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

export const getCurrentRouteName = () => getCurrentRoute()?.name ?? '';

export const getNavigationState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

const move = (action: NavigationAction) => moveAfterFarewells(() => dispatch(action));

function dispatch(action: NavigationAction) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}
