import { createDrawerNavigator, type DrawerNavigatorProps } from '@react-navigation/drawer';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { layoutOf, type WithWrapper } from './wrapper';

export function createCustomDrawerNavigator<Routes extends ParamListBase>() {
  const Drawer = createDrawerNavigator<Routes>();
  const DrawerNavigator = Drawer.Navigator as ComponentType<DrawerNavigatorProps>;

  function Navigator({ WrapperComponent, ...props }: DrawerNavigatorProps & WithWrapper) {
    return <DrawerNavigator {...props} defaultStatus="closed" layout={layoutOf(WrapperComponent)} />;
  }

  return { Navigator, Screen: Drawer.Screen };
}
