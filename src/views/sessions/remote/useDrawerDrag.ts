import { useEffect, useRef } from 'react';
import type { GestureResponderHandlers } from 'react-native';
import { Animated, type GestureResponderEvent } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';

type Options = { travel: number; isCollapsed: boolean; onSettle: (isCollapsed: boolean) => void };

const DRAG_START = 8;
const SWIPE_DISTANCE = 40;

/** The position is 0 for an open drawer, and `travel` for a collapsed one. */
export function useDrawerDrag({ travel, isCollapsed, onSettle }: Options) {
  const rest = isCollapsed ? travel : 0;
  const position = useAnimationValue(rest);
  const start = useRef({ pageX: 0, pageY: 0 });
  useEffect(() => slideTo(position, rest), [position, rest]);

  const distanceOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - start.current.pageY;
  const release = (distance: number) => {
    if ((isCollapsed ? -distance : distance) > SWIPE_DISTANCE) onSettle(!isCollapsed);
    else slideTo(position, rest);
  };

  const dragHandlers: GestureResponderHandlers = {
    onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }) => {
      start.current = { pageX, pageY };
      return false;
    },
    onMoveShouldSetResponderCapture: (event) =>
      Math.abs(distanceOf(event)) > Math.max(DRAG_START, Math.abs(event.nativeEvent.pageX - start.current.pageX)),
    onResponderMove: (event) => position.setValue(Math.min(Math.max(rest + distanceOf(event), 0), travel)),
    onResponderTerminationRequest: () => false,
    onResponderRelease: (event) => release(distanceOf(event)),
    onResponderTerminate: () => release(0),
  };
  return { position, dragHandlers };
}

function slideTo(position: Animated.Value, toValue: number) {
  Animated.timing(position, { toValue, duration: 220, useNativeDriver: NATIVE_DRIVER }).start();
}
