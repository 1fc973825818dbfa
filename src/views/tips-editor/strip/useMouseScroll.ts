import { type RefObject, useRef, useState } from 'react';
import type { GestureResponderEvent, ScrollView, ViewProps } from 'react-native';

type Options = {
  readonly view: RefObject<ScrollView | null>;
  /** How far the view is scrolled. */
  readonly offset: RefObject<number>;
  readonly disabled?: boolean;
  readonly onStart?: () => void;
  readonly onEnd?: () => void;
};

const CLICK_SLACK = 5;

/**
 * Lets a mouse drag a horizontal scroll view, which by itself knows only fingers. The props are for a view around it.
 * While it `isDragged` it must let the pointer through, or what lies under the mouse would be clicked in the end.
 */
export function useMouseScroll({ view, offset, disabled, onStart, onEnd }: Options) {
  const start = useRef({ pageX: 0, offset: 0 });
  const [isDragged, setIsDragged] = useState(false);

  const end = () => {
    setIsDragged(false);
    onEnd?.();
  };
  const dragProps: ViewProps = {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      start.current = { pageX: nativeEvent.pageX, offset: offset.current };
      return false;
    },
    onMoveShouldSetResponderCapture: (event) =>
      !disabled && isMouse(event) && Math.abs(event.nativeEvent.pageX - start.current.pageX) > CLICK_SLACK,
    onResponderGrant: () => {
      setIsDragged(true);
      onStart?.();
    },
    onResponderMove: ({ nativeEvent }) => {
      const x = start.current.offset + start.current.pageX - nativeEvent.pageX;
      view.current?.scrollTo({ x, animated: false });
    },
    onResponderTerminationRequest: () => false,
    onResponderRelease: end,
    onResponderTerminate: end,
  };
  return { dragProps, isDragged };
}

const isMouse = ({ nativeEvent }: GestureResponderEvent) => 'type' in nativeEvent && nativeEvent.type === 'mousemove';
