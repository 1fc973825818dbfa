/*
 * Builds a tab navigator from a list of steps, with a screen for each and the editor's header as
 * its tab bar. The factory runs once per list, and the component it returns adds what needs a
 * render, such as the member id. Each screen is wrapped in Step, which makes it inert while
 * another tab shows.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import { createCustomTopTabNavigator, useDefaultTabLayout } from '#/navigation/factories/createCustomTopTabNavigator';
import { ScreenFrame } from '#/navigation/factories/ScreenFrame';
import { TIPS_EDIT_TABS_ROUTES } from '#/navigation/routes/routeNames';
import type { TipsEditTabsParams } from '#/navigation/routes/routeParams';
import { focus } from '#/platform/input/focus';
import { Inert } from '#/platform/input/Inert';
import { useAppSelector } from '#/store/hooks';
import type { StepScreenProps, TipsEditionStep } from './steps';
import { TipsEditionTabBar } from './TipsEditionTabBar';

type StepWithScreen = TipsEditionStep & { readonly screen: (props: StepScreenProps) => ReactNode };

/** One tab for each step of a type of tip. Only the header leads from step to step. */
export function createTipsEditTabNavigator(steps: readonly StepWithScreen[]) {
  // Made outside the component: a navigator created at each render would be a new type to React,
  // which would unmount the steps and lose their state.
  const Tabs = createCustomTopTabNavigator<TipsEditTabsParams>();
  const tabBar = (tabs: MaterialTopTabBarProps) => <TipsEditionTabBar steps={steps} {...tabs} />;

  return function TipsEditTabNavigator() {
    const initialParams = { userId: useAppSelector(getCurrentOwnerMemberId) };
    // Swiping is off because it would get round the header's checks. Going back follows the order
    // of the tabs, from the third step to the second.
    return (
      <Tabs.Navigator
        initialRouteName={TIPS_EDIT_TABS_ROUTES.Step1}
        initialLayout={useDefaultTabLayout()}
        backBehavior="order"
        screenOptions={{ lazy: true, swipeEnabled: false }}
        tabBar={tabBar}
        screenLayout={({ children }) => <Step>{children}</Step>}
      >
        {steps.map(({ stepName, screen }) => (
          <Tabs.Screen key={stepName} name={stepName} component={screen} initialParams={initialParams} />
        ))}
      </Tabs.Navigator>
    );
  };
}

/** The visited steps stay mounted beside the one that shows, which takes the focus. */
function Step({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const step = useRef<View>(null);
  // Depends on isFocused and not on the mount alone, so that coming back to a step that is still
  // mounted moves the focus again.
  useEffect(() => {
    if (isFocused && step.current) focus.moveTo(step.current);
  }, [isFocused]);

  return (
    <Inert ref={step} when={!isFocused}>
      <ScreenFrame>{children}</ScreenFrame>
    </Inert>
  );
}
