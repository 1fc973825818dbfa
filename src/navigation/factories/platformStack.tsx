import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { returnToOpenScreens } from './returnToOpenScreens';
import type { NavigatorWrapperProps } from './wrapper';

/** The options that the web's card stack and the devices' native stack both understand. */
type StackScreenOptions = {
  readonly headerShown?: boolean;
  readonly gestureEnabled?: boolean;
  readonly presentation?: 'card' | 'modal' | 'transparentModal';
  readonly animation?: 'default' | 'none' | 'fade' | 'slide_from_bottom' | 'slide_from_right';
};

export type StackNavigatorProps<Routes extends ParamListBase> = {
  readonly id?: string;
  readonly initialRouteName?: keyof Routes & string;
  readonly screenOptions?: StackScreenOptions;
  readonly children: ReactNode;
};

type ScreenProps<Routes extends ParamListBase, Name extends keyof Routes> = {
  route: RouteProp<Routes, Name>;
  navigation: NavigationProp<Routes, Name>;
};

type StackScreen<Routes extends ParamListBase> = <Name extends keyof Routes & string>(
  props: {
    name: Name;
    initialParams?: Partial<Routes[Name]>;
    options?: StackScreenOptions;
  } & (
    | { component: ComponentType<ScreenProps<Routes, Name>>; children?: never }
    | { children: (props: ScreenProps<Routes, Name>) => ReactNode; component?: never }
  ),
) => null;

export type ScreenLayout = (props: { children: ReactElement }) => ReactElement;

export type PlatformStack = {
  create<Routes extends ParamListBase>(): {
    Navigator: ComponentType<
      StackNavigatorProps<Routes> & {
        layout?: (props: NavigatorWrapperProps) => ReactElement;
        screenLayout?: ScreenLayout;
        UNSTABLE_router: typeof returnToOpenScreens;
      }
    >;
    Screen: StackScreen<Routes>;
  };
  /** Holds each screen. */
  Card: ComponentType<{ children: ReactNode }>;
  getDefaultStackScreenOptions(window: { isDesktop: boolean }): StackScreenOptions;
  getSlideFromBottomAnimationConfig(): StackScreenOptions;
};

export declare const platformStack: PlatformStack;
