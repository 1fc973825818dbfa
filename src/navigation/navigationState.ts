import { DRAWER_ROUTES_VALUES, MAIN_STACK_ROUTES } from './routes/routeNames';

/** What a mounted navigator's state and one parsed from a link have in common. */
export type AnyNavigationState = {
  readonly index?: number;
  readonly routes: readonly { name: string; key?: string; params?: object; state?: AnyNavigationState }[];
};

/** The deepest level of the focused path that holds a route of this name, focused or not. */
export function getStateUntilRoute(state: AnyNavigationState | undefined, name: string) {
  let found: AnyNavigationState | undefined;
  for (let level = state; level; level = level.routes[level.index ?? 0]?.state) {
    if (level.routes.some((route) => route.name === name)) found = level;
  }
  return found;
}

export const getLastIndexOfRoute = (routes: readonly { readonly name: string }[] | undefined, name: string) =>
  routes?.findLastIndex((route) => route.name === name) ?? -1;

/** A route's own parameters, without the two that address the navigator inside it. */
export function getUsableParams<Params extends { screen?: unknown; params?: unknown }>(routeParams?: Params) {
  const { screen: _screen, params: _params, ...usable } = routeParams ?? {};
  return usable as Omit<Params, 'screen' | 'params'>;
}

type Navigator = {
  getState(): { readonly routeNames: readonly string[]; readonly routes: readonly { name: string }[] } | undefined;
  getParent(): Navigator | undefined;
};

const MAIN_STACK_SIZE = Object.keys(MAIN_STACK_ROUTES).length;

/** Whether this page is the one at the bottom of a drawer entry, where a menu button replaces the back button. */
export function isDrawerRoute({ routeName, navigation }: { routeName: string; navigation: Navigator }) {
  return DRAWER_ROUTES_VALUES.has(`Drawer${routeName}`) && getMainStackState(navigation)?.routes[0]?.name === routeName;
}

function getMainStackState(navigation: Navigator | undefined): ReturnType<Navigator['getState']> {
  const state = navigation?.getState();
  return !state || state.routeNames.length === MAIN_STACK_SIZE ? state : getMainStackState(navigation?.getParent());
}

/** Every start begins at the default page, or at the link that opened the app: no navigation state is kept. */
export const useInitialNavigationState = () => ({ isReady: true, initialState: undefined });

export function persistNavigationState(_state: unknown) {}
