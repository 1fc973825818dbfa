import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';

/** From the lowest to the topmost. */
const PANELS = ['animationCreate', 'animationLogin', 'animationExternalLogin', 'animationChangePassword'] as const;

export type Panel = (typeof PANELS)[number];

const DURATION_MS = 500;
export const PANEL_HIDDEN = 0.01;

/** The four panels that grow over the first step. Each value runs from `PANEL_HIDDEN` to 1. */
export function usePanels() {
  const values: Record<Panel, Animated.Value> = {
    animationCreate: useAnimationValue(PANEL_HIDDEN),
    animationLogin: useAnimationValue(PANEL_HIDDEN),
    animationExternalLogin: useAnimationValue(PANEL_HIDDEN),
    animationChangePassword: useAnimationValue(PANEL_HIDDEN),
  };
  const [isMoving, setIsMoving] = useState(false);
  const pendingEnd = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(pendingEnd.current), []);

  /** A move that is overtaken by another never ends. */
  const move = (moved: readonly Animated.Value[], toValue: number, onEnd?: () => void) => {
    setIsMoving(true);
    for (const value of moved) {
      Animated.timing(value, { toValue, duration: DURATION_MS, useNativeDriver: NATIVE_DRIVER }).start();
    }
    clearTimeout(pendingEnd.current);
    pendingEnd.current = setTimeout(() => {
      setIsMoving(false);
      onEnd?.();
    }, DURATION_MS);
  };

  return {
    values,
    isMoving,
    open: (panel: Panel, onOpen?: () => void) => {
      // The answer to an earlier press may have opened a panel that would cover this one.
      for (const above of PANELS.slice(PANELS.indexOf(panel) + 1)) values[above].setValue(PANEL_HIDDEN);
      move([values[panel]], 1, onOpen);
    },
    closeAll: (onClosed: () => void) => move(Object.values(values), PANEL_HIDDEN, onClosed),
  };
}
