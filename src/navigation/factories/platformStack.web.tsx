import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { Inert } from '#/views/components/page/Inert';
import type { PlatformStack } from './platformStack';

const cardOptions = {
  headerShown: false,
  gestureEnabled: false,
  detachPreviousScreen: false,
  animation: 'default',
  presentation: 'transparentModal',
  cardStyle: { flex: 1, backgroundColor: '#fff' },
} satisfies StackNavigationOptions;

export const platformStack = {
  create: createStackNavigator as PlatformStack['create'],
  screenLayout: ({ children }) => <Card>{children}</Card>,
  getDefaultStackScreenOptions: ({ isDesktop }) => ({
    ...cardOptions,
    ...(isDesktop && TransitionPresets.SlideFromRightIOS),
  }),
  getSlideFromBottomAnimationConfig: () => ({ animation: 'default', ...TransitionPresets.ModalSlideFromBottomIOS }),
} satisfies PlatformStack;

/** The cards below stay in the page, where the Tab key would find them. */
function Card({ children }: { children: ReactNode }) {
  return <Inert when={!useIsFocused()}>{children}</Inert>;
}
