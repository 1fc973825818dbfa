import type { ParamListBase } from '@react-navigation/native';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { platformStack, type ScreenLayout, type StackNavigatorProps } from './platformStack';
import { returnToOpenScreens } from './returnToOpenScreens';
import { ScreenFrame } from './ScreenFrame';
import { layoutOf, type WithWrapper } from './wrapper';

export const { getDefaultStackScreenOptions, getSlideFromBottomAnimationConfig } = platformStack;

const screenLayout: ScreenLayout = ({ children }) => (
  <platformStack.Card>
    <ScreenFrame>{children}</ScreenFrame>
  </platformStack.Card>
);

export function createCustomStackNavigator<Routes extends ParamListBase>() {
  const Stack = platformStack.create<Routes>();

  function Navigator({ WrapperComponent, screenOptions, ...props }: StackNavigatorProps<Routes> & WithWrapper) {
    const defaults = getDefaultStackScreenOptions({ isDesktop: useAppSelector(isDesktop) });
    return (
      <Stack.Navigator
        {...props}
        screenOptions={{ ...defaults, ...screenOptions }}
        layout={layoutOf(WrapperComponent)}
        screenLayout={screenLayout}
        UNSTABLE_router={returnToOpenScreens}
      />
    );
  }

  return { Navigator, Screen: Stack.Screen };
}
