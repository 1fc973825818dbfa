import { createStackNavigator, type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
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
  getDefaultStackScreenOptions: ({ isDesktop }) => ({
    ...cardOptions,
    ...(isDesktop && TransitionPresets.SlideFromRightIOS),
  }),
  getSlideFromBottomAnimationConfig: () => ({ animation: 'default', ...TransitionPresets.ModalSlideFromBottomIOS }),
} satisfies PlatformStack;
