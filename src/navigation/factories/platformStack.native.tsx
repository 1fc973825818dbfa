import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Fragment } from 'react';
import type { PlatformStack } from './platformStack';

export const platformStack = {
  create: createNativeStackNavigator as PlatformStack['create'],
  Card: Fragment,
  getDefaultStackScreenOptions: () => ({ headerShown: false, gestureEnabled: false }),
  getSlideFromBottomAnimationConfig: () => ({ animation: 'slide_from_bottom' }),
} satisfies PlatformStack;
