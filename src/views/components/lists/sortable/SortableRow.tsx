/*
 * Lets a row of a vertical list be dragged to another place, and moved one place at a time by
 * arrow key or accessibility action. A press notes where the touch began, a short hold picks the
 * row up, and moves then shift it and report its position. Letting go reports the last position;
 * the caller settles the order and hands back new `top`, `index` and `active` values. The touch
 * lives in a ref, so following the finger needs no render of the row itself.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { touchScroll } from '#/platform/input/touchScroll';
import { NATIVE_DRIVER, useAnimationValue } from '../../animation/animationValues';
import { GRABBABLE } from '../../gestures/dragStyles';
import { onKeys } from '../../gestures/onKeys';
import type { EdgeScroller } from './useEdgeScroll';

type Props = {
  label: string;
  index: number;
  count: number;
  /** Where the row rests. While it is `active` it follows the finger instead, from 0 to `maxTop`. */
  top: number;
  maxTop: number;
  active: boolean;
  disabled?: boolean;
  scroller: EdgeScroller;
  style?: StyleProp<ViewStyle>;
  onHeight: (height: number) => void;
  onDrag: (top: number) => void;
  onDrop: (top: number) => void;
  /** It was touched, but not moved. */
  onTap: () => void;
  /**
   * Gets the wanted index, one beside the present one, when the move comes from a key or an
   * accessibility action instead of a drag.
   */
  onMoveTo: (index: number) => void;
  children: ReactNode;
};

const HOLD_MS = 75;
/** A finger that goes further than this before the hold is over is scrolling. */
const SLOP = 10;

export function SortableRow(props: Props) {
  const { index, count, top, active, disabled, scroller } = props;
  const row = useRef<View>(null);
  const translateY = useAnimationValue(top);
  // `origin` turns a finger position into a row position, `top` is the last position reported, and
  // `hasMoved` stays true until the next press, even if the finger comes back.
  const touch = useRef({ startX: 0, startY: 0, pageY: 0, origin: 0, top: 0, isHeld: false, hasMoved: false });
  const hold = useRef<ReturnType<typeof setTimeout>>(undefined);

  // While `active`, `follow` sets the value directly and a timing would fight it. Afterwards, or
  // when `top` changes for a row at rest, the row glides to its place.
  useEffect(() => {
    if (!active) Animated.timing(translateY, { toValue: top, duration: 180, useNativeDriver: NATIVE_DRIVER }).start();
  }, [translateY, top, active]);
  // The callback reads the ref when it is asked, so one registration at mount covers later drags
  // too.
  useEffect(() => (row.current ? touchScroll.preventWhile(row.current, () => touch.current.isHeld) : undefined), []);
  // A hold still pending at unmount would otherwise pick up a row that is gone.
  useEffect(() => () => clearTimeout(hold.current), []);

  // Adds the scroll offset, so the row stays under the finger while the list scrolls beneath it.
  // Pressed at pageY 300 with `top` 120 and offset 50, `origin` is -230; with the finger at 340
  // and the offset at 80 the row lies at 190, if `maxTop` allows it.
  const follow = () => {
    const { origin, pageY } = touch.current;
    touch.current.top = Math.min(Math.max(origin + pageY + scroller.getOffset(), 0), props.maxTop);
    translateY.setValue(touch.current.top);
    props.onDrag(touch.current.top);
  };
  const pickUp = () => {
    touch.current.isHeld = true;
    follow();
  };
  const press = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, pageY } = nativeEvent;
    touch.current = {
      startX: pageX,
      startY: pageY,
      pageY,
      origin: top - pageY - scroller.getOffset(),
      top,
      isHeld: false,
      hasMoved: false,
    };
    // A mouse doesn't scroll by dragging, so it need not wait.
    if ('type' in nativeEvent && nativeEvent.type === 'mousedown') pickUp();
    else hold.current = setTimeout(pickUp, HOLD_MS);
  };
  // Going past `SLOP` before the hold is over cancels the timer, so `isHeld` stays false and the
  // row stays put. Once held, the row follows any move, however small.
  const move = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const { startX, startY } = touch.current;
    touch.current.pageY = pageY;
    // Sideways it was meant for the page, and is no tap either.
    if (Math.hypot(pageX - startX, pageY - startY) > SLOP) touch.current.hasMoved = true;
    const { isHeld, hasMoved } = touch.current;
    if (hasMoved) clearTimeout(hold.current);
    if (!isHeld) return;
    follow();
    // Waits for real movement, so a row merely held near an edge doesn't set the list scrolling.
    // `follow` is passed along because the row must be placed again after a scroll step, even with
    // the finger at rest.
    if (hasMoved) scroller.follow(pageY, follow);
  };
  // Serves release and termination alike. A touch that ended before pick-up cancels its timer and
  // reports no drop.
  const letGo = () => {
    clearTimeout(hold.current);
    if (!touch.current.isHeld) return;
    touch.current.isHeld = false;
    scroller.stop();
    props.onDrop(touch.current.top);
  };
  // A press held without moving gives `onDrop` and then `onTap`; one shorter than the hold gives
  // `onTap` alone, except with a mouse, which picks up at once.
  const release = () => {
    const isTap = !touch.current.hasMoved;
    letGo();
    if (isTap) props.onTap();
  };
  // Moves past either end are dropped: with `count` 3 and `index` 2, a step of 1 gives 3 and
  // nothing is called. Up means a lower index, which is why the `increment` action passes -1.
  const step = (by: number) => {
    if (!disabled && index + by >= 0 && index + by < count) props.onMoveTo(index + by);
  };

  return (
    <Animated.View
      ref={row}
      accessible
      role="slider"
      tabIndex={0}
      aria-label={props.label}
      aria-disabled={disabled}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={index + 1}
      aria-valuetext={`${index + 1} / ${count}`}
      {...{ 'aria-orientation': 'vertical' }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? -1 : 1)}
      {...onKeys({ ArrowUp: () => step(-1), ArrowDown: () => step(1) })}
      onLayout={({ nativeEvent }) => props.onHeight(nativeEvent.layout.height)}
      onStartShouldSetResponder={() => !disabled}
      onResponderTerminationRequest={() => !touch.current.isHeld}
      onResponderGrant={press}
      onResponderMove={move}
      onResponderRelease={release}
      onResponderTerminate={letGo}
      style={[styles.row, GRABBABLE, props.style, { zIndex: active ? 1 : 0, transform: [{ translateY }] }]}
    >
      {props.children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', top: 0, left: 0, right: 0 } });
