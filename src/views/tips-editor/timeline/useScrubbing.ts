import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform, type ScrollView, type ScrollViewProps } from 'react-native';
import { toPoints, toScrubbedTime } from '#/models/tips/video/strip';
import { useMouseScroll } from '../strip/useMouseScroll';

type Options = {
  /** Whether the strip has its size yet. */
  readonly isLaidOut: boolean;
  readonly currentTime: number;
  readonly disabled: boolean;
  readonly onTimeChange: (position: number) => void;
};

/** How long the strip must stand still, without a finger on it, for a movement to be over. */
const SETTLE_MS = 96;

/** Ties how far a strip is scrolled to the time: each follows the other, and the user's hand goes first. */
export function useScrubbing({ isLaidOut, currentTime, disabled, onTimeChange }: Options) {
  const view = useRef<ScrollView>(null);
  const offset = useRef(0);
  const hand = useRef({ isMoving: false, isDown: false, hasMoved: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const report = () => {
    const time = toScrubbedTime(offset.current);
    if (time !== currentTime) onTimeChange(time);
  };
  /** For a time that is set by other means: the strip would take it back as it settles. */
  const stop = () => {
    clearTimeout(timer.current);
    hand.current = { isMoving: false, isDown: false, hasMoved: false };
  };
  const settle = useEffectEvent(() => {
    const { isMoving, hasMoved } = hand.current;
    stop();
    if (!isMoving || !hasMoved) return;
    report();
    // A browser does not snap.
    view.current?.scrollTo({ x: toPoints(toScrubbedTime(offset.current)), animated: true });
  });
  const settleSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => settle(), SETTLE_MS);
  };
  const take = () => {
    clearTimeout(timer.current);
    hand.current = { isMoving: true, isDown: true, hasMoved: hand.current.hasMoved };
  };
  const letGo = () => {
    hand.current.isDown = false;
    settleSoon();
  };
  useEffect(() => () => clearTimeout(timer.current), []);

  const last = useRef<number>(undefined);
  const follow = useEffectEvent((time: number) => {
    const isJump = !last.current;
    last.current = time;
    if (!hand.current.isMoving) view.current?.scrollTo({ x: toPoints(time), animated: !isJump });
  });
  useEffect(() => {
    if (isLaidOut) follow(currentTime);
  }, [isLaidOut, currentTime]);

  const { dragProps, isDragged } = useMouseScroll({ view, offset, disabled, onStart: take, onEnd: letGo });

  const scrollProps: ScrollViewProps = {
    scrollEnabled: !disabled,
    scrollEventThrottle: 32,
    snapToInterval: SNAP,
    onScroll: ({ nativeEvent }) => {
      offset.current = nativeEvent.contentOffset.x;
      if (!hand.current.isMoving) return;
      hand.current.hasMoved = true;
      report();
      if (!hand.current.isDown) settleSoon();
    },
    onScrollBeginDrag: take,
    onScrollEndDrag: letGo,
    // It may be the end of a movement that the next one has cut short.
    onMomentumScrollEnd: () => hand.current.isDown || settle(),
    // A browser tells of no drags.
    ...(Platform.OS === 'web' && {
      onTouchMove: take,
      onTouchEnd: letGo,
      onWheel: () => {
        take();
        letGo();
      },
    }),
  };
  return { view, scrollProps, dragProps, isDragged, stop };
}

const SNAP = toPoints(200);
