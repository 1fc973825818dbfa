import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;

/**
 * Makes a stack go back to a screen that is already open, where the library would add a second one. As a rule of the
 * router it also holds for links and for nested `screen` parameters. With a `key`, it goes back to that very screen.
 */
export const returnToOpenScreens = <Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return router.getStateForAction(state, action, options);
    const payload: { key?: string } = { ...action.payload };
    if (payload.key && !state.routes.some(({ key }) => key === payload.key)) return null;
    const from = payload.key ? router.getStateForRouteFocus(state, payload.key) : state;
    return router.getStateForAction(from, { ...action, payload: { ...payload, pop: true } }, options);
  },
});
