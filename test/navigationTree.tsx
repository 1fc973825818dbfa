/*
 * Stands up the app's navigation without its pages, so that tests can dispatch navigation actions
 * and then check where they led. A main stack holds a lesson stack, which in turn holds a chapter
 * stack, and beside it a stack for editing tips. The mounted container fills the shared
 * `navigationRef`, and the readers here take their answers from that same ref, so they tell
 * nothing useful before mounting.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { createCustomStackNavigator } from '#/navigation/factories/createCustomStackNavigator';
import { navigationRef } from '#/navigation/navigationService';
import type { AnyNavigationState } from '#/navigation/navigationState';
import * as routes from '#/navigation/routes/routeNames';
import { handleUnhandledAction } from '#/shell/root/handleUnhandledAction';
import type { AppStore } from '#/store/types';
import { renderWithStore } from '#test/renderWithStore';

/** Mounts a main stack and the stacks inside it, made as the app makes them, with screens that draw nothing. */
export function mountNavigationTree(store: AppStore) {
  return renderWithStore(
    <NavigationContainer
      ref={navigationRef}
      navigationInChildEnabled
      onUnhandledAction={() => store.dispatch(handleUnhandledAction())}
    >
      <MainStack />
    </NavigationContainer>,
  );
}

/** The stack's routes from the bottom up, each with its own stack in brackets: "Home Lesson[LessonSummary]". */
export const describeStack = (state: AnyNavigationState | undefined = navigationRef.getRootState()): string =>
  (state?.routes ?? []).map(({ name, state }) => (state ? `${name}[${describeStack(state)}]` : name)).join(' ');

/**
 * Undefined both when no route is current and when the current one was opened without params.
 */
export const currentParams = () => navigationRef.getCurrentRoute()?.params;

const Blank = () => null;

/**
 * Screens are named by the values of `names`, not its keys, and `nested` is looked up by those
 * same values.
 */
function stackOf(names: Record<string, string>, nested: Record<string, () => ReactNode> = {}) {
  const Stack = createCustomStackNavigator<ParamListBase>();
  return () => (
    <Stack.Navigator>
      {Object.values(names).map((name) => (
        <Stack.Screen key={name} name={name} component={nested[name] ?? Blank} />
      ))}
    </Stack.Navigator>
  );
}

/**
 * Made once, at load: a stack made during a render would be a new component type each time, and
 * React would mount it afresh, losing its routes.
 */
const MainStack = stackOf(routes.MAIN_STACK_ROUTES, {
  Lesson: stackOf(routes.LESSON_STACK_ROUTES, { LessonChapter: stackOf(routes.LESSON_CHAPTER_STACK_ROUTES) }),
  TipsEdit: stackOf(routes.TIPS_EDITION_STACK_ROUTES),
});
