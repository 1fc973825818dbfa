import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PlatformStack } from './platformStack';

export const platformStack = {
  create: createNativeStackNavigator as PlatformStack['create'],
  getDefaultStackScreenOptions: () => ({ headerShown: false, gestureEnabled: false }),
  getSlideFromBottomAnimationConfig: () => ({ animation: 'slide_from_bottom' }),
} satisfies PlatformStack;
