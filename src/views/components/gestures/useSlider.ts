import { useRef, useState } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { onKeys } from './onKeys';

type Options = {
  /** From 0 to `max`. */
  readonly value: number;
  readonly max: number;
  readonly step: number;
  /** How far an arrow key moves, when that is more than a step. */
  readonly keyStep?: number;
  /** Of the track, in points. */
  readonly length: number;
  /** From the view's left edge to the start of the track. */
  readonly inset?: number;
  /** The view is only the thumb: it is taken where it is touched, and moves as far as the finger. */
  readonly isThumb?: boolean;
  readonly disabled?: boolean;
  readonly onGrab?: () => void;
  readonly onChange: (value: number) => void;
  readonly onChangeFinish: (value: number) => void;
};

/**
 * Makes a view a horizontal slider: to drag, to tap, or to move by the arrow keys and a screen reader.
 * The view's children must let touches through, and it needs `OWN_GESTURES` among its styles.
 */
export function useSlider(options: Options) {
  const { value, max, step, length, disabled, onChange, onChangeFinish } = options;
  const keyStep = options.keyStep ?? step;
  const [isPressed, setIsPressed] = useState(false);
  const drag = useRef({ left: 0, value: Number.NaN });

  const bounded = (wanted: number) => Math.min(Math.max(wanted, 0), max);
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const share = (nativeEvent.pageX - drag.current.left) / length;
    const next = bounded(Math.round((share * max) / step) * step);
    if (next === drag.current.value) return;
    drag.current.value = next;
    onChange(next);
  };
  const grab = (event: GestureResponderEvent) => {
    const { pageX, locationX } = event.nativeEvent;
    const left = options.isThumb ? pageX - (value / max) * length : pageX - locationX + (options.inset ?? 0);
    drag.current = { left, value: options.isThumb ? Math.round(value / step) * step : Number.NaN };
    setIsPressed(true);
    options.onGrab?.();
    if (!options.isThumb) follow(event);
    // Keeps a native pager around the slider from taking the drag.
    return true;
  };
  const letGo = () => {
    setIsPressed(false);
    onChangeFinish(drag.current.value);
  };
  const jumpTo = (wanted: number) => {
    if (disabled) return;
    onChange(bounded(wanted));
    onChangeFinish(bounded(wanted));
  };
  const back = () => jumpTo(value - keyStep);
  const forward = () => jumpTo(value + keyStep);

  const sliderProps: ViewProps = {
    accessible: true,
    role: 'slider',
    tabIndex: 0,
    'aria-disabled': disabled,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => (nativeEvent.actionName === 'increment' ? forward() : back()),
    ...onKeys({
      ArrowLeft: back,
      ArrowDown: back,
      ArrowRight: forward,
      ArrowUp: forward,
      Home: () => jumpTo(0),
      End: () => jumpTo(max),
    }),
    onStartShouldSetResponder: () => !disabled,
    onResponderTerminationRequest: () => false,
    onResponderGrant: grab,
    onResponderMove: follow,
    onResponderRelease: letGo,
    onResponderTerminate: letGo,
  };
  return { sliderProps, isPressed };
}
