import { useIsFocused } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Inert } from '#/platform/input/Inert';
import { useScreenFocus } from '#/platform/input/useScreenFocus';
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
  Card,
  getDefaultStackScreenOptions: ({ isDesktop }) => ({
    ...cardOptions,
    ...(isDesktop && TransitionPresets.SlideFromRightIOS),
  }),
  getSlideFromBottomAnimationConfig: () => ({ animation: 'default', ...TransitionPresets.ModalSlideFromBottomIOS }),
} satisfies PlatformStack;

/** Longer than any card takes to come in or to leave. */
const TRANSITION_MS = 800;

/**
 * The cards below stay in the page, where the Tab key would find them, and where the browser would go through them for
 * every touch and every frame.
 */
function Card({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const screen = useScreenFocus(isFocused);
  const [isOutOfSight, setIsOutOfSight] = useState(false);
  if (isFocused && isOutOfSight) setIsOutOfSight(false);

  useEffect(() => {
    if (isFocused) return;
    const timer = setTimeout(() => setIsOutOfSight(true), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [isFocused]);

  return (
    <Inert ref={screen} when={!isFocused} style={isOutOfSight && styles.skipped}>
      {children}
    </Inert>
  );
}

// Unlike `display: none`, this keeps the sizes and the scroll positions of what is inside.
const styles = StyleSheet.create({ skipped: { flex: 1, ...{ contentVisibility: 'hidden' } } });
