import { createMaterialTopTabNavigator, type MaterialTopTabNavigatorProps } from '@react-navigation/material-top-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { TABLETTE_MAX_WIDTH } from '#/models/app-context/screenClasses';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { KEYBOARD_DISMISS_MODE, UNSCROLLABLE } from '#/platform/browser/pagerStyle';
import { useAppSelector } from '#/store/hooks';
import type { ScreenLayout } from './platformStack';
import { ScreenFrame } from './ScreenFrame';
import { layoutOf, type WithWrapper } from './wrapper';

const screenLayout: ScreenLayout = ({ children }) => <ScreenFrame>{children}</ScreenFrame>;

export function createCustomTopTabNavigator<Routes extends ParamListBase>() {
  const Tabs = createMaterialTopTabNavigator<Routes>();
  const TabsNavigator = Tabs.Navigator as ComponentType<MaterialTopTabNavigatorProps>;

  function Navigator({ WrapperComponent, ...props }: MaterialTopTabNavigatorProps & WithWrapper) {
    return (
      <TabsNavigator
        screenLayout={screenLayout}
        keyboardDismissMode={KEYBOARD_DISMISS_MODE}
        {...props}
        style={[UNSCROLLABLE, props.style]}
        layout={layoutOf(WrapperComponent)}
      />
    );
  }

  return { Navigator, Screen: Tabs.Screen };
}

/** Lets tabs draw before they are measured. On a desktop they are narrower than the window, so there they wait. */
export function useDefaultTabLayout(): { width?: number; height?: number } {
  const window = useAppSelector(getWindowDimensions);
  return window.width > 0 && window.width <= TABLETTE_MAX_WIDTH ? window : {};
}
